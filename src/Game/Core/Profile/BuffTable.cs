namespace Duskfable.Game;

/// <summary>What each kind of buff line changes in the profile while its item is worn.</summary>
public static class BuffTable
{
    private delegate ref float Sum(CharacterStats stats);
    private delegate ref bool Perk(CharacterStats stats);
    /// <summary>What a worn line gives; without a line, the hero has no more than one who wears nothing.</summary>
    private delegate void Change(CharacterStats stats, ItemBuff? line);

    private static readonly CharacterStats Bare = new();

    // Kinds that are missing here have no effect in play.
    private static readonly Dictionary<ItemBuffType, Change[]> Changes = new()
    {
        [ItemBuffType.TangAttack] = [Add(s => ref s.extraAttackRate)],
        [ItemBuffType.TangHP] = [Add(s => ref s.extraHPRate)],
        [ItemBuffType.TangAttackSpeed] = [Add(s => ref s.extraAttackSpeedRate)],
        [ItemBuffType.TangCrit] = [Add(s => ref s.extraCritRateRate)],
        [ItemBuffType.TangCritDame] = [Add(s => ref s.extraCritDMGRate)],
        [ItemBuffType.TangNeTranh] = [Add(s => ref s.extraEvasionRate)],
        [ItemBuffType.GiamDamageNormal] = [Add(s => ref s.extraDamReduceRate)],
        [ItemBuffType.GiamDamageBoss] = [Add(s => ref s.playerReduceDamageBoss), Add(s => ref s.reducedDMGBossRate)],
        [ItemBuffType.GietHoiMau] = [Add(s => ref s.lifeStealKilLRate)],
        [ItemBuffType.MauDuoiTangAttack] = [Add(s => ref s.extraAtkLowhp)],
        [ItemBuffType.MauDuoiTangAttackSpeed] = [Add(s => ref s.extraAtkSpLowhp)],
        [ItemBuffType.MauDuoiTangCrit] = [Add(s => ref s.extraCritLowhp)],
        [ItemBuffType.MauDuoiTangCritDamage] = [Add(s => ref s.extraCritDMGLowhp)],
        [ItemBuffType.MauDuoiTangNeTranh] = [Add(s => ref s.extraEvasionLowhp)],
        [ItemBuffType.MauDuoiTangGiamDMG] = [Add(s => ref s.extraReduceDMGLowhp)],
        [ItemBuffType.MauTrenTangAttack] = [Add(s => ref s.extraAtkHighHp)],
        [ItemBuffType.MauTrenTangAttackSpeed] = [Add(s => ref s.extraAtkSpHighHp)],
        [ItemBuffType.MauTrenTangCrit] = [Add(s => ref s.extraCritHighHp)],
        [ItemBuffType.MauTrenTangCritDamage] = [Add(s => ref s.extraCritDMGHighHp)],
        [ItemBuffType.MauTrenTangNeTranh] = [Add(s => ref s.extraEvasionHighHp)],
        [ItemBuffType.MauTrenTangGiamDamage] = [Add(s => ref s.extraReduceDMGHighhp)],
        [ItemBuffType.HoiMauTuHat] = [Add(s => ref s.recoverHpPotion)],
        [ItemBuffType.TangDocDamage] = [Add(s => ref s.extraDocDamageBullet)],
        [ItemBuffType.TangLuaDamage] = [Add(s => ref s.extraLuaDamageBullet)],
        [ItemBuffType.TangSetDamage] = [Add(s => ref s.extraSetDamageBullet)],
        [ItemBuffType.TangBangDamage] = [Add(s => ref s.extraIceDamageBullet)],
        [ItemBuffType.TangBongToiDamage] = [Add(s => ref s.extraDarkDamageBullet)],
        [ItemBuffType.CongDonSatThuongLenMucTieu] = [Add(s => ref s.stackDamageBullet)],
        [ItemBuffType.CongDonCritVaCritDamageLenMucTieu] = [Add(s => ref s.stackCritBullet), AddExtra(s => ref s.stackCritDMGBullet)],
        [ItemBuffType.HoiSinhDuocTangHP] = [Add(s => ref s.rebornIncreaseHP)],
        [ItemBuffType.HoiSinhDuocTangTanCong] = [Add(s => ref s.rebornIncreaseATK)],
        [ItemBuffType.HoiSinhDuocTangAttackSpeed] = [Add(s => ref s.rebornIncreaseAttackSpeed)],
        [ItemBuffType.HoiSinhDuocTangCrit] = [Add(s => ref s.rebornIncreaseCrit)],
        [ItemBuffType.HoiSinhDuocTangCritDMG] = [Add(s => ref s.rebornIncreaseCritDMG)],
        [ItemBuffType.HoiSinhDuocTangNeTranh] = [Add(s => ref s.rebornIncreaseDodge)],
        [ItemBuffType.HpDichCangCaoGaySatThuongCangLon] = [Add(s => ref s.maxHPPhanTramDamageBullet)],
        [ItemBuffType.SauKhiNhanSatThuongTangDamage] = [Add(s => ref s.nhanSatThuongTangDMGRate)],
        [ItemBuffType.SauKhiNhanSatThuongTangAttackSpeed] = [Add(s => ref s.nhanSatThuongTangAttackSpeed)],
        [ItemBuffType.SauKhiNhanSatThuongTangDodge] = [Add(s => ref s.nhanSatThuongTangDodge)],
        [ItemBuffType.SauKhiNhanSatThuongTangCritCritDamage] =
        [
            Add(s => ref s.nhanSatThuongTangCritRate),
            AddExtra(s => ref s.nhanSatThuongTangCritDMG),
        ],
        [ItemBuffType.HpDuoiMauChetLuon] = [Add(s => ref s.killInstanteRate)],
        [ItemBuffType.GietQuaiHienKiemDoc] = [On(s => ref s.extraDocSword)],
        [ItemBuffType.GietQuaiHienKiemLua] = [On(s => ref s.extraLuaSword)],
        [ItemBuffType.GietQuaiHienKiemSet] = [On(s => ref s.extraSetSword)],
        [ItemBuffType.GietQuaiHienKiemBang] = [On(s => ref s.extraIceSword)],
        [ItemBuffType.GietQuaiHienKiemBongToi] = [On(s => ref s.extraDarkSword)],
        [ItemBuffType.GietQuaiTangAttackMotLuc] = [Add(s => ref s.killMonsterATKTamThoi)],
        [ItemBuffType.GietQuaiTangDodgeMotLuc] = [Add(s => ref s.killMonsterDodgeTamThoi)],
        [ItemBuffType.GietQuaiTangAttackSpeedMotLuc] = [Add(s => ref s.killMonsterATKSpeedTamThoi)],
        [ItemBuffType.GietQuaiTangCritRateDamageMotLuc] =
        [
            Add(s => ref s.killMonsterCritRateTamThoi),
            AddExtra(s => ref s.killMonsterCritDMGTamThoi),
        ],
        [ItemBuffType.GietQuaiGiamSatThuongMotLuc] = [Add(s => ref s.killMonsterReduceDMGTamThoi)],
        [ItemBuffType.DungMotChoGaySatThuongTangATKVaATKSpeed] =
        [
            On(s => ref s.isDungMotChoAbility),
            Add(s => ref s.dungMotChoAtk),
            AddExtra(s => ref s.dungMotChoAtkSpeed),
        ],
        [ItemBuffType.MauDuoiPhanTramDuocKhien] = [On(s => ref s.isMauDuoiPhanTramDcKhien)],
        [ItemBuffType.DashXongDuocBanXuyen] = [On(s => ref s.isDashDuocXuyen)],
        [ItemBuffType.BossGietDuocThemMang] = [On(s => ref s.isBossGietDuocThemMang)],
        [ItemBuffType.GietQuaiDuocClone] = [On(s => ref s.isGietQuaiDcClone)],
        [ItemBuffType.NhanAbilityDuocATK] = [On(s => ref s.isNhanAbilityDuocATK), Add(s => ref s.NhanAbilityDuocATKRate)],
        [ItemBuffType.NhanAbilityDuocMaxHP] = [On(s => ref s.isNhanAbilityDuocMaxHP), Add(s => ref s.NhanAbilityDuocMaxHPRate)],
        [ItemBuffType.NhanAbilityDuocCritVaCritDame] =
        [
            On(s => ref s.isNhanAbilityDuocCritVaCritDame),
            Fixed(s => ref s.NhanAbilityDuocCritRate, 0.02f),
            Fixed(s => ref s.NhanAbilityDuocCritDMGRate, 0.1f),
        ],
        [ItemBuffType.NhanAbilityHoiHp] = [On(s => ref s.isNhanAbilityDuocHoiHp)],
        [ItemBuffType.Moi10SDongBangKeDich] = [On(s => ref s.isMuoiGiayDuocFreezeBullet)],
        [ItemBuffType.BienHinhCoNoBang] = [On(s => ref s.isBienHinhNoBang)],
        [ItemBuffType.BienHinhCoNoLua] = [On(s => ref s.isBienHinhNoLua)],
        [ItemBuffType.BinhHinhNhanDuocKhien] = [On(s => ref s.isBienHinhDuocKhien)],
        [ItemBuffType.BoQuaNeTranh] = [On(s => ref s.isBoQuaNeTranh)],
        [ItemBuffType.TangPerfectDamage] = [Add(s => ref s.perfectDamageMulti)],
        [ItemBuffType.DashXongHeadShot] = [On(s => ref s.isDashXongDuocHeadShot), Add(s => ref s.dashXongDuocHeadShotRate)],
        [ItemBuffType.BienHinhXongHeadShot] = [On(s => ref s.isBienHinhDuocHeadShot)],
        [ItemBuffType.DashXongGiamSatThuong] = [On(s => ref s.isDashXongDuocGiamSatThuong), Add(s => ref s.dashXongGiamSatThuongRate)],
        [ItemBuffType.DashXongDuocLifeSteal] = [On(s => ref s.isDashXongDuocLifeSteal), Add(s => ref s.dashXongLifeStealRate)],
        [ItemBuffType.HoiMauTheoGiay] = [On(s => ref s.isHoiMauTheoGiay), Add(s => ref s.hoiMauTheoGiayRate)],
        [ItemBuffType.MauTrenTangCritCritDMG] = [Add(s => ref s.extraCritHighHp), AddExtra(s => ref s.extraCritDMGHighHp)],
        [ItemBuffType.MauDuoiTangCritCritDMG] = [Add(s => ref s.extraCritLowhp), AddExtra(s => ref s.extraCritDMGLowhp)],
        [ItemBuffType.NhanThemMotMang] = [On(s => ref s.isNhanThemMotMang)],
        [ItemBuffType.NhanDuocDanDoc] = [On(s => ref s.isNhanDuocDanDoc)],
        [ItemBuffType.NhanDuocDanLua] = [On(s => ref s.isNhanDuocDanLua)],
        [ItemBuffType.NhanDuocDanBang] = [On(s => ref s.isNhanDuocDanBang)],
        [ItemBuffType.NhanDuocDanSet] = [On(s => ref s.isNhanDuocDanSet)],
        [ItemBuffType.NhanDuocDanDark] = [On(s => ref s.isNhanDuocDanDark)],
        [ItemBuffType.NhanDuocDanXuyen] = [On(s => ref s.isNhanDuocDanXuyen)],
        [ItemBuffType.KhiHpDichDuoiMauTangHeadShot] =
        [
            On(s => ref s.isQuaiMauYeuTangHeadshot),
            Add(s => ref s.isQuaiMauYeuTangHeadShotRate),
        ],
        [ItemBuffType.DashXongDuocTangATK] = [On(s => ref s.isDashXongDuocTangATK), Add(s => ref s.dashXongTangATKRate)],
        [ItemBuffType.DashXongDuocTangATKSpeed] = [On(s => ref s.isDashXongDuocTangATKSpeed), Add(s => ref s.dashXongTangATKSpeedRate)],
        [ItemBuffType.DashXongTangEvasion] = [On(s => ref s.isDashXongDuocTangEvasion), Add(s => ref s.dashXongTangEvasionRate)],
        [ItemBuffType.DashXongTangCritVaCritDMG] =
        [
            On(s => ref s.isDashXongDuocCritDMGRate),
            Add(s => ref s.dashXongDuocTangCritRate),
            AddExtra(s => ref s.dashXongDuocTangCritDMGRate),
        ],
        [ItemBuffType.DashHoiMau3Con] = [On(s => ref s.isDash3ConDuocHoiMau), Add(s => ref s.dash3ConXongDuocHoiMauRate)],
        [ItemBuffType.CritChacChanPhatThuBa] = [On(s => ref s.isCritMoi3PhatDanh)],
        [ItemBuffType.NhanAbilityDuocEvasion] =
        [
            On(s => ref s.isNhanAbilityDuocHoiEvasion),
            Add(s => ref s.NhanAbilityDuocHoiEvasionRate),
        ],
        [ItemBuffType.BienHinhXongDuocPerfectDMG] = [On(s => ref s.isBienHinhDuocPerfectDMG)],
        [ItemBuffType.GietQuaiTangCritRateMotLuc] = [Add(s => ref s.killMonsterCritRateTamThoi)],
        [ItemBuffType.GietQuaiTangCritDMGMotLuc] = [AddExtra(s => ref s.killMonsterCritDMGTamThoi)],
        [ItemBuffType.TangTiLeRoiHatHoiMau] = [Add(s => ref s.extraTiLeDropHatHoiMau)],
        [ItemBuffType.MauDuoiTangCritTramPhanTram] =
        [
            On(s => ref s.isMauDuoiDuocCritTramPhanTram),
            SetShare(s => ref s.mauDuoiCritTramPhanTramPercentage),
        ],
        [ItemBuffType.BanVaoQuaiNoBang] = [On(s => ref s.isBanVaoQuaiNoBang), Set(s => ref s.banVaoQuaiNoBangRate)],
        [ItemBuffType.DarkBulletCritTramPhanTram] = [On(s => ref s.isDarkDMGCritTramPhanTram)],
        [ItemBuffType.BanCritTramPhanTramEnemyFreeze] = [On(s => ref s.isBanCritTramPhanTramEnemyFreeze)],
        [ItemBuffType.TangDMGVaoBurnEnemy] = [Set(s => ref s.increaseDMGBurnRate)],
        [ItemBuffType.GiamDMGTuPoisonEnemy] = [Set(s => ref s.reducedDMGPoisonRate)],
        [ItemBuffType.HeadshotEnemyBiSet] = [Set(s => ref s.headShotRateThunder)],
        [ItemBuffType.MaxHPTangATK] = [Set(s => ref s.maxHPTangATKRate)],
        [ItemBuffType.MaxHPTangCritRate] = [Set(s => ref s.maxHPTangCritRate)],
        [ItemBuffType.MaxHPTangCritDMG] = [Set(s => ref s.maxHPTangCritDMG)],
        [ItemBuffType.MaxHPTangEvasion] = [Set(s => ref s.maxHPTangEvasionRate)],
        [ItemBuffType.MaxHPTangReduceDMG] = [Set(s => ref s.maxHPTangReduceDMGRate)],
        [ItemBuffType.BienHinhXong2sDcHoiMau] = [On(s => ref s.isBienHinhXongDuocHoiMau2s)],
        [ItemBuffType.DanhBossDuocThemMang] = [On(s => ref s.isDanhBossDuocTangMang)],
        [ItemBuffType.BienHinhXuyenVaBang] = [On(s => ref s.isBienHinhXuyenVaBang)],
    };

