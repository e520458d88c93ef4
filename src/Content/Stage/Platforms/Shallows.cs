namespace Duskfable.Content;

/// <summary>Shallow water in a flat hollow, whose banks it covers by a little.</summary>
public sealed class Shallows : Component
{
    private const float Depth = 0.4f;
    private const float Bank = 0.7f;

    /// <summary>In which one wades.</summary>
    public float width = 6;

    protected override void Created()
    {
        Entity.Layer = GameLayers.Zone;
        var sheet = Waters.Sheet("water-top", new Vector2(width + 2 * Bank, Depth + 0.1f), -width / 2 - Bank, Depth);
        Entity.With(ThingKit.Reach(width, Depth), new Water1(), new Water1.CharacterJumpOverride()).Holding(sheet);
    }
}
