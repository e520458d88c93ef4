using System.Diagnostics;

namespace Duskfable.Benchmarks;

internal sealed class MenuOpening : Benchmark
{
    private const int Frames = 9;

    public override string What => "the frame that opens the slowest screen of the menu for the first time, over one in which it stands open";
    public override double Limit => 10;

    public override double Measure() => MenuScreens.Worst(Limit, (_, open, draw) =>
    {
        var first = Time(open + draw);
        return first / Enumerable.Range(0, Frames).Select(_ => Time(draw)).Order().ElementAt(Frames / 2);
    });

    private static double Time(Action action)
    {
        var started = Stopwatch.GetTimestamp();
        action();
        return Stopwatch.GetElapsedTime(started).TotalMilliseconds;
    }
}
