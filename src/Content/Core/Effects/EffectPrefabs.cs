namespace Duskfable.Content;

/// <summary>Effects as prefabs: "effects/explosion" and its kin are spawned where something happens and play at once.</summary>
public static class EffectPrefabs
{
    public static void Register()
    {
        Add("scraps", () => Burst(ParticleLooks.Scraps, 26));
        Add("petals", () => Burst(ParticleLooks.Petals, 14));
        Add("leaves", () => Burst(ParticleLooks.Leaves, 12));
        Add("sparks", () => Burst(ParticleLooks.Sparks, 14), () => Burst(ParticleLooks.Flash, 1));
        Add("hit", () => Burst(ParticleLooks.Star, 1), () => Burst(ParticleLooks.Sparks, 8));
        Add("slash", () => Burst(ParticleLooks.Slash, 1));
        Add("ring", () => Burst(ParticleLooks.Ring, 1));
        Add("ink", () => Burst(ParticleLooks.Ink, 3), () => Burst(ParticleLooks.Drops, 12));
        Add("splash", () => Burst(ParticleLooks.Water, 20));
        Add("dust", () => Burst(ParticleLooks.Dust, 7));
        Add("smoke", () => Burst(ParticleLooks.Smoke, 9));
        Add("snow", () => Burst(ParticleLooks.Snow, 18));
        Add("pickup", () => Burst(ParticleLooks.Sparkles, 7), () => Burst(ParticleLooks.Flash, 1));
        Add("stones", () => Burst(ParticleLooks.Stones, 9), () => Burst(ParticleLooks.Dust, 4));
        Add("wood", () => Burst(ParticleLooks.WoodChips, 10), () => Burst(ParticleLooks.Dust, 3));
        Add("porcelain", () => Burst(ParticleLooks.Porcelain, 12), () => Burst(ParticleLooks.Dust, 3));
        Add("crystal", () => Burst(ParticleLooks.Crystal, 12), () => Burst(ParticleLooks.Sparkles, 5));
        Add("bones", () => Burst(ParticleLooks.Bones, 8), () => Burst(ParticleLooks.Dust, 4));
        Add("explosion", () => Burst(ParticleLooks.Smoke, 10), () => Burst(ParticleLooks.Flash, 1), () => Burst(ParticleLooks.Fire, 12),
            () => Burst(ParticleLooks.Star, 1), () => Burst(ParticleLooks.Ring, 1), () => Burst(ParticleLooks.Scraps, 14), () => Burst(ParticleLooks.Embers, 12));
        Add("embers", () => new ParticleSystem { Look = ParticleLooks.Embers, Rate = 9, Loop = true, Warm = true, Order = WorldOrder.Effects });
    }

    /// <summary>A system that sends out so many pieces at once whenever it plays.</summary>
    public static ParticleSystem Burst(ParticleLook look, int count) => new() { Look = look, Burst = count, Duration = 0.02f, Order = WorldOrder.Effects };

    /// <summary>The first system stands on the prefab itself, the others on its children.</summary>
    private static void Add(string name, params Func<ParticleSystem>[] systems) => Prefabs.Register($"effects/{name}", () =>
    {
        var effect = new Entity(name).With(systems[0]());
        foreach (var system in systems.AsSpan(1))
            effect.Holding(new Entity("part").With(system()));
        return effect;
    });
}
