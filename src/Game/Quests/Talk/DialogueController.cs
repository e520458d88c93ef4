namespace Duskfable.Game;

/// <summary>
/// A talk on a sheet of its own, line by line, with answers at its end. It shows and hides the screen it sits on. Whoever listens stands
/// in the shade.
/// </summary>
public class DialogueController : Component
{
    private static readonly Color Shade = new(112, 102, 140);
    /// <summary>How far the speaker rises, in canvas units, and how fast his words come.</summary>
    private const float Rise = 12, LettersPerSecond = 60;
    /// <summary>So long the answers can't be picked: whoever hurries through the lines must not decide by accident.</summary>
    private const float SecondsToThink = 0.5f;

    public Entity rootCanvas;
    public Image npcPortrait, playerPortrait;
    public Sprite? defaultPlayerPortrait;
    public Label npcNameText, playerNameText, dialogueText, countText;
    public Button nextButton;
    public Entity choicePanel, choiceTemplate;
    public Group answers;
    public AudioSource sequenceAudio;
    public AudioClip? nextSfx, choiceSfx;

    /// <summary>The quest that the talk belongs to, as text; its definition, and who speaks for it.</summary>
    public string questId = "";
    public QuestDefinition? dialogueQuest;
    public string dialogueActorId = "";

    public EventList onDialogueStart = new(), onDialogueEnd = new(), onDialogueCancelled = new();

    private DialogueSequence? _sequence, _rootWithChoices;
    private List<DialogueLine> _lines = [];
    private int _index = -1;
    private bool _choicesConsumed;
    private float _letters, _answersAt;
    private Vector2 _npcPlace, _playerPlace;

    public bool IsActive { get; private set; }

    public void SetDialogueContext(QuestDefinition? quest, string actorId) => (dialogueQuest, dialogueActorId) = (quest, actorId);
    public void CancelDialogue() => FinishDialogue(false);
    public void EndDialogue() => FinishDialogue(true);

    protected override void Created()
    {
        (_npcPlace, _playerPlace) = (npcPortrait.Rect.AnchoredPosition, playerPortrait.Rect.AnchoredPosition);
        rootCanvas.Active = choicePanel.Active = choiceTemplate.Active = false;
    }

    protected override void Disabled() => FinishDialogue(false);

    protected override void Frame()
    {
        answers.Usable = Time.RealNow >= _answersAt;
        if (!IsActive || dialogueText.Letters >= dialogueText.Text.Length)
            return;
        _letters += Time.RealDelta * LettersPerSecond;
        dialogueText.Letters = (int)_letters;
    }

    public bool TryStartDialogue(DialogueSequence? sequence)
    {
        if (sequence is null)
        {
            FinishDialogue(false);
            return false;
        }
        if (_sequence != sequence)
            _sequence?.ClearRuntimeCache();
        (_sequence, _lines) = (sequence, sequence.GetRuntimeLines());
        if (_lines.Count == 0)
        {
            sequence.ClearRuntimeCache();
            Log.Warn("[DialogueController] Empty sequence; cancelling dialogue.");
            FinishDialogue(false);
            return false;
        }
        (IsActive, _index) = (true, -1);
        if (_rootWithChoices is null && sequence.choices.Count > 0)
            (_rootWithChoices, _choicesConsumed) = (sequence, false);
        RemoveChoices();
        playerPortrait.Sprite = defaultPlayerPortrait ?? sequence.spritePlayer;
        npcPortrait.Sprite = PortraitOf(DialogueSpeaker.NPC);
        rootCanvas.Active = true;
        onDialogueStart.Raise();
        if (!IsActive)
            return false;
        Next();
        return true;
    }

    public void OnNextClicked()
    {
        if (!IsActive)
            return;
        if (dialogueText.Letters < dialogueText.Text.Length)
        {
            dialogueText.Letters = int.MaxValue;
            return;
        }
        sequenceAudio.Alive()?.PlayOnce(nextSfx);
        if (_index < _lines.Count - 1)
            Next();
        else
            AskOrEnd();
    }

    private void Next()
    {
        var line = _lines[++_index];
        var byPlayer = line.speaker == DialogueSpeaker.Player;
        if (!byPlayer)
            npcPortrait.Sprite = PortraitOf(line.speaker);
        ShowSpeaker(byPlayer);
        (npcNameText.Text, playerNameText.Text) = byPlayer ? ("", NameOr(_sequence!.namePlayer, "Player")) : (NpcName(line.speaker), "");
        Say(line.text);
        countText.Text = $"{_index + 1} of {_lines.Count}";
    }

