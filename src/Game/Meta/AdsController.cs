namespace Duskfable.Game;

/// <summary>Rewarded advertisements and the days without them.</summary>
[Shell]
public partial class AdsController : Component
{
    public static AdsController Instance;

    public int noAdsTotalDay;

    public void InitNoAdsCount() { }
}
