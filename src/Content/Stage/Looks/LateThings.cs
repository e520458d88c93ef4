namespace Duskfable.Content;

/// <summary>What moves by itself in the small hours: a hill that looks up, a wardrobe for a lift, a coffin on its way, coats that applaud, and a fire on two legs.</summary>
internal static class LateThings
{
    /// <summary>How long a coat claps, and how long each clap takes.</summary>
    private const float Applause = 9, Clap = 0.45f;

    private static readonly Vector2 Shut = new(1, 0.06f);

    private static readonly AnimatorController
        Eyes = new AnimatorController("eyes")
        {
            Clips =
            [
                new Clip("blink", 5, ClipTrack.Resize("eyes",
                    new(0, Vector2.One), new(3.4f, Vector2.One), new(3.5f, Shut), new(3.65f, Vector2.One), new(3.85f, Vector2.One), new(3.95f, Shut),
                    new(4.1f, Vector2.One))) { Loop = true },
            ],
        }.Loop("blink"),
        Sleeves = new AnimatorController("sleeves") { Clips = [new Clip("hang", 1, Hang("left"), Hang("right")), Claps()] }.Final("Action", "clap").Loop("hang");

    public static void Register()
    {
        Prefabs.Register("frost/waking-hill", () => SnowThings.Picture("waking-hill", order: WorldOrder.Behind).With(new Animator(Eyes))
            .Holding(SnowThings.Picture("hill-eyes", 0, 2.8f, WorldOrder.Behind).Named("eyes")));
        Prefabs.Register("frost/broken-altar", () => SnowThings.Picture("broken-altar", order: WorldOrder.Behind));
        Prefabs.Register("frost/wardrobe", Wardrobe);
        Prefabs.Register("frost/boards", () => SnowThings.Picture("boards", order: WorldOrder.Things));
        Prefabs.Register("frost/loose-boards", () => SnowThings.Dressed("platforms/sliding-ground", ("sliding-ground", "loose-boards")));
        Prefabs.Register("frost/coffin", Coffin);
        Prefabs.Register("frost/coat", Coat);
        Prefabs.Register("frost/curtain", () => SnowThings.Picture("curtain", order: WorldOrder.Things).Blocking(1, 14)
            .Holding(ThingKit.Rope(-1.2f, 14), ThingKit.Rope(1.2f, 14)));
        Prefabs.Register("enemies/brazier-samurai", BringsWarmth);
    }

    /// <summary>Goes up and down on its rope. A board in its middle keeps off whatever is shot at the other half.</summary>
    private static Entity Wardrobe()
    {
        var board = ThingKit.Place("board").With(new BoxCollider { Size = new Vector2(0.3f, 3), Offset = new Vector2(0, 1.5f), Trigger = true });
        board.Layer = GameLayers.Check;
        var lift = SnowThings.Shuttle("wardrobe", 4);
        lift.Find("wardrobe")!.Need<SpriteRenderer>().Order = WorldOrder.Behind + 2;
        return lift.Holding(board, ThingKit.Thread(0, 4.6f));
    }

    /// <summary>Four carry it over their heads to its end, once, when something sends it "DiChuyen". Nothing falls on whoever walks below.</summary>
    private static Entity Coffin()
    {
        const float thickness = 0.6f;
        const float height = 3;
        var end = ThingKit.Place("end", 50);
        var coffin = new Entity("coffin") { Layer = GameLayers.Platform }
            .With(new BoxCollider { Size = new Vector2(5, thickness), Offset = new Vector2(0, height - thickness / 2) }, new Body { Kind = BodyKind.Kinematic })
            .With(new CuaDapDiChuyen { MovePosition = end.Transform, speed = 2.5f }).Holding(SnowThings.Picture("coffin-high", 0, height, WorldOrder.Behind + 4), end);
        foreach (var x in (ReadOnlySpan<float>)[-3.3f, -2.4f, 2.4f, 3.3f])
            coffin.Holding(ThingKit.Place("bearer", x).With(new Onlooker { figure = "mandarin", does = "walk" }));
        return coffin;
    }

    /// <summary>A samurai with a fire on his back: it is warm wherever he is, and he takes his time.</summary>
    private static Entity BringsWarmth()
    {
        var samurai = SnowThings.Carrying("samurai", "torso", "load-brazier");
        samurai.Need<Enemy_Samurai>().healthBase = 240;
        return samurai.Holding(ThingKit.Harm(GameTags.HoiAm, new BoxCollider { Size = new Vector2(10, 5) }).Named("warmth"));
    }

    // ---- coats that applaud ----

    /// <summary>An empty coat in its seat: it claps, over its collar, when somebody passes.</summary>
    private static Entity Coat()
    {
        var coat = SnowThings.Picture("coat", order: WorldOrder.Things).With(new Animator(Sleeves), new Noises());
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            coat.Holding(SnowThings.Picture("sleeve", side * 0.42f, 1.26f, WorldOrder.Things + 1).Named(side < 0 ? "left" : "right"));
        return coat.Holding(PropKit.Trigger(coat, x: 0));
    }

    private static ClipTrack Hang(string sleeve) => ClipTrack.Turn(sleeve, new ClipKey<float>(0, Down(sleeve)));

    private static float Down(string sleeve) => sleeve == "left" ? -100 : -80;

    private static Clip Claps()
    {
        ClipTrack Swings(string sleeve, float apart, float together)
        {
            var keys = new List<ClipKey<float>> { new(0, Down(sleeve)) };
            for (var time = Clap; time < Applause; time += Clap)
            {
                keys.Add(new(time - Clap / 2, apart, Ease.Out));
                keys.Add(new(time, together, Ease.In));
            }
            keys.Add(new(Applause, Down(sleeve), Ease.InOut));
            return ClipTrack.Turn(sleeve, [.. keys]);
        }

        return new Clip("clap", Applause, Swings("left", 125, 58), Swings("right", 55, 122))
        {
            Events = [.. Enumerable.Range(1, (int)(Applause / Clap) - 1).Select(clap => new ClipEvent(clap * Clap, nameof(Noises.Make), "brush"))],
        };
    }
}
