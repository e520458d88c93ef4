namespace Duskfable.Content;

/// <summary>The rock behind a cave: it fills its size, so that no sky is seen through the hill.</summary>
public sealed class CaveWall : Component, IGroundWall
{
    public Vector2 Size { get; set; } = new(10, 5);

    Bounds IGroundWall.Covered => new(Transform.Position.Flat() - Size / 2, Transform.Position.Flat() + Size / 2);

    /// <summary>Darker where no lamp reaches.</summary>
    public Color tint = Color.White;

    /// <summary>Where it ends in open land instead of in the ground, its edge is torn.</summary>
    public bool isOpenLeft, isOpenRight, isOpenAbove;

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
        if (!isOpenAbove)
            return;
        // This edge lies within its size, so the rock begins that much lower.
        var edge = Torn(Size.X, out var depth);
        edge.Transform.LocalPosition += new Vector3(Size.X / 2, 0, 0);
        edge.Transform.LocalAngles = new Vector3(0, 0, -90);
        picture.Size -= new Vector2(0, depth);
        rock.Transform.LocalPosition -= new Vector3(0, depth, 0);
    }

    private void Tear(int side)
    {
        var edge = Torn(Size.Y, out var width);
        edge.Transform.LocalPosition += new Vector3(side * (Size.X / 2 + width), 0, 0);
        edge.Transform.Scale = new Vector3(-side, 1, 1);
    }

    private Entity Torn(float length, out float width)
    {
        const string name = "cave-mouth";
        var edge = ThingKit.Picture(name, 0, Size.Y / 2, order, Skin.RoadOf(name));
        var picture = edge.Need<SpriteRenderer>();
        width = picture.Sprite!.Size.X;
        (picture.Size, picture.Colour) = (new Vector2(width, length), tint);
        Entity.Holding(edge);
        return edge;
    }
}
