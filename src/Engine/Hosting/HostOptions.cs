namespace Duskfable.Engine.Hosting;

/// <summary>How a game is started.</summary>
public sealed class HostOptions
{
    public string Scene { get; init; } = "";
    /// <summary>The folder of all saved state; null means a fresh one that goes away with the host.</summary>
    public string? SaveFolder { get; init; }
    public int Seed { get; init; } = 1;
    public Vector2 WindowSize { get; init; } = new(1280, 720);
}
