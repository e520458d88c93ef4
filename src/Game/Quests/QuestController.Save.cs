using System.Diagnostics.CodeAnalysis;

namespace Duskfable.Game;

/// <summary>The progress of all quests, written after every change.</summary>
public partial class QuestController
{
    public const int CurrentSaveVersion = QuestSaveData.CurrentVersion;
    public const string SaveKey = QuestSaveData.SaveKey;
    /// <summary>A text that nobody could read, kept for whoever can mend it.</summary>
    private const string UnreadableSaveKey = SaveKey + "_unreadable";

    private readonly Dictionary<int, QuestSaveEntry> _saveLookup = [];
    private QuestSaveData _saveData = new();

    // ---- all of it ----

    public void LoadQuestSave()
    {
        _saveData = new QuestSaveData();
        var text = Preferences.GetString(SaveKey);
        if (TryParseSaveJson(text, out var saved))
            _saveData = saved;
        else if (!string.IsNullOrWhiteSpace(text))
        {
            Log.Error("[QuestController] Quest save JSON bị lỗi. Hệ thống dùng save trống để tránh crash.");
            Preferences.SetString(UnreadableSaveKey, text);
        }
        NormalizeSaveData();
        RebuildSaveLookup();
        MigrateOnce();
    }

    public void SaveQuestData(bool flushToDisk)
    {
        _saveData.version = CurrentSaveVersion;
        Preferences.SetString(SaveKey, Json.Write(_saveData));
        if (flushToDisk)
            Preferences.FlushLater();
    }

    public void NormalizeSaveData() => _saveData.Normalize();

    public void RebuildSaveLookup()
    {
        _saveLookup.Clear();
        foreach (var entry in _saveData.quests)
            _saveLookup[entry.questId] = entry;
    }

    public string ExportQuestSaveJson(bool prettyPrint)
    {
        NormalizeSaveData();
        RebuildSaveLookup();
        return Json.Write(_saveData, prettyPrint);
    }

    /// <summary>Takes over another save; one that cannot be read changes nothing.</summary>
    public bool ImportQuestSaveJson(string json, bool persistLocally)
    {
        if (!TryParseSaveJson(json, out var imported))
            return false;
        Replace(imported, persistLocally);
        return true;
    }

    /// <summary>Grows with the progress in a save; -1 when it cannot be used.</summary>
    public static int GetQuestSaveProgressScore(string json) =>
        TryParseSaveJson(json, out var save) && save.IsSupported ? save.Score : -1;

    public static bool TryParseSaveJson(string json, [NotNullWhen(true)] out QuestSaveData? parsed)
    {
        parsed = null;
        try
        {
            parsed = Json.Read<QuestSaveData>(json);
        }
        catch (FormatException error)
        {
            Log.Error($"[QuestController] Không đọc được quest save JSON: {error.Message}");
        }
        return parsed is not null;
    }

    /// <summary>Lets every quest begin anew; for developers.</summary>
    public void ResetAllQuestSaves()
    {
        DeleteAllLegacyQuestKeys();
        Preferences.SetInt(LegacyMigrationKey, 1);
        Replace(new QuestSaveData(), persist: true);
    }

    private void Replace(QuestSaveData save, bool persist)
    {
        _saveData = save;
        NormalizeSaveData();
        RebuildSaveLookup();
        _completedThisScene.Clear();
        _enteredStagesThisScene.Clear();
        if (persist)
            SaveQuestData(true);
        RefreshWorldObjects();
        RaiseQuestChanged(-1);
    }

    // ---- one quest's entry ----

    public QuestSaveEntry? FindSaveEntry(int questId) => _saveLookup.GetValueOrDefault(questId);

    public QuestSaveEntry GetOrCreateSaveEntry(int questId)
    {
        if (FindSaveEntry(questId) is { } known)
            return known;
        var entry = new QuestSaveEntry { questId = questId };
        _saveData.quests.Add(entry);
        return _saveLookup[questId] = entry;
    }

    public int GetObjectiveProgress(int questId, string stageId, string objectiveId) =>
        Math.Max(0, FindObjectiveEntry(FindSaveEntry(questId), stageId, objectiveId)?.progress ?? 0);

    /// <summary>The caller saves.</summary>
    public void SetObjectiveProgress(int questId, string stageId, string objectiveId, int progress)
    {
        var entry = GetOrCreateSaveEntry(questId);
        var known = FindObjectiveEntry(entry, stageId, objectiveId);
        if (progress <= 0)
            entry.objectives.Remove(known!);
        else if (known is not null)
            known.progress = progress;
        else
            entry.objectives.Add(new QuestObjectiveSaveEntry { stageId = stageId, objectiveId = objectiveId, progress = progress });
    }

    public string GetBranchChoice(int questId, string stageId) => FindBranchChoiceEntry(FindSaveEntry(questId), stageId)?.branchTag ?? "";

    /// <summary>The caller saves.</summary>
    public void SetBranchChoice(int questId, string stageId, string branchTag)
    {
        if (string.IsNullOrWhiteSpace(stageId) || string.IsNullOrWhiteSpace(branchTag))
            return;
        var entry = GetOrCreateSaveEntry(questId);
        if (FindBranchChoiceEntry(entry, stageId) is { } known)
            known.branchTag = branchTag;
        else
            entry.branchChoices.Add(new QuestBranchChoiceSaveEntry { stageId = stageId, branchTag = branchTag });
    }

    /// <summary>Asked in every frame by what lies about for a quest, so it leaves nothing to collect.</summary>
    public static QuestObjectiveSaveEntry? FindObjectiveEntry(QuestSaveEntry? entry, string stageId, string objectiveId)
    {
        if (entry is null)
            return null;
        foreach (var objective in entry.objectives)
            if (QuestIds.Same(objective.stageId, stageId) && QuestIds.Same(objective.objectiveId, objectiveId))
                return objective;
        return null;
    }

    public static QuestBranchChoiceSaveEntry? FindBranchChoiceEntry(QuestSaveEntry? entry, string stageId) =>
        entry is null ? null : QuestIds.Find(entry.branchChoices, stageId, static choice => choice.stageId);
}
