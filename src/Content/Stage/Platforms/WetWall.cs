namespace Duskfable.Content;

/// <summary>A wall down which water runs: nobody can climb it.</summary>
public sealed class WetWall : Component
{
    /// <summary>The water soaks so far into the wall, in units.</summary>
    private const float Depth = 1;
    /// <summary>So much of it lies before the wall.</summary>
    private const float Film = 0.2f;

    public Vector2 Size { get; set; } = new(0.4f, 8);

    /// <summary>The wall stands at its left.</summary>
    public bool MirrorX { get; set; }

    protected override void Created()
    {
        (Entity.Tag, Entity.Layer) = (GameTags.TuongReu, GameLayers.Wall);
        var water = ThingKit.Picture("wet-wall", (Size.X / 2 - Film) * (MirrorX ? -1 : 1), Size.Y / 2, WorldOrder.Scenery);
        var picture = water.Need<SpriteRenderer>();
        picture.Size = new Vector2(Depth, Size.Y);
        picture.MirrorX = MirrorX;
        Entity.With(new BoxCollider { Size = Size, Friction = 0 }).Holding(water);
    }
}
