namespace Duskfable.Content;

/// <summary>What swings, turns, falls and shoots out of the floor.</summary>
internal static class Blades
{
    private const float AxeHeight = 5.1f, LogHeight = 13;

    private static readonly AnimatorController Swing = new AnimatorController("axe")
    {
        Clips = [new Clip("swing", 1.5f, ClipTrack.Turn("axe", new(0, 78), new(0.75f, -78, Ease.InOut), new(1.5f, 78, Ease.InOut)))
            { Loop = true, Events = [new(0.2f, nameof(Noises.Make), "axe-swing"), new(0.95f, nameof(Noises.Make), "axe-swing")] }],
    }.Hold("Action", "swing");

    private static readonly AnimatorController Shoot = new AnimatorController("floor spikes")
    {
        Clips =
        [
            new Clip("shoot", 1.9f, ClipTrack.Move("spikes", new(0, Sunk), new(0.1f, Sunk + new Vector2(0, 0.25f), Ease.Out), new(0.42f, Sunk + new Vector2(0, 0.25f)), new(0.5f, Vector2.Zero, Ease.OutBack), new(1.4f, Vector2.Zero), new(1.9f, Sunk, Ease.InOut)))
                { Events = [new(0.42f, nameof(Trap1.PlaySoundTrap1))] },
        ],
    }.Once("Action", "shoot");

    private static readonly AnimatorController Ram = new AnimatorController("hammer")
    {
        Clips =
        [
            new Clip("ram", 2.6f, ClipTrack.Move("ram", new(0, new Vector2(0, 3.4f)), new(0.9f, new Vector2(0, 3.6f), Ease.Out), new(1.1f, Vector2.Zero, Ease.InCubic), new(1.16f, new Vector2(0, 0.12f)), new(1.22f, Vector2.Zero), new(1.5f, Vector2.Zero), new(2.6f, new Vector2(0, 3.4f), Ease.InOut)))
                { Loop = true, Events = [new(1.1f, nameof(Trap7.Trap7PlaySound))] },
        ],
    }.Loop("ram");

    private static readonly AnimatorController Breath = new AnimatorController("brazier")
    {
        Clips =
        [
            new Clip("breathe", 3, ClipTrack.Resize("brazier", new(0.9f, Vector2.One), new(1.4f, new Vector2(0.9f, 1.08f), Ease.In), new(1.5f, new Vector2(1.1f, 0.94f)), new(2.4f, Vector2.One, Ease.Out)))
                { Loop = true, Events = [new(1.5f, nameof(Trap6.Trap6PlaySound))] },
        ],
    }.Loop("breathe");

    private static Vector2 Sunk => new(0, -1.3f);

    public static void Register()
    {
        Prefabs.Register("traps/axe", Axe);
        Prefabs.Register("traps/saw", Saw);
        Prefabs.Register("traps/floor-spikes", FloorSpikes);
        Prefabs.Register("traps/spikes", () => new Entity("spikes").With(new SpikeBed()));
        Prefabs.Register("traps/log", Log);
        Prefabs.Register("traps/release", () => new Entity("release") { Layer = GameLayers.Zone }.With(Pieces.Reach(0.6f, 5), new Trap2()).Holding(Pieces.Picture("tripwire", order: Pieces.Middle)));
        Prefabs.Register("traps/hammer", Hammer);
        Prefabs.Register("traps/brazier", Brazier);
        Prefabs.Register("traps/fire-jet", Jet);
    }

    private static Entity Axe()
    {
        var anim = new Animator(Swing);
        var axe = Pieces.Picture("axe", 0, AxeHeight, Pieces.Middle).Holding(Pieces.Harm(GameTags.Trap, new BoxCollider { Size = new Vector2(1.9f, 0.8f) }, 0, -3.9f));
        return new Entity("swinging axe").With(anim, new Noises(), new RiuNgang { anim = anim }).Holding(axe, Pieces.Thread(0, AxeHeight));
    }

    /// <summary>Runs to and fro along its way.</summary>
    private static Entity Saw()
    {
        var (end, sound) = (Pieces.Place("end", 4), new AudioSource { Clip = AudioClip.Get("wall-slide"), Loop = true, Volume = 0.4f });
        return new Entity("saw") { Tag = GameTags.Trap, Layer = GameLayers.Trap }
            .With(new CircleCollider { Radius = 0.75f, Trigger = true }, sound, new Trap3 { trap3AudioSource = sound }, new MovingPlatform { MovePosition = end.Transform })
            .Holding(Pieces.Picture("saw", order: Pieces.Behind).With(new AutoRotator { RotationSpeed = -420 }), end);
    }

