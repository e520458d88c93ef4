namespace Duskfable.Content;

/// <summary>Shallow water in a flat hollow, whose banks it covers by a little.</summary>
public sealed class Shallows : Component
{
    private const float Depth = 0.4f;
    /// <summary>So far it reaches where it goes on or meets a wall.</summary>
    private const float Rest = 0.5f;

    /// <summary>In which one wades.</summary>
    public float width = 6;
    /// <summary>No bank ends it there.</summary>
    public bool isOpenLeft, isOpenRight;

    protected override void Created()
    {
        Entity.Layer = GameLayers.Zone;
        var left = -width / 2 - (isOpenLeft ? Rest : 0);
        var right = width / 2 + (isOpenRight ? Rest : 0);
        Entity.With(ThingKit.Reach(width, Depth), new Water1(), new Water1.CharacterJumpOverride())
            .Holding(Waters.Sheet("water-top", new Vector2(right - left, Depth + 0.1f), left, Depth));
        if (!isOpenLeft)
            End(left, mirrored: false);
        if (!isOpenRight)
            End(right, mirrored: true);
    }

    private void End(float x, bool mirrored)
    {
        var end = ThingKit.Picture("water-bank", x, 0, WorldOrder.Front);
        end.Need<SpriteRenderer>().MirrorX = mirrored;
        Entity.Holding(end);
    }
}
