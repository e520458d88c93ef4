namespace Duskfable.Content;

/// <summary>Somebody shows a new player round.</summary>
internal static class Tutorial
{
    public static Entity Build()
    {
        var guide = new Guide { darks = new RectTransform[4], group = new Group() };
        var tutorial = new TutorialManager
        {
            guide = guide,
            inventoryWords =
            [
                "Somebody's left you a sword. It's in here.", "That's the one. Have a look at it.", "Go on, put it on.",
                "The smith sends you steel and some gold. Press your sword again.", "Now upgrade it.", "Very sharp! You can close this.",
                "That's all in here. Out we go.", "The road's this way. Off you go!",
            ],
            talentWords =
            [
                "This is where gold buys wishes.", "One of them will grow. The wind picks which.", "That one, then! You can close this.",
                "Come back whenever there's gold to spare.",
            ],
            eventWords = ["Two doors. Each opens once a day, and once more for an ad."],
        };
        var page = Kit.Box("page").Filling();
        for (var i = 0; i < guide.darks.Length; i++)
            page.Holding(Kit.Box("dark").At(Spot.Middle).With(new Image { Colour = new Color(Palette.Backdrop, 0.8f), CatchesTouches = true }).Into(out guide.darks[i]));
        page.Holding(
            Kit.Box("PressThis").At(Spot.Middle).With(new Image { Sprite = Kit.Sprite("screens/select"), Colour = Palette.Gold }, new Button())
                .OnClick(tutorial, nameof(TutorialManager.OnClickTutorial)).Into(out guide.hole),
            Kit.Picture("glyphs/up", 64).Tinted(Palette.Gold).At(Spot.Middle).Into(out guide.hand),
            Kit.LitSheet("words", 640, 170, Accent.Gold).At(Spot.Middle).Into(out guide.bubble).Holding(
                Kit.Words("", Palette.Ink, 26).Sized(580, 88).Aligned(TextAlign.Centre).Into(out guide.words).At(Spot.Top, 0, 20),
                Kit.Number("I know my way", Palette.Hex(0xB4502F), 24).At(Spot.Bottom, 0, 18).With(new Button { TouchMargin = 14 })
                    .OnClick(tutorial, nameof(TutorialManager.Leave)).Into(out Entity leave)));
        leave.Name = "LeaveGuide";
        tutorial.page = page.With(guide.group, guide).WithKeys(escape: "LeaveGuide", first: "PressThis", inPlay: true).Hidden();
        tutorial.pause = Kit.Box("pause").Filling().With(new Image { Colour = Color.Transparent, CatchesTouches = true }).WithKeys().Hidden();
        return Kit.Screen("Tutorial", ScreenLayer.Tutorial, page, tutorial.pause).With(tutorial);
    }
}
