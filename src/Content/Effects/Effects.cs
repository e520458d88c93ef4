namespace Duskfable.Content;

/// <summary>Effects as prefabs: "effects/explosion" and its kin are spawned where something happens and play at once.</summary>
public static class Effects
{
    /// <summary>In front of figures, behind near leaves.</summary>
    private const int Order = 50;

    public static void Register()
    {
        Add("scraps", () => Burst(Looks.Scraps, 26));
        Add("petals", () => Burst(Looks.Petals, 14));
        Add("leaves", () => Burst(Looks.Leaves, 12));
        Add("sparks", () => Burst(Looks.Sparks, 14), () => Burst(Looks.Flash, 1));
        Add("hit", () => Burst(Looks.Star, 1), () => Burst(Looks.Sparks, 8));
        Add("slash", () => Burst(Looks.Slash, 1));
        Add("ring", () => Burst(Looks.Ring, 1));
        Add("ink", () => Burst(Looks.Ink, 3), () => Burst(Looks.Drops, 12));
        Add("splash", () => Burst(Looks.Water, 20));
        Add("dust", () => Burst(Looks.Dust, 7));
        Add("smoke", () => Burst(Looks.Smoke, 9));
        Add("snow", () => Burst(Looks.Snow, 18));
        Add("pickup", () => Burst(Looks.Sparkles, 7), () => Burst(Looks.Flash, 1));
        Add("stones", () => Burst(Looks.Stones, 9), () => Burst(Looks.Dust, 4));
        Add("wood", () => Burst(Looks.WoodChips, 10), () => Burst(Looks.Dust, 3));
        Add("porcelain", () => Burst(Looks.Porcelain, 12), () => Burst(Looks.Dust, 3));
        Add("crystal", () => Burst(Looks.Crystal, 12), () => Burst(Looks.Sparkles, 5));
        Add("bones", () => Burst(Looks.Bones, 8), () => Burst(Looks.Dust, 4));
        Add("explosion", () => Burst(Looks.Smoke, 10), () => Burst(Looks.Flash, 1), () => Burst(Looks.Fire, 12),
            () => Burst(Looks.Star, 1), () => Burst(Looks.Ring, 1), () => Burst(Looks.Scraps, 14), () => Burst(Looks.Embers, 12));
        Add("embers", () => new ParticleSystem { Look = Looks.Embers, Rate = 9, Loop = true, Warm = true, Order = Order });
    }

    /// <summary>A system that sends out so many pieces at once whenever it plays.</summary>
    public static ParticleSystem Burst(ParticleLook look, int count) => new() { Look = look, Burst = count, Duration = 0.02f, Order = Order };

    /// <summary>The first system stands on the prefab itself, the others on its children.</summary>
    private static void Add(string name, params Func<ParticleSystem>[] systems) => Prefabs.Register($"effects/{name}", () =>
    {
        var effect = new Entity(name).With(systems[0]());
        foreach (var system in systems.AsSpan(1))
            effect.Holding(new Entity("part").With(system()));
        return effect;
    });
}
