namespace Duskfable.Game;

/// <summary>How elements reach it, and the names by which others know what its <see cref="Elements"/> do.</summary>
public abstract partial class EnemyBase
{
    private readonly Elements _elements;

    protected EnemyBase() => _elements = new Elements(this);

    /// <summary>Damage of an element, with its number; before the bar is there it is lost.</summary>
    public virtual void TakeDamageEffect(int damage, HudStyle style)
    {
        if (!Lets(HitKind.Element, damage, style) || Ignores)
            return;
        isChetChem = isDashChetCheck = false;
        if (hbar.Alive() is not { } bar)
            return;
        var dealt = Math.Max(1, damage);
        dealt += (int)MathF.Floor(Profile.talentTangDMGNguyenTo / 100 * dealt);
        if (isBurn)
            dealt += (int)MathF.Floor(Profile.increaseDMGBurnRate * dealt);

        if (style == HudStyle.Dark && Profile.isDarkDMGCritTramPhanTram)
            dealt = (int)(Stats.GetCritDMG() * dealt);
        dealt = Counted(dealt);
        if (LookOf(style, Profile.isDarkDMGCritTramPhanTram) is { } look)
            ShowNumber(look, dealt);
        currentHealth -= dealt;
        bar.UpdateBar(currentHealth);
    }

    /// <summary>An element that was upgraded has numbers of its own; what is no element shows none.</summary>
    protected static HudStyle? LookOf(HudStyle style, bool isDarkCritical) => style switch
    {
        HudStyle.Trang => HudStyle.Trang,
        HudStyle.Lua => Cards.isUpgradeFire ? HudStyle.LuaUp : style,
        HudStyle.Bang => Cards.isUpgradeIce ? HudStyle.BangUp : style,
        HudStyle.Set => Cards.isUpgradeLighting ? HudStyle.SetUp : style,
        HudStyle.Doc => Cards.isUpgradePoison ? HudStyle.DocUp : style,
        HudStyle.Dark when isDarkCritical => Cards.isUpgradeDark ? HudStyle.DarkCritUp : HudStyle.CritTim,
        HudStyle.Dark => Cards.isUpgradeDark ? HudStyle.DarkUp : style,
        _ => null,
    };

    /// <summary>What a bullet carries.</summary>
    public virtual void TakeEffect2(bool firstHit, float angle, bool isAutoBang)
    {
        if (!Lets(HitKind.Touch, 0))
            return;
        if (Cards.isBulletDark)
            ReceiveDark();
        if (firstHit && Cards.isBulletBolt)
            ReceiveBolt();
        if (currentHealth <= 0)
            return;
        if (Cards.isBulletFire)
            ReceiveBurn();
        if (isAutoBang || firstHit && Cards.isBulletFreeze)
            ReceiveFreeze(false);
        if (Cards.isBulletPoison)
            ReceivePoison();
    }

    /// <summary>What keeps a blow off keeps off the elements that come with it. A body still takes the darkness of the blow that felled it.</summary>
    internal virtual bool TakesElements => !IsSafeFrom(HitKind.Touch) && (currentHealth <= 0 || !Ignores);

    public void ReceiveBurn() => _elements.TakeFire();
    public void ReceivePoison() => _elements.TakePoison();
    public void ReceiveDark() => _elements.TakeDark();
    public void ReceiveBolt() => _elements.TakeBolt();
    public void ReceiveFreeze() => ReceiveFreeze(false);
    public void ReceiveFreezeDash() => ReceiveFreeze(true);
    public void ReceiveFreeze(bool ignoreFreezeCooldown) => _elements.TakeIce(ignoreFreezeCooldown);

    public virtual void EnemyFreeze()
    {
        if (currentHealth > 0)
            _elements.Freeze();
    }

    /// <summary>Called once when the ice breaks.</summary>
    public virtual void UnFreeze() { }

    public void EnemyFreezeAbilityItem()
    {
        if (currentHealth > 0)
            _elements.FreezeByItem();
    }

    internal void EnterIce()
    {
        if (renderer != null && Stage.iceMobile is { } ice)
            renderer.Material = ice;
        SetAnimatorSpeed(0);
    }

    internal void LeaveIce()
    {
        RestoreMaterial();
        SetAnimatorSpeed(1);
        UnFreeze();
    }

    // ---- what is left of them, in seconds ----

    public float burnTimer => _elements.Burn;
    public float burnDamageTimer => _elements.NextBurn;
    public float poisonTimer => _elements.NextPoison;
    public float boltTimer => _elements.BoltRest;
    public float darkTimer => _elements.Dark;
    public float darkTimerHit { get => _elements.DarkRest; set => _elements.DarkRest = value; }
    public float freezeTimer { get => _elements.Ice; set => _elements.Ice = value; }
    public float freezeHitTimer => _elements.IceRest;
    public float timeAfterFreeze => _elements.Thaw;

    /// <summary>A frame less until ice can hold it again.</summary>
    public void CountDownTimer() => _elements.CountIceRest(Time.Delta);

    public bool isBurn { get => _elements.IsBurning; set => _elements.IsBurning = value; }
    public bool isPoison { get => _elements.IsPoisoned; set => _elements.IsPoisoned = value; }
    public bool isFreeze { get => _elements.IsFrozen; set => _elements.IsFrozen = value; }
}
