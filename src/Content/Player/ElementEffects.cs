namespace Duskfable.Content;

/// <summary>What elements do to those they strike: "elements/burn" and its kin, all taken from the pool.</summary>
internal static class ElementEffects
{
    public static void Register()
    {
        Add("blast", 1.6f, (ElementLooks.FireFlash, 1), (ElementLooks.FireRing, 1), (ElementLooks.FlyingFlames, 34), (ParticleLooks.Smoke, 6), (ParticleLooks.Embers, 10));
        Add("chill", 1.6f, (ElementLooks.IceFlash, 1), (ElementLooks.IceRing, 1), (ElementLooks.IceShards, 20), (ElementLooks.Frost, 14));
        Add("ice", 1.6f, (ElementLooks.IceShards, 9), (ElementLooks.Frost, 9));
        Add("bolt-hit", 0.5f, (ElementLooks.BoltFlash, 1), (ParticleLooks.Star, 1), (ElementLooks.BoltSparks, 14));
        Add("dark-burst", 1, (ElementLooks.DarkFlash, 1), (ElementLooks.DarkRing, 1), (ElementLooks.DarkShards, 16));
        Prefabs.Register("elements/dark-mark", () =>
            Made("dark-mark", 1.3f, EffectPrefabs.Burst(ElementLooks.DarkMark, 1), Lasting(ElementLooks.DarkWisps, 16, 0.8f)));
        Prefabs.Register("elements/burn", () => Made("burn", 2.9f, Lasting(ElementLooks.Flames, 18, 2.1f), Lasting(ParticleLooks.Embers, 4, 1.6f)));
        // Poison is seen as long as the poisoned one lives, who then gives the effect back.
        Prefabs.Register("elements/poison", () => new Entity("poison").With(
            new ParticleSystem { Look = ElementLooks.Bubbles, Rate = 8, Loop = true, Order = WorldOrder.Effects }));
        Prefabs.Register("elements/bolt", () => new Entity("bolt").With(
            new LineRenderer { Mode = LineMode.Beam, Width = 0.1f, Colour = new Color(0xFF, 0xEC, 0x9E), Order = WorldOrder.Effects },
            new AutoPooling { ExistTime = 0.22f }));
    }

    private static void Add(string name, float seconds, params (ParticleLook Look, int Count)[] parts) =>
        Prefabs.Register($"elements/{name}", () => Made(name, seconds, [.. parts.Select(part => EffectPrefabs.Burst(part.Look, part.Count))]));

    private static Entity Made(string name, float seconds, params ReadOnlySpan<ParticleSystem> systems)
    {
        var effect = new Entity(name).With(new AutoPooling { ExistTime = seconds });
        foreach (var system in systems)
            effect.Holding(new Entity("part").With(system));
        return effect;
    }

    private static ParticleSystem Lasting(ParticleLook look, float rate, float seconds) =>
        new() { Look = look, Rate = rate, Duration = seconds, Order = WorldOrder.Effects };
}
