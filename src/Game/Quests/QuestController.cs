namespace Duskfable.Game;

/// <summary>Runs the quests of a stage: what is reported here moves them on. It goes with its scene; their progress stays in the save.</summary>
[Order(100)]
public partial class QuestController : Component
{
    public static QuestController Instance { get => field.Alive()!; private set; }

    public QuestDatabase questDatabase;
    public DialogueController canvasController;
    public WorldDialogueController bubbleController;

    /// <summary>Events of a quest, each with its id in decimal.</summary>
    public EventList<string> onQuestStarted = new(), onQuestCompleted = new(), onQuestFailed = new();
    /// <summary>The quest's id, and its new stage or the branch that was chosen.</summary>
    public EventList<string, string> onStageChanged = new(), onBranchChosen = new();
    /// <summary>Raised at any change of a quest; -1 stands for all of them.</summary>
    public EventList<int> onQuestChanged = new();
    public event Action<int>? QuestChanged;
    /// <summary>Says in the log what the quests do; for developers.</summary>
    public bool logEvents;

    private readonly HashSet<int> _completedThisScene = [];
    private readonly HashSet<string> _enteredStagesThisScene = new(StringComparer.OrdinalIgnoreCase);

    // ---- how things stand ----

    public QuestDefinition? GetQuestDefinition(int questId)
    {
        var quest = questDatabase?.GetQuest(questId);
        if (quest is null && logEvents)
            Log.Warn(questDatabase is null ? "[QuestController] Chưa gán QuestDatabase." : $"[QuestController] Không tìm thấy questId {questId}.");
        return quest;
    }

    public QuestState GetState(int questId) => FindSaveEntry(questId)?.State ?? QuestState.NotStarted;
    public string GetOutcome(int questId) => FindSaveEntry(questId)?.outcomeId ?? "";
    public string GetAcceptedLevel(int questId) => FindSaveEntry(questId)?.level ?? "";
    public string GetCurrentStageId(int questId) => GetCurrentStageId(GetQuestDefinition(questId));

    public string GetCurrentStageId(QuestDefinition? quest)
    {
        if (quest is null)
            return "";
        return FindSaveEntry(quest.questId)?.stageId is { } stage && !string.IsNullOrWhiteSpace(stage) ? stage : quest.GetFirstStage()?.id ?? "";
    }

    /// <summary>What the journal tells of, in the order of the database.</summary>
    public List<QuestDefinition> GetActiveQuests() => questDatabase is null ? [] : questDatabase.quests.FindAll(quest =>
        quest is { contentMode: QuestContentMode.Quest, journalMode: QuestJournalMode.Visible } && GetState(quest.questId) == QuestState.Active);

    /// <summary>All that is left is to talk to somebody.</summary>
    public bool IsReadyToTurnIn(int questId)
    {
        if (GetState(questId) != QuestState.Active || GetQuestDefinition(questId) is not { } quest || CurrentStage(quest) is not { } stage)
            return false;
        var goesOn = !string.IsNullOrWhiteSpace(stage.nextStageId) || stage.branchRoutes.Count > 0;
        if (goesOn && !stage.completeQuestWhenFinished && !stage.isTurnInStage)
            return false;
        var mustTalk = false;
        foreach (var objective in stage.objectives)
        {
            if (IsDone(questId, stage, objective))
                continue;
            if (objective.type == QuestObjectiveType.Talk)
                mustTalk = true;
            else if (stage.objectiveMode == QuestObjectiveMode.All)
                return false;
        }
        return mustTalk;
    }

    public bool IsReadyToTurnInAtActor(int questId, string actorId) =>
        IsReadyToTurnIn(questId) && GetQuestDefinition(questId) is { } quest && CurrentStage(quest) is { } stage
        && stage.FindMatchingObjective(QuestObjectiveType.Talk, actorId) is { } talk && !IsDone(questId, stage, talk);

    public QuestMarkerState GetQuestMarkerState(int questId, string actorId)
    {
        if (GetQuestDefinition(questId) is not { contentMode: QuestContentMode.Quest } quest
            || quest.GetActor(actorId) is not { markerMode: QuestMarkerMode.Auto })
            return QuestMarkerState.None;
        return GetState(questId) switch
        {
            QuestState.Active => IsReadyToTurnInAtActor(questId, actorId) ? QuestMarkerState.TurnIn : QuestMarkerState.None,
            QuestState.NotStarted when quest.GetFirstStage() is { startsQuest: true } first
                && first.FindMatchingObjective(QuestObjectiveType.Talk, actorId) is not null => QuestMarkerState.Available,
            _ => QuestMarkerState.None,
        };
    }

    public DialogueSequence? GetDialogueSequence(int questId, string actorId) => GetQuestDefinition(questId) is { } quest
        ? quest.GetDialogue(actorId, GetState(questId), GetCurrentStageId(quest), GetOutcome(questId))
        : null;

    private QuestStageDefinition? CurrentStage(QuestDefinition quest) => quest.GetStage(GetCurrentStageId(quest));

    private bool IsDone(int questId, QuestStageDefinition stage, QuestObjectiveDefinition objective) =>
        GetObjectiveProgress(questId, stage.id, objective.id) >= objective.Required;

    // ---- lifecycle ----

    protected override void Created()
    {
        if (Instance != null)
        {
            Log.Error("[QuestController] Scene có nhiều QuestController. Component trùng đã bị tắt.", this);
            Running = false;
            return;
        }
        Instance = this;
        questDatabase?.RebuildLookup();
        LoadQuestSave();
        Scene.Loaded += OnSceneLoaded;
    }

    protected override void Started()
    {
        RefreshWorldObjects();
        PayOwedRewards();
    }

    protected override void LateFrame()
    {
        if (_rewardPopupNeedsControlOwner)
            AdoptRewardPopupControl(false);
    }

    protected override void AppPaused(bool paused)
    {
        if (paused && ReferenceEquals(Instance, this))
            SaveQuestData(true);
    }

    protected override void AppQuitting()
    {
        if (ReferenceEquals(Instance, this))
            SaveQuestData(true);
    }

    protected override void Destroyed()
    {
        ReleaseRewardPopup();
        if (!Running)
            return;
        Scene.Loaded -= OnSceneLoaded;
        SaveQuestData(true);
    }

    /// <summary>What was to change unseen is changed now.</summary>
    private void OnSceneLoaded(string scene)
    {
        _completedThisScene.Clear();
        _enteredStagesThisScene.Clear();
        RefreshWorldObjects();
    }

    private void RaiseQuestChanged(int questId)
    {
        QuestChanged?.Invoke(questId);
        onQuestChanged.Raise(questId);
    }

    private void Tell(string what)
    {
        if (logEvents)
            Log.Info("[QuestController] " + what);
    }
}
