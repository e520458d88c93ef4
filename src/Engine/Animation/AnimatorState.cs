namespace Duskfable.Engine.Animation;

internal enum AnimatorEnding { Loops, Returns, Holds, Stays }

/// <summary>One line of a controller: when which clip plays.</summary>
internal sealed class AnimatorState
{
    public required string Clip { get; init; }
    public required AnimatorEnding Ending { get; init; }
    /// <summary>The value that starts it; -1 for a loop.</summary>
    public int Trigger { get; init; } = -1;
    public AnimatorCondition[] Conditions { get; init; } = [];
    /// <summary>How long it takes; 0 leaves the clip as it is.</summary>
    public float Seconds { get; init; }
    /// <summary>What the clip's strike calls.</summary>
    public string? Strike { get; init; }
    public ClipEvent[] Events { get; init; } = [];

    public bool IsLoop => Trigger < 0;

    public bool Holds(float[] values)
    {
        foreach (var condition in Conditions)
        {
            if (!condition.Holds(values))
                return false;
        }
        return true;
    }
}
