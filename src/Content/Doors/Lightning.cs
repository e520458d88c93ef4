/*
 * Builds three lightning traps out of a Pieces.Bolt drawn between two marker places. The cloud and
 * the gate are run by clips: these switch the "bolt" child on and off and, at the same moments,
 * call methods of the trap component by name. The beam has no clip; its SetSet component gets the
 * light, the tip and the collider directly. Child names must match the clip paths, and the times
 * of tracks and events have to be changed together.
 */
namespace Duskfable.Content;

/// <summary>Beams, gates and clouds of lightning.</summary>
internal static class Lightning
{
    private const float CloudHeight = 7.5f, GateWidth = 4.5f, BallHeight = 1.63f;

    /// <summary>
    /// One round lasts 3.2 s: sparks warn from 1.5 to 2.2 s, then the bolt shows until 2.6 s. Giat
    /// and StopGiat fall on the bolt's two times, so that what is seen and what the trap does
    /// agree. The cloud's keys hold its whole height, not a shift from it, hence CloudHeight in
    /// each.
    /// </summary>
    private static readonly AnimatorController Storm = new AnimatorController("thunder cloud")
    {
        Clips =
        [
            new Clip("storm", 3.2f,
                ClipTrack.Move("cloud", new(0, new Vector2(0, CloudHeight)), new(1.6f, new Vector2(0, CloudHeight + 0.2f), Ease.InOut), new(2.2f, new Vector2(0, CloudHeight - 0.15f), Ease.In), new(3.2f, new Vector2(0, CloudHeight), Ease.Out)),
                ClipTrack.Resize("cloud", new(1.5f, Vector2.One), new(2.2f, new Vector2(1.12f, 0.85f), Ease.In), new(2.4f, new Vector2(0.94f, 1.1f)), new(2.8f, Vector2.One)),
                ClipTrack.Active("warning", new(0, false), new(1.5f, true), new(2.2f, false)),
                ClipTrack.Active("bolt", new(0, false), new(2.2f, true), new(2.6f, false)))
                { Loop = true, Events = [new(2.2f, nameof(TrapMay.Giat)), new(2.6f, nameof(TrapMay.StopGiat))] },
        ],
    }.Loop("storm");

    /// <summary>
    /// ChuanBi comes at 0.1 s and the bolt at 1 s, which leaves 0.9 s between preparation and
    /// strike. The bolt goes out at 1.8 s together with StopGiat.
    /// </summary>
    private static readonly AnimatorController Gate = new AnimatorController("lightning gate")
    {
        Clips =
        [
            new Clip("strike", 1.9f, ClipTrack.Active("bolt", new(0, false), new(1, true), new(1.8f, false)))
                { Events = [new(0.1f, nameof(TrapSet.ChuanBi)), new(1, nameof(TrapSet.Giat)), new(1.8f, nameof(TrapSet.StopGiat))] },
        ],
    }.Once("Giat", "strike");

    public static void Register()
    {
        Prefabs.Register("traps/beam", Beam);
        Prefabs.Register("traps/cloud", Cloud);
        Prefabs.Register("traps/lightning-gate", LightningGate);
    }

    /// <summary>Stands on the ground and shines upwards; turned, it shines any other way.</summary>
    private static Entity Beam()
    {
        // Its root is a little above the ground, which would stop it at once.
        var (zone, tip) = (new BoxCollider { Size = new Vector2(0.6f, 8) }, Pieces.Place("tip", 0, 8));
        // Harm turns the zone into a trigger and puts it on root. SetSet gets the same collider as
        // coll, so what it changes there is the box that hurts.
        var root = Pieces.Harm(GameTags.TrapSet, zone, 0, 0.1f);
        var light = Pieces.Bolt("light", root, tip, 0.14f);
        var beam = new SetSet { TiaSet = light, tip = tip.Transform, coll = zone, aud = new AudioSource { Clip = AudioClip.Get("lightning-hit"), Volume = 0.5f } };
        return new Entity("beam").With(beam.aud, beam)
            .Holding(Pieces.Picture("rod", order: Pieces.Middle), root, tip, light);
    }

    private static Entity Cloud()
    {
        var (start, ground) = (Pieces.Place("start", 0, CloudHeight - 0.9f), Pieces.Place("ground"));
        var anim = new Animator(Storm);
        var bolt = Pieces.Bolt("bolt", start, ground, 0.16f);
        // Off from the start, as the clip has it at 0 s, so no bolt is seen before the animator
        // has run.
        bolt.Active = false;
        return new Entity("thunder cloud").With(anim, new TrapMay { anim = anim, StartPoint = start.Transform }).Holding(
            Pieces.Picture("cloud", 0, CloudHeight, Pieces.Middle), start, ground, bolt,
            new Entity("warning") { Active = false }.With(new ParticleSystem { Look = Looks.Sparks with { Spread = 80, Speed = (2, 5) }, Rate = 22, Loop = true, Order = Pieces.Front }));
    }

    private static Entity LightningGate()
    {
        // A local function and not one shared value, because the two balls need a particle system
        // each. Both wait to be played through tialua1 and tialua2.
        ParticleSystem Charge() => new ParticleSystem { Look = Looks.Sparks with { Spread = 360, Speed = (2, 6) }, Rate = 26, Loop = true, Order = Pieces.Front }.Waiting();
        var (left, right) = (Pieces.Place("left", 0, BallHeight), Pieces.Place("right", GateWidth, BallHeight));
        var gate = new TrapSet { tiaSet = left.Transform, target = right.Transform, tialua1 = Charge(), tialua2 = Charge() };
        left.With(gate.tialua1);
        right.With(gate.tialua2);
        var bolt = Pieces.Bolt("bolt", left, right, 0.14f);
        bolt.Active = false;
        // The second pylon stands at GateWidth, like the right marker. The markers serve both
        // TrapSet and the drawn bolt, so moving one moves the trap's end and the light's end
        // together.
        return new Entity("lightning gate").With(new Animator(Gate), gate)
            .Holding(Pieces.Picture("pylon", order: Pieces.Middle), Pieces.Picture("pylon", GateWidth, 0, Pieces.Middle), left, right, bolt);
    }
}
