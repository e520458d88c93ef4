namespace Duskfable.Engine.Timing;

/// <summary>An operation that its component wants called later, once or again and again.</summary>
internal readonly record struct DelayedCall(long Due, Component Owner, string Operation, long Every = DelayedCall.Once)
{
    public const long Once = -1;
}
