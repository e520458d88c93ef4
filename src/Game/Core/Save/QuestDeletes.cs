namespace Duskfable.Game;

/// <summary>A deleted quest must not come back from the cloud: its deletion waits here until the cloud can be reached.</summary>
public static class QuestDeletes
{
    public static void Add(int questId, IEnumerable<string>? profileIds)
    {
        var pending = Load();
        var quest = pending.entries.Find(entry => entry.questId == questId);
        if (quest == null)
        {
            quest = new PendingQuestCloudDeleteEntry { questId = questId };
            pending.entries.Add(quest);
        }

        foreach (var id in profileIds ?? [])
            if (!string.IsNullOrWhiteSpace(id) && !quest.profileIds.Contains(id.Trim()))
                quest.profileIds.Add(id.Trim());

        Preferences.SetString(CloudSaving.PENDING_QUEST_CLOUD_DELETE, Json.Write(pending));
        Preferences.Flush();
    }

    public static PendingQuestCloudDeleteData Load()
    {
        PendingQuestCloudDeleteData? pending = null;
        try
        {
            pending = Json.Read<PendingQuestCloudDeleteData>(Preferences.GetString(CloudSaving.PENDING_QUEST_CLOUD_DELETE));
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

    /// <summary>Deletes in the cloud whatever waits for it; true when that changed anything there. After a failure it goes on waiting.</summary>
    public static bool Apply()
    {
        var pending = Load().entries;
        if (pending.Count == 0)
            return false;

        var changed = false;
        try
        {
            pending.RemoveAll(entry => entry.questId <= 0);
            var quests = pending.Select(entry => entry.questId).ToHashSet();
            var profiles = pending.SelectMany(entry => entry.profileIds).Where(id => !string.IsNullOrWhiteSpace(id))
                .Select(id => id.Trim()).ToHashSet(StringComparer.OrdinalIgnoreCase);
            changed |= DeleteQuests(quests);
            changed |= DeleteSeen(profiles);

            Preferences.Delete(CloudSaving.PENDING_QUEST_CLOUD_DELETE);
            Preferences.Flush();
            Log.Info("[CloudSaving] Da xoa quest save tren cloud cho QId: " + string.Join(", ", quests));
        }
        catch (Exception problem)
        {
            Log.Error("[CloudSaving] Loi khi xoa quest save tren cloud: " + problem.Message);
        }
        return changed;
    }

    private static bool DeleteQuests(HashSet<int> ids)
    {
        var text = Online.Cloud.GetString(CloudSaving.QUEST_SAVE_CLOUD);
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
        Online.Cloud.SetString(CloudSaving.QUEST_SAVE_CLOUD, Json.Write(save));
        return true;
    }

    private static bool DeleteSeen(HashSet<string> ids)
    {
        if (ids.Count == 0 || SeenCharacters.Read(Online.Cloud.GetString(CloudSaving.NPC_SEEN_CLOUD)) is not { } seen)
            return false;

        if (seen.profiles.RemoveAll(entry => entry?.profileId != null && ids.Contains(entry.profileId.Trim())) == 0)
            return false;
        Online.Cloud.SetString(CloudSaving.NPC_SEEN_CLOUD, Json.Write(seen));
        return true;
    }
}
