/*
 * Composes one crowded stage to look at. Build adds a camera that travels to and fro, then scenery
 * and ground, and lets Props, Figures, Effects and Hud put their share on top. Props reads its
 * pieces from the tables, whose heights use the same Floor and Terrace as the ground outline.
 * ToAndFro supplies the motion of both camera and floating pieces, and a TheatreShow links the
 * panel's controls with its button.
 */
namespace Duskfable.Content;

/// <summary>Everything on one stage at once: ground, layers, light and weather, all figures, effects, and a screen over it.</summary>
public static class TheatreScene
{
    public const string Name = "theatre";

    /// <summary>
    /// Floor and Terrace are the two levels of the ground outline. Changing one moves the ground
    /// and what stands on it, but not the floating pieces, planks and fliers, whose heights are
    /// plain numbers.
    /// </summary>
    private const float Floor = 2.6f;
    private const float Terrace = 5;
    private const float Height = 17;

    /// <summary>From left to right: a walk, a pit with spikes, a step up to the gate, a slope down.</summary>
    private static readonly Vector2[] Ground =
    [
        new(-4, -2), new(-4, Floor), new(7.5f, Floor), new(7.5f, Floor - 1), new(10.5f, Floor - 1), new(10.5f, Floor), new(19, Floor),
        new(19, Terrace), new(26, Terrace), new(30, Floor), new(68, Floor), new(68, -2),
    ];

    /// <summary>
    /// Each piece takes the height of the ground at its x: the spikes lie at Floor - 1 because the
    /// pit runs from 7.5 to 10.5, and the gate stands on the terrace between 19 and 26.
    /// </summary>
    private static readonly (string Piece, float X, float Y)[] Standing =
    [
        ("checkpoint-lit", 1.6f, Floor), ("grass-1", 3, Floor), ("jar", 5, Floor), ("jar", 6, Floor),
        ("spikes", 7.5f, Floor - 1), ("spikes-2", 8.5f, Floor - 1), ("spikes", 9.5f, Floor - 1),
        ("jar", 11.6f, Floor), ("grass-2", 14, Floor), ("lantern", 16.6f, Floor),
        ("gate", 22, Terrace), ("lantern", 25.4f, Terrace), ("checkpoint", 33, Floor), ("grass-3", 36, Floor),
        ("lantern", 44, Floor),
    ];

    private static readonly (string Piece, float X, float Y)[] Floating =
    [
        ("scroll", 4, 7), ("coin", 7.6f, 4.6f), ("coin", 8.5f, 5.2f), ("coin", 9.5f, 5.2f), ("coin", 10.4f, 4.6f),
        ("gem", 14, 8), ("key", 18, 4.4f),
    ];

    /// <summary>
    /// Hud makes one item per name, so a new name needs a picture under "icons/".
    /// </summary>
    private static readonly string[] Icons = ["sword", "shuriken", "heart", "shield", "fire", "ice", "poison", "lightning", "crit"];

    public static void Build()
    {
        // The camera starts at x = 15.2 and is moved by 30, so it turns back at 45.2.
        var view = Scene.Add(new Entity("Camera") { Transform = { Position = new Vector3(15.2f, 8.5f, -10) } });
        view.With(new Camera(), new CameraRig(), ToAndFro(30, 0, 24));
        Engine.Maps.Stage.PlaceScenery(Themes.Bamboo);
        // The ground is given as a collection of outlines; here it holds a single one, spread into
        // a new collection from the table.
        Engine.Maps.Stage.PlaceGround([[.. Ground]], Themes.Bamboo, new Bounds(new(-4, -2), new(68, Height)));
        Props();
        Figures();
        Effects();
        Scene.Add(Hud());
    }

    private static void Props()
    {
        foreach (var (piece, x, y) in Standing)
        {
            Scene.Add(Scenery.Piece(piece, x, y, 5));
            // The glow is a piece of its own, placed relative to the lantern: one at (16.6, 2.6)
            // has its glow at (15.8, 5.3).
            if (piece == "lantern")
                Scene.Add(Scenery.Piece("lantern-glow", x - 0.8f, y + 2.7f, 7));
        }
        foreach (var (piece, x, y) in Floating)
            Scene.Add(Scenery.Piece(piece, x, y, 0).With(ToAndFro(0, 0.25f, 1.1f)));
        // The planks lie 1.65 below the scroll at (4, 7) and the gem at (14, 8); move them
        // together.
        Plank(4, 5.35f, 4);
        Plank(13.9f, 6.35f, 3);
    }

