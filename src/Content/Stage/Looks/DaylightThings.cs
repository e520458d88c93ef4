namespace Duskfable.Content;

/// <summary>
/// What only the road over the clouds has: things that behave as those of the first chapter, and are made of fields, letters and paper; and the
/// views of its last fights.
/// </summary>
internal static class DaylightThings
{
    private const string Art = "daylight";
    private const string Road = "daylight-road";

    /// <summary>The beat of the hammers, in seconds.</summary>
    private const float Beat = 2.6f;
    private const float MalletAngle = 32;
    private const float FieldWidth = 4;

    /// <summary>The views of last fights by their names, and the folders that hold them.</summary>
    private static readonly (string Name, string Place)[] Views =
    [
        ("dance-floor", "parasols"), ("rice-terrace", "great-chair"), ("festival-square", "pillows"), ("summit", "clear-sky"),
        ("roof-ridge", "highest-roof"),
    ];

    /// <summary>Those who had the order, as they sit and look up.</summary>
    private static readonly (string Figure, string Clip)[] Audience =
    [
        ("whirligig", "after"), ("toad-uncle", "idle"), ("drum-ogre", "idle"), ("paper-tailor", "idle"), ("cloud-splitter", "after"),
    ];

    private static readonly Clip Drums = new("drum", Beat,
        ClipTrack.Turn("mallet",
            new(0, 0), new(0.9f, MalletAngle, Ease.Out), new(1.1f, 0, Ease.InCubic), new(1.3f, MalletAngle / 4, Ease.Out), new(Beat, 0, Ease.InOut)))
    {
        Loop = true, Events = [new(1.1f, nameof(Noises.Make), "great-drum")],
    };

    /// <summary>Seconds between two strokes of Old Rumble, and until the first of them.</summary>
    private const float HisPause = 4, HisStroke = 1.2f;

    private static readonly Clip Jumps = new("jump", HisPause,
        ClipTrack.Move("skin",
            new(0, Vector2.Zero), new(HisStroke, Vector2.Zero), new(HisStroke + 0.1f, new Vector2(0, 0.7f), Ease.Out), new(HisStroke + 0.35f, Vector2.Zero, Ease.In)),
        ClipTrack.Active("wind", new(0, false), new(HisStroke, true), new(HisStroke + 1.1f, false)))
    {
        Loop = true,
    };

    private static readonly Clip Rumbles = new("rumble", HisPause) { Loop = true, Events = [new(HisStroke, nameof(Noises.Make), "great-drum")] };

    /// <summary>Along the road, up on the rising air and away: the way that whoever follows her has to take.</summary>
    private static readonly Clip RidesOn = new("ride on", 4,
        ClipTrack.Move("bride", new(0, Vector2.Zero), new(1.6f, new Vector2(18, 0), Ease.In), new(2.4f, new Vector2(23, 8.5f)), new(4, new Vector2(46, 9))),
        ClipTrack.Turn("bride", [.. Enumerable.Range(0, 20).Select(leap => new ClipKey<float>(leap * 0.2f, leap % 2 == 0 ? -3 : 5, Ease.InOut))]),
        ClipTrack.Active("bride", new(0, true), new(4, false)))
    {
        Events = [new(0, nameof(Noises.Make), "horse-neigh"), .. Enumerable.Range(1, 8).Select(leap => new ClipEvent(leap * 0.2f, nameof(Noises.Make), "hoof"))],
    };

    /// <summary>Reports that nobody has read, and the wind.</summary>
    private static readonly ParticleLook Forms = ParticleLooks.Scraps with
    {
        Tints = [StageColours.Cream, Color.White], Size = (0.5f, 0.8f), Life = (6, 9), Speed = (2, 5), Direction = 0, Spread = 40, Gravity = 0.2f, Drag = 0,
        Spin = (-60, 60), Area = new Vector2(46, 9),
    };

    /// <summary>Its bars vanish into the lintel, since somebody's floor lies right over it.</summary>
    private static readonly Vector2 CalledUp = new(0, 2.8f), RolledUp = new(1, 0.1f);

