namespace Duskfable.Game;

/// <summary>
/// What an artifact does while it is owned: a perfect dash, one more life ("thêm mạng"), a deadly cut after the transformation
/// ("biến hình") and so on.
/// </summary>
public enum ArtifactBuffType
{
    DashPerfectDMG, ThemMang, BienHinhChemHeadShot, DashHeadShot, CloneWukong, ChemChetLinhHoiMau, DashChetLinhHoiDash,
    BienHinhXongCoKhien, DashXongCoKhien, TangThoiGianDongBangEnemy, TangDMGNguyenTo, ChuongArtifact, TangAttackPhanTram, TangHPPhanTram,
    TangCritRate, TangCritDMG, TangNeTranh, TangCucHoiMau, TangDMGReceive, TangATKChay, GietLinhHoiMau, TangHPChay,
    TangCritDMGRateDanhBoss, TangATKDanhBoss, TangHPDanhBoss, ThemMotSkillDauGame, None,
}
