namespace Duskfable.Content;

/// <summary>Beams, gates and clouds of lightning.</summary>
internal static class Lightning
{
    private const float CloudHeight = 7.5f;
    private const float GateWidth = 4.5f;
    private const float BallHeight = 1.63f;

    // ---- how they move ----

    private static readonly Clip Gathers = new("storm", 3.2f,
        ClipTrack.Move("cloud",
            new(0, Cloud(0)), new(1.6f, Cloud(0.2f), Ease.InOut), new(2.2f, Cloud(-0.15f), Ease.In), new(3.2f, Cloud(0), Ease.Out)),
        ClipTrack.Resize("cloud",
            new(1.5f, Vector2.One), new(2.2f, new Vector2(1.12f, 0.85f), Ease.In), new(2.4f, new Vector2(0.94f, 1.1f)),
            new(2.8f, Vector2.One)),
        ClipTrack.Active("warning", new(0, false), new(1.5f, true), new(2.2f, false)),
        ClipTrack.Active("bolt", new(0, false), new(2.2f, true), new(2.6f, false)))
    {
        Loop = true, Events = [new(2.2f, nameof(TrapMay.Giat)), new(2.6f, nameof(TrapMay.StopGiat))],
    };

    private static readonly Clip Strikes = new("strike", 1.9f, ClipTrack.Active("bolt", new(0, false), new(1, true), new(1.8f, false)))
    {
        Events = [new(0.1f, nameof(TrapSet.ChuanBi)), new(1, nameof(TrapSet.Giat)), new(1.8f, nameof(TrapSet.StopGiat))],
    };

    private static readonly AnimatorController
        Storm = new AnimatorController("thunder cloud") { Clips = [Gathers] }.Loop("storm"),
        Gate = new AnimatorController("lightning gate") { Clips = [Strikes] }.Once("Giat", "strike");

    private static readonly ParticleLook
        Warning = ParticleLooks.Sparks with { Spread = 80, Speed = (2, 5) }, Charge = ParticleLooks.Sparks with { Spread = 360, Speed = (2, 6) };

    public static void Register()
    {
        Prefabs.Register("traps/beam", Beam);
        Prefabs.Register("traps/cloud", ThunderCloud);
        Prefabs.Register("traps/lightning-gate", LightningGate);
    }

    /// <summary>Stands on the ground and shines upwards; turned, it shines any other way.</summary>
    private static Entity Beam()
    {
        const float length = 8;
        // Its root is a little above the ground, which would stop it at once.
        var zone = new BoxCollider { Size = new Vector2(0.6f, length) };
        var tip = ThingKit.Place("tip", 0, length);
        var root = ThingKit.Harm(GameTags.TrapSet, zone, 0, 0.1f);
        var light = ThingKit.Bolt("light", root, tip, 0.14f);
        var hum = ThingKit.Sound("lightning-hum");
        hum.Loop = true;
        return new Entity("beam")
            .With(hum, new Trap3 { trap3AudioSource = hum }, new SetSet { TiaSet = light, tip = tip.Transform, coll = zone })
            .Holding(ThingKit.Picture("rod", order: WorldOrder.Middle), root, tip, light);
    }

    private static Entity ThunderCloud()
    {
        var start = ThingKit.Place("start", 0, CloudHeight - 0.9f);
        var ground = ThingKit.Place("ground");
        var anim = new Animator(Storm);
        var bolt = ThingKit.Bolt("bolt", start, ground, 0.16f);
        var warning = new Entity("warning").With(ThingKit.Stream(Warning, 22));
        bolt.Active = warning.Active = false;
        return new Entity("thunder cloud").With(anim, new TrapMay { anim = anim, StartPoint = start.Transform })
            .Holding(ThingKit.Picture("cloud", 0, CloudHeight, WorldOrder.Middle), start, ground, bolt, warning);
    }

    private static Entity LightningGate()
    {
        var left = ThingKit.Place("left", 0, BallHeight);
        var right = ThingKit.Place("right", GateWidth, BallHeight);
        var sparks = ThingKit.Stream(Charge, 26).Waiting();
        var others = ThingKit.Stream(Charge, 26).Waiting();
        var bolt = ThingKit.Bolt("bolt", left, right, 0.14f);
        bolt.Active = false;
        return new Entity("lightning gate")
            .With(new Animator(Gate), new TrapSet { tiaSet = left.Transform, target = right.Transform, tialua1 = sparks, tialua2 = others })
            .Holding(
                ThingKit.Picture("pylon", order: WorldOrder.Middle), ThingKit.Picture("pylon", GateWidth, 0, WorldOrder.Middle),
                left.With(sparks), right.With(others), bolt);
    }

    private static Vector2 Cloud(float above) => new(0, CloudHeight + above);
}
