namespace Duskfable.Engine.Timing;

/// <summary>A piece of timed work that was started with <see cref="Component.Run"/>.</summary>
[Shell]
public sealed class Routine
{
    public bool Done => throw new NotImplementedException();
}
