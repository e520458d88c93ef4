using Duskfable.Engine.Maps;

namespace Duskfable.Content;

/// <summary>What do they say in passing? The one bubble of a stage.</summary>
internal static class Speech
{
    private const int Order = Stage.NearOrder + 10;
    private const float LetterSize = 0.47f, Widest = 7.2f;

    public static Entity Build(QuestController quests)
    {
        var bubble = new SpeechBubble
        {
            paper = new SpriteRenderer { Sprite = Pictures.Find("screens/bubble"), Order = Order },
            tail = new SpriteRenderer { Sprite = Pictures.Find("screens/bubble-tail"), Order = Order + 1 },
            text = new TextRenderer { Size = LetterSize, Width = Widest, Align = TextAlign.Centre, Colour = StageColours.Ink, Order = Order + 2 },
        };
        var shown = new Entity("bubble") { Active = false }.With(bubble).Holding(
            new Entity("paper").With(bubble.paper), new Entity("text").With(bubble.text), ThingKit.Place("tail", 0, 0.36f).With(bubble.tail));
        var voice = ThingKit.Sound("talk-next", 0.5f);
        var talk = new WorldDialogueController { bubble = bubble, npcAudio = voice, lineSfx = AudioClip.Get("talk-next") };
        quests.bubbleController = talk;
        return new Entity("Speech").Holding(new Entity("talk") { Active = false }.With(talk, voice), shown);
    }

    /// <summary>"Enter: listen", below whoever waits to be asked.</summary>
    public static Entity Hint()
    {
        var hint = Kit.Row(0, Kit.KeyHint("Enter", "listen", Palette.Cream)).With(new Image { Sprite = Kit.Sprite("screens/price") });
        hint.Need<Layout>().Padding = (10, 8, 20, 8);
        return Kit.Screen("Listen", ScreenLayer.Hud, hint.At(Spot.Bottom, 0, 42).Hidden()).With(new ListenHint { hint = hint });
    }
}
