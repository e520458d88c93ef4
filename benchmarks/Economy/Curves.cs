using System.Globalization;
using Duskfable.Game;

namespace Duskfable.Benchmarks;

/// <summary>
/// What enemies have to be for these heroes, so that every stage is as hard as it is meant: to be put into data/curves.json. The first
/// chapter stays as it is, for there a newcomer hasn't found yet all that waits for him.
/// </summary>
internal static class Curves
{
    /// <summary>So many stages on each side make a smooth line of the leaps between them.</summary>
    private const int Reach = 3;
    /// <summary>The last stage that stays, and the first that wholly follows the heroes.</summary>
    private const int Kept = 15, Followed = 25;

    public static void Print(Dictionary<int, Arrival>[] journeys)
    {
        Print(nameof(CurveManager.leveHpCurve), Smooth(journeys, hero => hero.Force.Blow), Journey.Needed, Journey.Health);
        Print(nameof(CurveManager.levelDamageCurve), Smooth(journeys, hero => hero.Force.Lasts), Journey.Felt, Journey.Damage);
    }

    /// <summary>By stage, from 0. A hero never grows weaker.</summary>
    private static float[] Smooth(Dictionary<int, Arrival>[] journeys, Func<Arrival, float> value)
    {
        var line = new List<float>();
        for (var stage = 1; stage <= Journey.Stages; stage++)
        {
            var there = journeys.Where(journey => journey.ContainsKey(stage)).Select(journey => value(journey[stage])).ToArray();
            line.Add(there.Length > journeys.Length / 2 ? there.Average() : line[^1]);
        }
        var smooth = new float[line.Count];
        for (var i = 0; i < smooth.Length; i++)
        {
            var reach = Math.Min(Reach, Math.Min(i, smooth.Length - 1 - i));
            smooth[i] = Math.Max(line[(i - reach)..(i + reach + 1)].Average(), i > 0 ? smooth[i - 1] : 0);
        }
        return smooth;
    }

    private static void Print(string name, float[] heroes, Func<int, float> oneFor, Curve now)
    {
        string Point(int stage)
        {
            var share = Math.Clamp((stage - Kept) / (float)(Followed - Kept), 0, 1);
            return string.Create(CultureInfo.InvariantCulture, $"[{stage}, {now.At(stage) + share * (heroes[stage - 1] / oneFor(stage) - now.At(stage)):0.0#}]");
        }

        Console.WriteLine($"  \"{name}\": [");
        for (var row = 1; row <= heroes.Length; row += 10)
            Console.WriteLine($"    {string.Join(", ", Enumerable.Range(row, 10).Select(Point))}{(row + 10 > heroes.Length ? "" : ",")}");
        Console.WriteLine("  ],");
    }
}
