namespace Duskfable.Content;

/// <summary>What swings, turns, falls and shoots out of the floor.</summary>
internal static class Blades
{
    private const float AxeHeight = 5.1f;
    private const float LogHeight = 13;
    private const float SnowballRadius = 3.25f;

    /// <summary>Where the spikes in the floor wait, and where they show their points before they shoot up.</summary>
    private static readonly Vector2 Sunk = new(0, -1.3f), Showing = new(0, -1.05f);
    private static readonly Vector2 Lifted = new(0, 3.4f), Drawn = new(0, 3.6f), Rebound = new(0, 0.12f);

    // ---- how they move ----

    private static readonly Clip Swings = new("swing", 1.5f,
        ClipTrack.Turn("axe", new(0, 78), new(0.75f, -78, Ease.InOut), new(1.5f, 78, Ease.InOut)))
    {
        Loop = true, Events = [new(0.2f, nameof(Noises.Make), "axe-swing"), new(0.95f, nameof(Noises.Make), "axe-swing")],
    };

    private static readonly Clip Shoots = new("shoot", 1.9f,
        ClipTrack.Move("spikes",
            new(0, Sunk), new(0.1f, Showing, Ease.Out), new(0.42f, Showing),
            new(0.5f, Vector2.Zero, Ease.OutBack), new(1.4f, Vector2.Zero), new(1.9f, Sunk, Ease.InOut)))
    {
        Events = [new(0.42f, nameof(Trap1.PlaySoundTrap1))],
    };

    private static readonly Clip Rams = new("ram", 2.6f,
        ClipTrack.Move("ram",
            new(0, Lifted), new(0.9f, Drawn, Ease.Out), new(1.1f, Vector2.Zero, Ease.InCubic), new(1.16f, Rebound),
            new(1.22f, Vector2.Zero), new(1.5f, Vector2.Zero), new(2.6f, Lifted, Ease.InOut)))
    {
        Loop = true, Events = [new(1.1f, nameof(Trap7.Trap7PlaySound))],
    };

    private static readonly Clip Breathes = new("breathe", 3,
        ClipTrack.Resize("brazier",
            new(0.9f, Vector2.One), new(1.4f, new Vector2(0.9f, 1.08f), Ease.In), new(1.5f, new Vector2(1.1f, 0.94f)),
            new(2.4f, Vector2.One, Ease.Out)))
    {
        Loop = true, Events = [new(1.5f, nameof(Trap6.Trap6PlaySound))],
    };

    /// <summary>Its fire hurts only once it has come out, and until the last of it has gone by.</summary>
    private static readonly Clip Burns = new("burn", 1, ClipTrack.Active("harm", new(0, false), new(0.25f, true), new(0.9f, false)));

    private static readonly AnimatorController
        AxeMoves = new AnimatorController("axe") { Clips = [Swings] }.Hold("Action", "swing"),
        SpikeMoves = new AnimatorController("floor spikes") { Clips = [Shoots] }.Once("Action", "shoot"),
        BrazierMoves = new AnimatorController("brazier") { Clips = [Breathes] }.Loop("breathe");

    public static void Register()
    {
        Prefabs.Register("traps/axe", Axe);
        Prefabs.Register("traps/saw", () => Saw(ThingKit.Picture("saw", order: WorldOrder.Behind)));
        Prefabs.Register("traps/parasol", () => Saw(ThingKit.Picture("whirl-parasol", order: WorldOrder.Behind, folder: "bosses")));
        Prefabs.Register("traps/double", () => Doubles.Trap("tailor-doll", "tailor-fold", "page", "boss-dash"));
        Prefabs.Register("traps/snowball", Snowball);
        Prefabs.Register("snow-road/snowball", () => new Entity("snowball").Holding(ThingKit.Picture("snowball", 0, SnowballRadius)));
        Prefabs.Register("traps/floor-spikes", FloorSpikes);
        Prefabs.Register("traps/spikes", () => new Entity("spikes").With(new SpikeBed()));
        Prefabs.Register("traps/log", Log);
        Prefabs.Register("traps/release", () => ThingKit.Zone("release", 0.6f, 5, new Trap2()).Holding(Tripwire()));
        Prefabs.Register("traps/hammer", Hammer);
        Prefabs.Register("traps/brazier", Brazier);
        Prefabs.Register("traps/fire-jet", Jet);
        Prefabs.Register("traps/arrow-rain", ArrowRain);
    }

    private static Entity ArrowRain()
    {
        var whistle = ThingKit.Sound("arrow");
        return new Entity("arrow rain").With(whistle, new ArrowRain { arrow = Prefabs.Get("enemies/arrow"), whistle = whistle });
    }

    private static Entity Tripwire(float x = 0) => ThingKit.Picture("tripwire", x, 0, WorldOrder.Middle);

    private static Entity Axe()
    {
        var anim = new Animator(AxeMoves);
        var blade = ThingKit.Harm(GameTags.Trap, new BoxCollider { Size = new Vector2(1.9f, 0.8f) }, 0, -3.9f);
        return new Entity("swinging axe").With(anim, new Noises(), new RiuNgang { anim = anim })
            .Holding(ThingKit.Picture("axe", 0, AxeHeight, WorldOrder.Middle).Holding(blade), ThingKit.Rope(0, AxeHeight));
    }

    /// <summary>Runs to and fro along its way.</summary>
    private static Entity Saw(Entity blade)
    {
        var end = ThingKit.Place("end", 4);
        var sound = ThingKit.Sound("wall-slide", 0.4f);
        sound.Loop = true;
        return new Entity("saw") { Tag = GameTags.Trap, Layer = GameLayers.Trap }
            .With(new CircleCollider { Radius = 0.75f, Trigger = true }, sound)
            .With(new Trap3 { trap3AudioSource = sound }, new MovingPlatform { MovePosition = end.Transform })
            .Holding(blade.With(new AutoRotator { RotationSpeed = -420 }), end);
    }

