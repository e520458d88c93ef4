using System.Diagnostics;

namespace Duskfable.Engine.Hosting;

/// <summary>How long the parts of the last frame took, in milliseconds.</summary>
public struct FrameTimes
{
    private long _last;

    /// <summary>The physics steps, with the game's work in them.</summary>
    public double Step { get; private set; }
    /// <summary>Everything else.</summary>
    public double Frame { get; private set; }
    public double Draw { get; private set; }
    public readonly double All => Step + Frame + Draw;

    /// <summary>Adds what it took to bring the finished picture to the screen: there a driver does most of its work.</summary>
    public void AddShowing(TimeSpan time) => Draw += time.TotalMilliseconds;

    internal void Begin()
    {
        this = default;
        _last = Stopwatch.GetTimestamp();
    }

    internal void EndStep() => Step += Lap();
    internal void EndFrame() => Frame += Lap();
    internal void EndDraw() => Draw += Lap();

    private double Lap()
    {
        var now = Stopwatch.GetTimestamp();
        var milliseconds = Stopwatch.GetElapsedTime(_last, now).TotalMilliseconds;
        _last = now;
        return milliseconds;
    }
}
