using System.Numerics;

namespace Duskfable.Engine.Widgets;

/// <summary>Text on a canvas. Knows the tags &lt;color=#RRGGBB&gt; and &lt;size=N&gt;.</summary>
public class Label : Graphic
{
    private readonly TextBlock _block = new();

    public string Text { get; set; } = "";
    public FontFace Font { get; set; }
    public float FontSize { get; set; } = 28;
    public float LetterSpacing { get; set; }
    /// <summary>From one baseline to the next, as a share of the font's size.</summary>
    public float LineHeight { get; set; } = 1.29f;
    public TextAlign Align { get; set; }
    public VerticalAlign VerticalAlign { get; set; } = VerticalAlign.Middle;
    /// <summary>Breaks lines at the rectangle's width.</summary>
    public bool Wrap { get; set; } = true;
    /// <summary>Makes letters smaller until the text fits into the rectangle's width. For text that doesn't wrap.</summary>
    public bool Shrinks { get; set; }
    /// <summary>The rectangle takes the size of its text; a wrapping one only its height.</summary>
    public bool FitsText { get; set; }
    /// <summary>Thickness of a dark edge, in pixels of the canvas: for words that stand on whatever the stage shows there.</summary>
    public float Edge { get; set; }
    public Color EdgeColour { get; set; } = Color.Black;

    private static readonly Vector2[] EdgeWays = [new(-1, 0), new(1, 0), new(0, -1), new(0, 1), new(-0.7f, -0.7f), new(0.7f, -0.7f), new(-0.7f, 0.7f), new(0.7f, 0.7f)];

    /// <summary>The size that the text takes at this moment, known without a window, too.</summary>
    public Vector2 TextSize
    {
        get
        {
            SetText(Rect.Size.X, FontSize);
            return _block.Size;
        }
    }

    /// <summary>True when the size has changed.</summary>
    internal bool Fit()
    {
        var size = Rect.Size;
        var text = TextSize;
        var next = Wrap ? new Vector2(size.X, text.Y) : text;
        if (next == size)
            return false;
        Rect.Size = next;
        return true;
    }

    internal override void Draw(DrawList list, in Matrix3x2 pose, Vector2 size, float alpha)
    {
        if (Text.Length == 0)
            return;
        SetText(size.X, FontSize);
        var scale = Shrinks && _block.Size.X > size.X ? size.X / _block.Size.X : 1;

        var capitals = Typeface.Of(Font).CapitalHeight * FontSize * scale;
        float line = LineHeight * FontSize * scale, below = (_block.Lines - 1) * line;
        var x = Align switch { TextAlign.Centre => size.X / 2, TextAlign.Right => size.X, _ => 0 };
        var y = VerticalAlign switch
        {
            // The letters stand in the middle of their line.
            VerticalAlign.Top => size.Y - (line + capitals) / 2,
            VerticalAlign.Bottom => below + (line - capitals) / 2,
            _ => (size.Y + below - capitals) / 2,
        };
        if (Edge > 0)
            foreach (var way in EdgeWays)
                _block.Draw(list, new Matrix3x2(scale, 0, 0, scale, x + way.X * Edge, y + way.Y * Edge) * pose, Ink.Premultiply(EdgeColour) * alpha);
        _block.Draw(list, new Matrix3x2(scale, 0, 0, scale, x, y) * pose, Ink.Premultiply(Colour) * alpha);
    }

    private void SetText(float width, float fontSize) => _block.Set(Text, new TextStyle(Font, fontSize)
    {
        Width = Wrap ? width : 0,
        Align = Align,
        LetterSpacing = LetterSpacing,
        LineHeight = LineHeight,
    });
}
