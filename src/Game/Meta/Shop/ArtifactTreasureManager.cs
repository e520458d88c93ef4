namespace Duskfable.Game;

/// <summary>The chest of artifacts that opens with time.</summary>
[Shell]
public partial class ArtifactTreasureManager : Component
{
    public static ArtifactTreasureManager Instance;

    public void RewardArtifactChestFree() { }
}
