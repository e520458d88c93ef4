namespace Duskfable.Game;

/// <summary>What the player's artifacts add up to, for the whole run of the game. It is not saved.</summary>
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

    protected override void Enabled() => ArtifactProgress.ProgressChanged += OnArtifactProgressChanged;
    protected override void Disabled() => ArtifactProgress.ProgressChanged -= OnArtifactProgressChanged;

    protected override void Started() => AddUp();

    /// <summary>Also before the player has seen the shelf: the first stages come before the menu.</summary>
    internal void AddUp()
    {
        ResetArtifactStats();
        ArtifactProgress.EnsureArtifactCatalogLoaded();
        foreach (var artifact in ArtifactProgress.ArtifactCatalog.Where(ArtifactProgress.IsUnlocked))
            ArtifactManager.ApplyArtifactBuff(artifact.artifactInfo!.itemBuff);
    }

    /// <summary>What is found in a stage works at once. In the menu the shelf sees to it.</summary>
    private void OnArtifactProgressChanged(string saveId, int previousValue, int newValue)
    {
        if (ArtifactManager.Instance != null)
            return;
        AddUp();
        AbilityManager.Instance?.TakeArtifacts();
        // A purchase can come while the stage still begins.
        if (NinjaMovementScript.Instance is { hbar: not null } hero)
            hero.UpdateHealthBar();
    }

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

    // ---- fragments; by its id alone an artifact is one of as many as usual ----

    public void UnlockArtifactIngame(string artifactSaveName) =>
        ArtifactProgress.UnlockArtifact(artifactSaveName, ArtifactProgress.DefaultRequiredFragments);

    public void AddArtifactFragmentsIngame(ArtifactData artifactData, int amount) => AddArtifactFragments(artifactData, amount);

    public int AddArtifactFragments(ArtifactData artifactData, int amount) => ArtifactProgress.AddFragments(artifactData, amount);

    public int AddArtifactFragments(string artifactSaveName, int amount) =>
        ArtifactProgress.AddFragments(artifactSaveName, amount, ArtifactProgress.DefaultRequiredFragments);

    public int GetArtifactFragments(string artifactSaveName) =>
        ArtifactProgress.GetFragments(artifactSaveName, ArtifactProgress.DefaultRequiredFragments);
}
