namespace Duskfable.Content;

/// <summary>
/// What stands, falls and carries in the ember gorge in a way of its own. Each drawing in art/gorge-road is a prefab by its path, as
/// <see cref="Roadside"/> has it; here are those of them that do something.
/// </summary>
internal static class GorgeThings
{
    private const string Art = "gorge-road";

    /// <summary>It waits so high above its place.</summary>
    private const float StarRises = 9;
    /// <summary>The slab hangs so high, and is shut after so many seconds.</summary>
    private const float SlabRises = 6;
    private const float SlabCloses = 10;
    /// <summary>Ink that comes up over a floor needs so long, and is no deeper than an ankle.</summary>
    private const float InkSeconds = 20;
    private const float InkDepth = 0.45f;

    private static readonly Vector2 Deck = new(3, 0.5f), Open = new(0, SlabRises), Dry = new(1, 0);
    /// <summary>Where the threads end that these hang on.</summary>
    private static readonly Vector2[]
        CloudThreads = [new(-1.25f, 0.94f), new(1.31f, 0.94f)],
        MoonThreads = [new(-0.94f, 5.16f), new(1, 5.16f)],
        RainThreads = [new(-1.25f, 6.56f), new(1.25f, 6.56f)];
    private static readonly ParticleLook Blaze = ParticleLooks.Fire with
    {
        Shapes = ["effects/flame"], Size = (0.6f, 1.1f), Life = (0.35f, 0.7f), Speed = (0.6f, 1.8f), Direction = 90, Spread = 24, Drag = 1,
        Spin = (0, 0), Angle = (-8, 8), Area = new Vector2(2, 0.1f),
    };

    // ---- how they move ----

    private static readonly Clip Topples = new("fall", 0.9f,
        ClipTrack.Turn("lamp", new(0, 0), new(0.2f, 4, Ease.Out), new(0.75f, 94, Ease.InCubic), new(0.9f, 90)),
        ClipTrack.Active("flame", new(0, false), new(0.75f, true)))
    {
        Events = [new(0.75f, nameof(Noises.Make), "fire-breath")],
    };

    private static readonly Clip ComesDown = new("down", 2.4f,
        ClipTrack.Move("star", new(0, new Vector2(0, StarRises)), new(2.4f, Vector2.Zero, Ease.OutBack)));

    /// <summary>Down as slowly as one needs for the way; then it waits, and goes up again.</summary>
    private static readonly Clip Closes = new("close", 18,
        ClipTrack.Move("slab", new(0, Open), new(SlabCloses, Vector2.Zero), new(14, Vector2.Zero), new(18, Open, Ease.InOut)))
    {
        Events = [new(0, nameof(Noises.Make), "scrape"), new(SlabCloses, nameof(Noises.Make), "door-slam"), new(14, nameof(Noises.Make), "scrape")],
    };

    private static readonly Clip Swells = new("swell", InkSeconds, ClipTrack.Resize("ink", new(0, Dry), new(InkSeconds, Vector2.One)));

    private static readonly AnimatorController
        Lamp = new AnimatorController("lamp that falls") { Clips = [Topples] }.Final("Action", "fall"),
        Star = new AnimatorController("star that comes down") { Clips = [ComesDown] }.Final("Action", "down"),
        Ink = new AnimatorController("ink that rises") { Clips = [Swells] }.Final("Action", "swell"),
        Slab = new AnimatorController("slab that closes") { Clips = [Closes] }.Once("Action", "close");

    public static void Register()
    {
        // It hides who is behind it.
        Draw("run-fence", WorldOrder.Front);
        // Before the haze, but the floor ends it.
        Draw("light-shaft", WorldOrder.Behind);
        // Somebody sits before it.
        Draw("waiting-bench", WorldOrder.Behind);
        Draw("hung-cloud", threads: CloudThreads);
        Draw("hung-moon", threads: MoonThreads);
        Draw("hung-rain", threads: RainThreads);

        Prefabs.Register("views/burnt-act", () => FightView.Build("ember-act", isRoom: true));

        Prefabs.Register("breakables/clay-wall", () => Falling("clay-wall"));
        Prefabs.Register("breakables/wood-tree", () => Falling("wood-tree"));
        Prefabs.Register("breakables/file-tower", () => Falling("file-tower"));
        Prefabs.Register("breakables/nailed-wall", () => Stands("clay-wall-nailed", new Vector2(1, 0.4f), 3.6f));

        Prefabs.Register("platforms/drawer", () => Shuttle("drawer", Deck));
        Prefabs.Register("platforms/ferry", () => Shuttle("ferry", Deck));
        Prefabs.Register("platforms/cloud", () => Stands("cloud-deck", new Vector2(3.5f, 0.4f))
            .Holding([.. CloudThreads.Select(end => ThingKit.Thread(end.X, end.Y, WorldOrder.Middle))]));
        Prefabs.Register("platforms/net", () => Stands("net", new Vector2(6, 0.3f), -0.3f));
        Prefabs.Register("sights/runner", () => Passing("runner", new EnemyOnGround(), 0.1f));
        Prefabs.Register("sights/soles", () => Passing("soles", new MovingPlatform()));
        Prefabs.Register("water/ink", () => Prefabs.Build("water/pond")!.With(new InkSurface()));

        Prefabs.Register("views/kennel", () => FightView.Build("ember-kennel"));
        Prefabs.Register("views/night-court", () => FightView.Build("indoors-red"));
        Prefabs.Register("traps/drifting-gourd", DriftingGourd);
        Prefabs.Register("doors/late-slab", LateSlab);
        Prefabs.Register("sights/lamp-falls", LampThatFalls);
        Prefabs.Register("sights/low-star", LowStar);
        Prefabs.Register("sights/scene-nine", SceneNine);
        Prefabs.Register("sights/ink-rises", InkThatRises);
        Prefabs.Register("sights/lamp-to-light", LampToLight.Build);
        Prefabs.Register("sights/lamp-hill", () => new Entity("lamp hill").With(new LampHill()));
        Prefabs.Register("people/figure", () => new Entity("figure").With(new Onlooker()));
    }

