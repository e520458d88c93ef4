namespace Duskfable.Game;

/// <summary>The conversation that runs, and what it has taken from the player meanwhile.</summary>
public partial class QuestNPC
{
    private static QuestNPC? _activeConversationOwner;

    private DialogueController? _canvasController;
    private WorldDialogueController? _bubbleController;
    private bool _waitingForDialogueEnd, _controlLockedThisTalk, _journalBlockedThisTalk, _usingCanvasThisTalk, _finishingDialogue;
    private QuestState _stateBeforeDialogue;
    private string _stageBeforeDialogue = "";

    static QuestNPC() => App.OnStart(ResetConversationOwner);

    public static bool IsAnyDialogueRunning => _activeConversationOwner.Alive() is not null;
    /// <summary>Somebody talks and has taken the hero's controls for it.</summary>
    public static bool HoldsHero => _activeConversationOwner.Alive() is { _controlLockedThisTalk: true };

    public static bool IsDialogueRunningForQuest(int questId) =>
        _activeConversationOwner.Alive() is { _waitingForDialogueEnd: true } owner && owner.QId == questId;

    public static void ResetConversationOwner() => _activeConversationOwner = null;

    /// <summary>A listener of the one talk's end may have begun the next one: then the end is not that one's.</summary>
    private bool TalkGoesOn => _usingCanvasThisTalk ? _canvasController.Alive() is { IsActive: true } : _bubbleController.Alive() is { IsActive: true };

    /// <summary>People by the road stand close together: whoever speaks to a hero who has gone on gives way to the next one.</summary>
    private bool IsLeftBehind =>
        _waitingForDialogueEnd && !_hasTriggered && !_controlLockedThisTalk && _resolvedQuest is { contentMode: QuestContentMode.AmbientTalk };

    private static bool IsFloorFree =>
        _activeConversationOwner.Alive() is not { IsLeftBehind: false } && ReceiveItemManager.Instance is not { IsReceivePopupOpen: true };

    protected override void Disabled()
    {
        _hasTriggered = false;
        if (_activeConversationOwner != this || _finishingDialogue)
            return;
        if (_usingCanvasThisTalk)
            _canvasController.Alive()?.FinishDialogue(false);
        else
            _bubbleController.Alive()?.CancelDialogue();
        Cancel();
    }

    protected override void Destroyed() => StopListening();

    private static bool HoldsHeroFor(DialogueSequence sequence) =>
        sequence.renderMode == DialogueRenderMode.CanvasUI || sequence.bubbleMode == BubbleMode.Conversation;

    private bool StartSequence(DialogueSequence sequence)
    {
        RefreshReferences();
        _usingCanvasThisTalk = sequence.renderMode == DialogueRenderMode.CanvasUI;
        Component? controller = _usingCanvasThisTalk ? _canvasController.Alive() : _bubbleController.Alive();
        if (controller is not { Running: true })
        {
            Log.Error(_usingCanvasThisTalk ? "[QuestNPC] Thiếu DialogueController." : "[QuestNPC] Thiếu WorldDialogueController.", this);
            sequence.ClearRuntimeCache();
            return false;
        }
        // Only a neighbour who gives way can still be speaking.
        _activeConversationOwner.Alive()?._bubbleController.Alive()?.CancelDialogue();
        _stateBeforeDialogue = CurrentState;
        _stageBeforeDialogue = CurrentStageId;
        _waitingForDialogueEnd = true;
        _activeConversationOwner = this;
        if (HoldsHeroFor(sequence))
            HoldHero();
        if (_usingCanvasThisTalk ? StartOnCanvas(sequence) : StartInBubbles(sequence))
            return true;
        Cancel();
        sequence.ClearRuntimeCache();
        return false;
    }

    private void HoldHero()
    {
        if (QuestJournalUI.Instance is { } journal)
        {
            journal.SetDialogueOpen(true);
            _journalBlockedThisTalk = true;
        }
        _controlLockedThisTalk = true;
        HeroControl.Take();
    }

