namespace Duskfable.Game;

/// <summary>What the player's artifacts add up to, for the whole run of the game. It is not saved: <see cref="ArtifactManager"/> fills it.</summary>
[Order(StartOrder.Artifacts)]
public partial class ArtifactManagerStats : Component
{
    public static ArtifactManagerStats Instance { get => field.Alive()!; private set; }

    public bool isDashPerfectDMG, isThemMang, isBienHinhXongChemHeadshot, isDashHeadShot, isCloneWukong, isThemMotSkillDauGame;
    public bool isChemChetLinhDuocHoiHP, isDashLinhChetHoiDash, isBienHinhXongCoKhien, isDashXongCoKhien, isIncreaseFreezeTime;
    /// <summary>Nothing asks for the bell's artifact yet.</summary>
    public bool isBellArtifact;
    public bool isTangCritRateCritDMGDanhBoss, isTangATKDAnhBoss, isTangHPDanhBoss;

    /// <summary>Chances in percent of what a dash, or a cut after the transformation, may do.</summary>
    public int artifactDashHeadShotPhanTram = 10, artifactDashPerfectDMGPhanTram = 10, artifactBienHinhXongHeadshotPhanTram = 10;

    public float artifactElementalDMGCurrent;
    public int artifactAttackCurrent;
    public float artifactAttackRateCurrent;
    public int artifactHPCurrent;
    public float artifactHPRate, artifactCritRateCurrent, artifactCritDMGCurrent, artifactEvasionCurrent, artifactHoiCucMauCurrent;
    public float artifactReduceDMGCurrent, artifactLifeStealCurrent;

    protected override void Created() => Instance = this.StaysUnless(Instance);

    /// <summary>Sets all numbers as they are without any artifact. The chances are settings and stay.</summary>
    public void ResetArtifactStats()
    {
        isDashPerfectDMG = isThemMang = isBienHinhXongChemHeadshot = isDashHeadShot = isCloneWukong = isThemMotSkillDauGame = false;
        isChemChetLinhDuocHoiHP = isDashLinhChetHoiDash = isBienHinhXongCoKhien = isDashXongCoKhien = isIncreaseFreezeTime = false;
        isBellArtifact = isTangCritRateCritDMGDanhBoss = isTangATKDAnhBoss = isTangHPDanhBoss = false;
        artifactAttackCurrent = artifactHPCurrent = 0;
        artifactElementalDMGCurrent = artifactAttackRateCurrent = artifactHPRate = artifactCritRateCurrent = artifactCritDMGCurrent = 0;
        artifactEvasionCurrent = artifactHoiCucMauCurrent = artifactReduceDMGCurrent = artifactLifeStealCurrent = 0;
    }

    /// <summary>Adds what one more artifact does. Amounts of a kind add up, anything else is there or not.</summary>
    public void Add(ArtifactBuff buff)
    {
        switch (buff.buffType)
        {
            case ArtifactBuffType.DashPerfectDMG: isDashPerfectDMG = true; break;
            case ArtifactBuffType.ThemMang: isThemMang = true; break;
            case ArtifactBuffType.BienHinhChemHeadShot: isBienHinhXongChemHeadshot = true; break;
            case ArtifactBuffType.DashHeadShot: isDashHeadShot = true; break;
            case ArtifactBuffType.CloneWukong: isCloneWukong = true; break;
            case ArtifactBuffType.ChemChetLinhHoiMau: isChemChetLinhDuocHoiHP = true; break;
            case ArtifactBuffType.DashChetLinhHoiDash: isDashLinhChetHoiDash = true; break;
            case ArtifactBuffType.BienHinhXongCoKhien: isBienHinhXongCoKhien = true; break;
            case ArtifactBuffType.DashXongCoKhien: isDashXongCoKhien = true; break;
            case ArtifactBuffType.TangThoiGianDongBangEnemy: isIncreaseFreezeTime = true; break;
            case ArtifactBuffType.ChuongArtifact: isBellArtifact = true; break;
            case ArtifactBuffType.TangCritDMGRateDanhBoss: isTangCritRateCritDMGDanhBoss = true; break;
            case ArtifactBuffType.TangATKDanhBoss: isTangATKDAnhBoss = true; break;
            case ArtifactBuffType.TangHPDanhBoss: isTangHPDanhBoss = true; break;
            case ArtifactBuffType.ThemMotSkillDauGame: isThemMotSkillDauGame = true; break;

            case ArtifactBuffType.TangDMGNguyenTo: artifactElementalDMGCurrent += AmountOf(buff, 0.2f); break;
            case ArtifactBuffType.TangATKChay: artifactAttackCurrent += (int)MathF.Round(AmountOf(buff, 50)); break;
            case ArtifactBuffType.TangAttackPhanTram: artifactAttackRateCurrent += AmountOf(buff, 0.05f); break;
            case ArtifactBuffType.TangHPChay: artifactHPCurrent += (int)MathF.Round(AmountOf(buff, 200)); break;
            case ArtifactBuffType.TangHPPhanTram: artifactHPRate += AmountOf(buff, 0.15f); break;
            case ArtifactBuffType.TangCritRate: artifactCritRateCurrent += AmountOf(buff, 0.03f); break;
            case ArtifactBuffType.TangCritDMG: artifactCritDMGCurrent += AmountOf(buff, 0.15f); break;
            case ArtifactBuffType.TangNeTranh: artifactEvasionCurrent += AmountOf(buff, 0.03f); break;
            case ArtifactBuffType.TangCucHoiMau: artifactHoiCucMauCurrent += AmountOf(buff, 0.1f); break;
            case ArtifactBuffType.TangDMGReceive: artifactReduceDMGCurrent += AmountOf(buff, 0.05f); break;
            case ArtifactBuffType.GietLinhHoiMau: artifactLifeStealCurrent += AmountOf(buff, 0.02f); break;
        }
    }

    public static float AmountOf(ArtifactBuff buff, float usual) => buff.chiSoBuff == 0 ? usual : buff.chiSoBuff;
}
