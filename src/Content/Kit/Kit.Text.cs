namespace Duskfable.Content;

/// <summary>Texts. Each has the size of its words; <see cref="Placing.Sized"/> gives it a box in which its lines break.</summary>
public static partial class Kit
{
    public static Entity Title(string text) => Text(text, 84, Palette.Moon, FontFace.Display);
    public static Entity NameText(string text, Color? colour = null) => Text(text, 52, colour ?? Palette.Moon, FontFace.Display);
    public static Entity Heading(string text, Color? colour = null) => Text(text, 44, colour ?? Palette.Cream, FontFace.Display);

    /// <summary>Text to read: 28, on labels 24. On night paper cream, or mist when it comes second; on lit paper ink or dusk.</summary>
    public static Entity Words(string text, Color? colour = null, float size = 28) => Text(text, size, colour ?? Palette.Cream, FontFace.Reading);

    /// <summary>Numbers, and words that stand out.</summary>
    public static Entity Number(string text, Color? colour = null, float size = 28) => Text(text, size, colour ?? Palette.Cream, FontFace.ReadingBold);

    /// <summary>Small capitals above a title.</summary>
    public static Entity Overline(string text, Color? colour = null)
    {
        var overline = Text(text.ToUpperInvariant(), 24, colour ?? Palette.Gold, FontFace.ReadingBold);
        overline.Need<Label>().LetterSpacing = 3;
        return overline;
    }

    /// <summary>Where the lines of a text stand in its box.</summary>
    public static Entity Aligned(this Entity text, TextAlign align, VerticalAlign vertical = VerticalAlign.Middle)
    {
        var label = text.Need<Label>();
        label.Align = align;
        label.VerticalAlign = vertical;
        return text;
    }

    /// <summary>Breaks its lines at this width and grows downward with them; they stand in the middle.</summary>
    public static Entity Wide(this Entity text, float width)
    {
        var label = text.Need<Label>();
        label.Wrap = true;
        label.Align = TextAlign.Centre;
        text.Rect().Size = new Vector2(width, 0);
        return text;
    }

    /// <summary>Stays on one line of this width: its letters shrink when they have to.</summary>
    public static Entity OneLine(this Entity text, float width, float height)
    {
        var label = text.Sized(width, height).Need<Label>();
        label.Wrap = false;
        label.Shrinks = true;
        return text;
    }

    public static Entity FontSize(this Entity text, float size)
    {
        text.Need<Label>().FontSize = size;
        return text;
    }

    private static Entity Text(string text, float size, Color colour, FontFace face) => Box("text").With(new Label
    {
        Text = text,
        FontSize = size,
        Colour = colour,
        Font = face,
        Wrap = false,
        FitsText = true,
        LineHeight = face == FontFace.Display ? 1.15f : 1.29f,
    });
}
