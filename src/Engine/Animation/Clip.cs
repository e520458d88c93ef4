namespace Duskfable.Engine.Animation;

/// <summary>A movement by key poses, with events.</summary>
[Shell]
public sealed class Clip
{
    public string Name { get; init; } = "";
    public float Seconds { get; init; }
    public bool Loop { get; init; }
}
