namespace Duskfable.Engine.Drawing;

/// <summary>Anything that is drawn in the world. Drawn by layer, order, depth (far first), creation.</summary>
[Shell]
public abstract class Renderer : Component
{
    public int DrawLayer { get; set; }
    public int Order { get; set; }
    public Color Colour { get; set; } = Color.White;
    /// <summary>This renderer's own; null draws the picture as it is.</summary>
    public Material? Material { get; set; }
    public abstract Bounds Bounds { get; }
}