    /// <summary>Drawn on a map as a line, along which it rolls.</summary>
    private static Entity Snowball()
    {
        var ball = ThingKit.Harm(GameTags.Trap, new CircleCollider { Radius = SnowballRadius - 0.25f }, 0, SnowballRadius)
            .With(new SpriteRenderer { Sprite = ThingKit.Sprite("snowball"), Order = WorldOrder.Front });
        var rumble = ThingKit.Sound("wheel-roll");
        rumble.Loop = true;
        var trail = ThingKit.Stream(ParticleLooks.Snow with { Area = new Vector2(3, 0.4f) }, 40);
        var bursts = EffectPrefabs.Burst(ParticleLooks.Snow with { Area = new Vector2(5, 5), Size = (0.2f, 0.8f) }, 90).Waiting();
        return new Entity("snowball")
            .With(rumble, new Snowball { ball = ball, radius = SnowballRadius, rumble = rumble, trail = trail.Waiting(), bursts = bursts })
            .Holding(ball, ThingKit.Place("trail", -1, 0.3f).With(trail), ThingKit.Place("burst", 0, SnowballRadius).With(bursts));
    }

    private static Entity FloorSpikes()
    {
        var sound = ThingKit.Sound("spikes");
        var dust = EffectPrefabs.Burst(ParticleLooks.Dust, 8).Waiting();
        var place = ThingKit.Place("place");
        var points = ThingKit.Harm(GameTags.Trap, new BoxCollider { Size = new Vector2(1.7f, 0.9f) }, 0, 0.5f);
        return ThingKit.Zone("floor spikes", 1.9f, 0.5f,
                new Animator(SpikeMoves), sound, new Trap1 { Trap1Sound = sound, Dust = dust, vec3 = place.Transform })
            .Holding(
                ThingKit.Picture("floor-spikes", Sunk.X, Sunk.Y).Named("spikes").Holding(points),
                ThingKit.Picture("floor-slits", order: WorldOrder.Middle), place, new Entity("dust").With(dust));
    }

    /// <summary>Falls from above the stage when the hero comes by, and is swallowed by the ground.</summary>
    private static Entity Log()
    {
        var log = ThingKit.Place("log", 0, LogHeight)
            .With(new Body { Mass = 50, GravityFactor = 2.5f, FreezeRotation = true, FreezeX = true })
            .With(new BoxCollider { Size = new Vector2(2.8f, 0.9f), Offset = new Vector2(0, -0.1f) })
            .With(new Trap2Childrent(), new SlideNoise { begins = "", ends = "stomp" })
            .Holding(ThingKit.Picture("log", order: WorldOrder.Behind));
        log.Active = false;
        log.Tag = GameTags.Trap;
        log.Layer = GameLayers.Obstacle;

        var grave = ThingKit.Place("grave", 0, -0.02f).With(new BoxCollider { Size = new Vector2(3, 0.1f) });
        grave.Tag = GameTags.KillZone;
        return ThingKit.Zone("falling log", 2.4f, 5, new Trap2 { mainTrap = log.Transform })
            .Holding(Tripwire(-0.8f), log, grave);
    }

    /// <summary>A hammer that never stops. Of several, each can begin with a "delay" of its own.</summary>
    private static Entity Hammer()
    {
        var sound = ThingKit.Sound("stomp");
        var foot = ThingKit.Place("foot", 0, 0.1f);
        var sparks = EffectPrefabs.Burst(ParticleLooks.Sparks with { Spread = 170, Area = new Vector2(1.4f, 0) }, 14).Waiting();
        var head = ThingKit.Harm(GameTags.Trap, new BoxCollider { Size = new Vector2(1.4f, 1) }, 0, 0.6f);
        return new Entity("hammer")
            .With(new Animator { Clips = [Rams], DefaultClip = Rams.Name }, new DelayAnimationPlay { delay = 0 })
            .With(sound, new Trap7 { trap7AudioSource = sound, TiaLua = sparks, Up = foot.Transform })
            .Holding(
                ThingKit.Picture("hammer", Lifted.X, Lifted.Y).Named("ram").Holding(ThingKit.Rope(0, 5.2f), head),
                foot, new Entity("sparks").With(sparks));
    }

    private static Entity Brazier()
    {
        var sound = ThingKit.Sound("launch-fire");
        var jet = Prefabs.Get("traps/fire-jet");
        var (left, right) = (ThingKit.Place("left", -0.75f, 1), ThingKit.Place("right", 0.75f, 1));
        left.Transform.LocalAngles = new Vector3(0, 180, 0);
        var breath = new Trap6 { trap6AudioSource = sound, TiaLua = jet, vec3 = [left.Transform, right.Transform] };
        return new Entity("brazier").With(new Animator(BrazierMoves), sound, breath)
            .Holding(ThingKit.Picture("brazier", order: WorldOrder.Middle), left, right);
    }

    private static Entity Jet() => new Entity("fire jet")
        .With(new ParticleSystem { Look = Spouts.Fire, Rate = 60, Duration = 0.7f, Order = WorldOrder.Front }, new AutoDestruct())
        .With(new Animator { Clips = [Burns], DefaultClip = Burns.Name })
        .Holding(ThingKit.Harm(GameTags.TrapLua, new BoxCollider { Size = new Vector2(3, 0.7f) }, 1.7f).Hidden());
}
