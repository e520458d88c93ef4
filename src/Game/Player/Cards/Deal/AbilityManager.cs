namespace Duskfable.Game;

/// <summary>What the cards of this run have switched on. It also raises the shield of the card that brings one.</summary>
public class AbilityManager : Component
{
    private const float ShieldSeconds = 2;
    private const float ShieldPause = 8;

    public static AbilityManager Instance { get => field.Alive()!; private set; }

    // ---- shots ----

    /// <summary>A throw fires one plain shot.</summary>
    public bool isSingleBullet;
    public bool isDoubleBullet, isThreeDirection, isRicochet, isHeadShot, isBounceWall, isMultiShot, isBerserk;
    public bool isBulletFire, isBulletPoison, isBulletBolt, isBulletFreeze, isBulletDark;

    // ---- blades ----

    public bool isDashFire, isDashPoison, isDashFreeze;
    public bool isSwordFire, isSwordBolt, isSwordPoison, isSwordFreeze, isSwordDark;
    /// <summary>The share of the hero's damage that a flying sword deals.</summary>
    public float swordDamagePhanTram = 0.5f;

    // ---- blasts, shield, clones ----

    public bool isChillingBlast, isNormalBlast;
    public bool isShield;
    public float shieldCoolDownTimer = 0.1f, shieldDuration;
    public bool isCloneNormal, isCloneWukong;

    public bool isUpgradeFire, isUpgradeLighting, isUpgradePoison, isUpgradeDark, isUpgradeIce;
    /// <summary>How many enemies one shot may hit ("xuyên", to pierce).</summary>
    public int maxXuyen = 1;

    /// <summary>Lets T call a clone, in scenes for trying things.</summary>
    public bool developerKeys;

    protected override void Created() => Instance = this;

    protected override void Started() => TakeArtifacts();

    protected override void Frame()
    {
        if (isShield)
            RunShield(Time.Delta);
        if (developerKeys && Input.Pressed(Keys.T))
            PrefabManager.Instance.SpawnNormalClone(NinjaMovementScript.Instance.Transform.Position.Flat());
    }

    /// <summary>One artifact does what a card does.</summary>
    internal void TakeArtifacts() => isCloneWukong |= ArtifactManagerStats.Instance is { isCloneWukong: true };

    /// <summary>Swords of this element fly at enemies from now on.</summary>
    public void GiveSword(Elemental element)
    {
        switch (element)
        {
            case Elemental.Fire: isSwordFire = true; break;
            case Elemental.Bolt: isSwordBolt = true; break;
            case Elemental.Freeze: isSwordFreeze = true; break;
            case Elemental.Poison: isSwordPoison = true; break;
            case Elemental.Dark: isSwordDark = true; break;
        }
    }

    /// <summary>Two seconds of shield, then eight without.</summary>
    private void RunShield(float seconds)
    {
        if (shieldCoolDownTimer > 0)
        {
            shieldCoolDownTimer -= seconds;
            if (shieldCoolDownTimer > 0)
                return;
            NinjaMovementScript.Instance.LenKhienBaoVe(ShieldSeconds);
            shieldDuration = ShieldSeconds;
            return;
        }
        shieldDuration -= seconds;
        if (shieldDuration <= 0)
            shieldCoolDownTimer = ShieldPause;
    }
}
