namespace Duskfable.Game;

/// <summary>
/// The save of the whole meta game: named entries that live on this device at once and follow the player's account through the cloud.
/// One component, placed in the first scene and kept; its typed operations work from anywhere.
/// </summary>
public partial class CloudSaving : Component
{
    private const float LOCAL_FLUSH_DELAY_SECONDS = 1;

    public static CloudSaving Instance { get => field.Alive()!; private set; }

    /// <summary>The start-up has finished: the save is this account's own and the game may begin.</summary>
    public bool isInit;

    static CloudSaving() => App.OnStart(ResetStatics);

    /// <summary>Every game of this process begins as if it were the first.</summary>
    public static void ResetStatics()
    {
        cloudReady = reconciled = dirty = localTampered = false;
        schedule = new SyncSchedule();
        localFlushDueTime = NoFlush;
        keyRegistry = null;
        signatures = null;
        OnDayChanged = null;
    }

    /// <summary>Runs one of several steps: when it fails, that is logged and the next one still runs.</summary>
    public static void SafeRun(string step, Action action)
    {
        try
        {
            action();
        }
        catch (Exception problem)
        {
            Log.Error($"[CloudSaving] Loi o buoc {step} (van tiep tuc ghi save): {problem}");
        }
    }

    protected override void Created()
    {
        Instance = this.StaysUnless(Instance);
        if (Instance != this)
            return;

        EnsureRegistry();
        if (!Preferences.Has(IS_FIRST_TIME_PLAY) && Preferences.GetInt(SYNCED_ONCE) == 0)
            Preferences.SetInt(LOCAL_FRESH, 1);
        VerifyLocalSignatures();
    }

    protected override void Enabled()
    {
        Online.SignIn.StatusChanged += OnAuthStatusChange;
        Online.Cloud.UserChanged += OnUserChange;
        Online.Cloud.DataChanged += OnSavedDataChange;
        Online.Cloud.Synchronised += OnSynchronizeComplete;
    }

    protected override void Disabled()
    {
        Online.SignIn.StatusChanged -= OnAuthStatusChange;
        Online.Cloud.UserChanged -= OnUserChange;
        Online.Cloud.DataChanged -= OnSavedDataChange;
        Online.Cloud.Synchronised -= OnSynchronizeComplete;
    }

    protected override void Started() => LogInButton();

    protected override void Frame()
    {
        if (Instance != this)
            return;

        if (localFlushDueTime >= 0 && Time.RealNow >= localFlushDueTime)
            FlushLocalLater();
        if (cloudReady)
            ScheduleSync();
    }

    protected override void AppPaused(bool paused)
    {
        if (!paused)
        {
            Run(ResumeRefreshTime());
            return;
        }

        if (isInit)
        {
            SafeRun("SaveStaminaState", SaveStaminaState);
            SafeRun("InitNoAdsCount", InitNoAdsCount);
            SafeRun("PushQuestSaveToCloud", PushQuestSaveToCloud);
        }
        SyncOnLeave("chuyen nen");
    }

    protected override void AppQuitting()
    {
        if (isInit)
            SafeRun("SaveStaminaState", SaveStaminaState);
        SafeRun("PushQuestSaveToCloud", PushQuestSaveToCloud);
        SyncOnLeave("thoat game");
    }

    private static void InitNoAdsCount()
    {
        if (AdsController.Instance != null)
            AdsController.Instance.InitNoAdsCount();
    }
}
