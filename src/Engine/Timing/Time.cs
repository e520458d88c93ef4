namespace Duskfable.Engine.Timing;

/// <summary>Game time with its fixed timestep, counted in whole ticks so that a frame of 0.02 s is exactly one physics step, for hours.</summary>
public static class Time
{
    public const float StepDelta = 0.02f;

    internal const long TicksPerSecond = 10_000_000;
    internal const long TicksPerStep = TicksPerSecond / 50;

    /// <summary>A frame runs in no more parts: after a stall the game goes on from there and doesn't run after the lost time.</summary>
    private const int MostParts = 5;

    private static long _realTicks, _seenTicks;
    private static long _ticksTowardStep;
    private static float _frameDelta;
    private static bool _inStep;
    private static float _scale = 1;

    /// <summary>Seconds of game time since the application started; constant within a frame, its physics steps included.</summary>
    public static float Now { get; private set; }

    /// <summary>Game time that this frame covers; within a physics step, <see cref="StepDelta"/>.</summary>
    public static float Delta => _inStep ? StepDelta : _frameDelta;

    /// <summary>The same in sixtieths of a second, for speeds that are given for a frame: they mean sixty of them a second, whatever the screen shows.</summary>
    public static float DeltaInFrames => Delta * 60;

    /// <summary>How fast game time runs; 0 stops it. The last one to write it wins.</summary>
    public static float Scale
    {
        get => _scale;
        set => _scale = value > 0 ? value : 0;
    }

    /// <summary>Something that is no part of the game covers it: game time stands, whatever <see cref="Scale"/> the game sets meanwhile.</summary>
    internal static bool Covered { get; set; }

    /// <summary>Seconds of the device since the application started, those it spent suspended included.</summary>
    public static float RealNow => (float)RealNowExact;
    public static double RealNowExact => (double)_realTicks / TicksPerSecond;
    public static float RealDelta { get; private set; }

    /// <summary>
    /// Real seconds in which the player had a picture before him: a frame that was long in coming, as after a scene was built, counts as a short one.
    /// </summary>
    public static float SeenNow => (float)((double)_seenTicks / TicksPerSecond);
    public static float SeenDelta { get; private set; }

    public static int FrameIndex { get; private set; }

    internal static long NowTicks { get; private set; }
    internal static long RealNowTicks => _realTicks;

    /// <summary>False while game time stands still: then no scaled wait, call or tween may end.</summary>
    internal static bool Runs { get; private set; }

    /// <summary>The number of the physics step that runs now; -1 between steps.</summary>
    internal static int StepNow => _inStep ? StepCount : -1;
    internal static int StepCount { get; private set; }

    /// <summary>How far the picture is between the last physics step (0) and the next one (1).</summary>
    internal static float StepFraction => (float)_ticksTowardStep / TicksPerStep;

    /// <summary>Whole ticks, free of the rounding error that a float brings along: 25.02 s are exactly 1251 steps.</summary>
    internal static long Ticks(float seconds)
    {
        const long hundredthOfMillisecond = TicksPerSecond / 100_000;
        const float longest = 1e9f;
        if (!(seconds > 0))
            return 0;
        return (long)Math.Round(Math.Min(seconds, longest) * 100_000.0) * hundredthOfMillisecond;
    }

    internal static void Reset()
    {
        _realTicks = _seenTicks = _ticksTowardStep = NowTicks = 0;
        _frameDelta = Now = RealDelta = SeenDelta = 0;
        FrameIndex = StepCount = 0;
        _scale = 1;
        _inStep = Runs = Covered = false;
    }

    /// <summary>A frame of this length runs in so many parts, none of which takes more game time than a physics step.</summary>
    internal static int PartsOf(long realTicks) => (int)Math.Clamp((realTicks + TicksPerStep - 1) / TicksPerStep, 1, MostParts);

    internal static void BeginFrame() => FrameIndex++;

    internal static void Advance(long realTicks)
    {
        PassReal(realTicks);
        RealDelta = (float)realTicks / TicksPerSecond;
        var seen = Math.Min(realTicks, TicksPerStep);
        _seenTicks += seen;
        SeenDelta = (float)seen / TicksPerSecond;

        var delta = Covered ? 0 : (long)Math.Round(seen * (double)_scale);
        NowTicks += delta;
        _ticksTowardStep += delta;
        Runs = delta > 0;
        Now = (float)((double)NowTicks / TicksPerSecond);
        _frameDelta = (float)((double)delta / TicksPerSecond);
    }

    /// <summary>Real time that passes without a frame, while the application is suspended.</summary>
    internal static void PassReal(long ticks) => _realTicks += ticks;

    /// <summary>Takes the next physics step that is due; none is while game time stands still.</summary>
    internal static bool TakeStep() => _inStep = TakeStepTicks();

    private static bool TakeStepTicks()
    {
        if (_ticksTowardStep < TicksPerStep || _scale == 0 || Covered)
            return false;
        _ticksTowardStep -= TicksPerStep;
        StepCount++;
        return true;
    }
}
