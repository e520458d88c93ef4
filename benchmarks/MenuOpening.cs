using System.Diagnostics;

namespace Duskfable.Benchmarks;

internal sealed class MenuOpening : Benchmark
{
    public override string What => "milliseconds until the slowest screen of the menu is open and drawn for the first time";
    public override double Limit => 100;

    public override double Measure() => MenuScreens.Worst(Limit, (host, open) =>
    {
        var started = Stopwatch.GetTimestamp();
        open();
        host.Step(2);
        return Stopwatch.GetElapsedTime(started).TotalMilliseconds;
    });
}
