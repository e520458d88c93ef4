namespace Duskfable.Game;

/// <summary>What the sheet shows: two faces, a name, words, a picture, and the answers.</summary>
public partial class DialogueController
{
    private static readonly Color Shade = new(112, 102, 140);
    /// <summary>Who speaks rises by so many canvas units.</summary>
    private const float Rise = 12;
    /// <summary>The words stand there at once; whoever says them is heard for a moment.</summary>
    private const int MostSyllables = 10;
    private const int LettersOfASyllable = 4;
    private const float SyllableSeconds = 0.05f;
    /// <summary>Answers can't be picked at first: whoever hurries through the lines must not decide by accident.</summary>
    private const float SecondsToThink = 0.5f;

    public Image npcPortrait, playerPortrait, illustrationImage;
    public Label npcNameText, playerNameText, dialogueText, countText, nextButtonLabel;
    public Button nextButton;
    /// <summary>What the answers lie on, their copy, and the keys that choose among them.</summary>
    public Entity choicePanel, choiceTemplate;
    public Group answers;
    public MenuKeys answerKeys;
    /// <summary>A syllable, by who speaks.</summary>
    public AudioClip? npcSyllableSfx, playerSyllableSfx;

    private Vector2 _npcPlace, _playerPlace, _illustrationPlace;
    private int _syllables;
    private float _nextSyllable, _answersAt;
    private bool _byPlayer;

    private void PrepareSheet()
    {
        _npcPlace = npcPortrait.Rect.AnchoredPosition;
        _playerPlace = playerPortrait.Rect.AnchoredPosition;
        _illustrationPlace = illustrationImage.Rect.AnchoredPosition;
        rootCanvas.Active = choicePanel.Active = choiceTemplate.Active = false;
    }

    private void ShowSheet(DialogueSequence sequence)
    {
        RemoveChoices();
        Show(playerPortrait, defaultPlayerPortrait ?? sequence.spritePlayer);
        Show(npcPortrait, PortraitOf(DialogueSpeaker.NPC));
        ShowIllustration(sequence.illustration);
        rootCanvas.Active = true;
    }

    private static void Show(Image portrait, Sprite? sprite)
    {
        portrait.Sprite = sprite;
        portrait.Entity.Active = sprite is not null;
    }

    private void ShowIllustration(DialogueIllustration illustration)
    {
        var image = illustrationImage;
        Show(image, illustration.sprite);
        if (illustration.sprite is null)
            return;
        if (illustration.useNativeSize)
            image.UseNativeSize();
        image.Transform.Scale = new Vector3(ScaleOr1(illustration.scale.X), ScaleOr1(illustration.scale.Y), 1);
        image.Rect.AnchoredPosition = _illustrationPlace + illustration.offset;
        npcPortrait.Entity.Active &= !illustration.hidePortraits;
        playerPortrait.Entity.Active &= !illustration.hidePortraits;

        static float ScaleOr1(float scale) => scale == 0 ? 1 : scale;
    }

    // ---- lines ----

    private void ShowLine(DialogueLine line)
    {
        _byPlayer = line.speaker == DialogueSpeaker.Player;
        if (!_byPlayer)
            npcPortrait.Sprite = PortraitOf(line.speaker);
        npcNameText.Text = _byPlayer ? "" : NpcName(line.speaker);
        playerNameText.Text = _byPlayer ? NameOr(_sequence!.namePlayer, "Player") : "";
        ShowSpeaker(_byPlayer);
        dialogueText.Text = line.text;
        _syllables = line.voice is null ? Math.Min(line.text.Length / LettersOfASyllable, MostSyllables) : 0;
        countText.Text = $"{_index + 1} of {_lines.Count}";
        nextButtonLabel.Text = IsLastLine && _sequence!.choices.Count == 0 ? "Finish" : "Next";
    }

    private void Murmur()
    {
        if (_syllables == 0 || Time.RealNow < _nextSyllable)
            return;
        _syllables--;
        _nextSyllable = Time.RealNow + SyllableSeconds;
        sequenceAudio.Alive()?.PlayOnce(_byPlayer ? playerSyllableSfx : npcSyllableSfx);
    }

    private void ShowSpeaker(bool byPlayer)
    {
        Light(npcPortrait, _npcPlace, !byPlayer);
        Light(playerPortrait, _playerPlace, byPlayer);
        npcNameText.Entity.Parent!.Active = !byPlayer;
        playerNameText.Entity.Parent!.Active = byPlayer;

        static void Light(Image portrait, Vector2 place, bool speaks)
        {
            portrait.Colour = speaks ? Color.White : Shade;
            portrait.Rect.AnchoredPosition = place + new Vector2(0, speaks ? Rise : 0);
        }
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

    private void ShowChoices()
    {
        RemoveChoices();
        // The player answers: the light goes over to him, and what he was asked stays to be read, with the name of who asked.
        ShowSpeaker(byPlayer: true);
        playerNameText.Entity.Parent!.Active = false;
        npcNameText.Entity.Parent!.Active = !_byPlayer;
        if (_sequence!.choiceQuestion.Length > 0)
            dialogueText.Text = _sequence.choiceQuestion;
        countText.Text = "";
        nextButton.Entity.Active = false;
        for (var i = 0; i < _sequence.choices.Count; i++)
            AddChoice(i + 1, _sequence.choices[i]);
        var decides = _sequence.choices.Exists(choice => choice.branchTag.Length > 0);
        answerKeys.first = decides ? MenuKeys.MarkFirst : "";
        choicePanel.Active = true;
        answers.Usable = false;
        _answersAt = Time.RealNow + SecondsToThink;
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
        for (var i = choicePanel.ChildCount - 1; i >= 0; i--)
            choicePanel.Child(i).Destroy();
        choicePanel.Active = false;
        nextButton.Entity.Active = true;
    }
}