    private static void Draw(string name, int? order = null, Vector2[]? threads = null) =>
        Prefabs.Register($"{Art}/{name}", new Roadside.Piece($"{Art}/{name}", order, threads).Build);

    private static Entity Picture(string name, int order, float y = 0) => ThingKit.Picture(name, 0, y, order, Art);

    /// <summary>Falls to the right as the pillar does.</summary>
    private static Entity Falling(string picture)
    {
        var thing = Prefabs.Build("breakables/pillar")!;
        thing.Find("pillar")!.Need<SpriteRenderer>().Sprite = ThingKit.Sprite(picture, Art);
        return thing;
    }

    private static Entity Stands(string picture, Vector2 size, float top = 0) => ThingKit.ToStandOn(picture, Art, size, top);

    private static Entity Shuttle(string picture, Vector2 deck)
    {
        var end = ThingKit.Place("end", 6);
        return Stands(picture, deck).With(new MovingPlatform { MovePosition = end.Transform }).Holding(end);
    }

    /// <summary>Goes to and fro like a raft, but nobody can touch it.</summary>
    private static Entity Passing(string picture, MovingPlatform way, float height = 0)
    {
        var end = ThingKit.Place("end", 6);
        way.MovePosition = end.Transform;
        return new Entity(picture).With(way)
            .Holding(end, Picture(picture, WorldOrder.Behind + 3, height));
    }

    /// <summary>A gourd of poison that goes to and fro until it bursts.</summary>
    private static Entity DriftingGourd()
    {
        var end = ThingKit.Place("end", 6);
        return new Entity("drifting gourd").With(new MovingPlatform { MovePosition = end.Transform }).Holding(end, Prefabs.Build("traps/poison-mine")!);
    }

    /// <summary>It begins to come down when the hero passes its trigger, which stands before it, and lets nobody through below.</summary>
    private static Entity LateSlab()
    {
        var slab = ThingKit.Picture("slab", 0, SlabRises).Named("slab").With(new Body { Kind = BodyKind.Kinematic }).Blocking(1, 3.2f);
        var door = new Entity("late slab").With(new Animator(Slab), new Noises());
        return door.Holding(slab, PropKit.Trigger(door, x: -6));
    }

    /// <summary>The lamp that sets a stage on fire, when it is told to ("Action").</summary>
    private static Entity LampThatFalls()
    {
        var lamp = Prefabs.Build("scenery/lantern")!.Named("lamp");
        // Its arm comes to lie on top.
        lamp.Transform.Scale = new Vector3(-1, 1, 1);
        var flame = ThingKit.Place("flame", -3, 0.3f).Hidden().With(ThingKit.Stream(Blaze, 26), ThingKit.Stream(ParticleLooks.Embers, 10));
        var thing = new Entity("lamp that falls").With(new Animator(Lamp), new Noises());
        return thing.Holding(lamp, flame, PropKit.Trigger(thing, x: 0));
    }

    /// <summary>Comes down on its thread when it is told to ("Action"), and hangs where it was placed.</summary>
    private static Entity LowStar() => new Entity("low star").With(new Animator(Star))
        .Holding(ThingKit.Place("star", 0, StarRises).Holding(Picture("low-star", WorldOrder.Behind)));

    /// <summary>A last island gets wet feet when it is told to ("Action"). It lies to the right of its place, and hinders nobody.</summary>
    private static Entity InkThatRises()
    {
        const float width = 28;
        const int sheets = 4;
        var ink = new Entity("ink");
        // It thins out towards its shores.
        for (var i = 0; i < sheets; i++)
        {
            var height = InkDepth * (sheets - i) / sheets;
            var sheet = ThingKit.Picture("ink-top", -i, height, WorldOrder.Front, Art);
            sheet.Need<SpriteRenderer>().Size = new Vector2(width + 2 * i, height);
            ink.Holding(sheet);
        }
        ink.Transform.Scale = new Vector3(Dry, 1);
        return new Entity("ink that rises").With(new Animator(Ink)).Holding(ink);
    }

    /// <summary>The scene that was cut: he comes on, and bows. It is quite short.</summary>
    private static Entity SceneNine()
    {
        var theatre = Prefabs.Build("sights/puppet-bow")!;
        theatre.Find("man")!.Need<SpriteRenderer>().Sprite = ThingKit.Sprite("burnt-one", Art);
        return theatre;
    }
}