    private static Entity FloorSpikes()
    {
        var (sound, dust, place) = (new AudioSource { Clip = AudioClip.Get("spikes") }, Effects.Burst(Looks.Dust, 8).Waiting(), Pieces.Place("place"));
        return new Entity("floor spikes") { Layer = GameLayers.Zone }.With(Pieces.Reach(1.9f, 0.5f), new Animator(Shoot), sound, new Trap1 { Trap1Sound = sound, Dust = dust, vec3 = place.Transform })
            .Holding(Pieces.Picture("floor-spikes", Sunk.X, Sunk.Y).Named("spikes").Holding(Pieces.Harm(GameTags.Trap, new BoxCollider { Size = new Vector2(1.7f, 0.9f) }, 0, 0.5f)),
                Pieces.Picture("floor-slits", order: Pieces.Middle), place, new Entity("dust").With(dust));
    }

    /// <summary>Falls from above the stage when the hero comes by, and is swallowed by the ground.</summary>
    private static Entity Log()
    {
        var log = new Entity("log") { Active = false, Tag = GameTags.Trap, Layer = GameLayers.Obstacle, Transform = { LocalPosition = new Vector3(0, LogHeight, 0) } }
            .With(new Body { Mass = 50, GravityFactor = 2.5f, FreezeRotation = true, FreezeX = true }, new BoxCollider { Size = new Vector2(2.8f, 0.9f), Offset = new Vector2(0, -0.1f) }, new Trap2Childrent(), new SlideNoise { begins = "", ends = "stomp" })
            .Holding(Pieces.Picture("log", order: Pieces.Middle));
        var grave = new Entity("grave") { Tag = GameTags.KillZone, Layer = GameLayers.Default, Transform = { LocalPosition = new Vector3(0, -0.02f, 0) } }.With(new BoxCollider { Size = new Vector2(3, 0.1f) });
        return new Entity("falling log") { Layer = GameLayers.Zone }.With(Pieces.Reach(2.4f, 5), new Trap2 { mainTrap = log.Transform }).Holding(Pieces.Picture("tripwire", -0.8f, 0, Pieces.Middle), log, grave);
    }

    private static Entity Hammer()
    {
        var (sound, sparks, foot) = (new AudioSource { Clip = AudioClip.Get("stomp") }, Effects.Burst(Looks.Sparks with { Spread = 170, Area = new Vector2(1.4f, 0) }, 14).Waiting(), Pieces.Place("foot", 0, 0.1f));
        return new Entity("hammer").With(new Animator(Ram), sound, new Trap7 { trap7AudioSource = sound, TiaLua = sparks, Up = foot.Transform })
            .Holding(Pieces.Picture("hammer", 0, 3.4f).Named("ram").Holding(Pieces.Thread(0, 5.2f), Pieces.Harm(GameTags.Trap, new BoxCollider { Size = new Vector2(1.4f, 1) }, 0, 0.6f)), foot, new Entity("sparks").With(sparks));
    }

    private static Entity Brazier()
    {
        var sound = new AudioSource { Clip = AudioClip.Get("launch-fire") };
        var (left, right) = (Pieces.Place("left", -0.75f, 1), Pieces.Place("right", 0.75f, 1));
        left.Transform.LocalAngles = new Vector3(0, 180, 0);
        return new Entity("brazier").With(new Animator(Breath), sound, new Trap6 { trap6AudioSource = sound, TiaLua = Prefabs.Get("traps/fire-jet"), vec3 = [left.Transform, right.Transform] })
            .Holding(Pieces.Picture("brazier", order: Pieces.Middle), left, right);
    }

    private static Entity Jet() => new Entity("fire jet").With(new ParticleSystem { Look = Spouts.Fire, Rate = 60, Duration = 0.7f, Order = Pieces.Front }, new AutoDestruct())
        .Holding(Pieces.Harm(GameTags.TrapLua, new BoxCollider { Size = new Vector2(3, 0.7f) }, 1.7f));
}
