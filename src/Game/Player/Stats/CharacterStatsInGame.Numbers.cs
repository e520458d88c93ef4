namespace Duskfable.Game;

/// <summary>The numbers themselves. None is capped: who uses one decides how far it may go.</summary>
public partial class CharacterStatsInGame
{
    private const float PotionHealRate = 0.15f;
    private const float BossHpRate = 0.25f;
    private const float BossAttackRate = 0.15f;
    private const float BossCritRate = 0.07f;
    private const float BossCritDamage = 0.3f;

    private static CharacterStats Profile => CharacterStats.Instance;
    private static ArtifactManagerStats Artifacts => ArtifactManagerStats.Instance;
    private static NinjaMovementScript Hero => NinjaMovementScript.Instance;

    public int GetMaxHP()
    {
        var hp = maxHp + Profile.talentHP + Artifacts.artifactHPCurrent;
        return hp + Floor((GetMaxHpRate() + OnBoss(Artifacts.isTangHPDanhBoss, BossHpRate)) * hp);
    }

    /// <summary>The damage of a shot, and of most hits.</summary>
    public int GetPlayerDamage() => Attack + Floor((AttackRate(LostHp) - giamDamageRateAbility) * Attack);

    /// <summary>The damage of blades, which pays nothing for more shots.</summary>
    public int GetPlayerDamageSword() => Attack + Floor(AttackRate(LostHp) * Attack);

    /// <summary>Seconds between throws.</summary>
    public float GetAttackSpeed()
    {
        var faster = Profile.extraAttackSpeedRate + extraBigAttackSpeed + extraSmallAttackSpeed
            + AfterHit(Profile.nhanSatThuongTangAttackSpeed)
            + Standing(Profile.dungMotChoAtkSpeed)
            + AfterKill(Profile.killMonsterATKSpeedTamThoi)
            + ByHp(Profile.extraAtkSpHighHp, Profile.extraAtkSpLowhp)
            + AfterDash(Profile.isDashXongDuocTangATKSpeed, Profile.dashXongTangATKSpeedRate)
            + Profile.rebornIncreaseAttackSpeed * Hero.deadCount;
        return AttacKSpeed - AttacKSpeed * faster;
    }

    /// <summary>Percent.</summary>
    public float GetDodge() => playerEvasion + Profile.talentNeTranh + 100 * GetDodgeExtraRate();

    /// <summary>Percent.</summary>
    public float GetCritRate() => playerCritRate + Profile.talentCrit + 100 * GetCritExtraRate();

    /// <summary>The factor of a critical hit.</summary>
    public float GetCritDMG() => playerCritDMG + Profile.talentCritDMG / 100 + GetCritDMGExtra();

    /// <summary>The share of a hit that the hero does not feel.</summary>
    public float GetDamageReduced(bool isBossDMG) =>
        damageReduced + Profile.talentReduceDMG / 100 + ReductionRate(isBossDMG) + (isBossDMG ? 0 : Artifacts.artifactReduceDMGCurrent);

    /// <summary>What a health orb heals.</summary>
    public float CucHoiMauRate() =>
        PotionHealRate + Profile.recoverHpPotion + Profile.talentHoiCucMau + Artifacts.artifactHoiCucMauCurrent;

    /// <summary>What a kill heals.</summary>
    public float GietLinhHoiMauRate() => Profile.lifeStealKilLRate + killLifeStealInGameRate + Artifacts.artifactLifeStealCurrent;

    // ---- the bonuses alone, as the balancing panel shows them ----

    public float GetDamageExtraRate() => AttackRate(MathF.Round(LostHp * 10) / 10) - giamDamageRateAbility;

    public float GetMaxHpRate() => Profile.extraHPRate + maxHpInGameRate
        + PerCard(Profile.isNhanAbilityDuocMaxHP, Profile.NhanAbilityDuocMaxHPRate)
        + Profile.rebornIncreaseHP * Hero.deadCount
        + Artifacts.artifactHPRate;

    public float GetDodgeExtraRate()
    {
        var rate = Profile.extraEvasionRate
            + AfterHit(Profile.nhanSatThuongTangDodge)
            + AfterKill(Profile.killMonsterDodgeTamThoi)
            + ByHp(Profile.extraEvasionHighHp, Profile.extraEvasionLowhp)
            + AfterDash(Profile.isDashXongDuocTangEvasion, Profile.dashXongTangEvasionRate)
            + PerCard(Profile.isNhanAbilityDuocHoiEvasion, Profile.NhanAbilityDuocHoiEvasionRate)
            + AtFullHp(Profile.maxHPTangEvasionRate);
        return Artifacts.artifactEvasionCurrent + rate + Profile.rebornIncreaseDodge * Hero.deadCount;
    }

