namespace Duskfable.Game;

/// <summary>
/// The hero's numbers in a running stage. When the stage starts they begin as the profile's; each question then adds what equipment, talents,
/// cards and artifacts give at that moment, so that whatever changes counts at once. Rates are shares: 0.15 is 15 %.
/// </summary>
[Order(StartOrder.Stats)]
public partial class CharacterStatsInGame : Component
{
    public static CharacterStatsInGame Instance { get => field.Alive()!; private set; }

    // ---- copied from the profile; cards and helpers of the stage change them ----

    public CharacterStats characterStats;
    public int maxHp;
    /// <summary>Seconds between throws.</summary>
    public float AttacKSpeed;
    public int playerDMG;
    /// <summary>Percent.</summary>
    public float playerCritRate;
    public float playerCritDMG;
    /// <summary>Percent.</summary>
    public float playerEvasion;
    public float damageReduced;

    // ---- what cards add ----

    public float extraBigAttackSpeed, extraSmallAttackSpeed;
    public float bigAttackCount, smallAttackCount, bigAttackRate, smallAttackRate;
    /// <summary>What double shots and second volleys cost.</summary>
    public float giamDamageRateAbility;
    public float maxHpInGameRate;
    /// <summary>What a kill heals more, by cards of this stage.</summary>
    public float killLifeStealInGameRate;

    protected override void Created() => Instance = this;

    protected override void Started()
    {
        characterStats = CharacterStats.Instance;
        if (characterStats != null)
            TakeProfile();
        bigAttackRate = AbilityManagerUI.Instance.attackBigRate;
        smallAttackRate = AbilityManagerUI.Instance.atackSmallRate;
    }

    protected override void Frame() => CountTimers(Time.Delta);

    private void TakeProfile()
    {
        playerDMG = characterStats.playerDMG;
        playerCritRate = characterStats.playerCritRate;
        playerCritDMG = characterStats.playerCritDMG;
        maxHp = characterStats.playerHP;
        playerEvasion = characterStats.playerEvasion;
        damageReduced = characterStats.playerReduceDamage;
        AttacKSpeed = characterStats.attackSpeed;
        Hero.currentHp = GetMaxHP();

        isBossGietDuocThemMang |= characterStats.isBossGietDuocThemMang;
        if (characterStats.isMuoiGiayDuocFreezeBullet)
            freezeBullet10sTimer = characterStats.coolDownFreezeBulletItem;
        hoiMauTheoGiayTimer = characterStats.hoiMauTheoGiayCoolDown;
    }
}