    /// <summary>A number is called every nine seconds, and its grille lifts for two.</summary>
    private static readonly Clip Calls = new("call", 9,
        ClipTrack.Move("bars", new(0, Vector2.Zero), new(0.4f, CalledUp, Ease.InOut), new(2.4f, CalledUp), new(2.7f, Vector2.Zero, Ease.InCubic)),
        ClipTrack.Resize("bars", new(0, Vector2.One), new(0.4f, RolledUp, Ease.InOut), new(2.4f, RolledUp), new(2.7f, Vector2.One, Ease.InCubic)),
        ClipTrack.Solid("barrier", new(0, true), new(0.3f, false), new(2.6f, true)),
        ClipTrack.Active("glow", new(0, true), new(2.6f, false)))
    {
        Loop = true, Events = [new(0, nameof(Noises.Make), "bell"), new(2.7f, nameof(Noises.Make), "gate-stop")],
    };

    public static void Register()
    {
        foreach (var (name, place) in Views)
            Prefabs.Register($"views/{name}", () => FightView.Build(place));
        Prefabs.Register("views/cutting-table", () => FightView.Build("scissors", isRoom: true));

        // To stand on
        Add("field", () => Dressed("platforms/sliding-ground", ("sliding-ground", "field")));
        Add("let-field", () => new Entity("let field").With(new LetField()));
        Add("tiles", () => Dressed("platforms/sliding-ground", ("sliding-ground", "tiles")));
        Add("eave", Eave);
        Add("cart", Cart);
        Add("table", () => Solid("table", 4.1f, 1.5f));
        Add("quiet-cloud", () => Solid("quiet-cloud", 2.9f, 0).Holding(ThingKit.Thread(-1, 0), ThingKit.Thread(1, 0)));
        Add("drum", SteppedOn);
        Add("umbrella", Umbrella);
        Add("drum-mended", () => Picture("drum-mended"));
        Add("drum-hauled", HauledDrum);
        Add("his-beat", HisBeat);
        Add("paper-floor", () => Dressed("platforms/mat", ("mat", "paper-floor")));

        // To get through
        Add("drawn-blind", () => Blind("drawn-blind"));
        Add("paper-moon", () => Blind("paper-moon"));
        Add("drawn-window", () => Tunnels.Boards("drawn-window", Art));
        Add("drawer", () => Tunnels.Boards("drawer", Art));
        Add("called-door", CalledDoor);
        Add("parcel", Parcel);
        Add("hut", () => Dressed("scripts/hut", ("hut-back", "hut-back"), ("front", "hut"), ("hut-roof", "hut-roof")));
        Add("post-kite", () => Dressed("hooks/kite", ("kite", "post-kite")));

        // To beware of
        Add("ray", Ray);
        Add("cloud", Cloud);
        Add("riding-cloud", RidingCloud);
        Add("scissors", () => Runner("scissors"));
        Add("doll", () => Runner("doll"));
        Add("stamp", () => Dressed("traps/hammer", ("ram", "stamp")));
        Add("pins", () => new Entity("pins").With(new PinBed()));

        // To look at
        Add("forms", () => new Entity("forms").With(ThingKit.Stream(Forms, 5, WorldOrder.Behind, warm: true)));
        Add("groove", () => Picture("groove", order: WorldOrder.Scenery));
        Add("sheet", Sheet);
        Add("doll-box", () => Picture("doll-box", order: WorldOrder.Behind));
        Add("paper-soldier", () => Picture("paper-soldier", order: WorldOrder.Enemies));
        Add("paper-soldier-folded", () => Picture("paper-soldier-folded", order: WorldOrder.Enemies));
        Add("beat-drum", () => ThingKit.Picture("beat-drum", order: WorldOrder.Behind - 2, folder: Road).Holding(Mallet()));
        Add("mallet", Mallet);
        Add("those-who-had-the-order", ThoseWhoHadTheOrder);
        Add("bride-rides-on", () => new Entity("bride rides on").With(new Animator { Clips = [RidesOn], DefaultClip = RidesOn.Name }, new Noises())
            .Holding(Townsfolk.Figure("bride-rides").Named("bride")));
    }

    private static void Add(string name, Func<Entity> build) => Prefabs.Register($"{Art}/{name}", build);

    private static Entity Picture(string name, int order = WorldOrder.Middle) => ThingKit.Picture(name, order: order, folder: Art);

    private static Entity Dressed(string prefab, params ReadOnlySpan<(string Part, string Picture)> parts) => ThingKit.Dressed(prefab, Art, parts);

