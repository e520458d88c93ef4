using System.Diagnostics.CodeAnalysis;

namespace Duskfable.Game;

/// <summary>Every artifact there is.</summary>
public static partial class ArtifactProgress
{
    public static bool TryGetArtifactData(string artifactId, [NotNullWhen(true)] out ArtifactData? artifactData)
    {
        artifactData = Array.Find(Assets.All<ArtifactData>(), artifact => artifact.SaveId == artifactId.Trim());
        return artifactData is not null;
    }

    public static void AddFragments(ArtifactData artifactData, int amount)
    {
        var (key, all) = (FragmentSavePrefix + artifactData.SaveId, artifactData.artifactInfo.fragmentsRequired);
        CloudSaving.SetInt(key, (int)Math.Clamp((long)CloudSaving.GetInt(key) + amount, 0, all));
    }
}
