namespace Duskfable.Engine.Bodies;

/// <summary>A box with round ends.</summary>
public class CapsuleCollider : Collider
{
    public Vector2 Size
    {
        get;
        set
        {
            field = value;
            Redraw();
        }
    } = new(1, 2);

    /// <summary>The round ends are left and right instead of above and below.</summary>
    public bool Lying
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
        var (length, width) = Lying ? (Size.X, Size.Y) : (Size.Y, Size.X);
        var half = (Lying ? Vector2.UnitX : Vector2.UnitY) * MathF.Max(length - width, 0) / 2;
        sketch.Capsule(Offset - half, Offset + half, width / 2);
    }
}
