namespace Duskfable.Engine.Widgets;

/// <summary>Text on a canvas. Knows the tags &lt;color=#RRGGBB&gt; and &lt;size=N&gt;.</summary>
[Shell]
public class Label : Graphic
{
    public string Text { get; set; } = "";
    /// <summary>One of the two kinds of text that some dialogues tell apart.</summary>
    public bool Rich { get; set; }
    public FontFace Font { get; set; }
    public float FontSize { get; set; } = 28;
    public TextAlign Align { get; set; }
    public bool Wrap { get; set; } = true;
    public Vector2 TextSize => throw new NotImplementedException();
}
