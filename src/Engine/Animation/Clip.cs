namespace Duskfable.Engine.Animation;

/// <summary>
/// A movement of plain things: doors, traps, panels. It may be shared by any number of animators. Puppets have clips of their own
/// (art/figures/plans); one of each under the same name play together.
/// </summary>
public sealed class Clip(string name, float seconds, params ClipTrack[] tracks)
{
    public string Name { get; } = name;
    public float Seconds { get; } = seconds;
    public bool Loop { get; init; }
    /// <summary>In the order of their times, in seconds.</summary>
    public ClipEvent[] Events { get; init; } = [];
    internal ClipTrack[] Tracks { get; } = tracks;
}
