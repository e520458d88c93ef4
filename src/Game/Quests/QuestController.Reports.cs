namespace Duskfable.Game;

/// <summary>What the stage reports, and how it moves quests on.</summary>
public partial class QuestController
{
    public bool ReportTalk(int questId, string actorId) => ReportTalk(GetQuestDefinition(questId), actorId);

    public bool ReportTalk(QuestDefinition? quest, string actorId) => ReportFor(quest, QuestObjectiveType.Talk, actorId, 1);

    public bool ReportForQuest(int questId, QuestObjectiveType type, string targetId, int amount) =>
        ReportFor(GetQuestDefinition(questId), type, targetId, amount);

    /// <summary>Reports to every quest, and says how many moved on.</summary>
    public int Report(QuestObjectiveType type, string targetId, int amount) =>
        questDatabase?.quests.Count(quest => ReportFor(quest, type, targetId, amount)) ?? 0;

    public void ReportKill(string targetId, int amount) => Report(QuestObjectiveType.Kill, targetId, amount);
    public void ReportCollect(string targetId, int amount) => Report(QuestObjectiveType.Collect, targetId, amount);
    public void ReportReach(string targetId, int amount) => Report(QuestObjectiveType.Reach, targetId, amount);
    public void ReportInteract(string targetId, int amount) => Report(QuestObjectiveType.Interact, targetId, amount);
    public void ReportCustom(string targetId, int amount) => Report(QuestObjectiveType.Custom, targetId, amount);

    private bool ReportFor(QuestDefinition? quest, QuestObjectiveType type, string targetId, int amount)
    {
        if (quest is null || CurrentStage(quest) is not { } stage || stage.FindMatchingObjective(type, targetId) is null)
            return false;
        return GetState(quest.questId) switch
        {
            QuestState.Active => ApplyObjectiveEvent(quest, stage, type, targetId, amount),
            QuestState.NotStarted => stage.startsQuest && StartQuest(quest) && ApplyObjectiveEvent(quest, stage, type, targetId, amount),
            _ => false,
        };
    }

    public bool StartQuest(int questId) => StartQuest(GetQuestDefinition(questId));

    public bool StartQuest(QuestDefinition? quest)
    {
        if (quest?.GetFirstStage() is not { } first || GetState(quest.questId) != QuestState.NotStarted)
            return false;
        // An answer in the talk that gives the quest comes before its start.
        var answer = GetBranchChoice(quest.questId, first.id);
        var entry = GetOrCreateSaveEntry(quest.questId);
        entry.state = (int)QuestState.Active;
        entry.rewardClaimed = false;
        entry.stageId = first.id;
        entry.level = MainEventsLog.Instance?.currentLevel.Trim() ?? "";
        entry.objectives.Clear();
        entry.branchChoices.Clear();
        SetBranchChoice(quest.questId, first.id, answer);
        _enteredStagesThisScene.Add(StageSceneKey(quest.questId, first.id));
        SaveQuestData(true);
        if (quest.contentMode == QuestContentMode.Quest)
            NotifyQuestStarted(quest.questId.ToString());
        Changed(quest.questId);
        return true;
    }

    private bool ApplyObjectiveEvent(QuestDefinition quest, QuestStageDefinition stage, QuestObjectiveType type, string targetId, int amount)
    {
        var counted = false;
        foreach (var objective in stage.objectives)
        {
            if (!objective.Takes(type, targetId) || IsDone(quest.questId, stage, objective))
                continue;
            var progress = GetObjectiveProgress(quest.questId, stage.id, objective.id);
            // What is missing is compared, so that no amount is too large to be added.
            progress += Math.Min(Math.Max(1, amount), objective.Required - progress);
            SetObjectiveProgress(quest.questId, stage.id, objective.id, progress);
            Tell($"Q{quest.questId} {stage.id}/{objective.id}: {progress}/{objective.Required}");
            counted = true;
        }
        if (!counted)
            return false;
        if (IsStageComplete(quest.questId, stage))
        {
            AdvanceStage(quest, stage);
            return true;
        }
        SaveQuestData(true);
        RaiseQuestChanged(quest.questId);
        return true;
    }

    private bool IsStageComplete(int questId, QuestStageDefinition stage) => stage.objectives.Count > 0 && (stage.objectiveMode == QuestObjectiveMode.Any
        ? stage.objectives.Exists(objective => IsDone(questId, stage, objective))
        : stage.objectives.TrueForAll(objective => IsDone(questId, stage, objective)));

