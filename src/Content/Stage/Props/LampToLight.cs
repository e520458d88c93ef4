namespace Duskfable.Content;

/// <summary>A lamp that is out until the hero comes to it. In its light one sees what is next.</summary>
public sealed class LampToLight : HeroTrigger
{
    private const float Wick = 0.6f;
    /// <summary>Nobody leaps over it without lighting it.</summary>
    private const float Reach = 8;

    /// <summary>What is there as soon as it burns.</summary>
    public Entity[] next = [];

    private Entity _flame = null!;

    internal static Entity Build()
    {
        var lamp = new LampToLight();
        var glow = new SpriteRenderer { Sprite = ThingKit.Sprite("glow", "effects"), Size = new Vector2(4), Colour = StageColours.Gold, Order = WorldOrder.Behind + 2 };
        lamp._flame = ThingKit.Place("flame", 0, Wick).With(glow, new Glimmer { reach = 7, strength = 0.95f }, PropKit.Heard("checkpoint", 0.5f))
            .Holding(ThingKit.Picture("light", order: WorldOrder.Middle, folder: "people")).Hidden();
        return ThingKit.Zone("lamp to light", 2.6f, Reach, lamp).Holding(ThingKit.Picture("lamp-unlit", order: WorldOrder.Middle - 1, folder: "gorge-road"), lamp._flame);
    }

    protected override void Entered()
    {
        SwitchOff();
        _flame.Active = true;
        foreach (var thing in next)
            thing.Active = true;
    }
}
