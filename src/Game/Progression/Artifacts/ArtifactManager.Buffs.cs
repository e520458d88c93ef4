namespace Duskfable.Game;

/// <summary>What the player's artifacts add up to.</summary>
public partial class ArtifactManager
{
    public void RebuildArtifactStats()
    {
        var owned = artifactSlotArray.Where(slot => slot.isUnlocked).DistinctBy(slot => slot.artifactData.SaveId).Count();
        countText.Text = $"{owned} of {artifactSlotArray.Length}";
        if (ArtifactManagerStats.Instance is not { } stats)
        {
            Log.Warn("ArtifactManagerStats.Instance chưa tồn tại. Artifact buff chưa được áp dụng.");
            return;
        }
        stats.AddUp();
        InventoryUI.Instance?.RefreshStatsUI();
    }

    /// <summary>Adds what one more artifact does. Amounts of a kind add up, anything else is there or not.</summary>
    public static void ApplyArtifactBuff(ArtifactBuff buff)
    {
        if (ArtifactManagerStats.Instance is not { } stats)
        {
            Log.Warn("Không thể áp dụng artifact buff vì ArtifactManagerStats.Instance chưa tồn tại.");
            return;
        }
        switch (buff.buffType)
        {
            case ArtifactBuffType.DashPerfectDMG: stats.isDashPerfectDMG = true; break;
            case ArtifactBuffType.ThemMang: stats.isThemMang = true; break;
            case ArtifactBuffType.BienHinhChemHeadShot: stats.isBienHinhXongChemHeadshot = true; break;
            case ArtifactBuffType.DashHeadShot: stats.isDashHeadShot = true; break;
            case ArtifactBuffType.CloneWukong: stats.isCloneWukong = true; break;
            case ArtifactBuffType.ChemChetLinhHoiMau: stats.isChemChetLinhDuocHoiHP = true; break;
            case ArtifactBuffType.DashChetLinhHoiDash: stats.isDashLinhChetHoiDash = true; break;
            case ArtifactBuffType.BienHinhXongCoKhien: stats.isBienHinhXongCoKhien = true; break;
            case ArtifactBuffType.DashXongCoKhien: stats.isDashXongCoKhien = true; break;
            case ArtifactBuffType.TangThoiGianDongBangEnemy: stats.isIncreaseFreezeTime = true; break;
            case ArtifactBuffType.ChuongArtifact: stats.isBellArtifact = true; break;
            case ArtifactBuffType.TangCritDMGRateDanhBoss: stats.isTangCritRateCritDMGDanhBoss = true; break;
            case ArtifactBuffType.TangATKDanhBoss: stats.isTangATKDAnhBoss = true; break;
            case ArtifactBuffType.TangHPDanhBoss: stats.isTangHPDanhBoss = true; break;
            case ArtifactBuffType.ThemMotSkillDauGame: stats.isThemMotSkillDauGame = true; break;

            case ArtifactBuffType.TangDMGNguyenTo: stats.artifactElementalDMGCurrent += BuffValueOrDefault(buff, 0.2f); break;
            case ArtifactBuffType.TangATKChay: stats.artifactAttackCurrent += (int)MathF.Round(BuffValueOrDefault(buff, 50)); break;
            case ArtifactBuffType.TangAttackPhanTram: stats.artifactAttackRateCurrent += BuffValueOrDefault(buff, 0.05f); break;
            case ArtifactBuffType.TangHPChay: stats.artifactHPCurrent += (int)MathF.Round(BuffValueOrDefault(buff, 200)); break;
            case ArtifactBuffType.TangHPPhanTram: stats.artifactHPRate += BuffValueOrDefault(buff, 0.15f); break;
            case ArtifactBuffType.TangCritRate: stats.artifactCritRateCurrent += BuffValueOrDefault(buff, 0.03f); break;
            case ArtifactBuffType.TangCritDMG: stats.artifactCritDMGCurrent += BuffValueOrDefault(buff, 0.15f); break;
            case ArtifactBuffType.TangNeTranh: stats.artifactEvasionCurrent += BuffValueOrDefault(buff, 0.03f); break;
            case ArtifactBuffType.TangCucHoiMau: stats.artifactHoiCucMauCurrent += BuffValueOrDefault(buff, 0.1f); break;
            case ArtifactBuffType.TangDMGReceive: stats.artifactReduceDMGCurrent += BuffValueOrDefault(buff, 0.05f); break;
            case ArtifactBuffType.GietLinhHoiMau: stats.artifactLifeStealCurrent += BuffValueOrDefault(buff, 0.02f); break;
        }
    }

    public static float BuffValueOrDefault(ArtifactBuff buff, float defaultValue) => buff.chiSoBuff == 0 ? defaultValue : buff.chiSoBuff;
}
