namespace Duskfable.Engine.Drawing;

/// <summary>Text in the world, with the tags of a <see cref="Widgets.Label"/>.</summary>
[Shell]
public class TextRenderer : Renderer
{
    public string Text { get; set; } = "";
    public FontFace Font { get; set; }
    /// <summary>Height of a line in world units.</summary>
    public float Size { get; set; } = 0.5f;
    public override Bounds Bounds => throw new NotImplementedException();
}