    private bool StartOnCanvas(DialogueSequence sequence)
    {
        _canvasController!.questId = QId.ToString();
        _canvasController.SetDialogueContext(_resolvedQuest, actorId);
        return _canvasController.TryStartDialogue(sequence);
    }

    private bool StartInBubbles(DialogueSequence sequence)
    {
        _bubbleController!.BindNPC(Transform);
        return _bubbleController.TryStartDialogue(sequence);
    }

    // ---- its end ----

    public void OnDialogueEnded()
    {
        if (!_waitingForDialogueEnd || _activeConversationOwner != this || TalkGoesOn)
            return;
        _finishingDialogue = true;
        try
        {
            RefreshState();
            if (CurrentState == _stateBeforeDialogue && QuestIds.Same(CurrentStageId, _stageBeforeDialogue))
                ReportTalk();
        }
        finally
        {
            ReleaseDialogueOwnership();
            _finishingDialogue = false;
        }
        onEndDialogue.Raise();
    }

    public void OnDialogueCancelled()
    {
        if (!TalkGoesOn)
            Cancel();
    }

    private void Cancel()
    {
        if (_waitingForDialogueEnd && _activeConversationOwner == this && !_finishingDialogue)
            ReleaseDialogueOwnership();
    }

    private void ReportTalk()
    {
        Quests?.ReportTalk(_resolvedQuest, actorId);
        RefreshState();
        var isGiven = _stateBeforeDialogue == QuestState.NotStarted && CurrentState != QuestState.NotStarted;
        var isTurnedIn = _stateBeforeDialogue != QuestState.Completed && CurrentState == QuestState.Completed;
        var isQuest = _resolvedQuest is { contentMode: QuestContentMode.Quest };
        if (isQuest && isGiven)
            onGive.Raise();
        if (isQuest && isTurnedIn)
        {
            onTurnIn.Raise();
            onAfterTurnIn.Raise();
            return;
        }
        var isSameStage = QuestIds.Same(_stageBeforeDialogue, CurrentStageId);
        (isSameStage && !isTurnedIn ? onRemind : onStageAdvanced).Raise();
    }

    /// <summary>Gives back journal and hero; while rewards are shown, the quests keep both until that is over.</summary>
    private void ReleaseDialogueOwnership()
    {
        var held = _controlLockedThisTalk;
        _activeConversationOwner = null;
        _waitingForDialogueEnd = _controlLockedThisTalk = false;
        if (_journalBlockedThisTalk)
            QuestJournalUI.Instance?.SetDialogueOpen(false);
        _journalBlockedThisTalk = false;
        var isAdopted = Quests?.AdoptRewardPopupControl(held) ?? false;
        if (held && !isAdopted)
            HeroControl.GiveBack();
    }

    // ---- the two ways to talk ----

    /// <summary>Everybody listens to the same two; only the owner acts.</summary>
    private void RefreshReferences()
    {
        if (Quests is not { } quests)
            return;
        StopListening();
        _canvasController = quests.canvasController;
        _bubbleController = quests.bubbleController;
        _canvasController?.onDialogueEnd.Add(OnDialogueEnded);
        _canvasController?.onDialogueCancelled.Add(OnDialogueCancelled);
        _bubbleController?.onDialogueEnd.Add(OnDialogueEnded);
        _bubbleController?.onDialogueCancelled.Add(OnDialogueCancelled);
    }

    private void StopListening()
    {
        _canvasController?.onDialogueEnd.Remove(OnDialogueEnded);
        _canvasController?.onDialogueCancelled.Remove(OnDialogueCancelled);
        _bubbleController?.onDialogueEnd.Remove(OnDialogueEnded);
        _bubbleController?.onDialogueCancelled.Remove(OnDialogueCancelled);
    }
}
