namespace Duskfable.Game.Older;

/// <summary>The older menu's purse. It takes in what the store and short plays give, and offers a short play now and then.</summary>
public class MainCanvas : WalletCanvas
{
    public const string SceneName = "older-select";

    private const int FrameRate = 120;
    private const int FrameRateElsewhere = 60;
    private const float LookEvery = 2;
    private const float OfferPause = 30;

    /// <summary>The one of this scene; none where there is no such menu.</summary>
    public static MainCanvas? Instance { get => field.Alive(); private set; }

    public ArtifactPanel artifacts;
    public ShowStarAndAtf totals;
    public Entity giftButton;
    /// <summary>Shown before and after the pack without advertisements was bought.</summary>
    public Entity adsOffered, adsRemoved;
    public string policyPage = "";

    /// <summary>Short plays that are still offered on this visit.</summary>
    public int adhas = 2;

    private float _nextLook, _nextOffer;

    protected override Wallet Wallet => Wallet.Hub;

    protected override void Created()
    {
        Instance = this;
        App.TargetFrameRate = FrameRate;
        FirstEntries.Write();
        giftButton.Active = false;
        ShowAds();
    }

    protected override void Frame()
    {
        if (Time.Now < _nextLook)
            return;
        _nextLook = Time.Now + LookEvery;
        if (AdCreator.Instance is not { } plays)
            return;
        plays.CheckAd();
        if (plays.GiftAdReady && adhas > 0 && Time.Now >= _nextOffer)
            giftButton.Active = true;
    }

    // ---- what comes in ----

    public void ShowFullAd()
    {
        giftButton.Active = false;
        adhas--;
        _nextOffer = Time.Now + OfferPause;
        AdCreator.Instance?.ShowFullAD();
    }

    public void AddDmByWatchAd(int d)
    {
        AddDm(d);
        _nextOffer = 0;
    }

    public void AddDm(int d) => Add(0, d);

    public void BuyDiamondsSuccessed(int valu)
    {
        foreach (var (pack, gems) in MainEventsLog.GemPacks)
            if (pack == valu)
                AddDm(gems);
    }

    public void BuyRemoveAdsSuccessed()
    {
        CloudSaving.SetInt(IAPManager.NoAds, 1);
        Preferences.Flush();
        ShowAds();
    }

    public void BuyArtifactSuccessed(int arti)
    {
        artifacts.BuyArtifactSuccessed_phase2(arti);
        totals.Show();
    }

    /// <summary>The purse goes to the disk at once.</summary>
    public void SaveProcess() => Preferences.Flush();

    private void ShowAds()
    {
        adsRemoved.Active = CloudSaving.GetInt(IAPManager.NoAds) == 1;
        adsOffered.Active = !adsRemoved.Active;
    }

    // ---- links, and a button for testers ----

    /// <summary>Out of the older house, back to the square.</summary>
    public void Leave()
    {
        Play_Au_Click_Back();
        App.TargetFrameRate = FrameRateElsewhere;
        Scene.Load("Select");
    }

    public void policyClick() => App.OpenPage(policyPage);
    public void RateUs() => SettingManager.RateUs();

    public void ClearStages()
    {
        for (var stage = 1; stage <= CampaignSize.Stages; stage++)
            Preferences.SetInt($"{stage}", stage == 1 ? 0 : Stages.Locked);
        Preferences.Flush();
    }

    // ---- sounds ----

    public void Play_Au_Click() => Clicks.Play(VFX_Music_UI.ButtonClick);
    public void Play_Au_Select() => Clicks.Play(VFX_Music_UI.ClickSelect);
    public void Play_Au_Enter() => Clicks.Play(VFX_Music_UI.PlayCampaign);
    public void Play_Au_Next() => Clicks.Play(VFX_Music_UI.ButtonClick);
    public void Play_Au_Click_Failse() => Clicks.Play(VFX_Music_UI.ClickFail);
    public void Play_Au_Buy() => Clicks.Play(VFX_Music_UI.ClickBuy);
    public void Play_Au_Click_Back() => Clicks.Play(VFX_Music_UI.ButtonClick);
}
