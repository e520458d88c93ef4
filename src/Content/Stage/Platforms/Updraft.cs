namespace Duskfable.Content;

/// <summary>Air that rises through its size and lifts the hero to its top. Its place is the middle.</summary>
public sealed class Updraft : Component
{
    public Vector2 Size { get; set; } = new(3.4f, 8);

    protected override void Created()
    {
        var foot = -Size.Y / 2;
        Entity.Holding(
            new Entity("wind") { Tag = GameTags.Wind, Layer = GameLayers.HeroZone }.With(new BoxCollider { Size = Size, Trigger = true }),
            ThingKit.Place("gusts", 0, foot + Size.Y * 0.3f).With(Winds.Streaming(Size, leaves: false)),
            ThingKit.Place("leaves", 0, foot + 0.5f).With(Winds.Streaming(Size, leaves: true)));
    }
}
