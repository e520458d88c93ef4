namespace Duskfable.Game;

/// <summary>Shows at the buttons of advertisements whether one is ready or still loading.</summary>
public class AdsObjectHideController : Component
{
    public static AdsObjectHideController Instance { get => field.Alive()!; private set; }

    /// <summary>One of each for every button.</summary>
    public Entity[] finishLoadAds = [], loadAdsText = [];

    protected override void Created() => Instance = this;

    /// <summary>One may have loaded before this scene began.</summary>
    protected override void Started() => Show(ready: AdsController.IsReady);

    public void HideLoadAdsText() => Show(ready: true);
    public void HideFinishLoads() => Show(ready: false);

    private void Show(bool ready)
    {
        foreach (var mark in finishLoadAds)
            mark.Active = ready;
        foreach (var label in loadAdsText)
            label.Active = !ready;
    }
}
