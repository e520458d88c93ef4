namespace Duskfable.Content;

/// <summary>Cards on their cords, and the hero's portrait.</summary>
public static partial class Kit
{
    /// <summary>An ability: its paper shows how rare it is, and its diamonds how often it was taken.</summary>
    public static Entity Card(string name, ITEM_RARITY rarity, string picture, string title, string text, int level = 0)
    {
        var words = Words(text, Palette.Dusk).Sized(330, 80).Aligned(TextAlign.Centre);
        var heading = Heading(title, Palette.Ink).Sized(340, 60).Aligned(TextAlign.Centre);
        heading.Need<Label>().Wrap = false;
        heading.Need<Label>().Shrinks = true;
        return Box(name, 372, 588,
            Rose(rarity, picture).At(Spot.Top, 0, 56),
            Tag(rarity).At(Spot.Top, 0, 326),
            heading.At(Spot.Top, 0, 376),
            words.At(Spot.Top, 0, 438),
            Pips(level, 3, Palette.Deep(rarity), lit: true).At(Spot.Top, 0, 538)).With(
            new Image { Sprite = Sprite("screens/card-" + Word(rarity)), CatchesTouches = true }, new Button());
    }

    /// <summary>The cord that a card hangs on; it belongs to the card and swings with it.</summary>
    public static Entity Cord() => Picture("screens/cord").At(Spot.Top, 0, -52);

    /// <summary>A band of light that sweeps over a card while its material's "_ShinePos" goes from -0.4 to 2.</summary>
    public static Entity Shine()
    {
        var material = new Material { Name = "UI/Shine" };
        material.Set("_ShinePos", -1);
        return Box("shine").Filling(12, 24, 12, 12).With(new Image { Colour = new Color(Palette.Moon, 0.6f), Material = material });
    }

    /// <summary>The hero's face with his level; the <see cref="Ring"/> shows how far the next one is.</summary>
    public static Entity Portrait(string name, string level)
    {
        var track = new Ring { Colour = Palette.UnderSheet, inner = 63, outer = 71, start = 220, sweep = 280 };
        var experience = new Ring { Colour = Palette.Gold, inner = 63, outer = 71, start = 220, sweep = 280, Fill = 0 };
        var portrait = Picture("screens/portrait").Holding(
            Box("track").At(Spot.Middle).With(track),
            Box("experience").At(Spot.Middle).With(experience),
            Box("level", 62, 38, Number(level, Palette.Ink).At(Spot.Middle)).At(Spot.Bottom, 0, -13).With(new Image { Sprite = Sprite("screens/level") }));
        portrait.Name = name;
        return portrait;
    }
}
