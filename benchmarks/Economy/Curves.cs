using System.Globalization;
using Duskfable.Desktop;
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
    private const int Kept = 15, Followed = 20;
    /// <summary>He takes all that waits for him, and always buys well: enemies are made for somebody who has so much of his strength.</summary>
    private const float Share = 0.8f;

    public static void Print(Dictionary<int, Arrival>[] journeys)
    {
        PrintHero(journeys);
        Print(nameof(CurveManager.leveHpCurve), Smooth(journeys, hero => hero.Force.Blow), Journey.Needed, Journey.Health);
        Print(nameof(CurveManager.levelDamageCurve), Smooth(journeys, hero => hero.Force.Lasts), Journey.Felt, Journey.Damage);
    }

    /// <summary>For <see cref="Content.SteadyHero"/>, and for whoever plays a stage with "--strength".</summary>
    private static void PrintHero(Dictionary<int, Arrival>[] journeys)
    {
        var (attack, health) = (Smooth(journeys, hero => hero.Attack), Smooth(journeys, hero => hero.Health));
        var marks = Enumerable.Range(1, Journey.Stages).Where(stage => stage == 1 || stage % 5 == 0).ToArray();
        Console.WriteLine($"Attack: {string.Join(", ", marks.Select(stage => $"({stage}, {attack[stage - 1]:0})"))}");
        Console.WriteLine($"HP: {string.Join(", ", marks.Select(stage => $"({stage}, {health[stage - 1]:0})"))}");
        Console.WriteLine("| Stage | Day | Strength | Against | Slot level | Gear | Wishes | Artifacts | Gold earned | Gold | Gems | Metal |");
        for (var stage = 1; stage <= Journey.Stages; stage++)
        {
            var heroes = journeys.Where(journey => journey.ContainsKey(stage)).Select(journey => journey[stage]).ToArray();
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
                $"| {stage} | {heroes.Average(hero => hero.Day):0} | {attack[stage - 1]:0},{health[stage - 1]:0} | {heroes.Average(hero => hero.Against):0.00} | {heroes.Average(hero => hero.Slots):0.0} | {heroes.Average(hero => hero.Worn):0.0} | {heroes.Average(hero => hero.Wishes):0} | {heroes.Average(hero => hero.Artifacts):0} | {heroes.Average(hero => hero.Earned) / 1000:0}k | {heroes.Average(hero => hero.Gold) / 1000:0.0}k | {heroes.Average(hero => hero.Gems):0} | {heroes.Average(hero => hero.Metal):0} |"));
        }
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
            return string.Create(CultureInfo.InvariantCulture, $"[{stage}, {now.At(stage) + share * (Share * heroes[stage - 1] / oneFor(stage) - now.At(stage)):0.0#}]");
        }

        Console.WriteLine($"  \"{name}\": [");
        for (var row = 1; row <= heroes.Length; row += 10)
            Console.WriteLine($"    {string.Join(", ", Enumerable.Range(row, 10).Select(Point))}{(row + 10 > heroes.Length ? "" : ",")}");
        Console.WriteLine("  ],");
    }
}
