namespace Duskfable.Game;

/// <summary>What the patrol earns while nobody plays.</summary>
[Shell]
public partial class PatrolManager : Component
{
    public static PatrolManager Instance;

    public void RewardQuickClaimAds() { }
}
