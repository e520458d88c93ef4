namespace Duskfable.Game;

/// <summary>
/// Ways to the fragments for whoever has the shelf at hand. By its id an artifact on it is found with what it needs; any other one, and
/// those of the static ways, count as one of as many fragments as usual.
/// </summary>
public partial class ArtifactManager
{
    private const int Usual = ArtifactProgress.DefaultRequiredFragments;

    public static bool IsArtifactUnlocked(ArtifactData artifactData) => ArtifactProgress.IsUnlocked(artifactData);

    public static int GetArtifactFragments(ArtifactData artifactData) => ArtifactProgress.GetFragments(artifactData);
    public int GetArtifactFragments(string artifactSaveName) => FindSlotBySaveId(artifactSaveName) is { } slot
        ? ArtifactProgress.GetFragments(slot.artifactData) : GetFragmentCount(artifactSaveName);

    public static int AddArtifactFragments(ArtifactData artifactData, int amount) => ArtifactProgress.AddFragments(artifactData, amount);
    public int AddArtifactFragments(string artifactSaveName, int amount) => FindSlotBySaveId(artifactSaveName) is { } slot
        ? ArtifactProgress.AddFragments(slot.artifactData, amount) : AddFragments(artifactSaveName, amount);

    public static int GetFragmentCount(string artifactSaveName) => ArtifactProgress.GetFragments(artifactSaveName, Usual);
    public static int AddFragments(ArtifactData artifactData, int amount) => ArtifactProgress.AddFragments(artifactData, amount);
    public static int AddFragments(string artifactSaveName, int amount) => ArtifactProgress.AddFragments(artifactSaveName, amount, Usual);
}
