namespace Duskfable.Content;

/// <summary>A boss as his arena presents him: his figure, what he is called, and the line on his card.</summary>
internal sealed record BossShow(string Figure, Func<Entity> Build, StageTheme Theme, string Name, string Line)
{
    /// <summary>Of his hall where it is a scene of its own.</summary>
    public float Width { get; init; } = 32;
}
