namespace Duskfable.Game;

/// <summary>What the unlocked artifacts add up to.</summary>
[Shell]
[Order(StartOrder.Artifacts)]
public partial class ArtifactManagerStats : Component
{
    public static ArtifactManagerStats Instance;

    public int artifactAttackCurrent;
    public float artifactAttackRateCurrent;
    public int artifactHPCurrent;
    public float artifactHPRate, artifactCritRateCurrent, artifactCritDMGCurrent, artifactEvasionCurrent, artifactHoiCucMauCurrent;
    public float artifactReduceDMGCurrent, artifactLifeStealCurrent, artifactElementalDMGCurrent;
    public int artifactDashHeadShotPhanTram, artifactDashPerfectDMGPhanTram, artifactBienHinhXongHeadshotPhanTram;
    public bool isDashPerfectDMG, isChemChetLinhDuocHoiHP, isDashLinhChetHoiDash;
    public bool isDashHeadShot, isCloneWukong, isTangHPDanhBoss, isTangATKDAnhBoss, isTangCritRateCritDMGDanhBoss, isDashXongCoKhien;
    public bool isBienHinhXongChemHeadshot, isBienHinhXongCoKhien, isThemMotSkillDauGame, isThemMang, isIncreaseFreezeTime;

    protected override void Created() => this.StaysAsOnly(ref Instance);
}
