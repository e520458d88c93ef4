namespace Duskfable.Game;

/// <summary>The fragments that the player has of each artifact; all of them make it his.</summary>
[Shell]
public static partial class ArtifactProgress
{
    public const string FragmentSavePrefix = "Artifact_Fragments_";

    public static bool IsUnlocked(ArtifactData artifactData) =>
        CloudSaving.GetInt(FragmentSavePrefix + artifactData.SaveId) >= artifactData.artifactInfo.fragmentsRequired;

    public static int UnlockArtifact(ArtifactData artifactData)
    {
        CloudSaving.SetInt(FragmentSavePrefix + artifactData.SaveId, artifactData.artifactInfo.fragmentsRequired);
        return artifactData.artifactInfo.fragmentsRequired;
    }
}
