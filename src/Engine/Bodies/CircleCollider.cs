namespace Duskfable.Engine.Bodies;

public class CircleCollider : Collider
{
    /// <summary>Grows with the scale, and stays a circle however the entity is turned.</summary>
    public float Radius
    {
        get;
        set
        {
            field = value;
            Redraw();
        }
    } = 0.5f;

    private protected override void Draw(Sketch sketch) => sketch.Circle(Offset, Radius);
}
