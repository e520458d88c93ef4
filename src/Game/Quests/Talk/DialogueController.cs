namespace Duskfable.Game;

/// <summary>
/// A talk on a sheet of its own, line by line, with answers at its end. Only whoever speaks is seen. It raises one of its two ends exactly
/// once, whatever happens meanwhile.
/// </summary>
public partial class DialogueController : Component
{
    public Entity rootCanvas;
    /// <summary>The hero's own face, and that of a first extra speaker whose talk brings none.</summary>
    public Sprite? defaultPlayerPortrait, defaultExtra1Portrait;
    public AudioSource npcAudio, playerAudio, sequenceAudio;
    public AudioClip? nextSfx, choiceSfx;

    /// <summary>The quest that the talk belongs to, as text; its definition, and who speaks for it.</summary>
    public string questId = "";
    public QuestDefinition? dialogueQuest;
    public string dialogueActorId = "";

    public EventList onDialogueStart = new(), onDialogueEnd = new(), onDialogueCancelled = new();

    private DialogueSequence? _sequence;
    /// <summary>The one whose answers this talk offers: the first that has any. Nobody answers twice in one talk.</summary>
    private DialogueSequence? _rootWithChoices;
    private bool _choicesConsumed;
    private List<DialogueLine> _lines = [];
    private int _index = -1;

    public bool IsActive { get; private set; }

    private bool IsLastLine => _index >= _lines.Count - 1;
    private bool OffersChoices => _sequence is { choices.Count: > 0 } && _sequence == _rootWithChoices && !_choicesConsumed && choicePanel != null && choiceTemplate != null;

    public void SetDialogueContext(QuestDefinition? quest, string actorId)
    {
        dialogueQuest = quest;
        dialogueActorId = actorId;
    }

    public void StartDialogue(DialogueSequence? sequence) => TryStartDialogue(sequence);
    public void CancelDialogue() => FinishDialogue(false);
    public void EndDialogue() => FinishDialogue(true);

    protected override void Created() => PrepareSheet();
    protected override void Disabled() => FinishDialogue(false);

    protected override void Frame()
    {
        if (answers != null)
            answers.Usable = !answerKeys.Thinks;
        if (IsActive)
            Murmur();
    }

    /// <summary>Begins a talk, or goes on with another sequence in the same one. False when nothing is shown.</summary>
    public bool TryStartDialogue(DialogueSequence? sequence)
    {
        if (sequence is null || !Running)
        {
            FinishDialogue(false);
            return false;
        }
        if (_sequence != sequence)
            _sequence?.ClearRuntimeCache();
        _sequence = sequence;
        _lines = sequence.GetRuntimeLines();
        if (_lines.Count == 0)
        {
            sequence.ClearRuntimeCache();
            Log.Warn("[DialogueController] Empty sequence; cancelling dialogue.");
            FinishDialogue(false);
            return false;
        }

        _index = -1;
        IsActive = true;
        if (_rootWithChoices is null && sequence.choices.Count > 0)
            _rootWithChoices = sequence;
        ShowSheet(sequence);
        onDialogueStart.Raise();
        // A listener may have ended it, or begun another one.
        if (!IsActive || _sequence != sequence || _index >= 0)
            return false;
        Next();
        return true;
    }

    public void OnNextClicked()
    {
        if (!IsActive)
            return;
        sequenceAudio.Alive()?.PlayOnce(nextSfx);
        if (!IsLastLine)
            Next();
        else if (OffersChoices)
            ShowChoices();
        else
            FinishDialogue(true);
    }

    private void Next()
    {
        StopVoices();
        _index++;
        var line = _lines[_index];
        ShowLine(line);
        (line.speaker == DialogueSpeaker.Player ? playerAudio : npcAudio).Alive()?.PlayOnce(line.voice);
    }

    private void OnChoicePicked(DialogueChoice choice)
    {
        sequenceAudio.Alive()?.PlayOnce(choiceSfx);
        if (questId.Length > 0 && choice.branchTag.Length > 0)
            QuestController.Instance?.NotifyBranchChosen(questId, choice.branchTag);
        _choicesConsumed = true;
        RemoveChoices();
        if (choice.nextSequence is null)
            FinishDialogue(true);
        else
            TryStartDialogue(choice.nextSequence);
    }

    public void FinishDialogue(bool completed)
    {
        if (!IsActive)
            return;
        IsActive = false;
        StopVoices();
        RemoveChoices();
        rootCanvas.Active = false;
        _sequence?.ClearRuntimeCache();
        _rootWithChoices?.ClearRuntimeCache();
        _sequence = _rootWithChoices = null;
        _choicesConsumed = false;
        (completed ? onDialogueEnd : onDialogueCancelled).Raise();
    }

    private void StopVoices()
    {
        npcAudio.Alive()?.Stop();
        playerAudio.Alive()?.Stop();
    }
}
