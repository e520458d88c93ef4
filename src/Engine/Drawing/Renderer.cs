using System.Numerics;

namespace Duskfable.Engine.Drawing;

/// <summary>Anything that is drawn in the world. Drawn by layer, order, depth (far first), creation.</summary>
public abstract class Renderer : Component
{
    public int DrawLayer { get; set => Sort(ref field, value); }
    public int Order { get; set => Sort(ref field, value); }
    public Color Colour { get; set; } = Color.White;
    /// <summary>This renderer's own; null draws the picture as it is.</summary>
    public Material? Material { get; set; }
    /// <summary>What it covers in the world, also while it is off.</summary>
    public abstract Bounds Bounds { get; }

    /// <summary>Hands its quads and triangles in, in world units.</summary>
    internal virtual void Draw(DrawList list) { }

    protected internal override void Enabled() => Renderers.Add(this);
    protected internal override void Disabled() => Renderers.Remove(this);

    /// <summary>The upright rectangle around one of the entity's own.</summary>
    internal static Bounds Around(in Matrix3x2 pose, Vector2 min, Vector2 max)
    {
        Vector2 a = min.Through(pose), b = max.Through(pose);
        Vector2 c = new Vector2(min.X, max.Y).Through(pose), d = new Vector2(max.X, min.Y).Through(pose);
        return new(Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d)), Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d)));
    }

    /// <summary>Some set it in every frame: only a change costs anything.</summary>
    private static void Sort(ref int place, int value)
    {
        if (place == value)
            return;
        place = value;
        Renderers.MustSort = true;
    }
}
