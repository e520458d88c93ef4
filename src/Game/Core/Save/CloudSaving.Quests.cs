namespace Duskfable.Game;

/// <summary>Quests and seen characters: their cloud copies go with every synchronisation, and their deletions wait for the cloud.</summary>
public partial class CloudSaving
{
    /// <summary>The quest save as it is now, also where no quests run.</summary>
    public static string GetLocalQuestSaveJson() => QuestController.Instance != null
        ? QuestController.Instance.ExportQuestSaveJson(false)
        : Preferences.GetString(QuestSaveData.SaveKey);

    public static void PullQuestSaveFromCloud() => QuestCopies.Pull();
    /// <summary>Takes over which characters were seen elsewhere. Where both copies know different things, <paramref name="preferCloud"/> decides.</summary>
    public static void PullNpcSeenFromCloud(bool preferCloud) => QuestCopies.PullSeen(preferCloud);
    public static PendingQuestCloudDeleteData LoadPendingQuestCloudDeletes() => QuestDeletes.Load();

    public static void PushQuestSaveToCloud()
    {
        if (cloudReady && QuestCopies.Push())
            schedule.cloudChanged = true;
    }

    public static void QueueQuestCloudDelete(int questId, IEnumerable<string>? profileIds)
    {
        if (questId <= 0)
            return;

        QuestDeletes.Add(questId, profileIds);
        if (App.GameIsRunning && Instance != null && cloudReady)
            ApplyPendingQuestCloudDeletes();
    }

    public static void ApplyPendingQuestCloudDeletes()
    {
        if (QuestDeletes.Apply())
            schedule.Retry();
    }
}
