namespace Duskfable.Game;

/// <summary>One artifact.</summary>
[Shared]
public class ArtifactData
{
    public ArtifactInfo? artifactInfo;
    public string SaveId => artifactInfo?.SaveId ?? "";
}
