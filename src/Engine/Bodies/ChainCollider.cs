namespace Duskfable.Engine.Bodies;

/// <summary>A line of ground without seams. It has no inside: what lies wholly behind it does not touch it.</summary>
public class ChainCollider : Collider
{
    public Vector2[] Points
    {
        get;
        set
        {
            field = value;
            Redraw();
        }
    } = [];

    /// <summary>The last point is joined to the first.</summary>
    public bool Closed
    {
        get;
        set
        {
            field = value;
            Redraw();
        }
    }

    private protected override string? Fault => Points.Length > 1 ? null : "a line needs two or more points";

    private protected override void Draw(Sketch sketch) => sketch.Line(Points, Offset, Closed);
}
