namespace Duskfable.Engine.Widgets;

/// <summary>
/// Shows a part of a canvas away from its place, also one that is switched off, as it looked last: a page on its way in or out. Where it belongs
/// it is hidden by a <see cref="Group"/> meanwhile, and answers all the same.
/// </summary>
public class Glimpse : Graphic
{
    public Entity? Of { get; set; }
    /// <summary>How far it is from its place, in canvas units.</summary>
    public Vector2 Away { get; set; }

    internal override void Draw(DrawList list, in System.Numerics.Matrix3x2 pose, Vector2 size, float alpha)
    {
        if (Of.Alive() is { } part)
            Canvas.DrawAway(part, list, Away, alpha);
    }
}
