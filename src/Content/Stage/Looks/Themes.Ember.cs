namespace Duskfable.Content;

/// <summary>The Ember Gorge, where old scenery is burnt: the fourth chapter.</summary>
public static partial class Themes
{
    private static readonly Color Smoke = new(0xD8, 0xA2, 0x98, 100);

    /// <summary>The caves before the furnace sun.</summary>
    public static readonly StageTheme EmberCaves = new() { Art = "ember", Weather = () => Sparks(34, 0.9f), Haze = Smoke };

    /// <summary>A boss's arena before the great furnace.</summary>
    public static readonly StageTheme EmberArena = EmberCaves with { Behind = Arena, Weather = () => Sparks(50, 1.6f) };

    private static Drift Sparks(int count, float rise) => new()
    {
        Shapes = ["effects/ember", "effects/flake-round", "effects/ember"],
        Tints = [StageColours.Gold, new(0xC9, 0x8A, 0x86, 170), new(0xF0, 0x8A, 0x4B)],
        Count = count, Size = (0.07f, 0.22f), Wind = new(-0.5f, rise), Sway = 0.9f, Tumble = 0,
    };
}
