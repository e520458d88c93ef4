namespace Duskfable.Engine.Timing;

/// <summary>What a routine waits for before it goes on.</summary>
[Shell]
public readonly struct Wait
{
    public static Wait Frame => throw new NotImplementedException();
    public static Wait EndOfFrame => throw new NotImplementedException();
    public static Wait Step => throw new NotImplementedException();
    public static Wait Seconds(float seconds) => throw new NotImplementedException();
    public static Wait RealSeconds(float seconds) => throw new NotImplementedException();
    public static Wait Until(Func<bool> condition) => throw new NotImplementedException();
    public static Wait For(Routine routine) => throw new NotImplementedException();
}
