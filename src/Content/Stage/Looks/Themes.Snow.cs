namespace Duskfable.Content;

/// <summary>The pilgrims' stairs to the snow shrine: the second chapter.</summary>
public static partial class Themes
{
    private static readonly Color Frost = new(0xD4, 0xDC, 0xF0, 96);

    /// <summary>The snowfield on a clear winter evening.</summary>
    public static readonly StageTheme Snowfield = new() { Art = "snow", Weather = () => Snow(36, new(-0.7f, -0.8f)), Haze = Frost };

    /// <summary>The court of the great bell.</summary>
    public static readonly StageTheme SnowArena = Snowfield with { Behind = Arena };

    private static Drift Snow(int count, Vector2 wind) => new()
    {
        Shapes = ["effects/flake-round", "effects/flake-round", "effects/flake-round", "effects/flake"],
        Tints = [Color.White, new(0xDD, 0xE6, 0xF5)],
        Count = count, Size = (0.07f, 0.24f), Wind = wind, Sway = 0.7f, Tumble = 0,
    };
}
