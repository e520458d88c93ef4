namespace Duskfable.Content;

/// <summary>The inside of a house that has no wall of its own, because a view stands behind it: boards on its floor, and no snow in the air.</summary>
public sealed class Indoors : Component, IRoom
{
    public Vector2 Size { get; set; } = new(30, 14);

    Bounds IGroundWall.Covered => new(Transform.Position.Flat() - Size / 2, Transform.Position.Flat() + Size / 2);
    bool IRoom.HasFloor => true;
}
