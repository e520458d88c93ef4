namespace Duskfable.Content;

/// <summary>The rock behind a cave: it fills its size, so that no sky is seen through the hill.</summary>
public sealed class CaveWall : Component, IGroundWall
{
    public Vector2 Size { get; set; } = new(10, 5);

    Bounds IGroundWall.Covered => new(Transform.Position.Flat() - Size / 2, Transform.Position.Flat() + Size / 2);

    /// <summary>Darker where no lamp reaches.</summary>
    public Color tint = Color.White;

    /// <summary>Behind all that stands in the cave.</summary>
    internal int order;

    protected override void Created()
    {
        var rock = ThingKit.Picture("cave", -Size.X / 2, Size.Y / 2, order, Skin.RoadOf("cave"));
        var picture = rock.Need<SpriteRenderer>();
        picture.Size = Size;
        picture.Colour = tint;
        Entity.Holding(rock);
    }
}
