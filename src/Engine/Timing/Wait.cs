namespace Duskfable.Engine.Timing;

/// <summary>What a routine waits for before it goes on.</summary>
public readonly struct Wait
{
    internal WaitKind Kind { get; private init; }
    internal float Length { get; private init; }
    internal object? Subject { get; private init; }

    /// <summary>The next frame.</summary>
    public static Wait Frame => default;
    /// <summary>The end of this frame, after layout and drawing.</summary>
    public static Wait EndOfFrame => new() { Kind = WaitKind.EndOfFrame };
    /// <summary>The next physics step, after its contacts.</summary>
    public static Wait Step => new() { Kind = WaitKind.Step };
    /// <summary>Game time; the first frame at or after it, at least one frame.</summary>
    public static Wait Seconds(float seconds) => new() { Kind = WaitKind.Seconds, Length = seconds };
    /// <summary>Real time, which also runs while the game stands still.</summary>
    public static Wait RealSeconds(float seconds) => new() { Kind = WaitKind.RealSeconds, Length = seconds };
    /// <summary>A condition, tested once a frame.</summary>
    public static Wait Until(Func<bool> condition) => new() { Kind = WaitKind.Until, Subject = condition };
    /// <summary>The end of another routine, for any reason.</summary>
    public static Wait For(Routine routine) => new() { Kind = WaitKind.Routine, Subject = routine };
}
