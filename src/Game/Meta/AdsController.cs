namespace Duskfable.Game;

/// <summary>
/// Advertisements that pay a reward, for the whole run of the game. One is kept loaded; after one was watched there is a short pause. On
/// the days that are bought free of advertisements every reward comes at once.
/// </summary>
public partial class AdsController : Component
{
    private const int MAX_RETRY_DELAY = 20;
    private const int MAX_RETRY_ATTEMPT = 5;

    public static AdsController Instance { get => field.Alive()!; private set; }

    /// <summary>Seconds of real time after an advertisement in which there is no other.</summary>
    public float delayAdsTime = 5;
    public float delayAdsTimer;
    /// <summary>One has loaded and was not shown yet.</summary>
    public bool isLoadAds;
    public bool isLoadingAd;
    /// <summary>One was asked for, and what it gives hasn't come yet.</summary>
    internal bool isShowingAd;
    public int noAdsTotalDay;

    private int _loadRetries, _initRetries;
    private Routine? _loadRetry, _initRetry;
    private bool _initialised;

    private static IAdvertisements Network => Online.Advertisements;

    /// <summary>A press on one of its buttons gives something now.</summary>
    public static bool IsReady => Instance is null or { isLoadAds: true, delayAdsTimer: <= 0 } || IsNoAdsActive();

    protected override void Created() => Instance = this.StaysUnless(Instance);

    protected override void Started()
    {
        InitNoAdsCount();
        Initialise();
    }

    protected override void Frame()
    {
        if (delayAdsTimer <= 0)
            return;
        delayAdsTimer -= Time.RealDelta;
        if (delayAdsTimer <= 0 && isLoadAds)
            TellReady();
    }

    protected override void Destroyed()
    {
        if (!_initialised)
            return;
        Network.Loaded -= OnLoaded;
        Network.LoadFailed -= OnLoadFailed;
        Network.DisplayFailed -= OnDisplayFailed;
        Network.Closed -= OnClosed;
        Network.Rewarded -= OnRewarded;
    }

    // ---- showing ----

    /// <summary>Shows an advertisement, or does this at once where there are none.</summary>
    public static void Watch(QuangCaoType type, Action otherwise)
    {
        if (Instance is { } ads)
            ads.ShowRewardedAdWithPlacement(type);
        else
            otherwise();
    }

    /// <summary>The one way to an advertisement: its reward comes when it was watched to the end.</summary>
    public void ShowRewardedAdWithPlacement(QuangCaoType type)
    {
        if (IsNoAdsActive())
        {
            GrantFree(type);
            return;
        }
        if (noAdsTotalDay > 0)
            InitNoAdsCount();

        var placement = PlacementOf(type);
        if (_initialised && Network.Ready && delayAdsTimer <= 0 && !Network.Capped(placement))
        {
            AdsObjectHideController.Instance?.HideFinishLoads();
            isLoadAds = false;
            isShowingAd = true;
            Network.Show(placement);
            return;
        }
        Log.Info("Quảng cáo chưa sẵn sàng hoặc vị trí này đang bị giới hạn hiển thị (Capping).");
        NotifyMaterialManager.Instance?.SpawnNotification(NotifyMissingType.LoadAds);
        if (_initialised && !Network.Ready && !isLoadingAd)
            LoadRewardedAd();
    }

    public void LoadRewardedAd()
    {
        Stop(_loadRetry);
        isLoadingAd = true;
        Network.Load();
    }

    // ---- the network's answers ----

    private void Initialise() => Network.Initialise(OnlineSettings.Read().advertisementKey, Preferences.GetInt(GDPRController.Answer) == 1, error =>
    {
        if (this == null)
            return;
        if (error != null)
        {
            Log.Error("Advertisements are not available: " + error);
            Stop(_initRetry);
            _initRetry = Run(Managers.After(Delay(ref _initRetries), Initialise));
            return;
        }
        Log.Info("Advertisements are available; the first one is loading.");
        _initRetries = 0;
        Stop(_initRetry);
        if (_initialised)
            return;
        _initialised = true;
        Network.Loaded += OnLoaded;
        Network.LoadFailed += OnLoadFailed;
        Network.DisplayFailed += OnDisplayFailed;
        Network.Closed += OnClosed;
        Network.Rewarded += OnRewarded;
        LoadRewardedAd();
    });

    private void OnLoaded()
    {
        Log.Info("Quảng cáo thưởng đã tải xong! Người dùng có thể xem.");
        isLoadingAd = false;
        _loadRetries = 0;
        Stop(_loadRetry);
        isLoadAds = true;
        if (delayAdsTimer <= 0)
            TellReady();
    }

    private void OnLoadFailed(string error)
    {
        Log.Error("Tải quảng cáo thất bại: " + error);
        isLoadingAd = false;
        Stop(_loadRetry);
        _loadRetry = Run(Managers.After(Delay(ref _loadRetries), LoadRewardedAd));
    }

    private void OnDisplayFailed(string error)
    {
        Log.Error("Lỗi không thể hiển thị quảng cáo.");
        isShowingAd = false;
        LoadRewardedAd();
    }

    private void OnClosed()
    {
        Log.Info("Người dùng đóng quảng cáo.");
        isShowingAd = false;
        LoadRewardedAd();
        delayAdsTimer = delayAdsTime;
    }

    private void OnRewarded(AdvertisementReward reward)
    {
        Log.Info($"Người dùng đã xem hết video! Tặng: {reward.Amount} {reward.Name}");
        GrantWatched(reward.Placement);
    }

    private static void TellReady() => AdsObjectHideController.Instance?.HideLoadAdsText();

    /// <summary>4, 16 and from then on 20 seconds, until something succeeds.</summary>
    private static int Delay(ref int attempts)
    {
        attempts = Math.Min(attempts + 1, MAX_RETRY_ATTEMPT);
        return Math.Min(1 << 2 * attempts, MAX_RETRY_DELAY);
    }
}
