namespace Duskfable.Content;

/// <summary>A wall down which water runs: nobody can climb it.</summary>
public sealed class WetWall : Component
{
    public Vector2 Size { get; set; } = new(0.4f, 8);

    protected override void Created()
    {
        (Entity.Tag, Entity.Layer) = (GameTags.TuongReu, GameLayers.Wall);
        Entity.With(new BoxCollider { Size = Size, Friction = 0 }).Holding(Waters.Sheet("water-body", Size, -Size.X / 2, Size.Y / 2));
    }
}