    private static Entity Blind(string picture)
    {
        var blind = Prefabs.Build("platforms/blind")!;
        blind.Need<SpriteRenderer>().Sprite = ThingKit.Sprite(picture, Art);
        return blind;
    }

    /// <summary>Of several, each can be called with a "delay" of its own.</summary>
    private static Entity CalledDoor() => ThingKit.DoorPicture("doorway")
        .With(new Animator { Clips = [Calls], DefaultClip = Calls.Name }, new DelayAnimationPlay { delay = 0 }, new Noises())
        .Holding(
            ThingKit.DoorPicture("bars", WorldOrder.Behind + 1), ThingKit.Barrier(1.2f, 3.1f),
            ThingKit.Picture("pickup-glow", 0, 3.6f, WorldOrder.Behind, "stage").Named("glow").Hidden());

    /// <summary>On a washing line: it stops arrows and hides whoever hangs beside it, and nobody bumps into it.</summary>
    private static Entity Sheet()
    {
        var sheet = Picture("sheet");
        sheet.Layer = GameLayers.Check;
        return sheet.With(new BoxCollider { Size = new Vector2(1.7f, 2.7f), Offset = new Vector2(0, -1.35f), Trigger = true });
    }

    /// <summary>A weight as high as the hero: whoever walks behind it isn't seen.</summary>
    private static Entity Parcel()
    {
        var parcel = Prefabs.Build("doors/block")!;
        parcel.Need<BoxCollider>().Size = new Vector2(2.06f, 2.2f);
        var picture = parcel.GetDown<SpriteRenderer>()!;
        picture.Sprite = ThingKit.Sprite("parcel", Art);
        picture.Transform.LocalPosition = Vector3.Zero;
        return parcel;
    }

    private static Entity Solid(string picture, float width, float top) => ThingKit.ToStandOn(picture, Art, new Vector2(width, 0.3f), top);

    /// <summary>The light fills it, and it rises, with whoever steps in.</summary>
    private static Entity Umbrella()
    {
        var end = ThingKit.Place("end", 0, 6);
        return Solid("umbrella", 2.8f, 0).With(new MovingPlatform { MovePosition = end.Transform }).Holding(end);
    }

    private static Entity Eave() => Solid("eave", FieldWidth, 0).Holding(ThingKit.Rope(-1.5f, 0), ThingKit.Rope(1.7f, 0));

    /// <summary>The wedding goes to its end once, when something sends it "DiChuyen", and stands there.</summary>
    private static Entity Cart()
    {
        const float width = 8;
        const float pace = 4;
        var end = ThingKit.Place("end", 60);
        return Solid("cart", width, 0).Holding(end, Aboard("people/wedding-horn", -2.6f), Aboard("people/groom", 0.4f), Aboard("people/wedding-guest", 2.4f))
            .With(new CuaDapDiChuyen { MovePosition = end.Transform, speed = pace }, new SlideNoise { begins = "debris", ends = "" });
    }

    private static Entity Aboard(string person, float x)
    {
        var rider = Prefabs.Build(person)!;
        rider.Transform.LocalPosition = new Vector3(x, 0, 0);
        return rider;
    }

    /// <summary>
    /// Lies in the street with its skin up. Each time Old Rumble strikes behind the houses it jumps, and whoever stands on it flies: all of them
    /// together, for they have begun together.
    /// </summary>
    private static Entity SteppedOn()
    {
        const float height = 6.5f;
        const float skin = 0.6f;
        var wind = Prefabs.Build("wind/updraft")!.Named("wind").Hidden();
        wind.Need<Updraft>().Size = new Vector2(2.6f, height);
        wind.Transform.LocalPosition = new Vector3(0, skin + height / 2, 0);
        return new Entity("drum").With(new Animator { Clips = [Jumps], DefaultClip = Jumps.Name }).Holding(Picture("drum").Named("skin"), wind);
    }

    /// <summary>He himself is only heard.</summary>
    private static Entity HisBeat() => new Entity("his beat").With(new Animator { Clips = [Rumbles], DefaultClip = Rumbles.Name }, new Noises());

