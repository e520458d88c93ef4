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

    private protected override void Draw(Sketch sketch)
    {
        var (x, y) = (Size.X / 2, Size.Y / 2);
        sketch.Convex(Offset + new Vector2(-x, -y), Offset + new Vector2(x, -y), Offset + new Vector2(x, y), Offset + new Vector2(-x, y));
    }
}
