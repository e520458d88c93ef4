namespace Duskfable.Content;

/// <summary>The one bubble of a stage, for what people say in passing.</summary>
internal static class Speech
{
    private const int Order = Stage.NearOrder + 10;
    private const float LetterSize = 0.47f;
    private const float Widest = 7.2f;

    public static Entity Build(QuestController quests)
    {
        var shown = Bubble(out var bubble);
        var talk = new WorldDialogueController
        {
            bubble = bubble, lineSfx = AudioClip.Get("bubble"),
            npcAudio = new AudioSource(), playerAudio = new AudioSource(), sequenceAudio = new AudioSource { Volume = 0.5f },
        };
        quests.bubbleController = talk;
        return new Entity("Speech").Holding(
            new Entity("talk") { Active = false }.With(talk), shown,
            new Entity("npc-voice").With(talk.npcAudio), new Entity("player-voice").With(talk.playerAudio), new Entity("sounds").With(talk.sequenceAudio));
    }

    /// <summary>One sentence on paper over whoever says it, at that height; hidden until then.</summary>
    public static Entity Said(string words, float height)
    {
        var margin = new Vector2(1.04f, 0.8f);
        var text = new TextRenderer { Text = words, Size = LetterSize, Colour = StageColours.Ink, Order = Order + 2 };
        var said = ThingKit.Place("said", 0, height).Hidden().With(text);
        return said.Holding(new Entity("paper").With(new SpriteRenderer { Sprite = Pictures.Find("screens/bubble"), Size = text.Bounds.Size + margin, Order = Order }));
    }

    /// <summary>Paper that takes the size of its words; hidden until something is said.</summary>
    public static Entity Bubble(out SpeechBubble bubble)
    {
        bubble = new SpeechBubble
        {
            tailDistance = 0.8f,
            paper = new SpriteRenderer { Sprite = Pictures.Find("screens/bubble"), Order = Order },
            tail = new SpriteRenderer { Sprite = Pictures.Find("screens/bubble-tail"), Order = Order + 1 },
            text = new TextRenderer { Size = LetterSize, Width = Widest, Align = TextAlign.Centre, Colour = StageColours.Ink, Order = Order + 2 },
        };
        return new Entity("bubble") { Active = false }.With(bubble).Holding(
            new Entity("paper").With(bubble.paper), new Entity("text").With(bubble.text), ThingKit.Place("tail", 0, 0.36f).With(bubble.tail));
    }
}
