namespace Duskfable.Game;

/// <summary>Brings the cloud copy up to date, whenever its <see cref="SyncSchedule"/> says so.</summary>
public partial class CloudSaving
{
    private static SyncSchedule schedule = new();

    /// <summary>Asks for a synchronisation at the next turn.</summary>
    public static void RequestSync() => schedule.syncRequested = true;

    /// <summary>Saves at once, as after a purchase: what was bought is on the disk before the store hears that it was delivered.</summary>
    public static void SyncNow()
    {
        FlushLocal();
        if (cloudReady)
            schedule.Hurry();
    }

    private static void ScheduleSync()
    {
        if (!schedule.IsDue(Time.RealNow))
            return;

        PushQuestSaveToCloud();
        if (schedule.cloudChanged)
            StartSync("theo yeu cau");
    }

    private static void StartSync(string reason)
    {
        FlushLocalLater();
        schedule.Begin(Time.RealNow);
        Log.Info($"[CloudSaving] Bat dau dong bo ({reason}).");
        Online.Cloud.Synchronise();
    }

    private static void SyncOnLeave(string reason)
    {
        FlushLocal();
        if (cloudReady && schedule.TakeLast())
            StartSync(reason);
    }
}
