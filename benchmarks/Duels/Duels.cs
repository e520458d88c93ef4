using System.Globalization;
using Duskfable.Content;

namespace Duskfable.Benchmarks;

/// <summary>
/// Every kind of enemy against somebody who stands and strikes, and against somebody who knows the answer to it:
/// <c>dotnet run -c Release --project benchmarks duels</c>. Numbers behind it are stages, each with the steady player's hero; kinds that are
/// named are met in every way there is.
/// </summary>
internal static class Duels
{
    private const int Rounds = 2;

    private static readonly DuelHero[] Heroes = [new("a newcomer", 1, 10, 100), DuelHero.At(20)];

    public static void Print(string[] words)
    {
        Registry.RegisterAll();
        var kinds = Array.FindAll(words, word => !int.TryParse(word, out _));
        var stages = words.Except(kinds).Select(int.Parse).ToArray();
        foreach (var hero in stages.Length > 0 ? stages.Select(DuelHero.At) : Heroes)
        {
            Console.WriteLine($"\n## {hero.Name}\n\n| Kind | Met by | Hits taken | Seconds | HP lost | |\n|---|---|--:|--:|--:|---|");
            using var ground = new DuelGround(hero);
            foreach (var kind in kinds.Length > 0 ? kinds : [.. Bestiary.All])
                PrintKind(ground, kind, kinds.Length > 0 ? Enum.GetValues<Way>() : [Way.Stand, Answers.To(kind)]);
        }
    }

    private static void PrintKind(DuelGround ground, string kind, Way[] ways)
    {
        var outcomes = Array.ConvertAll(ways, way => Fight(ground, kind, way));
        var answer = Array.IndexOf(ways, Answers.To(kind));
        for (var i = 0; i < ways.Length; i++)
        {
            var remark = i == answer ? Remark(outcomes[0], outcomes[i]) : "";
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
                $"| {kind} | {ways[i]} | {outcomes[i].Hits:0.#} | {outcomes[i].Seconds:0.0} | {outcomes[i].Lost:0%} | {remark} |"));
        }
    }

    private static string Remark(DuelOutcome stood, DuelOutcome answered) =>
        stood.Hits == 0 ? "harmless" : answered.Cost < stood.Cost ? "answered" : "no answer";

    private static DuelOutcome Fight(DuelGround ground, string kind, Way way)
    {
        var rounds = Enumerable.Range(1, Rounds).Select(luck => ground.Fight(kind, way, luck)).ToArray();
        return new DuelOutcome(rounds.Average(round => round.Hits), rounds.Average(round => round.Seconds), rounds.Average(round => round.Lost));
    }
}