    private void AdvanceStage(QuestDefinition quest, QuestStageDefinition completed)
    {
        var route = completed.GetBranchRoute(GetBranchChoice(quest.questId, completed.id));
        var entry = GetOrCreateSaveEntry(quest.questId);
        if (!string.IsNullOrWhiteSpace(route?.outcomeId))
        {
            if (quest.GetOutcome(route.outcomeId) is not null)
                entry.outcomeId = route.outcomeId;
            else
                Log.Warn($"[QuestController] Q{quest.questId}: branch '{route.branchTag}' dùng outcome không tồn tại '{route.outcomeId}'.", quest);
        }

        var ends = route?.completeQuest
            ?? (completed.completeQuestWhenFinished || completed.branchRoutes.Count == 0 && string.IsNullOrWhiteSpace(completed.nextStageId));
        if (ends)
            CompleteQuest(quest.questId);
        else
            EnterStage(quest, completed, entry, route?.nextStageId ?? completed.nextStageId);
    }

    private void EnterStage(QuestDefinition quest, QuestStageDefinition completed, QuestSaveEntry entry, string next)
    {
        if (string.IsNullOrWhiteSpace(next) || quest.GetStage(next) is not { } stage)
        {
            Log.Error(string.IsNullOrWhiteSpace(next)
                ? $"[QuestController] Q{quest.questId}/{completed.id}: không có stage tiếp theo cho nhánh đã chọn."
                : $"[QuestController] Q{quest.questId}: không tìm thấy nextStage '{next}'.", quest);
            SaveQuestData(true);
            RaiseQuestChanged(quest.questId);
            return;
        }
        entry.stageId = stage.id;
        _enteredStagesThisScene.Add(StageSceneKey(quest.questId, stage.id));
        SaveQuestData(true);
        Tell($"Q{quest.questId} -> stage {stage.id}");
        onStageChanged.Raise(quest.questId.ToString(), stage.id);
        Changed(quest.questId);
    }

    /// <summary>Moves an active quest on as if all had been done.</summary>
    public void CompleteCurrentStage(int questId)
    {
        if (GetState(questId) == QuestState.Active && GetQuestDefinition(questId) is { } quest && CurrentStage(quest) is { } stage)
            AdvanceStage(quest, stage);
    }

    private void CompleteQuest(int questId)
    {
        var entry = GetOrCreateSaveEntry(questId);
        if (entry.State == QuestState.Completed)
            return;
        entry.state = (int)QuestState.Completed;
        OweRewards(questId);
        SaveQuestData(true);
        _completedThisScene.Add(questId);
        var quest = GetQuestDefinition(questId);
        TryGrantQuestRewards(quest, entry);
        if (quest is null or { contentMode: QuestContentMode.Quest })
            NotifyQuestCompleted(questId.ToString());
        Changed(questId);
    }

    public void FailQuest(int questId)
    {
        var entry = GetOrCreateSaveEntry(questId);
        if (entry.State == QuestState.Failed)
            return;
        entry.state = (int)QuestState.Failed;
        SaveQuestData(true);
        Tell($"Quest {questId} failed");
        onQuestFailed.Raise(questId.ToString());
        Changed(questId);
    }

    public void SetOutcome(int questId, string outcomeId)
    {
        if (GetQuestDefinition(questId)?.GetOutcome(outcomeId) is null)
            return;
        GetOrCreateSaveEntry(questId).outcomeId = outcomeId;
        SaveQuestData(true);
        Tell($"Quest {questId} outcome = {outcomeId}");
        Changed(questId);
    }

    /// <summary>An answer that leads somewhere was given in a talk of this quest; it counts when the stage is complete.</summary>
    public void NotifyBranchChosen(string questId, string branchTag)
    {
        if (int.TryParse(questId, out var id) && GetQuestDefinition(id) is { } quest && quest.contentMode != QuestContentMode.AmbientTalk
            && GetState(id) is QuestState.NotStarted or QuestState.Active)
        {
            SetBranchChoice(id, GetCurrentStageId(quest), branchTag);
            if (quest.GetOutcome(branchTag) is { } outcome)
                GetOrCreateSaveEntry(id).outcomeId = outcome.id;
            SaveQuestData(true);
            RaiseQuestChanged(id);
        }
        Tell($"Quest {questId} branch: {branchTag}");
        onBranchChosen.Raise(questId, branchTag);
    }

    private void NotifyQuestStarted(string questId)
    {
        Tell($"Quest {questId} started");
        onQuestStarted.Raise(questId);
    }

    private void NotifyQuestCompleted(string questId)
    {
        Tell($"Quest {questId} completed");
        onQuestCompleted.Raise(questId);
    }

    private void Changed(int questId)
    {
        RaiseQuestChanged(questId);
        RefreshWorldObjects();
    }

    private static string StageSceneKey(int questId, string stageId) => $"{questId}:{stageId}";
}
