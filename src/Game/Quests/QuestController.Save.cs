namespace Duskfable.Game;

/// <summary>The progress of all quests, written after every change.</summary>
public partial class QuestController
{
    private const string SaveKey = "_kx_quest_save_v2";

    private QuestSaveData _saveData = new();

    public void LoadQuestSave()
    {
        _saveData = TryParseSaveJson(Preferences.GetString(SaveKey)) ?? new QuestSaveData();
        _saveData.quests ??= [];
    }

    public void SaveQuestData(bool flushToDisk)
    {
        Preferences.SetString(SaveKey, ExportQuestSaveJson(false));
        if (flushToDisk)
            Preferences.FlushLater();
    }

    public string ExportQuestSaveJson(bool pretty) => Json.Write(_saveData, pretty);

    public bool ImportQuestSaveJson(string json, bool store)
    {
        if (TryParseSaveJson(json) is not { } save)
            return false;
        _saveData = save;
        _completedThisScene.Clear();
        _enteredStagesThisScene.Clear();
        if (store)
            SaveQuestData(true);
        RefreshWorldObjects();
        RaiseQuestChanged(-1);
        return true;
    }

    /// <summary>Grows with the progress in a save; -1 when it cannot be read.</summary>
    public static int GetQuestSaveProgressScore(string json) =>
        TryParseSaveJson(json) is { quests: { } quests, version: >= 1 and <= 5 } ? quests.Sum(Score) : -1;

    private static int Score(QuestSaveEntry entry) =>
        (QuestState)entry.state switch { QuestState.Completed or QuestState.Failed => 1000, QuestState.Active => 100, _ => 0 }
        + (entry.rewardClaimed ? 10 : 0) + entry.objectives.Sum(objective => Math.Max(0, objective.progress)) + entry.branchChoices.Count;

    private static QuestSaveData? TryParseSaveJson(string json)
    {
        try
        {
            return Json.Read<QuestSaveData>(json);
        }
        catch (FormatException error)
        {
            Log.Error($"[QuestController] Không đọc được quest save JSON: {error.Message}");
            return null;
        }
    }

    // ---- one quest's entry ----

    public QuestSaveEntry? FindSaveEntry(int questId) => _saveData.quests.Find(entry => entry.questId == questId);

    public QuestSaveEntry GetOrCreateSaveEntry(int questId)
    {
        if (FindSaveEntry(questId) is { } known)
            return known;
        var entry = new QuestSaveEntry { questId = questId };
        _saveData.quests.Add(entry);
        return entry;
    }

    public int GetObjectiveProgress(int questId, string stageId, string objectiveId) =>
        Math.Max(0, FindObjective(FindSaveEntry(questId), stageId, objectiveId)?.progress ?? 0);

    public void SetObjectiveProgress(int questId, string stageId, string objectiveId, int progress)
    {
        var entry = GetOrCreateSaveEntry(questId);
        if (FindObjective(entry, stageId, objectiveId) is { } known)
            known.progress = progress;
        else
            entry.objectives.Add(new QuestObjectiveSaveEntry { stageId = stageId, objectiveId = objectiveId, progress = progress });
    }

    public string GetBranchChoice(int questId, string stageId) => FindChoice(FindSaveEntry(questId), stageId)?.branchTag ?? "";

    public void SetBranchChoice(int questId, string stageId, string branchTag)
    {
        if (string.IsNullOrWhiteSpace(stageId) || string.IsNullOrWhiteSpace(branchTag))
            return;
        var entry = GetOrCreateSaveEntry(questId);
        if (FindChoice(entry, stageId) is { } known)
            known.branchTag = branchTag;
        else
            entry.branchChoices.Add(new QuestBranchChoiceSaveEntry { stageId = stageId, branchTag = branchTag });
    }

    private static QuestObjectiveSaveEntry? FindObjective(QuestSaveEntry? entry, string stageId, string objectiveId) =>
        entry?.objectives.Find(objective => QuestIds.Same(objective.stageId, stageId) && QuestIds.Same(objective.objectiveId, objectiveId));

    private static QuestBranchChoiceSaveEntry? FindChoice(QuestSaveEntry? entry, string stageId) =>
        entry?.branchChoices.Find(choice => QuestIds.Same(choice.stageId, stageId));
}
