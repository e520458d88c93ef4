namespace Duskfable.Content;

/// <summary>The wall behind a room, under the ice or in a house: it fills its size, and its ceiling runs along the upper edge.</summary>
public sealed class RoomWall : Component, IRoom
{
    /// <summary>Behind all that stands in the room.</summary>
    private const int Order = -42;

    /// <summary>Which of the walls: "ice" or "house".</summary>
    public string wall = "ice";
    public Vector2 Size { get; set; } = new(12, 6);

    Bounds IGroundWall.Covered => new(Transform.Position.Flat() - Size / 2, Transform.Position.Flat() + Size / 2);
    bool IRoom.HasFloor => wall == "house";

    /// <summary>Darker where no lamp reaches.</summary>
    public Color tint = Color.White;

    protected override void Created()
    {
        var ceiling = Sheet($"{wall}-top", Order + 1);
        ceiling.Size = new Vector2(Size.X, ceiling.Sprite!.Size.Y);
        Sheet(wall, Order).Size = Size;
        if (wall == "house")
            Panels();
    }

    /// <summary>Wood along the floor.</summary>
    private void Panels()
    {
        var panels = Sheet("house-foot", Order + 1);
        var height = panels.Sprite!.Size.Y;
        panels.Size = new Vector2(Size.X, height);
        panels.Transform.LocalPosition += new Vector3(0, height - Size.Y, 0);
    }

    /// <summary>A picture that begins in the upper left corner.</summary>
    private SpriteRenderer Sheet(string name, int order)
    {
        var sheet = ThingKit.Picture(name, -Size.X / 2, Size.Y / 2, order, "frost");
        Entity.Holding(sheet);
        var picture = sheet.Need<SpriteRenderer>();
        picture.Colour = tint;
        return picture;
    }
}
