namespace Duskfable.Content;

/// <summary>What is taken, broken, met and set off in a stage is put together from this, and from <see cref="ThingKit"/>.</summary>
internal static class PropKit
{
    public const string Art = "things";

    public static Entity Picture(string name, float x = 0, float y = 0, int order = WorldOrder.Middle) =>
        ThingKit.Picture(name, x, y, order, Art);

    public static Sprite Sprite(string name) => ThingKit.Sprite(name, Art);

    /// <summary>A stretch of the stage that waits for the hero. On a map its rectangle says how large it is.</summary>
    public static Entity Zone(string name, params ReadOnlySpan<Component> components) =>
        new Entity(name) { Layer = GameLayers.Zone }.With(new BoxCollider { Size = new Vector2(2, 4), Trigger = true }).With(components);

    /// <summary>
    /// Has a thing do something when the hero comes past: the operation of this name, or its movement "Action" without one.
    /// </summary>
    public static Entity Trigger(Entity thing, string message = "", float x = -2.5f, float delay = 0) =>
        new Entity("trigger") { Layer = GameLayers.Zone }.With(ThingKit.Reach(1, 4, x), Act(thing, message, delay));

    public static TriggerAction Act(Entity thing, string message = "", float delay = 0) => new()
    {
        type = message.Length > 0 ? TriggerAction.TypeAction.SendMessage : TriggerAction.TypeAction.PlayAnimation,
        Target = thing, message = message, Delay = delay,
    };

    /// <summary>A sound that is heard whenever its thing is shown.</summary>
    public static AudioSource Heard(string clip, float volume = 1)
    {
        var sound = ThingKit.Sound(clip, volume);
        sound.PlayOnStart = true;
        return sound;
    }

    /// <summary>Something that flies off when a clip switches it on.</summary>
    public static Entity Burst(string name, float x, float y, params ReadOnlySpan<(ParticleLook Look, int Count)> parts)
    {
        var burst = ThingKit.Place(name, x, y);
        burst.Active = false;
        foreach (var (look, count) in parts)
            burst.Holding(new Entity("part").With(EffectPrefabs.Burst(look, count)));
        return burst;
    }
}
