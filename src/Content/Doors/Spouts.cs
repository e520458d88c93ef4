/*
 * Builds sideways spouts of poison or fire, and a stream that falls from a pipe. Register chooses
 * the Spout component, the particle look and the harm tag, and the shared builder gives the
 * component its spray, its hurting box and its sound. The spray waits until it is told to play,
 * whereas the dripping stream runs from the start and has a builder of its own. The looks are
 * shared by the spouts that use them, but the particle systems are new each time.
 */
namespace Duskfable.Content;

/// <summary>Mouths of stone that spray poison or fire to the right, and a pipe that drips.</summary>
internal static class Spouts
{
    /// <summary>
    /// Length of the hurting box, not of the drawn spray, whose length comes from Speed, Life and
    /// Drag in the looks. Change them together, or the spray will hurt where nothing is seen.
    /// </summary>
    private const float Reach = 3.6f;

    private static readonly ParticleLook Poison = StageLooks.PoisonMist with { Direction = 0, Spread = 14, Speed = (8, 11), Life = (0.35f, 0.5f), Drag = 1, Gravity = 0, Size = (0.4f, 0.9f), Growth = [0.4f, 1, 1.3f], Area = new Vector2(0, 0.2f) };
    /// <summary>
    /// Direction 0 is to the right, as with the poison. The negative gravity makes the flames rise,
    /// and the last colour has no opacity, so they fade out instead of vanishing.
    /// </summary>
    public static readonly ParticleLook Fire = new()
    {
        Shapes = ["effects/flame", "effects/puff-1"], Tints = [StageColours.Cream, StageColours.Halo],
        Colours = [Color.White, StageColours.Gold, StageColours.Orange, StageColours.Vermilion, new Color(StageColours.Vermilion, 0)], Size = (0.5f, 0.95f), Growth = [0.35f, 1, 0.6f],
        Life = (0.3f, 0.48f), Speed = (8, 11), Direction = 0, Spread = 14, Drag = 1, Gravity = -3, Area = new Vector2(0, 0.2f), Spin = (-80, 80),
    };
    private static readonly ParticleLook Stream = StageLooks.GreenDrops with { Direction = -90, Spread = 4, Speed = (3, 4), Life = (0.5f, 0.6f), Gravity = 12, Size = (0.16f, 0.3f), Area = new Vector2(0.35f, 0) };

    public static void Register()
    {
        Prefabs.Register("traps/poison", () => Spout(new CotPhunDocDelayFix2(), "poison", Poison, GameTags.TrapDoc));
        Prefabs.Register("traps/poison-turns", () => Spout(new CotPhunDocSoleDelayFix(), "poison", Poison, GameTags.TrapDoc));
        Prefabs.Register("traps/poison-turns-old", () => Spout(new CotPhunDocSole(), "poison", Poison, GameTags.TrapDoc));
        Prefabs.Register("traps/fire", () => Spout(new CotPhunLua(), "fire", Fire, GameTags.TrapLua));
        Prefabs.Register("traps/stream", Dripping);
    }

    /// <summary>
    /// The component comes in ready made, so different timings can share one body. The kind is part
    /// of the picture's name, "spout-poison" for example, and also picks the sound: anything but
    /// "fire" gets the spray.
    /// </summary>
    private static Entity Spout(Spout spout, string kind, ParticleLook look, string tag)
    {
        spout.PhunPart = new ParticleSystem { Look = look, Rate = 46, Loop = true, Order = Pieces.Front }.Waiting();
        // The box is placed by its middle: 3.6 / 2 + 0.2 = 2, so it hurts from 0.2 to 3.8 in front
        // of the spout.
        spout.DocSat = Pieces.Harm(tag, new BoxCollider { Size = new Vector2(Reach, 0.8f) }, Reach / 2 + 0.2f);
        spout.aud = new AudioSource { Clip = AudioClip.Get(kind == "fire" ? "launch-fire" : "spray") };
        return new Entity("spout").With(spout, spout.aud).Holding(Pieces.Picture($"spout-{kind}", order: Pieces.Middle), new Entity("spray").With(spout.PhunPart), spout.DocSat);
    }

    /// <summary>Stands on the ground below its pipe: a block pushed there plugs it.</summary>
    private static Entity Dripping()
    {
        const float height = 2.6f;
        // The hurting box hangs 1.3 below the pipe's mouth and is 2.6 high, so it fills the fall
        // down to the ground. As a child of the stream it goes wherever DocRoi goes.
        var falls = Pieces.Place("stream", 0, height).With(new ParticleSystem { Look = Stream, Rate = 70, Loop = true, Warm = true, Order = Pieces.Front })
            .Holding(Pieces.Harm(GameTags.TrapDoc, new BoxCollider { Size = new Vector2(0.4f, height) }, 0, -height / 2));
        var overflow = Pieces.Place("overflow", -0.9f, height).With(new ParticleSystem { Look = StageLooks.PoisonMist with { Size = (0.3f, 0.5f), Speed = (0.3f, 1) }, Rate = 6, Loop = true, Order = Pieces.Front });
        // Low in the path of the stream, 0.3 above the ground, where a block standing under the
        // pipe would be.
        var probe = Pieces.Place("probe", 0, 0.3f);
        return new Entity("poison stream").With(new CotPhunDoc { DocRoi = falls, DocTran = overflow, Trigger = probe.Transform })
            .Holding(Pieces.Picture("pipe", 0, height, Pieces.Middle), falls, overflow, probe);
    }
}