    /// <summary>
    /// The offset is relative to wherever the entity stands, which is why one helper suits the
    /// camera and all floating pieces. It starts by itself and repeats without end.
    /// </summary>
    private static Tween ToAndFro(float x, float y, float seconds) => new()
    {
        kind = TweenKind.MoveBy, points = [new Vector3(x, y, 0)], duration = seconds, ease = Ease.InOut,
        loop = true, backAndForth = true, playOnStart = true,
    };

    private static void Plank(float x, float y, int length)
    {
        var plank = Prefabs.Build("plank")!;
        plank.Transform.Position = new Vector3(x, y, 0);
        plank.Need<PictureRow>().Size = new Vector2(length, 0.5f);
        Scene.Add(plank);
    }

    /// <summary>
    /// The hero keeps the direction he is placed in, while the others go through Foe and are turned
    /// round. Heights follow the outline as in the tables; the bat at (28, 8) hangs over the middle
    /// of the slope, where the ground is at 3.8.
    /// </summary>
    private static void Figures()
    {
        ClipParade.Place("hero", 3.4f, Floor,
            "idle", "run", "jump", "rise", "flip", "fall", "land", "slash", "rising", "lunge", "backhand");
        Foe("soldier", 12.8f, Floor, ClipParade.Fights);
        Foe("archer", 14.6f, Floor, ClipParade.Fights);
        Foe("skeleton", 31, Floor, ClipParade.Fights);
        Foe("hound", 34.6f, Floor, "idle", "walk", "run", "attack", "attack2", "hurt", "death");
        Foe("spider", 38, Floor, "idle", "walk", "run", "attack", "jump", "fall", "land", "death");
        Foe("brute", 41.4f, Floor, ClipParade.Fights);
        Foe("boss", 50, Floor, "idle", "walk", "attack", "idle", "attack2", "hurt");
        Foe("bat", 28, 8, "idle", "glide", "attack", "attack2", "hurt", "rest", "drop");
    }

    /// <summary>
    /// The figure is turned after it has been placed, through the entity that ClipParade returns.
    /// </summary>
    private static void Foe(string figure, float x, float y, params string[] clips) =>
        ClipParade.Place(figure, x, y, clips).Transform.Angles = new Vector3(0, 180, 0);

    private static void Effects()
    {
        // The fountains stand six apart, from x = 5 to 47. Their intervals grow from 1.3 to 2.7
        // seconds, so they do not keep going off together.
        string[] names = ["hit", "slash", "sparks", "dust", "explosion", "pickup", "ink", "porcelain"];
        for (int i = 0; i < names.Length; i++)
            Scene.Add(ThingKit.Place("Fountain", 5 + i * 6, 7.6f).With(new Fountain { effect = names[i], seconds = 1.3f + 0.2f * i }));
    }

    /// <summary>One panel with pieces of every kind.</summary>
    private static Entity Hud()
    {
        // The controls are built ahead of the panel because TheatreShow needs their components;
        // the same entities are then laid out in the sheet below.
        var health = Kit.Bar("health", "health", 380);
        var gold = Kit.Chip("gold", "gold", 1284, 220);
        var dash = Kit.Control("dash", "dash", 104);
        var volume = Kit.Slider("volume", 380);
        var show = new TheatreShow
        {
            health = health.Need<PaperBar>(), gold = gold.Need<RollingNumber>(),
            dash = dash.Need<RoundControl>(), volume = volume.Need<Slider>(),
        };
        var words = Kit.Words("Nine players of <color=#FFC861>paper</color>, one moon on a thread.", Palette.Mist).Sized(390, 80);
        // Rarities repeat after six: the nine icons get 0 to 5 and then 0 to 2, numbered 1 to 9.
        var things = new Entity[Icons.Length];
        for (int i = 0; i < things.Length; i++)
            things[i] = Kit.Item((ITEM_RARITY)(i % 6), $"icons/{Icons[i]}", i + 1, 96);
        // Every row has its own offset, so a change in size has to be carried on by hand: the
        // scroll starts at 350 and is 250 high, ending 22 above the words at 622. The show that
        // the button calls is the same object that is attached to the screen at the end.
        return Kit.Screen("Panel", ScreenLayer.Hud, Kit.Panel("sheet", 480, 880).At(Spot.Right, 48).Holding(
            Kit.Heading("Tonight's play").At(Spot.TopLeft, 44, 36),
            health.At(Spot.Top, 0, 112),
            gold.At(Spot.TopLeft, 44, 176), dash.At(Spot.TopRight, 44, 160),
            volume.At(Spot.Top, 0, 286),
            Kit.Scroll("things", 390, 250, Kit.Grid(3, 96, 24, things)).At(Spot.Top, 0, 350),
            words.At(Spot.Top, 0, 622),
            Kit.Button("Again", "Once more", Accent.Ember, 390).OnClick(show, nameof(TheatreShow.Again)).At(Spot.Bottom, 0, 44))).With(show);
    }
}
