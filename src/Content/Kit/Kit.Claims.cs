namespace Duskfable.Content;

/// <summary>Things to take, and the marks that call for them.</summary>
public static partial class Kit
{
    /// <summary>A button in full colour for something to take, once. Call <see cref="Duskfable.Game.Claim.Stamp"/> when it has been taken.</summary>
    public static Entity Claim(string name, out Claim claim, float width = 220, float height = 100, string text = "Claim", Accent colour = Accent.Jade)
    {
        claim = new Claim();
        return Box("claim", width, height,
            Button(name, text, colour, width, height, textSize: 40).At(Spot.Middle).Into(out claim.button),
            Picture("screens/seal-taken").At(Spot.Middle).Into(out claim.seal).Hidden()).With(claim);
    }

    /// <summary>A button that a short play pays for, with a diamond for each use left today.</summary>
    public static Entity ShortPlayButton(string name, string text, int uses, out DailyUses daily, float width = 400, float height = 100)
    {
        var ready = Picture("glyphs/short-play", 46);
        var loading = Picture("glyphs/clock", 46).Hidden();
        var button = UsesButton(name, Row(20, ready, loading, Heading(text).FontSize(36).Shown(text.Length > 0)), uses, out daily, width, height);
        daily.ready = ready;
        daily.loading = loading;
        return button;
    }

    /// <summary>The same for anything else that pays.</summary>
    public static Entity UsesButton(string name, Entity price, int uses, out DailyUses daily, float width = 400, float height = 100)
    {
        daily = new DailyUses { pips = new Image[uses] };
        var left = Row(8);
        for (var i = 0; i < uses; i++)
            left.Holding(Picture("screens/pip").Into(out daily.pips[i]));
        var button = Button(name, "", Accent.Quiet, width, height).With(daily);
        button.Find("contents")!.Holding(Row(20, price, left).At(Spot.Middle, 0, 4));
        daily.Left = uses;
        return button;
    }

    /// <summary>A red mark for what can be done now, for an upper right corner. It is hidden until its <see cref="Duskfable.Game.Dot.Count"/> is set or it is shown.</summary>
    public static Entity Dot(out Dot dot)
    {
        dot = new Dot { plain = Sprite("screens/badge"), numbered = Sprite("screens/badge-number") };
        return Picture("screens/badge").Into(out dot.face).Holding(Number("", Palette.Moon, 22).Into(out dot.number).At(Spot.Middle)).With(dot).Hidden();
    }

    /// <summary>A reward: frame, picture and how many. <see cref="ReceiveItemSlot"/> fills it and tells what it is when it is pressed.</summary>
    public static Entity Cell(out ReceiveItemSlot slot, float size = 112) => ShownCell(out slot, size).With(new Button());

    /// <summary>The same where it stands on something that is pressed itself.</summary>
    public static Entity ShownCell(out ReceiveItemSlot slot, float size = 112)
    {
        slot = new ReceiveItemSlot();
        return Box("cell", size, size,
            Box("piece", size * 0.66f, size * 0.66f).With(new Image { KeepAspect = true }).Into(out slot.itemIcon).At(Spot.Middle).Hidden(),
            Box("thing", size * 0.62f, size * 0.62f).With(new Image { KeepAspect = true }).Into(out slot.currencyMaterialIcon).At(Spot.Middle),
            Count("").Into(out slot.amountText).At(Spot.BottomRight, 5, 5)).With(
            new Image { Sprite = Sprite("screens/item-common") }, slot).Into(out slot.itemRarity);
    }
}
