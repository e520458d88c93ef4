namespace Duskfable.Game;

/// <summary>What the worn equipment adds: running sums and perks, which the fight reads. Shares are fractions: 0.15 is 15 %.</summary>
public partial class CharacterStats
{
    // ---- always ----
    public float extraAttackRate, extraHPRate, extraAttackSpeedRate, extraCritRateRate, extraCritDMGRate, extraEvasionRate,
        extraDamReduceRate;
    // ---- below the low share of HP ----
    public float extraAtkLowhp, extraAtkSpLowhp, extraCritLowhp, extraCritDMGLowhp, extraEvasionLowhp, extraReduceDMGLowhp;
    // ---- above the high share of HP ----
    public float extraAtkHighHp, extraAtkSpHighHp, extraCritHighHp, extraCritDMGHighHp, extraEvasionHighHp, extraReduceDMGHighhp;
    // ---- healing ----
    public float recoverHpPotion, extraTiLeDropHatHoiMau, hoiMauTheoGiayRate;
    // ---- elements ----
    public float extraDocDamageBullet, extraLuaDamageBullet, extraSetDamageBullet, extraIceDamageBullet, extraDarkDamageBullet;
    // ---- against the enemy that is hit ----
    public float stackDamageBullet, stackCritBullet, stackCritDMGBullet, maxHPPhanTramDamageBullet, killInstanteRate,
        isQuaiMauYeuTangHeadShotRate, increaseDMGBurnRate, headShotRateThunder;
    // ---- against the enemy who strikes ----
    public float reducedDMGPoisonRate, reducedDMGBossRate;
    // ---- after a rebirth ----
    public float rebornIncreaseHP, rebornIncreaseATK, rebornIncreaseAttackSpeed, rebornIncreaseCrit, rebornIncreaseCritDMG,
        rebornIncreaseDodge;
    // ---- for a while after damage taken ----
    public float nhanSatThuongTangDMGRate, nhanSatThuongTangAttackSpeed, nhanSatThuongTangDodge, nhanSatThuongTangCritRate,
        nhanSatThuongTangCritDMG;
    // ---- for a while after a kill ----
    public float killMonsterATKTamThoi, killMonsterDodgeTamThoi, killMonsterATKSpeedTamThoi, killMonsterCritRateTamThoi,
        killMonsterCritDMGTamThoi, killMonsterReduceDMGTamThoi;
    // ---- while standing still ----
    public float dungMotChoAtk, dungMotChoAtkSpeed;
    // ---- for each ability card ----
    public float NhanAbilityDuocATKRate, NhanAbilityDuocMaxHPRate, NhanAbilityDuocCritRate, NhanAbilityDuocCritDMGRate,
        NhanAbilityDuocHoiEvasionRate;
    // ---- after a dash ----
    public float dashXongDuocHeadShotRate, dashXongGiamSatThuongRate, dashXongLifeStealRate, dashXongTangATKRate,
        dashXongTangATKSpeedRate, dashXongTangEvasionRate, dashXongDuocTangCritRate, dashXongDuocTangCritDMGRate,
        dash3ConXongDuocHoiMauRate;
    // ---- for a large reserve of HP ----
    public float maxHPTangATKRate, maxHPTangCritRate, maxHPTangCritDMG, maxHPTangEvasionRate, maxHPTangReduceDMGRate;

    // ---- a kill calls swords of the element ----
    public bool extraDocSword, extraLuaSword, extraSetSword, extraIceSword, extraDarkSword;
    // ---- a run begins with this element ----
    public bool isNhanDuocDanDoc, isNhanDuocDanLua, isNhanDuocDanBang, isNhanDuocDanSet, isNhanDuocDanDark, isNhanDuocDanXuyen;
    // ---- life and shield ----
    public bool isDungMotChoAbility, isMauDuoiPhanTramDcKhien, isBossGietDuocThemMang, isGietQuaiDcClone, isNhanThemMotMang,
        isDanhBossDuocTangMang, isHoiMauTheoGiay;
    // ---- for each ability card ----
    public bool isNhanAbilityDuocATK, isNhanAbilityDuocMaxHP, isNhanAbilityDuocCritVaCritDame, isNhanAbilityDuocHoiHp,
        isNhanAbilityDuocHoiEvasion;
    // ---- shots ----
    public bool isMuoiGiayDuocFreezeBullet, isBoQuaNeTranh, isCritMoi3PhatDanh, isBanVaoQuaiNoBang, isQuaiMauYeuTangHeadshot;
    // ---- sure criticals ----
    public bool isMauDuoiDuocCritTramPhanTram, isDarkDMGCritTramPhanTram, isBanCritTramPhanTramEnemyFreeze;
    // ---- transformation ----
    public bool isBienHinhNoBang, isBienHinhNoLua, isBienHinhDuocKhien, isBienHinhDuocHeadShot, isBienHinhDuocPerfectDMG,
        isBienHinhXongDuocHoiMau2s, isBienHinhXuyenVaBang;
    // ---- dash ----
    public bool isDashDuocXuyen, isDashXongDuocHeadShot, isDashXongDuocGiamSatThuong, isDashXongDuocLifeSteal;
    public bool isDashXongDuocTangATK, isDashXongDuocTangATKSpeed, isDashXongDuocTangEvasion, isDashXongDuocCritDMGRate,
        isDash3ConDuocHoiMau;

    // ---- talents; percent, unless it is a flat amount ----
    public int talentATK, talentHP;
    public float talentCrit, talentCritDMG, talentReduceDMG, talentNeTranh, talentHoiCucMau;
    /// <summary>What is added to the main stat of each worn piece.</summary>
    public float talentIncreaseEquipment;
    public float talentTangDMGNguyenTo;
    /// <summary>Seconds taken off the cool-downs of transformation and dash.</summary>
    public float talentGiamCoolDownBienHinh, talentGiamCoolDownDash;
    public int talentPatrolRewardVang;
    public float talentPatrolEquipmentRate, talentPatrolMaterialRate;
}
