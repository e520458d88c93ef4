namespace Duskfable.Game;

/// <summary>One artifact.</summary>
[Shell, Shared]
public partial class ArtifactData
{
    public ArtifactInfo artifactInfo;
    public string SaveId => artifactInfo?.SaveId ?? "";
}
