/*
 * Builds moon gates, singly or as a linked pair. Pair makes two pads and gives TeleportManager the
 * first child of each, the "middle" marker 1.2 above the pad, as the two ends. Pad must therefore
 * go on adding that marker before the motes, since Pair and Light both fetch it by index.
 */
namespace Duskfable.Content;

/// <summary>Moon gates: step in here, step out there.</summary>
internal static class Pads
{
    public static void Register()
    {
        Prefabs.Register("pads/gate", () => Pad("pad"));
        Prefabs.Register("pads/pair", () => Pair(bothWays: false));
        Prefabs.Register("pads/pair-both-ways", () => Pair(bothWays: true));
    }

    private static Entity Pair(bool bothWays)
    {
        var (one, two) = (Pad("one"), Pad("two"));
        // The second pad starts 12 to the right. Its teleport end is a child of it, so wherever
        // the pad is moved the end follows.
        two.Transform.LocalPosition = new Vector3(12, 0, 0);
        return new Entity("pads").With(
            new TeleportManager { teleportOne = one.Child(0).Transform, teleportTwo = two.Child(0).Transform, radius = 0.5f, isTeleTwoWay = bothWays },
            new Noises(), new PadPair { second = two.Transform, lights = [Light(one), Light(two)] }).Holding(one, two);
    }

    /// <summary>
    /// Puts a burst on the pad's middle marker and returns it, so that PadPair can hold both
    /// lights. It waits, or it would go off as soon as the pads appear.
    /// </summary>
    private static ParticleSystem Light(Entity pad)
    {
        var light = Effects.Burst(StageLooks.JadeSparkles with { Area = new Vector2(1, 1), Speed = (3, 7), Life = (0.3f, 0.7f), Size = (0.2f, 0.5f) }, 30).Waiting();
        pad.Child(0).With(light);
        return light;
    }

    /// <summary>Its first child is where the hero's middle comes out.</summary>
    private static Entity Pad(string name) => Pieces.Picture("pad").Named(name).Holding(Pieces.Place("middle", 0, 1.2f),
        new Entity("motes") { Transform = { LocalPosition = new Vector3(0, 1.4f, 0) } }.With(new ParticleSystem
        {
            Look = StageLooks.JadeSparkles with { Area = new Vector2(1.6f, 1.6f), Speed = (0.2f, 0.8f), Size = (0.12f, 0.3f) }, Rate = 7, Loop = true, Warm = true, Order = Pieces.Front,
        }));
}
