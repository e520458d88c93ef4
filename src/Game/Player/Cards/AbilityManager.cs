namespace Duskfable.Game;

/// <summary>What the cards of this run have switched on.</summary>
[Shell]
public partial class AbilityManager : Component
{
    public static AbilityManager Instance;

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

    protected override void Created() => Instance = this;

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
}
