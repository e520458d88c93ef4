namespace Duskfable.Content;

/// <summary>The Sky Terraces above the clouds: the third chapter.</summary>
public static partial class Themes
{
    /// <summary>Chaff and feathers at dawn.</summary>
    public static readonly StageTheme SkyDawn = new()
    {
        Art = "sky", Depth = new(175, 175, 185), Haze = new(0xFA, 0xF4, 0xE2, 90), Weather = () => Chaff(26, new(-2.6f, -0.25f)),
    };

    /// <summary>Rain that falls up.</summary>
    public static readonly StageTheme SkyMorning = SkyDawn with { Backdrop = "sky-morning", Weather = RisingRain };

    /// <summary>Below the thunder drums, in the rain.</summary>
    public static readonly StageTheme SkyThunder = SkyMorning with { Behind = Arena };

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
