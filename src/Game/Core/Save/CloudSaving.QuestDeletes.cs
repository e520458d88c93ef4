namespace Duskfable.Game;

/// <summary>A deleted quest must not come back from the cloud: its deletion waits here until the cloud can be reached.</summary>
public partial class CloudSaving
{
    public static void QueueQuestCloudDelete(int questId, IEnumerable<string>? profileIds)
    {
        if (questId <= 0)
            return;

        var pending = LoadPendingQuestCloudDeletes();
        var quest = pending.entries.Find(entry => entry.questId == questId);
        if (quest == null)
            pending.entries.Add(quest = new PendingQuestCloudDeleteEntry { questId = questId });

        foreach (var id in profileIds ?? [])
            if (!string.IsNullOrWhiteSpace(id) && !quest.profileIds.Contains(id.Trim()))
                quest.profileIds.Add(id.Trim());

        Preferences.SetString(PENDING_QUEST_CLOUD_DELETE, Json.Write(pending));
        Preferences.Flush();
        if (App.GameIsRunning && Instance != null && cloudReady)
            ApplyPendingQuestCloudDeletes();
    }

    public static PendingQuestCloudDeleteData LoadPendingQuestCloudDeletes()
    {
        PendingQuestCloudDeleteData? pending = null;
        try
        {
            pending = Json.Read<PendingQuestCloudDeleteData>(Preferences.GetString(PENDING_QUEST_CLOUD_DELETE));
        }
        catch (FormatException problem)
        {
            Log.Error("[CloudSaving] Danh sach cho xoa quest bi loi: " + problem.Message);
        }

        pending ??= new();
        pending.entries ??= [];
        pending.entries.RemoveAll(entry => entry == null);
        foreach (var entry in pending.entries)
            entry.profileIds ??= [];
        return pending;
    }

    public static void ApplyPendingQuestCloudDeletes()
    {
        var pending = LoadPendingQuestCloudDeletes().entries;
        if (pending.Count == 0)
            return;

        try
        {
            pending.RemoveAll(entry => entry.questId <= 0);
            var quests = pending.Select(entry => entry.questId).ToHashSet();
            var profiles = pending.SelectMany(entry => entry.profileIds).Where(id => !string.IsNullOrWhiteSpace(id))
                .Select(id => id.Trim()).ToHashSet(StringComparer.OrdinalIgnoreCase);
            if (DeleteCloudQuests(quests) | DeleteCloudSeen(profiles))
            {
                cloudChanged = true;
                RequestSync();
            }

            Preferences.Delete(PENDING_QUEST_CLOUD_DELETE);
            Preferences.Flush();
            Log.Info("[CloudSaving] Da xoa quest save tren cloud cho QId: " + string.Join(", ", quests));
        }
        catch (Exception problem)
        {
            Log.Error("[CloudSaving] Loi khi xoa quest save tren cloud: " + problem.Message);
        }
    }

    private static bool DeleteCloudQuests(HashSet<int> ids)
    {
        var text = Online.Cloud.GetString(QUEST_SAVE_CLOUD);
        if (string.IsNullOrWhiteSpace(text))
            return false;

        if (QuestController.GetQuestSaveProgressScore(text) < 0)
        {
            Log.Warn("[CloudSaving] Quest save tren cloud loi/version moi hon; khong sua.");
            return false;
        }

        var save = Json.Read<QuestSaveData>(text)!;
        if (save.quests.RemoveAll(quest => ids.Contains(quest.questId)) == 0)
            return false;
        Online.Cloud.SetString(QUEST_SAVE_CLOUD, Json.Write(save));
        return true;
    }

    private static bool DeleteCloudSeen(HashSet<string> ids)
    {
        if (ids.Count == 0 || ReadSeen(Online.Cloud.GetString(NPC_SEEN_CLOUD)) is not { } seen)
            return false;

        if (seen.profiles.RemoveAll(entry => entry?.profileId != null && ids.Contains(entry.profileId.Trim())) == 0)
            return false;
        Online.Cloud.SetString(NPC_SEEN_CLOUD, Json.Write(seen));
        return true;
    }
}
