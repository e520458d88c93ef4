using System.Diagnostics;
using System.Globalization;
using System.Runtime.InteropServices;

namespace Duskfable.Desktop;

/// <summary>What the frames of a run cost, told in one line of JSON.</summary>
internal sealed class Stats
{
    /// <summary>A player sees one that takes longer, in milliseconds. In the first second nobody moves yet.</summary>
    private const double Slow = 16, Beginning = 1;

    private readonly List<FrameTimes> _frames = [];
    private readonly Stopwatch _sinceMain = Stopwatch.StartNew();
    private readonly double _secondsToMain = SecondsToMain();
    private double _secondsToFirstFrame;
    /// <summary>The frames of the beginning.</summary>
    private int _early;
    private long _allocatedBefore, _allocated;

    public void BeginFrame() => _allocatedBefore = GC.GetAllocatedBytesForCurrentThread();

    public void EndFrame(FrameTimes times)
    {
        // The first frame loads and compiles; it counts as part of the start.
        if (_secondsToFirstFrame == 0)
        {
            _secondsToFirstFrame = _secondsToMain + _sinceMain.Elapsed.TotalSeconds;
            return;
        }
        _allocated += GC.GetAllocatedBytesForCurrentThread() - _allocatedBefore;
        _frames.Add(times);
        if (_secondsToMain + _sinceMain.Elapsed.TotalSeconds < _secondsToFirstFrame + Beginning)
            _early = _frames.Count;
    }

    /// <summary>The last frame's picture has reached the screen.</summary>
    public void EndShowing(TimeSpan time)
    {
        if (_frames.Count > 0)
            CollectionsMarshal.AsSpan(_frames)[^1].AddShowing(time);
    }

    public string ToJson(int entities, int bodies)
    {
        string frame = Summary("ms", f => f.All), step = Summary("step", f => f.Step),
               rest = Summary("frame", f => f.Frame), draw = Summary("draw", f => f.Draw);
        var slow = _frames.Skip(_early).Count(f => f.All > Slow);
        return string.Create(CultureInfo.InvariantCulture,
            $$"""{"frames":{{_frames.Count + 1}},"slow":{{slow}},{{frame}},{{step}},{{rest}},{{draw}},"allocated":{{_allocated / Math.Max(1, _frames.Count)}},"start":{{_secondsToFirstFrame:0.000}},"entities":{{entities}},"bodies":{{bodies}}}""");
    }

    private string Summary(string name, Func<FrameTimes, double> part)
    {
        double[] times = [.. _frames.Select(part).Order().DefaultIfEmpty()];
        var slow = times[(int)Math.Ceiling(times.Length * 0.99) - 1];
        return string.Create(CultureInfo.InvariantCulture, $$"""
            "{{name}}":{"mean":{{times.Average():0.000}},"p99":{{slow:0.000}}}
            """);
    }

    private static double SecondsToMain()
    {
        using var process = Process.GetCurrentProcess();
        return (Clock.Now.LocalDateTime - process.StartTime).TotalSeconds;
    }
}