    /// <summary>One to ride on.</summary>
    private static Entity HauledDrum() => new Entity("hauled drum") { Layer = GameLayers.Platform }
        .With(new BoxCollider { Size = new Vector2(2.8f, 0.3f), Offset = new Vector2(0, 0.6f) }, new Hauled(), new SlideNoise())
        .Holding(Picture("drum"), ThingKit.Rope(-1.2f, 0.4f), ThingKit.Rope(1.2f, 0.4f));

    /// <summary>Runs to and fro as a saw does, and looks where it goes.</summary>
    private static Entity Runner(string picture)
    {
        var end = ThingKit.Place("end", 6);
        var figure = Picture(picture, order: WorldOrder.Behind);
        var sound = ThingKit.Sound("wall-slide", 0.4f);
        sound.Loop = true;
        return new Entity(picture) { Tag = GameTags.Trap, Layer = GameLayers.Trap }
            .With(new CircleCollider { Radius = 0.65f, Trigger = true }, sound)
            .With(new Trap3 { trap3AudioSource = sound }, new Runner { MovePosition = end.Transform, figure = figure.Transform })
            .Holding(figure, end);
    }

    /// <summary>Light that rises as far as the first board, stone or roof; turned, it falls. As wide as it looks.</summary>
    private static Entity Ray()
    {
        const float half = 0.3f;
        var ray = Prefabs.Build("traps/beam")!;
        var beam = ray.Need<SetSet>();
        var (root, tip) = (beam.coll.Entity, beam.tip.Entity);
        ray.Find("rod")!.Need<SpriteRenderer>().Sprite = ThingKit.Sprite("slit", Art);

        var light = beam.TiaSet;
        var column = light.Need<LineRenderer>();
        column.Mode = LineMode.Plain;
        column.Width = 2 * half;
        column.Colour = new Color(0xFF, 0x9A, 0x7A, 150);
        column.Order = WorldOrder.Behind;
        // Without it, whoever can't tell red from green takes it for a post.
        light.Holding(new Entity("core").With(new LineRenderer
        {
            From = column.From, To = column.To, Width = half, Colour = StageColours.Cream, Order = WorldOrder.Behind + 1,
        }));
        foreach (var side in (ReadOnlySpan<float>)[-half, half])
        {
            var (from, to) = (ThingKit.Place("edge", side), ThingKit.Place("edge", side));
            root.Holding(from);
            tip.Holding(to);
            light.Holding(new Entity("edge").With(new LineRenderer
            {
                From = from.Transform, To = to.Transform, Width = 0.07f, Colour = new Color(0xE8, 0x43, 0x3A), Order = WorldOrder.Behind + 1,
            }));
        }
        return ray;
    }

    /// <summary>A thunder cloud whose bolt is seen to end where it does: at the first roof, or at a head.</summary>
    private static Entity Cloud()
    {
        var cloud = Prefabs.Build("traps/cloud")!;
        var ends = new BoltEnd { from = cloud.Find("start")!.Transform, to = cloud.Find("ground")!.Transform };
        return cloud.Holding(new Entity("end").With(ends));
    }

    /// <summary>The same cloud, which goes along under whatever carries people over it.</summary>
    private static Entity RidingCloud()
    {
        const float below = 7.8f;
        var cloud = Cloud();
        cloud.Transform.LocalPosition = new Vector3(0, -below, 0);
        return new Entity("riding cloud").With(new FollowTarget()).Holding(cloud);
    }

    /// <summary>
    /// Strikes a drum behind the road once in each beat: heard from afar, and hurts nobody. A drum of "daylight-road" falls silent when its mallet
    /// is taken away.
    /// </summary>
    private static Entity Mallet() => new Entity("drummer").With(new Animator { Clips = [Drums], DefaultClip = Drums.Name }, new Noises { reach = 32 })
        .Holding(ThingKit.Picture("mallet", 3.9f, 2.7f, WorldOrder.Behind - 1, Road));

    private static Entity ThoseWhoHadTheOrder()
    {
        const float apart = 3.4f;
        const float size = 0.42f;
        var row = new Entity("audience");
        for (var i = 0; i < Audience.Length; i++)
        {
            var (figure, clip) = Audience[i];
            var one = ThingKit.Place(figure, (i - Audience.Length / 2) * apart)
                .With(new Puppet(figure) { Order = WorldOrder.Behind - 1 }, new Animator { DefaultClip = clip });
            one.Transform.Scale = new Vector3(size, size, 1);
            row.Holding(one);
        }
        return row;
    }
}
