namespace Duskfable.Game;

/// <summary>The hero's fixed numbers in a fight, before equipment and cards.</summary>
public partial class CharacterStats
{
    public int playerDMG = 10;
    public int playerHP = 100;
    /// <summary>Percent.</summary>
    public int playerCritRate = 5;
    public float playerCritDMG = 1.5f;
    /// <summary>Percent.</summary>
    public int playerEvasion = 10;
    public float playerReduceDamage = 0.1f;
    public float playerReduceDamageBoss = 0.1f;
    /// <summary>Seconds between throws.</summary>
    public float attackSpeed = BareHandAttackSpeed;
    /// <summary>Percent.</summary>
    public int headshotRate = 10;
    public float berserkDMGRate = 0.6f;
    /// <summary>How far a hit's damage may fall short.</summary>
    public float rateDamageRandom = 0.5f;
    public float ricochetDamage = 0.7f;
    /// <summary>What a kill heals.</summary>
    public float lifeStealKilLRate = 0.03f;
    /// <summary>Percent.</summary>
    public float perfectRate = 2;
    public float perfectDamageMulti = 5;
    /// <summary>Seconds without a hit until an enemy's stack of hits is gone.</summary>
    public float stackCritTimeReset = 3;
    /// <summary>Seconds that the bonuses after a hit taken last.</summary>
    public float attackTimerReset = 5;
    /// <summary>The share of HP below which the hero counts as weak.</summary>
    public float lowHPPercentageSkill = 0.4f;
    /// <summary>The share of HP above which the hero counts as strong.</summary>
    public float highHPPercentageSkill = 0.7f;
    /// <summary>The share of HP below which every hit is critical, with that perk.</summary>
    public float mauDuoiCritTramPhanTramPercentage = 0.1f;
    public float gietQuaiDuocCloneRate = 0.1f;
    public float banVaoQuaiNoBangRate = 0.05f;
    public float coolDownFreezeBulletItem = 10;
    public float hoiMauTheoGiayCoolDown = 10;
    /// <summary>Shots that pierce after a dash.</summary>
    public const int TONG_SO_DAN_BAN_SAU_DASH = 3;

    // ---- clones ----
    public int Clone_HP = 5;
    public float Clone_AttackRate = 0.6f;
    /// <summary>Clones that fight at this moment.</summary>
    public int numsOfClones;
    public bool isCloneNoBang, isCloneNoThuong;

    // ---- share of the damage that an element adds to a shot: lightning, ice, fire, poison, dark ----
    public float setDamageBullet = 0.35f;
    public float iceDamageBullet = 0.1f;
    public float luaDamageBullet = 0.25f;
    public float docDamageBullet = 0.35f;
    public float darkDamageBullet = 1;

    // ---- the same after the element's upgrade ----
    public float setDamageUpgrade = 0.75f;
    public float iceDamageUpgrade = 0.6f;
    public float fireDamageUpgrade = 0.35f;
    public float docDamageUpgrade = 0.5f;
    public float darkDamageUpgrade = 3;

    /// <summary>The shares that count in play, from the start of the profile on.</summary>
    public void InitDamageBurst()
    {
        docDamageUpgrade = 0.5f;
        darkDamageUpgrade = 3;
        darkDamageBullet = 1;
        setDamageUpgrade = 1.1f;
        iceDamageUpgrade = 0.7f;
        fireDamageUpgrade = 0.35f;
    }
}
