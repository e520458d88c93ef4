namespace Duskfable.Content;

/// <summary>Winds that carry the hero.</summary>
internal static class Winds
{
    private static readonly ParticleLook Streaks = new()
    {
        Shapes = ["effects/spark"], Tints = [StageColours.Cream, StageColours.Halo],
        Colours = [Color.Transparent, new Color(255, 255, 255, 210), Color.Transparent],
        Size = (0.07f, 0.12f), Life = (0.7f, 1.1f), Speed = (7, 10), Direction = 90, Spread = 3, Stretch = 0.2f,
    };

    private static readonly ParticleLook Leaves = Looks.Leaves with
    {
        Gravity = 0, Drag = 0, Wind = default, Speed = (4, 6), Direction = 90, Spread = 10, Life = (1, 1.8f),
    };

    public static void Register() => Prefabs.Register("wind/updraft", () => new Entity("updraft").With(new Updraft()));

    /// <summary>What flies up in it.</summary>
    internal static ParticleSystem Streaming(Vector2 size, bool leaves) => new()
    {
        Look = leaves ? Leaves with { Area = size with { Y = 1 } } : Streaks with { Area = size with { Y = size.Y * 0.6f } },
        Rate = leaves ? size.X * 0.8f : size.X * 4, Loop = true, Warm = true, Order = leaves ? Pieces.Front : Pieces.Behind,
    };
}
