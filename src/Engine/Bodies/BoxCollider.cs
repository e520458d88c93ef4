namespace Duskfable.Engine.Bodies;

public class BoxCollider : Collider
{
    public Vector2 Size
    {
        get;
        set
        {
            field = value;
            Redraw();
        }
    } = Vector2.One;

    /// <summary>The underside rises by so much to both sides: then a thing that never tilts stands on a slope with its middle, not with a corner.</summary>
    public float Keel
    {
        get;
        set
        {
            field = value;
            Redraw();
        }
    }

    private protected override void Draw(Sketch sketch)
    {
        var (x, y) = (Size.X / 2, Size.Y / 2);
        Vector2 left = Offset + new Vector2(-x, -y), right = Offset + new Vector2(x, -y);
        Vector2 topRight = Offset + new Vector2(x, y), topLeft = Offset + new Vector2(-x, y);
        if (Keel > 0)
            sketch.Convex(left + new Vector2(0, Keel), Offset + new Vector2(0, -y), right + new Vector2(0, Keel), topRight, topLeft);
        else
            sketch.Convex(left, right, topRight, topLeft);
    }
}
