namespace Duskfable.Content;

/// <summary>Moon gates: step in here, step out there.</summary>
internal static class Pads
{
    private static readonly ParticleLook
        Motes = StageParticleLooks.JadeSparkles with { Area = new Vector2(1.6f, 1.6f), Speed = (0.2f, 0.8f), Size = (0.12f, 0.3f) },
        Flash = StageParticleLooks.JadeSparkles with { Area = new Vector2(1, 1), Speed = (3, 7), Life = (0.3f, 0.7f), Size = (0.2f, 0.5f) };

    public static void Register()
    {
        Prefabs.Register("pads/gate", () => Pad("pad"));
        Prefabs.Register("pads/pair", () => Pair(bothWays: false));
        Prefabs.Register("pads/pair-both-ways", () => Pair(bothWays: true));
    }

    private static Entity Pair(bool bothWays)
    {
        var (one, two) = (Pad("one"), Pad("two"));
        two.Transform.LocalPosition = new Vector3(12, 0, 0);
        return new Entity("pads").Holding(one, two).With(
            new TeleportManager
            {
                teleportOne = MiddleOf(one).Transform, teleportTwo = MiddleOf(two).Transform, radius = 0.5f, isTeleTwoWay = bothWays,
            },
            new Noises(), new PadPair { second = two.Transform, lights = [Light(one), Light(two)] });
    }

    private static Entity Pad(string name)
    {
        var motes = ThingKit.Place("motes", 0, 1.4f).With(ThingKit.Stream(Motes, 7, warm: true));
        return ThingKit.Picture("pad", order: WorldOrder.Scenery + 1).Named(name).Holding(ThingKit.Place("middle", 0, 1.2f), motes);
    }

    /// <summary>Where the hero's middle comes out.</summary>
    private static Entity MiddleOf(Entity pad) => pad.Child(0);

    private static ParticleSystem Light(Entity pad)
    {
        var light = EffectPrefabs.Burst(Flash, 30).Waiting();
        MiddleOf(pad).With(light);
        return light;
    }
}
