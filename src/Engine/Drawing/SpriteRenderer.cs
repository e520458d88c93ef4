namespace Duskfable.Engine.Drawing;

[Shell]
public class SpriteRenderer : Renderer
{
    public Sprite? Sprite { get; set; }
    public bool MirrorX { get; set; }
    public bool MirrorY { get; set; }
    /// <summary>Set, the picture is stretched or tiled to this size in world units.</summary>
    public Vector2? Size { get; set; }
    public override Bounds Bounds => throw new NotImplementedException();
}
