namespace Duskfable.Game;

/// <summary>The cloud's copies of the quest save and of the characters that the player has seen. Their owners keep both outside the store's entries.</summary>
public static class QuestCopies
{
    // ---- to the cloud ----

    /// <summary>True when the cloud got anything new, even if something fails after that.</summary>
    public static bool Push()
    {
        var changed = false;
        try
        {
            var quests = CloudSaving.GetLocalQuestSaveJson();
            if (QuestController.GetQuestSaveProgressScore(quests) >= 0)
                changed |= PushIfChanged(CloudSaving.QUEST_SAVE_CLOUD, quests);

            var seen = NPCProfileProgress.ExportReadStateJson(false);
            if (!string.IsNullOrWhiteSpace(seen))
                changed |= PushIfChanged(CloudSaving.NPC_SEEN_CLOUD, seen);
        }
        catch (Exception problem)
        {
            Log.Error("[CloudSaving] Loi khi day quest save len cloud: " + problem.Message);
        }
        return changed;
    }

    private static bool PushIfChanged(string key, string text)
    {
        if (text == Online.Cloud.GetString(key))
            return false;
        Online.Cloud.SetString(key, text);
        return true;
    }

    // ---- from the cloud ----

    public static void Pull()
    {
        var taken = false;
        try
        {
            PullQuests(ref taken);
        }
        catch (Exception problem)
        {
            Log.Error("[CloudSaving] Loi khi tai quest save tu cloud: " + problem.Message);
        }
        CloudSaving.PullNpcSeenFromCloud(taken);
    }

    /// <summary>The copy with more progress wins.</summary>
    private static void PullQuests(ref bool taken)
    {
        var cloud = Online.Cloud.GetString(CloudSaving.QUEST_SAVE_CLOUD) ?? "";
        var local = CloudSaving.GetLocalQuestSaveJson();
        var cloudScore = QuestController.GetQuestSaveProgressScore(cloud);
        var localScore = QuestController.GetQuestSaveProgressScore(local);
        if (cloudScore < 0 || (localScore >= 0 ? cloudScore <= localScore : IsOfNewerVersion(local)))
            return;

        if (QuestController.Instance == null)
        {
            Preferences.SetString(QuestSaveData.SaveKey, cloud);
            Preferences.FlushLater();
        }
        else if (!QuestController.Instance.ImportQuestSaveJson(cloud, true))
        {
            return;
        }

        taken = true;
        NPCProfileProgress.RefreshFromQuestSave(true);
        Log.Info($"[CloudSaving] Lay quest save tu cloud (diem cloud {cloudScore}, may {localScore}).");
    }

    /// <summary>
    /// Such a save is never replaced. Any other that has no score is missing or damaged: the quests would begin anew and overwrite the cloud's.
    /// </summary>
    private static bool IsOfNewerVersion(string quests)
    {
        try
        {
            return Json.Read<QuestSaveData>(quests) is { version: > QuestSaveData.CurrentVersion };
        }
        catch (FormatException)
        {
            return false;
        }
    }

    public static void PullSeen(bool preferCloud)
    {
        try
        {
            if (SeenCharacters.Read(Online.Cloud.GetString(CloudSaving.NPC_SEEN_CLOUD)) is not { } cloud)
                return;

            var local = Json.Read<NPCProfileReadStateData>(NPCProfileProgress.ExportReadStateJson(false)) ?? new();
            local.profiles ??= [];
            if (SeenCharacters.Merge(local.profiles, cloud.profiles, preferCloud))
                NPCProfileProgress.ImportReadStateJson(Json.Write(local), true);
        }
        catch (Exception problem)
        {
            Log.Error("[CloudSaving] Loi khi tai trang thai NPC da xem tu cloud: " + problem.Message);
        }
    }
}
