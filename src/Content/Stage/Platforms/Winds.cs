namespace Duskfable.Content;

/// <summary>Winds that carry the hero.</summary>
internal static class Winds
{
    private static readonly Color Clear = new(255, 255, 255, 0);

    private static readonly ParticleLook Gusts = new()
    {
        Shapes = ["effects/gust"], Tints = [StageColours.Cream, StageColours.Halo], Colours = [Clear, Color.White, Color.White, Clear],
        Size = (1.5f, 2.3f), Growth = [0.7f, 1, 1.05f], Life = (0.9f, 1.3f), Speed = (4, 5.5f), Direction = 90, Spread = 2,
    };

    private static readonly ParticleLook Leaves = ParticleLooks.Leaves with
    {
        Gravity = 0, Drag = 0, Wind = default, Speed = (4, 6), Direction = 90, Spread = 10, Life = (1, 1.8f),
    };

    public static void Register() => Prefabs.Register("wind/updraft", () => new Entity("updraft").With(new Updraft()));

    /// <summary>What flies up in it.</summary>
    internal static ParticleSystem Streaming(Vector2 size, bool leaves) => new()
    {
        Look = leaves ? Leaves with { Area = size with { Y = 1 } } : Gusts with { Area = new Vector2(size.X * 0.8f, size.Y * 0.6f) },
        Rate = size.X * (leaves ? 0.8f : 1.6f), Loop = true, Warm = true, Order = leaves ? WorldOrder.Front : WorldOrder.Behind,
    };
}
