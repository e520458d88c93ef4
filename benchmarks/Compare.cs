using System.Diagnostics;

namespace Duskfable.Benchmarks;

internal static class Compare
{
    private const int WarmUp = 60;

    /// <summary>
    /// How many times as long the first takes as the second. They take turns, so that both meet the same machine, and the middle
    /// of all rounds counts.
    /// </summary>
    public static double Times(Action ours, Action bare, int rounds = 300)
    {
        var oursTimes = new double[rounds];
        var bareTimes = new double[rounds];
        for (var i = -WarmUp; i < rounds; i++)
        {
            double first = Time(ours), second = Time(bare);
            if (i < 0)
                continue;
            oursTimes[i] = first;
            bareTimes[i] = second;
        }
        double oursMiddle = Middle(oursTimes), bareMiddle = Middle(bareTimes);
        Console.Error.WriteLine($"    {oursMiddle:0.000} ms against {bareMiddle:0.000} ms");
        return oursMiddle / bareMiddle;
    }

    private static double Time(Action action)
    {
        var start = Stopwatch.GetTimestamp();
        action();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    private static double Middle(double[] times)
    {
        Array.Sort(times);
        return times[times.Length / 2];
    }
}
