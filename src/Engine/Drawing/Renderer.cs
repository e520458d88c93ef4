namespace Duskfable.Engine.Drawing;

/// <summary>Anything that is drawn in the world. Drawn by layer, order, depth (far first), creation.</summary>
public abstract class Renderer : Component
{
    private static int s_made;

    internal readonly int Creation = ++s_made;

    public int DrawLayer { get; set; }
    public int Order { get; set; }
    public Color Colour { get; set; } = Color.White;
    /// <summary>This renderer's own; null draws the picture as it is.</summary>
    public Material? Material { get; set; }
    public abstract Bounds Bounds { get; }

    /// <summary>Hands its quads and triangles in, in world units.</summary>
    internal virtual void Draw(DrawList list) { }

    protected internal override void Enabled() => Renderers.Add(this);
    protected internal override void Disabled() => Renderers.Remove(this);
}
