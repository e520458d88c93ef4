using System.Numerics;

namespace Duskfable.Engine.Widgets;

/// <summary>Anything visible on a canvas. The topmost one that catches touches gets them.</summary>
public abstract class Graphic : Touchable
{
    public Color Colour { get; set; } = Color.White;
    public bool CatchesTouches { get; set; }

    internal override bool Catches => CatchesTouches;

    /// <summary>
    /// Hands in what it looks like. The pose leads from its own points, measured from its lower left corner, to the canvas.
    /// </summary>
    internal abstract void Draw(DrawList list, in Matrix3x2 pose, Vector2 size, float alpha);
}
