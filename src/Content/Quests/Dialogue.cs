namespace Duskfable.Content;

/// <summary>The dialogue: a bust at either side, a sheet with words, and the answers that take their place.</summary>
internal static class Dialogue
{
    private const float AnswerWidth = 780;

    public static Entity Build(out DialogueController controller)
    {
        var talk = controller = new DialogueController
        {
            nextSfx = AudioClip.Get("talk-next"), choiceSfx = AudioClip.Get("talk-choice"),
            npcSyllableSfx = AudioClip.Get("text-grown"), playerSyllableSfx = AudioClip.Get("text-young"),
            defaultPlayerPortrait = Kit.Sprite("screens/people/hero"),
            npcAudio = new AudioSource(), playerAudio = new AudioSource(), sequenceAudio = new AudioSource { Volume = 0.7f },
        };
        talk.rootCanvas = Kit.Screen("Dialogue", ScreenLayer.Talk,
            Kit.Box("dark").Filling().With(new Image { Colour = new Color(Palette.Backdrop, 0.6f), CatchesTouches = true }),
            Bust(560, mirrored: false).Into(out talk.playerPortrait).At(Spot.TopLeft, 110, 262),
            Bust(610, mirrored: true).Into(out talk.npcPortrait).At(Spot.TopLeft, 1206, 218),
            Kit.Picture("icons/gold", 900, 480).Into(out talk.illustrationImage).At(Spot.Top, 0, 90),
            Sheet(talk),
            Next(talk),
            Answers(talk)).With(new HudAside(), new StandsStill { holdsHero = false });
        return new Entity("Talk").With(talk).Holding(talk.rootCanvas,
            new Entity("npc-voice").With(talk.npcAudio), new Entity("player-voice").With(talk.playerAudio), new Entity("sounds").With(talk.sequenceAudio));
    }

    private static Entity Bust(float width, bool mirrored)
    {
        var bust = Kit.Picture("screens/people/suzu", width, width * 534 / 480);
        // It turns round where it stands.
        return mirrored ? Kit.Box("mirror", width, width * 534 / 480, bust.At(Spot.Middle).Mirrored()) : bust;
    }

    private static Entity Sheet(DialogueController talk) =>
        Kit.LitSheet("words", 1720, 268, Accent.Jade).Into(out talk.backgroundImage).At(Spot.TopLeft, 100, 764).Holding(
            Kit.Words("", Palette.Ink, 38).Sized(1592, 130).Aligned(TextAlign.Left, VerticalAlign.Top).Into(out talk.dialogueText).At(Spot.TopLeft, 64, 62),
            Kit.Words("", Palette.Dusk, 24).Into(out talk.countText).At(Spot.BottomRight, 60, 30),
            NameTag(out talk.playerNameText).At(Spot.TopLeft, 60, -34),
            NameTag(out talk.npcNameText).At(Spot.TopRight, 60, -34));

    /// <summary>A click anywhere goes on, and so do the keys that answer boards.</summary>
    private static Entity Next(DialogueController talk) =>
        Kit.Box("Next").Filling().With(new Button(), Key(Keys.Enter), Key(Keys.Space), PlayKey(Keys.A), PlayKey(Keys.S)).Into(out talk.nextButton)
            .OnClick(talk, nameof(DialogueController.OnNextClicked))
            .Holding(Kit.Row(14, Kit.KeyCap("A"), Kit.Words("Next", Palette.Dusk, 24).Into(out talk.nextButtonLabel)).At(Spot.BottomLeft, 164, 72));

    private static Entity NameTag(out Label name)
    {
        var tag = Kit.Row(0, Kit.Heading("", Palette.Ink).Into(out name)).With(new Image { Sprite = Kit.Sprite("screens/tag-uncommon") });
        tag.Need<Layout>().Padding = (32, 7, 32, 9);
        return tag;
    }

    private static Entity Answers(DialogueController talk)
    {
        talk.choiceTemplate = Answer();
        talk.questionTemplate = Question();
        talk.choicePanel = Kit.Column(16).With(new Group()).Into(out talk.answers);
        return Kit.Box("answers", AnswerWidth, 308, talk.choicePanel.At(Spot.Middle), talk.choiceTemplate, talk.questionTemplate).At(Spot.Middle)
            .WithKeys(inPlay: true).AfterThought().Into(out talk.answerKeys);
    }

    private static Entity Question()
    {
        var question = Kit.Row(0, Kit.Words("", Palette.Ink, 38)).With(new Image { Sprite = Kit.Sprite("screens/tag-uncommon") });
        question.Need<Layout>().Padding = (48, 20, 48, 24);
        return question;
    }

    private static Entity Answer()
    {
        var night = Kit.Sprite("screens/row");
        var lit = Kit.Sprite("screens/row-lit");
        var key = new AnswerKey { paper = new Image { Sprite = night }, night = night, lit = lit };
        return Kit.Box("answer", AnswerWidth, 92).With(key.paper, new Button(), key).Holding(
            Kit.KeyCap("1").Into(out key.number).At(Spot.Left, 40),
            Kit.Number("", Palette.Cream, 32).Into(out key.words).At(Spot.Left, 106));
    }

    private static ButtonKey Key(Keys key) => new() { key = key, inMenus = true };
    private static ButtonKey PlayKey(Keys key) => new() { key = key, inMenus = true, secondsToRest = MenuKeys.SecondsToRest };
}
