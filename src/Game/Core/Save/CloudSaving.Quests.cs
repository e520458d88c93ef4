namespace Duskfable.Game;

/// <summary>Quests and seen characters: their cloud copies go with every synchronisation, and their deletions wait for the cloud.</summary>
public partial class CloudSaving
{
    public static void PullQuestSaveFromCloud() => QuestCopies.Pull();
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
