namespace Duskfable.Game.Older;

/// <summary>Short plays that pay gems into the hub's purse, for the whole run of the game.</summary>
public class AdCreator : Component
{
    private const string Placement = "Older_Gift";
    private const int Gift = 100;

    public static AdCreator? Instance { get => field.Alive(); private set; }

    /// <summary>A short play can be shown at once.</summary>
    public bool GiftAdReady;

    private bool _listens;

    private static IAdvertisements Network => Online.Advertisements;

    protected override void Created() => Instance = this.StaysUnless(Instance);

    protected override void Started() => Network.Initialise(OnlineSettings.Read().advertisementKey, Preferences.GetInt(GDPRController.Answer) == 1, error =>
    {
        if (this == null || error != null)
            return;
        _listens = true;
        Network.Rewarded += OnRewarded;
        Network.Closed += Network.Load;
        Network.Load();
    });

    protected override void Destroyed()
    {
        if (!_listens)
            return;
        Network.Rewarded -= OnRewarded;
        Network.Closed -= Network.Load;
    }

    public void CheckAd() => GiftAdReady = _listens && Network.Ready && !Network.Capped(Placement);

    public void ShowFullAD() => Network.Show(Placement);

    public void CompleteMethod(bool completed)
    {
        if (completed)
            MainCanvas.Instance?.AddDmByWatchAd(Gift);
        GiftAdReady = false;
    }

    private void OnRewarded(AdvertisementReward reward)
    {
        if (reward.Placement == Placement)
            CompleteMethod(completed: true);
    }
}