    public float GetCritExtraRate()
    {
        var rate = Profile.extraCritRateRate
            + AfterHit(Profile.nhanSatThuongTangCritRate)
            + AfterKill(Profile.killMonsterCritRateTamThoi)
            + ByHp(Profile.extraCritHighHp, Profile.extraCritLowhp)
            + AfterDash(Profile.isDashXongDuocCritDMGRate, Profile.dashXongDuocTangCritRate)
            + PerCard(Profile.isNhanAbilityDuocCritVaCritDame, Profile.NhanAbilityDuocCritRate)
            + AtFullHp(Profile.maxHPTangCritRate);
        return Artifacts.artifactCritRateCurrent + rate
            + Profile.rebornIncreaseCrit * Hero.deadCount + OnBoss(Artifacts.isTangCritRateCritDMGDanhBoss, BossCritRate);
    }

    public float GetCritDMGExtra()
    {
        var rate = Profile.extraCritDMGRate
            + AfterHit(Profile.nhanSatThuongTangCritDMG)
            + AfterKill(Profile.killMonsterCritDMGTamThoi)
            + ByHp(Profile.extraCritDMGHighHp, Profile.extraCritDMGLowhp)
            + AfterDash(Profile.isDashXongDuocCritDMGRate, Profile.dashXongDuocTangCritDMGRate)
            + PerCard(Profile.isNhanAbilityDuocCritVaCritDame, Profile.NhanAbilityDuocCritDMGRate)
            + AtFullHp(Profile.maxHPTangCritDMG)
            + OnBoss(Artifacts.isTangCritRateCritDMGDanhBoss, BossCritDamage);
        return Artifacts.artifactCritDMGCurrent + rate + Profile.rebornIncreaseCritDMG * Hero.deadCount;
    }

    public float GetReduceDamagedExtraRate(bool isBossDMG) => ReductionRate(isBossDMG) + Artifacts.artifactReduceDMGCurrent;

    // ---- sums that several numbers share ----

    private int Attack => playerDMG + Profile.talentATK + Artifacts.artifactAttackCurrent;

    private float AttackRate(float lostHp) => Profile.extraAttackRate
        + bigAttackCount * bigAttackRate + smallAttackCount * smallAttackRate
        + AfterHit(Profile.nhanSatThuongTangDMGRate)
        + Standing(Profile.dungMotChoAtk)
        + AfterKill(Profile.killMonsterATKTamThoi)
        + ByHp(Profile.extraAtkHighHp, Profile.extraAtkLowhp)
        + AfterDash(Profile.isDashXongDuocTangATK, Profile.dashXongTangATKRate)
        + PerCard(Profile.isNhanAbilityDuocATK, Profile.NhanAbilityDuocATKRate)
        + Berserk(lostHp)
        + AtFullHp(Profile.maxHPTangATKRate)
        + Profile.rebornIncreaseATK * Hero.deadCount
        + Artifacts.artifactAttackRateCurrent
        + OnBoss(Artifacts.isTangATKDAnhBoss, BossAttackRate);

    private float ReductionRate(bool isBossDMG) => Profile.extraDamReduceRate
        + AfterKill(Profile.killMonsterReduceDMGTamThoi)
        + AfterDash(Profile.isDashXongDuocGiamSatThuong, Profile.dashXongGiamSatThuongRate)
        + ByHp(Profile.extraReduceDMGHighhp, Profile.extraReduceDMGLowhp)
        + (isBossDMG ? Profile.playerReduceDamageBoss : 0)
        + AtFullHp(Profile.maxHPTangReduceDMGRate);

    // ---- bonuses that hold for a while ----

    private float AfterHit(float rate) => takeDamageTimer > 0 ? rate : 0;
    private float AfterKill(float rate) => killMonsterTimer > 0 ? rate : 0;
    private float Standing(float rate) => dungMotChoTimer > 0 ? rate : 0;
    private float AfterDash(bool perk, float rate) => perk && dashXongTimer > 0 ? rate : 0;
    private static float OnBoss(bool perk, float rate) => perk && MainEventsLog.Instance.isManDanhBoss ? rate : 0;
    private float AtFullHp(float rate) => Hero.currentHp == GetMaxHP() ? rate : 0;

    private float HpShare => (float)Hero.currentHp / GetMaxHP();
    private float LostHp => 1 - HpShare;

    private float ByHp(float strong, float weak)
    {
        var share = HpShare;
        return share >= Profile.highHPPercentageSkill ? strong : share <= Profile.lowHPPercentageSkill ? weak : 0;
    }

    /// <summary>A bonus for each card held, reckoned in decimals so that ten cards of 0.1 are exactly one.</summary>
    private static float PerCard(bool perk, float rate) => perk ? (float)(AbilityManagerUI.Instance.totalAbility * (decimal)rate) : 0;

    /// <summary>What he has lost makes a berserk stronger.</summary>
    private static float Berserk(float lostHp) => AbilityManager.Instance.isBerserk ? MathF.Min(lostHp, Profile.berserkDMGRate) : 0;

    private static int Floor(float value) => (int)MathF.Floor(value);
}
