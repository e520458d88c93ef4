namespace Duskfable.Engine.Timing;

/// <summary>Game time, counted in whole ticks so that a frame of 0.02 s is exactly one physics step, for hours.</summary>
[Shell]
public static partial class Time
{
    /// <summary>Seconds of game time since the application started; constant within a frame.</summary>
    public static float Now => throw new NotImplementedException();
    public static float Delta => throw new NotImplementedException();
    /// <summary>How fast game time runs; 0 stops it.</summary>
    public static float Scale { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public const float StepDelta = 0.02f;
    public static float RealNow => throw new NotImplementedException();
    public static double RealNowExact => throw new NotImplementedException();
    public static float RealDelta => throw new NotImplementedException();
    public static int FrameIndex => throw new NotImplementedException();
}
