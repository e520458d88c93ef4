namespace Duskfable.Content;

/// <summary>Deep water that fills its size: it carries a swimmer at its surface, and lets him out at both banks.</summary>
public sealed class Pond : Component
{
    private const float Bank = 2, Waterline = 0.5f;
    /// <summary>The waves are so high, and reach so far down.</summary>
    private const float Crest = 0.625f, Depth = 0.53f;

    public Vector2 Size { get; set; } = new(8, 3);

    protected override void Created()
    {
        var top = Size.Y / 2;
        Entity.Holding(
            Waters.Sheet("water-body", new Vector2(Size.X, Size.Y - Depth), -Size.X / 2, top - Depth),
            Waters.Sheet("water-top", new Vector2(Size.X, Crest), -Size.X / 2, top),
            Zone(GameTags.Water, new Vector2(Size.X, Size.Y - Waterline), new Vector2(0, -Waterline / 2))
                .With(new Buoyancy { surface = top }),
            Zone(GameTags.JumpAble, new Vector2(Bank, 1.4f), new Vector2((Bank - Size.X) / 2, top - 0.7f)),
            Zone(GameTags.JumpAble, new Vector2(Bank, 1.4f), new Vector2((Size.X - Bank) / 2, top - 0.7f)));
    }

    private static Entity Zone(string tag, Vector2 size, Vector2 place)
    {
        var zone = ThingKit.Place(tag, place.X, place.Y).With(new BoxCollider { Size = size, Trigger = true });
        (zone.Tag, zone.Layer) = (tag, GameLayers.HeroZone);
        return zone;
    }
}
