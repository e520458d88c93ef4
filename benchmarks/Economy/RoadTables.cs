using System.Globalization;
using Duskfable.Content;

namespace Duskfable.Benchmarks;

/// <summary>What the roads have shown, for the page beside this file.</summary>
internal static class RoadTables
{
    private const int PurseEvery = 5;

    public static void Print((string Name, RoadDiary Diary)[] roads)
    {
        PrintStages(roads);
        PrintPurses(roads);
        PrintUses(roads);
        foreach (var (name, diary) in roads)
        {
            foreach (var run in diary.Tries.Where(run => !run.IsWon))
                Console.WriteLine($"{name} lost {run.Stage}: {run.Where}");
            foreach (var error in diary.Errors)
                Console.WriteLine($"{name}: {error}");
        }
    }

    private static void PrintStages((string Name, RoadDiary Diary)[] roads)
    {
        PrintHead("Stage | Made for", roads, name => $"{name} | tries | min.");
        for (var stage = 1; stage <= Journey.Stages; stage++)
        {
            var (attack, health) = SteadyHero.At(stage);
            PrintRow($"{stage} | {attack} · {health}", roads, diary => TriesAt(diary, stage) is [var first, ..] tries
                ? string.Create(CultureInfo.InvariantCulture, $"{first.Hero.Attack} · {first.Hero.Health} | {tries.Length} | {tries.Sum(run => run.Seconds) / 60f:0.0}")
                : " | | ");
        }
    }

    private static void PrintPurses((string Name, RoadDiary Diary)[] roads)
    {
        PrintHead("Stage", roads, name => $"{name}, day | gold | gems | metal | stamina");
        for (var stage = PurseEvery; stage <= Journey.Stages; stage += PurseEvery)
            PrintRow($"{stage}", roads, diary => TriesAt(diary, stage) is [var first, ..]
                ? string.Create(CultureInfo.InvariantCulture, $"{first.Hero.Day} | {first.Hero.Gold:N0} | {first.Hero.Gems} | {first.Hero.Metal} | {first.Energy}")
                : " | | | | ");
    }

    private static void PrintUses((string Name, RoadDiary Diary)[] roads)
    {
        PrintHead("Used", roads, name => $"{name}, first | last | times");
        foreach (var thing in roads.SelectMany(road => road.Diary.Uses.Keys).Distinct())
            PrintRow(thing, roads, diary => diary.Uses.TryGetValue(thing, out var use) ? $"{use.First} | {use.Last} | {use.Times}" : " | | ");
    }

    private static StageTry[] TriesAt(RoadDiary diary, int stage) => [.. diary.Tries.Where(run => run.Stage == stage)];

    private static void PrintHead(string first, (string Name, RoadDiary Diary)[] roads, Func<string, string> columns)
    {
        var head = $"| {first} | {string.Join(" | ", roads.Select(road => columns(road.Name)))} |";
        Console.WriteLine($"\n{head}\n|{string.Concat(Enumerable.Repeat("--:|", head.Count(letter => letter == '|') - 1))}");
    }

    private static void PrintRow(string first, (string Name, RoadDiary Diary)[] roads, Func<RoadDiary, string> cells) =>
        Console.WriteLine($"| {first} | {string.Join(" | ", roads.Select(road => cells(road.Diary)))} |");
}
