namespace Duskfable.Engine.Bodies;

/// <summary>A filled outline; a hollow one is cut into pieces.</summary>
public class PolygonCollider : Collider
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

    private protected override string? Fault =>
        Area(Points) > 0 ? null : "its corners enclose nothing: give it three or more, in the order of its outline";

    private static float Area(Vector2[] points)
    {
        float twice = 0;
        for (var i = 0; i < points.Length; i++)
        {
            var (a, b) = (points[i], points[(i + 1) % points.Length]);
            twice += a.X * b.Y - a.Y * b.X;
        }
        return MathF.Abs(twice) / 2;
    }

    private protected override void Draw(Sketch sketch) => sketch.Filled(Points, Offset);
}
