namespace Duskfable.Content;

/// <summary>The road over the clouds, from dawn to noon: a view for each of its stages, in their order.</summary>
public static partial class Themes
{
    /// <summary>A wedding rides along a cloud, before the first sun.</summary>
    public static readonly StageTheme AboveClouds = Daylight("sky-rose", "wedding", new(0xF4, 0xD8, 0xDC, 34), Blossom);

    /// <summary>A letter as large as a house flies on a string.</summary>
    public static readonly StageTheme PostKites = Daylight("sky", "kites", new(0xDC, 0xEE, 0xD8, 34), Post);

    /// <summary>Nine kites hold up a dance floor at sunrise.</summary>
    public static readonly StageTheme ParasolDance = Daylight("sky-rose", "parasols", new(0xFF, 0xDC, 0xA8, 34), Blossom);

    /// <summary>It rains light, and from below; umbrellas hang under the fields.</summary>
    public static readonly StageTheme LightRain = Daylight("sky", "light-rain", new(0xD0, 0xEA, 0xB8, 34), RisingRain);

    /// <summary>A wall with a drawer for each kind of weather, and a dial that knows better.</summary>
    public static readonly StageTheme WeatherOffice = Chamber("indoors-grey", "office", new(0xE8, 0xF2, 0xD8));

    /// <summary>Forty chairs on steps of rice, and one large one.</summary>
    public static readonly StageTheme OfficeHours = Daylight("sky", "great-chair", new(0xE8, 0xF0, 0xC0, 34), () => Chaff(24, new(-1.6f, -0.3f)));

    /// <summary>A stair whose steps are drums.</summary>
    public static readonly StageTheme DrumStair = Daylight("sky-clay", "drum-stair", new(0xF6, 0xE2, 0xBC, 34), () => Chaff(30, new(-2.4f, -0.3f)));

    /// <summary>The sun is a clock, and each field has its hour.</summary>
    public static readonly StageTheme LetFields = Daylight("sky-slate", "let-fields", new(0xD8, 0xE6, 0xF2, 34), () => Chaff(26, new(-1.8f, -0.5f)));

    /// <summary>A pillow in each window, and a drum that isn't to wake anybody.</summary>
    public static readonly StageTheme FestivalDrum = Daylight("sky-rose", "pillows", new(0xF8, 0xD4, 0xDC, 34), () => Confetti(30));

    /// <summary>The sheet of paper from which everybody was cut.</summary>
    public static readonly StageTheme TailorsAttic = Chamber("indoors-dark", "attic", new(0xC4, 0xCC, 0xEC));

    /// <summary>Scissors as large as a house hang over a workshop.</summary>
    public static readonly StageTheme CutToSize = Chamber("indoors", "scissors", new(0xC0, 0xE0, 0xC8));

    /// <summary>Clouds on ropes, and lightning on hooks.</summary>
    public static readonly StageTheme ThunderPractice = Daylight("sky-slate", "thunder", new(0xB8, 0xC2, 0xC4, 34), RisingRain);

    /// <summary>A mountain in two halves, and the last cloud, cut with the same stroke.</summary>
    public static readonly StageTheme ClearSky = Daylight("sky-slate", "clear-sky", new(0xE2, 0xF0, 0xF6, 34), () => Chaff(12, new(-1.2f, -0.2f)));

    /// <summary>One sees the whole road from here, as far as a house with its door open.</summary>
    public static readonly StageTheme CockcrowRidge = Daylight("sky", "whole-road", new(0xEC, 0xEC, 0xBC, 34), () => Chaff(28, new(-2.2f, -0.3f)));

    /// <summary>Noon, and the cock on his roof.</summary>
    public static readonly StageTheme HighestRoof = Daylight("sky-clay", "highest-roof", new(0xFC, 0xE0, 0xA0, 34), () => Chaff(34, new(-3.2f, -0.4f)));

    /// <summary>Its earth has the colour of the hour: "sky" itself, rose, clay or slate.</summary>
    private static StageTheme Daylight(string earth, string place, Color haze, Func<Renderer> weather) =>
        new() { Art = earth, Backdrop = place, Depth = new(175, 175, 185), Haze = haze, Weather = weather };

    /// <summary>A room whose sheets are all its own.</summary>
    private static StageTheme Chamber(string art, string place, Color light) =>
        new() { Art = art, Backdrop = place, Haze = new(light, 34), Weather = () => Dust(light) };

    private static Drift Blossom() => new()
    {
        Shapes = ["effects/petal", "sky/feather", "effects/petal"],
        Tints = [new(0xFF, 0xFA, 0xEE), new(0xF6, 0xC0, 0xB8), new(0xFF, 0xE4, 0xB4)],
        Count = 28, Size = (0.1f, 0.24f), Wind = new(-1.8f, -0.4f),
    };

    private static Drift Post() => new()
    {
        Shapes = ["sky/letter", "sky/letter", "sky/feather"],
        Tints = [Color.White, new(0xFF, 0xEC, 0xC0), new(0xF4, 0xC4, 0xA4)],
        Count = 24, Size = (0.12f, 0.3f), Wind = new(-3.6f, -0.2f), Sway = 0.7f,
    };

    private static Drift Chaff(int count, Vector2 wind) => new()
    {
        Shapes = ["sky/chaff", "sky/feather", "sky/chaff", "sky/chaff", "sky/letter"],
        Tints = [new(0xFF, 0xF6, 0xD8), new(0xF6, 0xD5, 0x83), Color.White],
        Count = count, Size = (0.09f, 0.26f), Wind = wind, Sway = 0.5f,
    };

    private static Drift RisingRain() => new()
    {
        Shapes = ["sky/drop"],
        Tints = [new(0xFF, 0xFF, 0xFF, 190), new(0xE4, 0xF6, 0xEE, 170)],
        Count = 70, Size = (0.35f, 0.95f), Wind = new(-1.1f, 9.5f), Sway = 0, Tumble = 0, Rock = 0,
    };
}
