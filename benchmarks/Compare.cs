using System.Diagnostics;

namespace Duskfable.Benchmarks;

internal static class Compare
{
    private const int WarmUp = 60;

    /// <summary>
    /// How many times as long the first takes as the second. They take turns, so that both meet the same machine. What must go before
    /// a turn isn't counted: so turns can be short, and few of them are disturbed.
    /// </summary>
    public static double Times(Action ours, Action bare, int rounds = 300, Action? beforeOurs = null, Action? beforeBare = null)
    {
        var oursTimes = new double[rounds];
        var bareTimes = new double[rounds];
        for (var i = -WarmUp; i < rounds; i++)
        {
            beforeOurs?.Invoke();
            var first = Time(ours);
            beforeBare?.Invoke();
            var second = Time(bare);
            if (i < 0)
                continue;
            oursTimes[i] = first;
            bareTimes[i] = second;
        }
        return Ratio(oursTimes, bareTimes);
    }

    /// <summary>The same for what was measured already.</summary>
    public static double Ratio(double[] oursTimes, double[] bareTimes)
    {
        double oursTime = Undisturbed(oursTimes), bareTime = Undisturbed(bareTimes);
        Console.Error.WriteLine($"    {oursTime:0.000} ms against {bareTime:0.000} ms");
        return oursTime / bareTime;
    }

    /// <summary>
    /// What one of many equal rounds takes when nothing comes between: nine of ten take longer. Whatever else the machine does can
    /// only slow a round down, and for seconds on end it slows down most of them.
    /// </summary>
    private static double Undisturbed(double[] times)
    {
        Array.Sort(times);
        return times[times.Length / 10];
    }

    private static double Time(Action action)
    {
        var start = Stopwatch.GetTimestamp();
        action();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }
}