    private void Say(string text)
    {
        dialogueText.Text = text;
        _letters = dialogueText.Letters = 0;
    }

    private void ShowSpeaker(bool byPlayer)
    {
        npcPortrait.Colour = byPlayer ? Shade : Color.White;
        playerPortrait.Colour = byPlayer ? Color.White : Shade;
        npcPortrait.Rect.AnchoredPosition = _npcPlace + new Vector2(0, byPlayer ? 0 : Rise);
        playerPortrait.Rect.AnchoredPosition = _playerPlace + new Vector2(0, byPlayer ? Rise : 0);
        npcNameText.Entity.Parent!.Active = !byPlayer;
        playerNameText.Entity.Parent!.Active = byPlayer;
    }

    private Sprite? PortraitOf(DialogueSpeaker speaker)
    {
        var own = dialogueQuest?.GetActor(dialogueActorId)?.canvasPortrait ?? _sequence!.spriteNpc;
        return speaker switch
        {
            DialogueSpeaker.Extra1 => _sequence!.spriteExtra1 ?? own,
            DialogueSpeaker.Extra2 => _sequence!.spriteExtra2 ?? own,
            _ => own,
        };
    }

    private string NpcName(DialogueSpeaker speaker) => speaker switch
    {
        DialogueSpeaker.Extra1 => NameOr(_sequence!.nameExtra1, NameOr(_sequence.nameNpc, "NPC")),
        DialogueSpeaker.Extra2 => NameOr(_sequence!.nameExtra2, NameOr(_sequence.nameNpc, "NPC")),
        _ => NameOr(_sequence!.nameNpc, "NPC"),
    };

    private static string NameOr(string name, string otherwise) => name.Length > 0 ? name : otherwise;

    // ---- answers ----

    private void AskOrEnd()
    {
        if (_sequence is null || _sequence != _rootWithChoices || _choicesConsumed)
        {
            FinishDialogue(true);
            return;
        }
        // The player answers: the light goes over to him, and what he was asked stays to be read.
        ShowSpeaker(byPlayer: true);
        playerNameText.Entity.Parent!.Active = false;
        npcNameText.Entity.Parent!.Active = _sequence.choiceQuestion.Length == 0;
        if (_sequence.choiceQuestion.Length > 0)
        {
            dialogueText.Text = _sequence.choiceQuestion;
            dialogueText.Letters = int.MaxValue;
        }
        countText.Text = "";
        nextButton.Entity.Active = false;
        for (var i = 0; i < _sequence.choices.Count; i++)
        {
            var choice = _sequence.choices[i];
            var button = Scene.Copy(choiceTemplate, choicePanel);
            button.Need<AnswerKey>().Set(i + 1, choice.text);
            button.Need<Button>().Clicked.Add(() => OnChoicePicked(choice));
            button.Active = true;
        }
        choicePanel.Active = true;
        answers.Usable = false;
        _answersAt = Time.RealNow + SecondsToThink;
    }

    private void OnChoicePicked(DialogueChoice choice)
    {
        sequenceAudio.Alive()?.PlayOnce(choiceSfx);
        if (questId.Length > 0 && choice.branchTag.Length > 0)
            QuestController.Instance.Alive()?.NotifyBranchChosen(questId, choice.branchTag);
        _choicesConsumed = true;
        RemoveChoices();
        if (choice.nextSequence is null)
            FinishDialogue(true);
        else
            TryStartDialogue(choice.nextSequence);
    }

    private void RemoveChoices()
    {
        for (var i = choicePanel.ChildCount - 1; i >= 0; i--)
            choicePanel.Child(i).Destroy();
        choicePanel.Active = false;
        nextButton.Entity.Active = true;
    }

    public void FinishDialogue(bool completed)
    {
        if (!IsActive)
            return;
        IsActive = false;
        RemoveChoices();
        rootCanvas.Active = false;
        _sequence?.ClearRuntimeCache();
        _rootWithChoices?.ClearRuntimeCache();
        (_sequence, _rootWithChoices, _choicesConsumed) = (null, null, false);
        (completed ? onDialogueEnd : onDialogueCancelled).Raise();
    }
}
