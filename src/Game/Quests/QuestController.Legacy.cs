namespace Duskfable.Game;

/// <summary>Older versions of the game kept each value of a quest under a key of its own. They are taken over once.</summary>
public partial class QuestController
{
    public const string LegacyMigrationKey = "_kx_quest_save_v2_migrated";
    public const string LegacySavePrefix = "_kx_";

    public static string LegacyStateKey(int questId) => $"{LegacySavePrefix}{questId}_state";
    public static string LegacyStageKey(int questId) => $"{LegacySavePrefix}{questId}_stage";
    public static string LegacyOutcomeKey(int questId) => $"{LegacySavePrefix}{questId}_outcome";

    public static string LegacyObjectiveKey(int questId, string stageId, string objectiveId) =>
        $"{LegacySavePrefix}{questId}_obj_{stageId}_{objectiveId}";

    private void MigrateOnce()
    {
        if (questDatabase is null || Preferences.GetInt(LegacyMigrationKey) != 0)
            return;
        var moved = MigrateLegacyQuestKeys();
        SaveQuestData(true);
        DeleteAllLegacyQuestKeys();
        Preferences.SetInt(LegacyMigrationKey, 1);
        Preferences.Flush();
        if (moved)
            Tell("Đã chuyển save quest cũ sang JSON chung.");
    }

    /// <summary>True when there was something to take over. What the new save knows already stays as it is.</summary>
    public bool MigrateLegacyQuestKeys()
    {
        var moved = false;
        foreach (var quest in questDatabase?.quests ?? [])
        {
            if (FindSaveEntry(quest.questId) is not null || !HasLegacyData(quest))
                continue;
            Migrate(quest);
            moved = true;
        }
        return moved;
    }

    private void Migrate(QuestDefinition quest)
    {
        var entry = GetOrCreateSaveEntry(quest.questId);
        entry.state = Preferences.GetInt(LegacyStateKey(quest.questId));
        entry.state = (int)entry.State;
        entry.stageId = Preferences.GetString(LegacyStageKey(quest.questId), quest.GetFirstStage()?.id ?? "");
        entry.outcomeId = Preferences.GetString(LegacyOutcomeKey(quest.questId));
        foreach (var (stage, objective) in Objectives(quest))
            if (Preferences.GetInt(LegacyObjectiveKey(quest.questId, stage, objective)) is >= 1 and var progress)
                SetObjectiveProgress(quest.questId, stage, objective, progress);
    }

    private static bool HasLegacyData(QuestDefinition quest) => LegacyKeys(quest, quest.questId).Any(Preferences.Has);

    public static void DeleteLegacyQuestKeys(QuestDefinition? definition, int questId)
    {
        foreach (var key in LegacyKeys(definition, questId))
            Preferences.Delete(key);
    }

    public void DeleteAllLegacyQuestKeys()
    {
        foreach (var quest in questDatabase?.quests ?? [])
            DeleteLegacyQuestKeys(quest, quest.questId);
    }

    private static IEnumerable<string> LegacyKeys(QuestDefinition? quest, int questId)
    {
        string[] own = [LegacyStateKey(questId), LegacyStageKey(questId), LegacyOutcomeKey(questId)];
        return quest is null ? own : own.Concat(Objectives(quest).Select(place => LegacyObjectiveKey(questId, place.Stage, place.Objective)));
    }

    private static IEnumerable<(string Stage, string Objective)> Objectives(QuestDefinition quest) =>
        quest.stages.SelectMany(stage => stage.objectives, (stage, objective) => (stage.id, objective.id));
}
