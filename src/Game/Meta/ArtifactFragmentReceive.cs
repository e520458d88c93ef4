namespace Duskfable.Game;

/// <summary>Fragments of an artifact that were received, or a whole one.</summary>
public class ArtifactFragmentReceive
{
    public ArtifactData artifactData;
    public int amount;
    public bool isFullArtifact;
}
