namespace Duskfable.Content;

/// <summary>Air that rises from the ground and lifts the hero to its top.</summary>
public sealed class Updraft : Component
{
    public Vector2 Size { get; set; } = new(3.4f, 8);

    protected override void Created() => Entity.Holding(
        new Entity("wind") { Tag = GameTags.Wind, Layer = GameLayers.HeroZone }.With(ThingKit.Reach(Size.X, Size.Y)),
        ThingKit.Place("gusts", 0, Size.Y * 0.3f).With(Winds.Streaming(Size, leaves: false)),
        ThingKit.Place("leaves", 0, 0.5f).With(Winds.Streaming(Size, leaves: true)));
}
