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

    private protected override void Draw(Sketch sketch) => sketch.Filled(Points, Offset);
}