    /// <summary>Counts anew what all worn lines give together: two pieces may give the same.</summary>
    public static void Count(CharacterStats stats, IEnumerable<ItemBuff> worn)
    {
        foreach (var changes in Changes.Values)
            foreach (var change in changes)
                change(stats, null);
        foreach (var line in worn)
            if (Changes.TryGetValue(line.buffType, out var changes))
                foreach (var change in changes)
                    change(stats, line);
    }

    private static Change Add(Sum sum) => (stats, line) => sum(stats) = line is null ? sum(Bare) : sum(stats) + line.chiSoBuff;
    private static Change AddExtra(Sum sum) => (stats, line) => sum(stats) = line is null ? sum(Bare) : sum(stats) + line.extraBuff;
    private static Change Fixed(Sum sum, float amount) => (stats, line) => sum(stats) = line is null ? sum(Bare) : sum(stats) + amount;
    private static Change On(Perk perk) => (stats, line) => perk(stats) = line is not null;

    /// <summary>One line decides, however many there are.</summary>
    private static Change Set(Sum sum) => (stats, line) => sum(stats) = line?.chiSoBuff ?? sum(Bare);
    private static Change SetShare(Sum sum) => (stats, line) => sum(stats) = line?.chiSoTrenDuoiPhanTram / 100f ?? sum(Bare);
}
