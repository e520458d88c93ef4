namespace Duskfable.Content;

/// <summary>The choice of one piece out of five, for a ticket.</summary>
internal static class Choose
{
    private const int MostStyles = 5;
    /// <summary>A legendary piece, the rarest of which there are tickets, has so many gifts at once.</summary>
    private const int MostGifts = 3;

    public static Entity Build()
    {
        var chooser = new ItemSelectionManager
        {
            cards = Kit.ByRarity("card"), frameReward = new Image[MostStyles], frameIcon = new Image[MostStyles], statIcon = new Image[MostStyles],
            styleName = new Label[MostStyles], styleStat = new Label[MostStyles],
            styleGifts = new Label[MostStyles][], tickXanh = new Entity[MostStyles],
        };
        var cards = Kit.Row(48);
        for (var style = 0; style < MostStyles; style++)
            cards.Holding(Card(chooser, style));
        var board = Kit.Box("choose", 1800, 1000,
            Kit.Title("").Into(out chooser.title).At(Spot.Top, 0, 40),
            Kit.Words("", Palette.Mist).Into(out chooser.line).At(Spot.Top, 0, 150),
            cards.At(Spot.Top, 0, 244),
            Kit.Button("Accept", "Claim", Accent.Gold, 400, 112, textSize: 52).At(Spot.Bottom, 0, 40).Into(out chooser.selectButton)
                .OnClick(chooser, nameof(ItemSelectionManager.AcceptButton)).Hidden()).At(Spot.Middle);
        var screen = Kit.MenuPopup("Choose", board, first: "style 1", ScreenLayer.Choice, (chooser, nameof(ItemSelectionManager.CloseSelectPreview))).AfterThought();
        // The board is nearly as large as the screen, so its cross stands inside.
        board.Find("Close")!.At(Spot.TopRight, -12, 44);
        chooser.itemSelectPanel = board.Need<PaperPanel>();
        return screen.With(chooser);
    }

    private static Entity Card(ItemSelectionManager chooser, int style) => Kit.Box($"style {style + 1}", 300, 600,
        Kit.Picture("screens/cord").At(Spot.Top, 0, -64),
        Kit.Box("picture", 150, 150).With(new Image()).Into(out chooser.frameIcon[style]).At(Spot.Top, 0, 56),
        Kit.Heading("", Palette.Ink).FontSize(30).Wide(250).Into(out chooser.styleName[style]).At(Spot.Top, 0, 222),
        Gifts(out chooser.styleGifts[style]).At(Spot.Top, 0, 272),
        Kit.Row(10, Kit.Box("stat", 40, 40).With(new Image()).Into(out chooser.statIcon[style]), Kit.Number("", Palette.Gain, 34).Into(out chooser.styleStat[style]))
            .At(Spot.Bottom, 0, 44),
        Kit.Box("chosen").Filling().With(new Image { Sprite = Kit.Sprite("screens/select"), Colour = Palette.Gold }).Into(out chooser.tickXanh[style]).Hidden())
        .With(new Image { Sprite = Kit.Sprite("screens/card-rare"), CatchesTouches = true }).Into(out chooser.frameReward[style])
        .With(new Button()).OnClick(chooser, nameof(ItemSelectionManager.SelectButton), style);

    private static Entity Gifts(out Label[] rows)
    {
        rows = new Label[MostGifts];
        var gifts = Kit.Column(8);
        for (var line = 0; line < MostGifts; line++)
            gifts.Holding(Kit.Words("", Palette.Ink).Wide(256).Into(out rows[line]));
        return gifts;
    }
}
