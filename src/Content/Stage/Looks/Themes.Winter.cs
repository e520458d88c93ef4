namespace Duskfable.Content;

/// <summary>The road through the snow, from ten at night to four in the morning: a view for each of its stages, in their order.</summary>
public static partial class Themes
{
    /// <summary>A white road, and a fire at each of its bends.</summary>
    public static readonly StageTheme FirstFires = Winter("fires", new(0xD8, 0xBE, 0xDC, 30), 60, new(-0.9f, -1)) with { Late = new(0xB0, 0xB4, 0xE0) };

    /// <summary>A hill of graves with a lamp on each.</summary>
    public static readonly StageTheme LateWatch = Winter("graves", new(0xAE, 0xD0, 0xCA, 30), 44, new(-1.6f, -1.3f)) with { Late = new(0xC0, 0xC4, 0xEC) };

    /// <summary>A street at midnight, over which one lantern hangs in halves.</summary>
    public static readonly StageTheme NewYear = Winter("halves", new(0xEC, 0xB8, 0xBC, 30), 40, new(-0.5f, -0.8f));

    /// <summary>Eleven rooms round a hot spring.</summary>
    public static readonly StageTheme HotSpring = Hearth("indoors", "bath", StageColours.Halo);

    /// <summary>A road like a ribbon: down, and up again.</summary>
    public static readonly StageTheme PostRoad = Winter("ribbon", new(0xB4, 0xDC, 0xEC, 30), 90, new(-4.4f, -2.2f)) with { Late = new(0xC8, 0xB8, 0xE8) };

    /// <summary>A house that grew storey on storey, under a tree full of roots and herbs.</summary>
    public static readonly StageTheme HerbStall = Winter("herbs", new(0xC6, 0xDE, 0xA8, 30), 30, new(-0.6f, -0.7f));

    /// <summary>Between the ice of a lake and its water: a room with a blue ceiling, and somebody's kitchen.</summary>
    public static readonly StageTheme FrozenLake = Winter("lake", new(0xA8, 0xE0, 0xE8, 30), 36, new(-1, -0.8f)) with { Late = new(0xC0, 0xBC, 0xE8) };

    /// <summary>The mountain is a stair, with a lamp at every hundredth step.</summary>
    public static readonly StageTheme NineHundredSteps = Winter("stair", new(0xDC, 0xD8, 0xEC, 30), 26, new(-0.7f, -0.8f)) with { Late = new(0xBC, 0xC0, 0xE8) };

    /// <summary>A shrine with its shutters down, and its bell before the moon.</summary>
    public static readonly StageTheme ClosedShrine = Winter("closed", new(0xEA, 0xC8, 0xA0, 30), 30, new(-0.6f, -0.8f));

    /// <summary>A hall in which somebody of stone asks for quiet.</summary>
    public static readonly StageTheme HushedHall = Hearth("indoors-dark", "hush", Moonlight);

    /// <summary>A hill that lies on its back and sleeps, with a house on its forehead.</summary>
    public static readonly StageTheme SleepingHill = Winter("tenant", new(0xEC, 0xD0, 0xC8, 30), 40, new(-0.8f, -0.9f));

    /// <summary>Spears and banners as they stood, and a fire in a general's helmet.</summary>
    public static readonly StageTheme OldBattlefield = Winter("uncollected", new(0xE0, 0xD4, 0xAC, 30), 110, new(-3.4f, -2)) with { Late = new(0xF0, 0xD8, 0xE4) };

    /// <summary>Forty chairs in the snow, which face a hill.</summary>
    public static readonly StageTheme LateFuneral = Winter("chairs", new(0xE4, 0xE8, 0xF0, 84), 70, new(-0.3f, -1.1f));

    /// <summary>Three tiers of boxes, a coat on each seat, and a great lamp.</summary>
    public static readonly StageTheme EmptyRows = Hearth("indoors", "rows", new(0xF4, 0xB8, 0xB0)) with { Haze = new(0xF4, 0xC4, 0xB8, 72) };

    /// <summary>A corridor with a coat here and there, and light behind its last door.</summary>
    public static readonly StageTheme WayOut = Hearth("indoors-dark", "out", new(0xD8, 0xE8, 0xB8));

    private static StageTheme Winter(string place, Color haze, int flakes, Vector2 wind) =>
        new() { Art = "snow", Backdrop = place, Rooms = "indoors-dark", Haze = haze, Weather = () => Snow(flakes, wind) };

    /// <summary>A place under a roof, whose sheets are all its own.</summary>
    private static StageTheme Hearth(string art, string place, Color light) =>
        new() { Art = art, Backdrop = place, Haze = new(light, 30), Weather = () => Dust(light) };

    private static Drift Snow(int count, Vector2 wind) => new()
    {
        Shapes = ["effects/flake-round", "effects/flake-round", "effects/flake-round", "effects/flake"],
        Tints = [Color.White, new(0xDD, 0xE6, 0xF5)],
        Count = count, Size = (0.07f, 0.24f), Wind = wind, Sway = 0.7f, Tumble = 0,
    };
}
