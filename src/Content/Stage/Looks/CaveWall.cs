namespace Duskfable.Content;

/// <summary>The rock behind a cave: it fills its size, so that no sky is seen through the hill.</summary>
public sealed class CaveWall : Component, IGroundWall
{
    public Vector2 Size { get; set; } = new(10, 5);

    Bounds IGroundWall.Covered => new(Transform.Position.Flat() - Size / 2, Transform.Position.Flat() + Size / 2);

    /// <summary>Darker where no lamp reaches.</summary>
    public Color tint = Color.White;

    /// <summary>Where it ends in open land instead of in the ground, its edge is torn.</summary>
    public bool isOpenLeft, isOpenRight;

    /// <summary>Behind all that stands in the cave.</summary>
    internal int order;

    protected override void Created()
    {
        var rock = ThingKit.Picture("cave", -Size.X / 2, Size.Y / 2, order, Skin.RoadOf("cave"));
        var picture = rock.Need<SpriteRenderer>();
        picture.Size = Size;
        picture.Colour = tint;
        Entity.Holding(rock);
        if (isOpenLeft)
            Tear(-1);
        if (isOpenRight)
            Tear(1);
    }

    private void Tear(int side)
    {
        const string name = "cave-mouth";
        var edge = ThingKit.Picture(name, 0, Size.Y / 2, order, Skin.RoadOf(name));
        var picture = edge.Need<SpriteRenderer>();
        var width = picture.Sprite!.Size.X;
        (picture.Size, picture.Colour) = (new Vector2(width, Size.Y), tint);
        edge.Transform.LocalPosition += new Vector3(side * (Size.X / 2 + width), 0, 0);
        edge.Transform.Scale = new Vector3(-side, 1, 1);
        Entity.Holding(edge);
    }
}
