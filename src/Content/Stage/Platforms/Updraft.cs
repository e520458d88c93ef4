namespace Duskfable.Content;

/// <summary>Air that rises through its size and lifts the hero to its top. Its place is the middle.</summary>
public sealed class Updraft : Component
{
    public Vector2 Size { get; set; } = new(3.4f, 8);

    /// <summary>It blows and rests by turns, for so many seconds. Without a rest it never stops.</summary>
    public float blows = 4, rests;

    private bool Blows => Time.Now % (blows + rests) < blows;

    protected override void Created()
    {
        var foot = -Size.Y / 2;
        Entity.Holding(
            new Entity("wind") { Tag = GameTags.Wind, Layer = GameLayers.HeroZone }.With(new BoxCollider { Size = Size, Trigger = true }),
            ThingKit.Place("gusts", 0, foot + Size.Y * 0.3f).With(Winds.Streaming(Size, leaves: false)),
            ThingKit.Place("leaves", 0, foot + 0.5f).With(Winds.Streaming(Size, leaves: true)));
    }

    protected override void Frame()
    {
        if (rests == 0 || Entity.Child(0).Active == Blows)
            return;
        for (var part = 0; part < Entity.ChildCount; part++)
            Entity.Child(part).Active = Blows;
    }
}
