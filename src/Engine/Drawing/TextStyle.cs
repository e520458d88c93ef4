namespace Duskfable.Engine.Drawing;

/// <summary>How a text is set. Lengths are in the units of the space that it is drawn in.</summary>
internal readonly record struct TextStyle(FontFace Face, float Size)
{
    /// <summary>Lines break at this width; 0 lets them run on.</summary>
    public float Width { get; init; }
    public TextAlign Align { get; init; }
    public float LetterSpacing { get; init; }
    /// <summary>From one baseline to the next, for a size of 1; the accents of Ễ need their room.</summary>
    public float LineHeight { get; init; } = 1.29f;
}
