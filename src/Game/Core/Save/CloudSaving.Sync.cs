namespace Duskfable.Game;

/// <summary>When the cloud copy is brought up to date: regularly, on request and at the end; one synchronisation at a time.</summary>
public partial class CloudSaving
{
    private const float SYNC_COOLDOWN_SECONDS = 60;
    private const float PERIODIC_SYNC_SECONDS = 240;
    private const float SYNC_STUCK_SECONDS = 90;
    private const float LongAgo = -1000;

    private static bool cloudChanged;
    private static bool syncRequested;
    private static bool syncUrgent;
    private static bool syncInProgress;
    private static float lastSyncStartTime = LongAgo;
    private static float nextPeriodicSyncTime;

    /// <summary>Asks for a synchronisation at the next turn.</summary>
    public static void RequestSync() => syncRequested = true;

    /// <summary>Saves at once, as after a purchase: what was bought is on the disk before the store hears that it was delivered.</summary>
    public static void SyncNow()
    {
        FlushLocal();
        if (cloudReady)
            cloudChanged = syncRequested = syncUrgent = true;
    }

    private static void ScheduleSync()
    {
        var now = Time.RealNow;
        if (syncInProgress && now - lastSyncStartTime > SYNC_STUCK_SECONDS)
        {
            Log.Warn("[CloudSaving] Dong bo qua lau khong bao xong, cho phep dong bo lai.");
            syncInProgress = false;
            cloudChanged = true;
        }

        if (now >= nextPeriodicSyncTime)
        {
            syncRequested = true;
            nextPeriodicSyncTime = now + PERIODIC_SYNC_SECONDS;
        }

        if (!syncRequested || syncInProgress || (!syncUrgent && now - lastSyncStartTime < SYNC_COOLDOWN_SECONDS))
            return;

        syncRequested = syncUrgent = false;
        PushQuestSaveToCloud();
        if (cloudChanged)
            StartSync("theo yeu cau");
    }

    private static void StartSync(string reason)
    {
        FlushLocalLater();
        cloudChanged = false;
        syncInProgress = true;
        lastSyncStartTime = Time.RealNow;
        Log.Info($"[CloudSaving] Bat dau dong bo ({reason}).");
        Online.Cloud.Synchronise();
    }

    private static void SyncOnLeave(string reason)
    {
        FlushLocal();
        if (!cloudReady || (!cloudChanged && !syncRequested))
            return;

        syncRequested = syncUrgent = false;
        StartSync(reason);
    }
}
