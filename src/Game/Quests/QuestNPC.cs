namespace Duskfable.Game;

/// <summary>
/// Somebody with something to say. He speaks as his quest stands when the hero comes near, and what he has said moves it on. One
/// conversation runs at a time; whoever owns it gives back all that it has taken, however it ends.
/// </summary>
public partial class QuestNPC : Component
{
    /// <summary>The quest that he speaks for; 0 for whoever has nothing to say.</summary>
    public int QId = 1;
    public string actorId = "Giver";
    /// <summary>A quest that is in no database, for trying it.</summary>
    public QuestDefinition? questOverride;
    public string playerTag = GameTags.Player;
    /// <summary>Real seconds between two attempts to talk.</summary>
    public float triggerCooldown = 20;

    public EventList onGive = new(), onRemind = new(), onTurnIn = new(), onAfterTurnIn = new(), onStageAdvanced = new(), onFailed = new();
    public EventList onStartDialogue = new(), onEndDialogue = new();

    /// <summary>Whoever has just touched the ground still looks as if he fell.</summary>
    private const float SecondsToStand = 0.2f;

    private QuestDefinition? _resolvedQuest;
    private bool _hasTriggered;
    private float _cooldownTimer;

    /// <summary>How the quest stood when somebody last asked.</summary>
    public QuestState CurrentState { get; private set; }
    public string CurrentStageId { get; private set; } = "";
    public string CurrentOutcome { get; private set; } = "";

    private static QuestController? Quests => QuestController.Instance;
    private bool CanTrigger => _cooldownTimer <= 0;

    // ---- who he is ----

    public void SetQuestId(int questId)
    {
        QId = questId;
        questOverride = _resolvedQuest = null;
        ResolveQuestData(true);
    }

    public void SetQuestActor(int questId, string newActorId)
    {
        SetQuestId(questId);
        actorId = newActorId;
    }

    public void SetQuestDefinition(QuestDefinition? definition)
    {
        questOverride = _resolvedQuest = definition;
        QId = definition?.questId ?? QId;
    }

    public QuestDefinition? GetResolvedQuest() => _resolvedQuest;

    private void ResolveQuestData(bool logWarning)
    {
        if (questOverride is not null)
            QId = questOverride.questId;
        _resolvedQuest = questOverride ?? Quests?.GetQuestDefinition(QId);
        if (_resolvedQuest is null && logWarning)
            Log.Warn($"[QuestNPC] Không tìm thấy QuestDefinition cho QId {QId}.", this);
    }

    private void RefreshState()
    {
        if (Quests is not { } quests)
            return;
        CurrentState = quests.GetState(QId);
        CurrentStageId = quests.GetCurrentStageId(_resolvedQuest);
        CurrentOutcome = quests.GetOutcome(QId);
    }

    // ---- for the events of a stage ----

    public void SetDone()
    {
        Quests?.CompleteCurrentStage(QId);
        RefreshState();
    }

    public void SetFailed()
    {
        Quests?.FailQuest(QId);
        onFailed.Raise();
        RefreshState();
    }

    public void ResetQuest()
    {
        var definition = questOverride ?? _resolvedQuest;
        QuestController.DeleteQuestSave(QId, definition?.questId == QId ? definition : null);
    }

    public static void RefreshAfterQuestSaveDeleted(int questId)
    {
        foreach (var npc in Scene.All<QuestNPC>(withInactive: true))
            if (npc.QId == questId)
                npc.Forget();
    }

    private void Forget()
    {
        _hasTriggered = false;
        _cooldownTimer = 0;
        RefreshState();
    }

    // ---- when he speaks ----

    protected override void Started()
    {
        RefreshReferences();
        ResolveQuestData(QId > 0);
        RefreshState();
    }

    protected override void Frame()
    {
        if (_cooldownTimer > 0)
            _cooldownTimer -= Time.RealDelta;
    }

    protected override void TriggerEnter(Collider other) => Meet(other);
    protected override void TriggerStay(Collider other) => Meet(other);

    protected override void TriggerExit(Collider other)
    {
        if (other.Tag == playerTag)
            _hasTriggered = false;
    }

    /// <summary>Begins the talk, but not with a hero who dies, in the opening of a stage, or held by something else.</summary>
    private void Meet(Collider other)
    {
        if (QId <= 0 || _hasTriggered || !CanTrigger || other.Tag != playerTag)
            return;
        if (MainEventsLog.Instance is not { } stage || stage.HasControl && stage.Hero is { isDieing: false })
            Interact();
    }

    public void StartCooldown() => _cooldownTimer = MathF.Max(triggerCooldown, 0);

    /// <summary>Speaks, if there is something to say and nobody else does.</summary>
    public void Interact()
    {
        if (!Running || !Entity.ActiveInScene || !CanTrigger || _waitingForDialogueEnd || !IsFloorFree)
            return;
        if (_resolvedQuest is null)
            ResolveQuestData(true);
        var sequence = ChooseSequence();
        // The clock stops in such a talk, and would leave him in the middle of his leap.
        if (sequence is not null && HoldsHeroFor(sequence) && MainEventsLog.Instance is { } stage && !Stands(stage.Hero))
        {
            if (stage.Hero.IsGrounded)
                stage.Hero.StopMove(); // or he would run on, and past the talk
            return;
        }
        var speaks = sequence is not null && StartSequence(sequence);
        StartCooldown();
        if (!speaks)
            return;
        _hasTriggered = true;
        onStartDialogue.Raise();
    }

    private static bool Stands(NinjaMovementScript hero) => hero.IsGrounded && Time.Now >= hero.timeTiepDat + SecondsToStand;

    private DialogueSequence? ChooseSequence()
    {
        if (Quests is null || _resolvedQuest is null)
        {
            Log.Warn("[QuestNPC] Không thể đọc quest data.", this);
            return null;
        }
        RefreshState();
        if (_resolvedQuest.GetDialogue(actorId, CurrentState, CurrentStageId, CurrentOutcome) is not { } sequence)
        {
            Log.Warn(
                $"[QuestNPC] Q{QId}/{actorId} không có dialogue cho state {CurrentState}, stage '{CurrentStageId}', outcome '{CurrentOutcome}'.", this);
            return null;
        }
        if (sequence.GetRuntimeLines().Count > 0)
            return sequence;
        sequence.ClearRuntimeCache();
        Log.Warn($"[QuestNPC] Sequence '{sequence.name}' không có line có thể chạy.", this);
        return null;
    }
}
