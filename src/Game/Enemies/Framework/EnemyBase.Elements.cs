namespace Duskfable.Game;

/// <summary>Fire, lightning, ice, poison and darkness.</summary>
public abstract partial class EnemyBase
{
    public float burnTimer, burnDamageTimer = 0.25f, poisonTimer = 1, boltTimer, darkTimer, darkTimerHit;
    public float freezeTimer, freezeHitTimer, timeAfterFreeze, slowTimer, slowTime = 2;
    public bool isBurn, isPoison, isFreeze;

    private static float BurnTick => Cards.isUpgradeFire ? 0.175f : 0.25f;

    /// <summary>Damage of an element, with its number; before the bar is there it is lost.</summary>
    public virtual void TakeDamageEffect(int damage, HudStyle style)
    {
        if (Ignores)
            return;
        isChetChem = isDashChetCheck = false;
        if (hbar.Alive() is not { } bar)
            return;
        var dealt = Math.Max(1, damage);
        dealt += (int)MathF.Floor(Profile.talentTangDMGNguyenTo / 100 * dealt);
        if (isBurn)
            dealt += (int)MathF.Floor(Profile.increaseDMGBurnRate * dealt);

        var shown = style switch
        {
            HudStyle.Trang => HudStyle.Trang,
            HudStyle.Lua => Cards.isUpgradeFire ? HudStyle.LuaUp : style,
            HudStyle.Bang => Cards.isUpgradeIce ? HudStyle.BangUp : style,
            HudStyle.Set => Cards.isUpgradeLighting ? HudStyle.SetUp : style,
            HudStyle.Doc => Cards.isUpgradePoison ? HudStyle.DocUp : style,
            HudStyle.Dark when Profile.isDarkDMGCritTramPhanTram => Cards.isUpgradeDark ? HudStyle.DarkCritUp : HudStyle.CritTim,
            HudStyle.Dark => Cards.isUpgradeDark ? HudStyle.DarkUp : style,
            _ => (HudStyle?)null,
        };
        if (style == HudStyle.Dark && Profile.isDarkDMGCritTramPhanTram)
            dealt = (int)(Stats.GetCritDMG() * dealt);
        if (shown is { } look)
            ShowNumber(look, dealt);
        currentHealth -= dealt;
        bar.UpdateBar(currentHealth);
    }

    /// <summary>What a bullet carries.</summary>
    public virtual void TakeEffect2(bool firstHit, float angle, bool isAutoBang)
    {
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

    public void ReceiveBurn()
    {
        if (burnTimer > 0)
            return;
        isBurn = true;
        burnTimer = Cards.isUpgradeFire ? 2.2f : 2.1f;
        burnDamageTimer = BurnTick;
        if (particleHolderXuong != null)
            PrefabManager.instance.SpawnFireEffectParticle(particleHolderXuong);
    }

    /// <summary>Until death.</summary>
    public void ReceivePoison()
    {
        if (isPoison)
            return;
        isPoison = true;
        if (particleHolderXuong != null)
            PrefabManager.instance.SpawnPoisonEffectParticle(particleHolderXuong);
    }

    /// <summary>A mark that bursts a second later.</summary>
    public void ReceiveDark()
    {
        if (darkTimer > 0)
            return;
        darkTimer = 1;
        if (particleHolderXuong != null)
            PrefabManager.instance.SpawnDarkBeforeEffectParticle(particleHolderXuong);
    }

    public void ReceiveBolt()
    {
        if (boltTimer > 0 || Ignores)
            return;
        if (CanBeHeadShot && Profile.headShotRateThunder > 0 && Profile.headShotRateThunder > Rng.Int(0, 100))
        {
            ShowNumber(HudStyle.Headshot, maxHealth);
            TakeDamage(maxHealth);
            return;
        }
        AudioManager.Instance.Alive()?.PlayElementalVFX(Elemental_VFX.Lightning);
        TakeDamageEffect(Stats.GetBoltDamage(), HudStyle.Set);
        if (particleHolderXuong != null && PrefabManager.instance.boltImpact != null)
        {
            var impact = Pool.Spawn(PrefabManager.instance.boltImpact, Transform.Position with { Z = 0 }).Transform;
            impact.Scale = Vector3.One;
            impact.Attach(particleHolderXuong);
            impact.LocalPosition = Vector3.Zero;
        }
        boltTimer = Cards.isUpgradeLighting ? 0.28f : 0.5f;
    }

    public void ReceiveFreeze() => ReceiveFreeze(false);
    public void ReceiveFreezeDash() => ReceiveFreeze(true);

    public void ReceiveFreeze(bool ignoreFreezeCooldown)
    {
        if (isNoFreezeExtra)
            return;
        TakeDamageEffect(Stats.GetIceDamage(), HudStyle.Bang);
        if (freezeHitTimer > 0 && !ignoreFreezeCooldown || isFreeze || isSuperBoss || isBuilding)
            return;
        EnemyFreeze();
    }

    public virtual void EnemyFreeze()
    {
        if (currentHealth <= 0)
            return;
        freezeHitTimer = Cards.isUpgradeIce ? 6 : 6.5f;
        Freeze();
    }

    /// <summary>Called once when the ice breaks.</summary>
    public virtual void UnFreeze() { }

    /// <summary>The freezing bullets of an item: one enemy for each cool-down.</summary>
    public void EnemyFreezeAbilityItem()
    {
        if (currentHealth <= 0 || isFreeze || freezeHitTimer > 0 || Stats.freezeBullet10sTimer > 0)
            return;
        Freeze();
        Stats.freezeBullet10sTimer = Profile.coolDownFreezeBulletItem;
    }

    private void Freeze()
    {
        isFreeze = true;
        if (renderer != null && Stage.iceMobile is { } ice)
            renderer.Material = ice;
        if (particleHolderXuong != null)
            PrefabManager.instance.SpawnIceExplosion(particleHolderXuong);
        freezeTimer = AbilityManagerUI.instance.freezeTime + (ArtifactManagerStats.Instance.isIncreaseFreezeTime ? 1 : 0);
        SetAnimatorSpeed(0);
    }

    private void BulletEffectUpdate(float delta)
    {
        if (burnTimer > 0)
            Burn(delta);
        if (boltTimer > 0)
            boltTimer -= delta;
        if (isPoison)
        {
            poisonTimer -= delta;
            if (poisonTimer <= 0)
            {
                TakeDamageEffect(Stats.GetPoisonDamage(), HudStyle.Doc);
                poisonTimer = Cards.isUpgradePoison ? 0.65f : 1;
            }
        }
        if (isFreeze && freezeTimer > 0)
            freezeTimer -= delta;
        if (darkTimerHit > 0)
            darkTimerHit -= delta;
        if (stackDamageTimer <= 0)
            return;
        stackDamageTimer -= delta;
        if (stackDamageTimer <= 0)
            currentStackHit = 0;
    }

    private void Burn(float delta)
    {
        burnTimer -= delta;
        burnDamageTimer -= delta;
        if (burnDamageTimer <= 0)
        {
            TakeDamageEffect(Stats.GetFireDamage(), HudStyle.Lua);
            burnDamageTimer = BurnTick;
        }
        if (burnTimer <= 0)
            isBurn = false;
    }
}
