namespace Duskfable.Content;

/// <summary>The mailbox: a list of letters, and the open one with what lies in it.</summary>
internal static class Letters
{
    private const float RowWidth = 722;
    private const float PaperWidth = 1032;
    private const float TextWidth = 900;

    private static readonly Color Rust = Palette.Hex(0xB4502F);

    public static Entity Build()
    {
        var box = new LetterBox { list = Kit.Column(16) };
        box.template = Row(box);
        var room = Kit.Room("Letters", first: "Take", [("Enter", "open")],
            Kit.Heading("Today's post").At(Spot.TopLeft, 48, 134),
            Kit.Scroll("letters", RowWidth + 32, 766, box.list).At(Spot.TopLeft, 32, 196),
            NoPost().At(Spot.Middle, 0, -20).Into(out box.nothing),
            box.template.Entity,
            Paper(box).At(Spot.TopLeft, 840, 128),
            Kit.Valance("Letters"));
        room.Need<Room>().page.With(box);
        return room;
    }

    private static Entity NoPost() => Kit.Column(18,
        Kit.Picture("screens/people/phuc", 400, 445),
        Kit.Heading("No letters today").FontSize(48),
        Kit.Nothing("The post comes by kite, and the wind is against it."));

    private static Letter Row(LetterBox box)
    {
        var letter = new Letter
        {
            box = box, night = Kit.Sprite("screens/row"), lit = Kit.Sprite("screens/row-lit"),
            nightSign = Kit.Sprite("glyphs/mail"), litSign = Kit.Sprite("glyphs/ink/mail"),
        };
        Kit.Box("letter", RowWidth, 132,
            Kit.Picture("glyphs/mail", 56).Into(out letter.sign).At(Spot.Left, 40),
            Kit.Number("", size: 30).OneLine(RowWidth - 180, 44).Aligned(TextAlign.Left).Into(out letter.title).At(Spot.Left, 126),
            Kit.Badge().Into(out letter.mark).At(Spot.TopRight, -6, -6)).Hidden()
            .With(new Image { Sprite = letter.night, CatchesTouches = true }, new Button(), letter).Into(out letter.paper).OnClick(letter, nameof(Letter.Open));
        return letter;
    }

    private static Entity Paper(LetterBox box) => Kit.LitSheet("paper", PaperWidth, 836, Accent.Ember).Into(out box.sheet).Holding(
        Kit.Overline("A letter", Rust).At(Spot.TopLeft, 66, 74),
        Kit.NameText("", Palette.Ink).OneLine(TextWidth, 64).Aligned(TextAlign.Left).Into(out box.title).At(Spot.TopLeft, 64, 106),
        Kit.Words("", Palette.Ink, LetterBox.WordSize).Sized(TextWidth, 370).Aligned(TextAlign.Left, VerticalAlign.Top).Into(out box.words).At(Spot.TopLeft, 66, 196),
        Kit.Box("gift", TextWidth, 190,
            Kit.Box("line", TextWidth, 2).At(Spot.Top).With(new Image { Colour = Palette.Hex(0xE6CFA6) }),
            Kit.Cell(out box.reward, 132).At(Spot.BottomLeft),
            Kit.Claim("Take", out box.claim, 370, 116, colour: Accent.Ember).OnTake(box).At(Spot.BottomRight, 0, 8)).Into(out box.gift).At(Spot.Bottom, 0, 74));

    private static Entity OnTake(this Entity claim, LetterBox box)
    {
        box.claim.button.OnClick(box, nameof(LetterBox.Take));
        return claim;
    }
}
