namespace Duskfable.Game;

/// <summary>Rewarded advertisements and the days without them.</summary>
[Shell]
public partial class AdsController : Component
{
    public static AdsController Instance;

    public int noAdsTotalDay;

    public void InitNoAdsCount() { }

    /// <summary>The reward of the placement comes when the advertisement was watched to its end.</summary>
    public void ShowRewardedAdWithPlacement(QuangCaoType placement) { }
}
