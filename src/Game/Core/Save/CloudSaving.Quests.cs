namespace Duskfable.Game;

/// <summary>The cloud's copies of the quest save and of what the player has seen in the collection of characters.</summary>
public partial class CloudSaving
{
    /// <summary>The quest runtime's own entry on this device.</summary>
    private const string LocalQuestSave = "_kx_quest_save_v2";
    private const int NewestQuestSave = 5;
    private const string EndingToken = "ENDING:";

    public static string GetLocalQuestSaveJson() => QuestController.Instance != null
        ? QuestController.Instance.ExportQuestSaveJson(false)
        : Preferences.GetString(LocalQuestSave);

    // ---- to the cloud ----

    public static void PushQuestSaveToCloud()
    {
        if (!cloudReady)
            return;

        try
        {
            var quests = GetLocalQuestSaveJson();
            if (QuestController.GetQuestSaveProgressScore(quests) >= 0)
                PushIfChanged(QUEST_SAVE_CLOUD, quests);

            var seen = NPCProfileProgress.ExportReadStateJson(false);
            if (!string.IsNullOrWhiteSpace(seen))
                PushIfChanged(NPC_SEEN_CLOUD, seen);
        }
        catch (Exception problem)
        {
            Log.Error("[CloudSaving] Loi khi day quest save len cloud: " + problem.Message);
        }
    }

    private static void PushIfChanged(string key, string text)
    {
        if (text == Online.Cloud.GetString(key))
            return;

        Online.Cloud.SetString(key, text);
        cloudChanged = true;
    }

    // ---- from the cloud ----

    public static void PullQuestSaveFromCloud()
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
        PullNpcSeenFromCloud(taken);
    }

    /// <summary>The copy with more progress wins.</summary>
    private static void PullQuests(ref bool taken)
    {
        var cloud = Online.Cloud.GetString(QUEST_SAVE_CLOUD) ?? "";
        var local = GetLocalQuestSaveJson();
        var cloudScore = QuestController.GetQuestSaveProgressScore(cloud);
        var localScore = QuestController.GetQuestSaveProgressScore(local);
        if (cloudScore < 0 || (localScore >= 0 ? cloudScore <= localScore : IsOfNewerVersion(local)))
            return;

        if (QuestController.Instance == null)
        {
            Preferences.SetString(LocalQuestSave, cloud);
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
            return Json.Read<QuestSaveData>(quests) is { version: > NewestQuestSave };
        }
        catch (FormatException)
        {
            return false;
        }
    }

    public static void PullNpcSeenFromCloud(bool preferCloud)
    {
        try
        {
            if (ReadSeen(Online.Cloud.GetString(NPC_SEEN_CLOUD)) is not { } cloud)
                return;

            var local = Json.Read<NPCProfileReadStateData>(NPCProfileProgress.ExportReadStateJson(false)) ?? new();
            local.profiles ??= [];
            if (MergeSeen(local.profiles, cloud.profiles, preferCloud))
                NPCProfileProgress.ImportReadStateJson(Json.Write(local), true);
        }
        catch (Exception problem)
        {
            Log.Error("[CloudSaving] Loi khi tai trang thai NPC da xem tu cloud: " + problem.Message);
        }
    }

    /// <summary>Takes over what the cloud knows better; true when that changed anything.</summary>
    public static bool MergeSeen(List<NPCProfileReadStateEntry> local, List<NPCProfileReadStateEntry> cloud, bool preferCloud)
    {
        var changed = false;
        foreach (var theirs in cloud)
        {
            var id = theirs?.profileId?.Trim();
            if (string.IsNullOrEmpty(id))
                continue;

            var token = theirs!.seenToken ?? "";
            var ours = local.Find(entry => Same(entry?.profileId, id));
            if (ours == null)
                local.Add(new NPCProfileReadStateEntry { profileId = id, seenToken = token });
            else if (CloudTokenWins(ours.seenToken ?? "", token, preferCloud))
                ours.seenToken = token;
            else
                continue;
            changed = true;
        }
        return changed;
    }

    /// <summary>An ending that was seen counts more than anything before it.</summary>
    private static bool CloudTokenWins(string ours, string theirs, bool preferCloud)
    {
        if (Same(ours, theirs))
            return false;
        if (ours.Length == 0)
            return true;

        var ourEnding = IsEnding(ours);
        return ourEnding == IsEnding(theirs) ? preferCloud : !ourEnding;
    }

    private static bool IsEnding(string token) => token.StartsWith(EndingToken, StringComparison.OrdinalIgnoreCase);
    private static bool Same(string? a, string? b) => string.Equals(a, b, StringComparison.OrdinalIgnoreCase);

    /// <summary>The seen-state of a text; null when there is none that this version understands.</summary>
    private static NPCProfileReadStateData? ReadSeen(string? text) =>
        Json.Read<NPCProfileReadStateData>(text) is { profiles: not null } seen
        && seen.version is >= 1 and <= NPCProfileProgress.CurrentReadStateVersion ? seen : null;
}
