namespace Duskfable.Game;

/// <summary>Somebody with something to say. He speaks as the quest stands, and what he has said moves it on.</summary>
public class QuestNPC : Component
{
    private static QuestNPC? _activeConversationOwner;

    public int QId = 1;
    public string actorId = "Giver";
    public string playerTag = GameTags.Player;
    /// <summary>Real seconds between two attempts to talk.</summary>
    public float triggerCooldown = 20;
    public EventList onGive = new(), onRemind = new(), onTurnIn = new(), onAfterTurnIn = new(), onStageAdvanced = new();
    public EventList onStartDialogue = new(), onEndDialogue = new();

    private DialogueController? _canvas;
    private WorldDialogueController? _bubbles;
    private QuestDefinition? _quest;
    private bool _isNear, _hasTriggered, _waits, _holdsPlayer, _holdsJournal, _finishes;
    private float _cooldown;
    private (QuestState State, string Stage) _before;
    /// <summary>Whoever has only passed the time of day gives way.</summary>
    private bool _chats;

    public static bool IsAnyDialogueRunning => _activeConversationOwner.Alive() is not null;
    public static bool IsDialogueRunningForQuest(int questId) => _activeConversationOwner.Alive() is { _waits: true } owner && owner.QId == questId;

    public static bool HoldsHero => _activeConversationOwner.Alive() is { _holdsPlayer: true };
    public static void RefreshAfterQuestSaveDeleted(int questId) { }

    private static QuestController? Quests => QuestController.Instance.Alive();
    private (QuestState State, string Stage) Now => (Quests!.GetState(QId), Quests!.GetCurrentStageId(_quest));

    private DialogueSequence? NextSequence => Quests is { } quests ? _quest?.GetDialogue(actorId, Now.State, Now.Stage, quests.GetOutcome(QId)) : null;

    private static bool IsLong(DialogueSequence? talk) =>
        talk is { renderMode: DialogueRenderMode.CanvasUI } or { bubbleMode: BubbleMode.Conversation };

    protected override void Started() => Listen();

    /// <summary>A talk that holds the hero begins when the player wants it, not when he runs by.</summary>
    protected override void Frame()
    {
        if (_cooldown > 0)
            _cooldown -= Time.RealDelta;
        if (_isNear && !_waits && IsLong(NextSequence) && ListenHint.Instance.Asks())
        {
            _cooldown = 0;
            Interact();
        }
    }

    protected override void TriggerEnter(Collider other) => Meet(other);
    protected override void TriggerStay(Collider other) => Meet(other);

    protected override void TriggerExit(Collider other)
    {
        if (other.Tag == playerTag)
            _hasTriggered = _isNear = false;
    }

    protected override void Disabled()
    {
        _hasTriggered = _isNear = false;
        if (_activeConversationOwner != this || _finishes)
            return;
        _canvas.Alive()?.FinishDialogue(false);
        _bubbles.Alive()?.CancelDialogue();
        Release();
    }

    protected override void Destroyed() => StopListening();

    private void Meet(Collider other)
    {
        if (other.Tag != playerTag)
            return;
        _isNear = true;
        if (_hasTriggered || IsLong(NextSequence))
            return;
        // With news he is not kept waiting.
        if (_cooldown > 0 && !_waits && _quest is not null && Now != _before)
            _cooldown = 0;
        if (_cooldown <= 0)
            Interact();
    }

    public void Interact()
    {
        if (_cooldown > 0 || _waits)
            return;
        if (_activeConversationOwner.Alive() is { _chats: true } neighbour)
            neighbour._bubbles!.EndDialogue();
        if (IsAnyDialogueRunning)
            return;
        Listen();
        if (Quests is null || _quest is null)
            Log.Warn("[QuestNPC] Không thể đọc quest data.", this);
        else if (NextSequence is not { } sequence)
            Log.Warn($"[QuestNPC] Q{QId}/{actorId} không có dialogue cho state {Now.State}, stage '{Now.Stage}'.", this);
        else
        {
            _before = Now;
            _hasTriggered = StartSequence(sequence);
        }
        _cooldown = MathF.Max(triggerCooldown, 0);
        if (_hasTriggered)
            onStartDialogue.Raise();
    }

    private bool StartSequence(DialogueSequence sequence)
    {
        (_holdsPlayer, _holdsJournal, _waits, _chats) = (false, false, true, _quest!.contentMode == QuestContentMode.AmbientTalk);
        _activeConversationOwner = this;
        var onCanvas = sequence.renderMode == DialogueRenderMode.CanvasUI;
        if (IsLong(sequence))
        {
            QuestJournalUI.Instance.Alive()?.SetDialogueOpen(true);
            MainEventsLog.Instance.Alive()?.StopPlayer();
            (_holdsPlayer, _holdsJournal) = (true, true);
        }
        bool started;
        if (onCanvas)
        {
            _canvas!.questId = QId.ToString();
            _canvas.SetDialogueContext(_quest, actorId);
            started = _canvas.TryStartDialogue(sequence);
        }
        else
        {
            _bubbles!.BindNPC(Transform);
            started = _bubbles.TryStartDialogue(sequence);
        }
        if (!started)
            OnDialogueCancelled();
        return started;
    }

    private void OnDialogueEnded()
    {
        if (!_waits || _activeConversationOwner != this)
            return;
        _finishes = true;
        try
        {
            if (Now == _before)
            {
                Quests!.ReportTalk(_quest, actorId);
                TellOutcome();
            }
        }
        finally
        {
            Release();
            _finishes = false;
        }
        onEndDialogue.Raise();
    }

    private void TellOutcome()
    {
        var real = _quest is { contentMode: QuestContentMode.Quest };
        if (real && _before.State == QuestState.NotStarted && Now.State != QuestState.NotStarted)
            onGive.Raise();
        if (real && _before.State != QuestState.Completed && Now.State == QuestState.Completed)
        {
            onTurnIn.Raise();
            onAfterTurnIn.Raise();
        }
        else
            (QuestIds.Same(_before.Stage, Now.Stage) ? onRemind : onStageAdvanced).Raise();
    }

    private void OnDialogueCancelled()
    {
        if (_waits && _activeConversationOwner == this && !_finishes)
            Release();
    }

    private void Release()
    {
        var held = _holdsPlayer;
        (_activeConversationOwner, _waits, _holdsPlayer) = (null, false, false);
        if (_holdsJournal)
            QuestJournalUI.Instance.Alive()?.SetDialogueOpen(false);
        _holdsJournal = false;
        var adopted = Quests?.AdoptRewardPopupControl(held) ?? false;
        if (held && !adopted)
            MainEventsLog.Instance.Alive()?.GetControl();
    }

    private void Listen()
    {
        if (Quests is not { } quests)
            return;
        StopListening();
        (_canvas, _bubbles, _quest) = (quests.canvasController, quests.bubbleController, quests.GetQuestDefinition(QId));
        _canvas.onDialogueEnd.Add(OnDialogueEnded);
        _canvas.onDialogueCancelled.Add(OnDialogueCancelled);
        _bubbles.onDialogueEnd.Add(OnDialogueEnded);
        _bubbles.onDialogueCancelled.Add(OnDialogueCancelled);
    }

    private void StopListening()
    {
        _canvas?.onDialogueEnd.Remove(OnDialogueEnded);
        _canvas?.onDialogueCancelled.Remove(OnDialogueCancelled);
        _bubbles?.onDialogueEnd.Remove(OnDialogueEnded);
        _bubbles?.onDialogueCancelled.Remove(OnDialogueCancelled);
    }
}
