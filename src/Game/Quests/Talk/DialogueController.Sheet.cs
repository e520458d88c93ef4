namespace Duskfable.Game;

/// <summary>What is seen of a talk: the face, the name and the words of whoever speaks, a picture, and the answers.</summary>
public partial class DialogueController
{
    /// <summary>The words stand there at once; whoever says them is heard for a moment.</summary>
    private const int MostSyllables = 10;
    private const int LettersOfASyllable = 4;
    private const float SyllableSeconds = 0.05f;

    public Image npcPortrait, playerPortrait;
    /// <summary>The sheet on which names and words stand.</summary>
    public Image backgroundImage;
    /// <summary>A place for pictures; a talk that has one goes on without it.</summary>
    public Image? illustrationImage;
    public Label npcNameText, playerNameText, dialogueText, countText, nextButtonLabel;
    public Button nextButton;
    /// <summary>What the answers lie on; what they and the question above them are copied from. Where they are missing, nobody is asked.</summary>
    public Entity choicePanel, choiceTemplate, questionTemplate;
    public Group answers;
    /// <summary>The keys that choose among the answers.</summary>
    public MenuKeys answerKeys;
    /// <summary>A syllable, by who speaks.</summary>
    public AudioClip? npcSyllableSfx, playerSyllableSfx;

    /// <summary>As the layout gave it, before any picture was shown there.</summary>
    private (Vector2 Position, Vector2 Size)? _illustrationPlace;
    private int _syllables;
    private float _nextSyllable;
    private bool _byPlayer, _hidesPortraits;

    private void PrepareSheet() => Optional.Hide(rootCanvas, choicePanel, choiceTemplate, questionTemplate);

    private void ShowSheet(DialogueSequence sequence)
    {
        RemoveChoices();
        ShowIllustration(sequence);
        backgroundImage.Entity.Active = nextButton.Entity.Active = rootCanvas.Active = true;
    }

    private static void Show(Image? image, Sprite? sprite)
    {
        if (image is null)
            return;
        image.Sprite = sprite;
        image.Entity.Active = sprite is not null;
    }

    private void ShowIllustration(DialogueSequence sequence)
    {
        var illustration = sequence.illustration;
        _hidesPortraits = false;
        Show(illustrationImage, illustration.sprite);
        if (illustration.sprite is null)
            return;
        if (illustrationImage is not { } image)
        {
            Log.Warn($"[DialogueController] Sequence '{sequence.name}' có illustration nhưng DialogueController chưa gán Illustration Image. Dialogue vẫn tiếp tục.");
            return;
        }
        var (position, size) = _illustrationPlace ??= (image.Rect.AnchoredPosition, image.Rect.Size);
        image.KeepAspect = true;
        image.Rect.Size = illustration.useNativeSize ? Image.NativeSize(illustration.sprite) : size;
        image.Rect.AnchoredPosition = position + illustration.offset;
        image.Transform.Scale = new Vector3(ScaleOr1(illustration.scale.X), ScaleOr1(illustration.scale.Y), 1);
        _hidesPortraits = illustration.hidePortraits;

        static float ScaleOr1(float scale) => scale == 0 ? 1 : scale;
    }

    // ---- lines ----

    private void ShowLine(DialogueLine line)
    {
        _byPlayer = line.speaker == DialogueSpeaker.Player;
        Show(npcPortrait, _byPlayer || _hidesPortraits ? null : PortraitOf(line.speaker));
        Show(playerPortrait, _byPlayer && !_hidesPortraits ? defaultPlayerPortrait ?? _sequence!.spritePlayer : null);
        ShowName(npcNameText, _byPlayer ? "" : NpcName(line.speaker));
        ShowName(playerNameText, _byPlayer ? NameOr(_sequence!.namePlayer, "Player") : "");
        dialogueText.Text = line.text;
        _syllables = line.voice is null ? Math.Min(line.text.Length / LettersOfASyllable, MostSyllables) : 0;
        countText.Text = $"{_index + 1} of {_lines.Count}";
        nextButtonLabel.Text = IsLastLine && _sequence!.choices.Count == 0 ? "Finish" : "Next";
    }

    /// <summary>On its tag, which whoever is silent lacks.</summary>
    private static void ShowName(Label? text, string name)
    {
        if (text == null)
            return;
        text.Text = name;
        text.Entity.Parent!.Active = name.Length > 0;
    }

    private void Murmur()
    {
        if (_syllables == 0 || Time.RealNow < _nextSyllable)
            return;
        _syllables--;
        _nextSyllable = Time.RealNow + SyllableSeconds;
        sequenceAudio.Alive()?.PlayOnce(_byPlayer ? playerSyllableSfx : npcSyllableSfx);
    }

    private Sprite? PortraitOf(DialogueSpeaker speaker)
    {
        var own = dialogueQuest?.GetActor(dialogueActorId)?.canvasPortrait ?? _sequence!.spriteNpc;
        return speaker switch
        {
            DialogueSpeaker.Extra1 => _sequence!.spriteExtra1 ?? defaultExtra1Portrait ?? own,
            DialogueSpeaker.Extra2 => _sequence!.spriteExtra2 ?? own,
            _ => own,
        };
    }

    private string NpcName(DialogueSpeaker speaker)
    {
        var own = NameOr(_sequence!.nameNpc, "NPC");
        return speaker switch
        {
            DialogueSpeaker.Extra1 => NameOr(_sequence.nameExtra1, own),
            DialogueSpeaker.Extra2 => NameOr(_sequence.nameExtra2, own),
            _ => own,
        };
    }

    private static string NameOr(string name, string otherwise) => name.Length > 0 ? name : otherwise;

    // ---- answers ----

    /// <summary>Everything else goes: the player is alone with what he was asked.</summary>
    private void ShowChoices()
    {
        RemoveChoices();
        Show(npcPortrait, null);
        Show(playerPortrait, null);
        Show(illustrationImage, null);
        backgroundImage.Entity.Active = nextButton.Entity.Active = false;
        if (_sequence!.choiceQuestion.Length > 0 && questionTemplate != null)
            AddQuestion(_sequence.choiceQuestion);
        for (var i = 0; i < _sequence.choices.Count; i++)
            AddChoice(i + 1, _sequence.choices[i]);
        var decides = _sequence.choices.Exists(choice => choice.branchTag.Length > 0);
        answerKeys.first = decides ? MenuKeys.MarkFirst : "";
        choicePanel.Active = true;
        answers.Usable = false;
        answerKeys.Think();
    }

    private void AddQuestion(string words)
    {
        var question = Scene.Copy(questionTemplate, choicePanel);
        question.GetDown<Label>(withInactive: true)!.Text = words;
        question.Active = true;
    }

    private void AddChoice(int number, DialogueChoice choice)
    {
        var button = Scene.Copy(choiceTemplate, choicePanel);
        button.Need<AnswerKey>().Set(number, choice.text);
        button.Need<Button>().Clicked.Add(() => OnChoicePicked(choice));
        button.Active = true;
    }

    private void RemoveChoices()
    {
        if (choicePanel == null)
            return;
        for (var i = choicePanel.ChildCount - 1; i >= 0; i--)
            choicePanel.Child(i).Destroy();
        choicePanel.Active = false;
    }
}
