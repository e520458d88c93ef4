using System.Globalization;
using Duskfable.Content;
using Duskfable.Desktop;
using Duskfable.Game;

namespace Duskfable.Benchmarks;

/// <summary>
/// Every stage that is built, played by the pilot with the steady player's hero: what it takes, and what it gives.
/// <c>dotnet run -c Release --project benchmarks stages</c>, with numbers behind it for some of them only.
/// </summary>
internal static class Stages
{
    private const int Rounds = 4;
    private const int MostSeconds = 600;

    private sealed record Outcome(bool IsWon, float Seconds, int Foes, int Gold, int Hits, int Lives);

    public static void Print(string[] numbers)
    {
        Registry.RegisterAll();
        Console.WriteLine("| Stage | Won | Seconds | Foes | Gold | Hits | Lives lost |\n|--:|--:|--:|--:|--:|--:|---|");
        foreach (var stage in CampaignStage.All.Select(stage => stage.Number))
        {
            if (numbers.Length > 0 && !numbers.Contains($"{stage}"))
                continue;
            var runs = Enumerable.Range(1, Rounds).Select(luck => Play(stage, luck)).ToArray();
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
                $"| {stage} | {runs.Count(run => run.IsWon)}/{Rounds} | {runs.Average(run => run.Seconds):0} | {runs.Average(run => run.Foes):0} | {runs.Average(run => run.Gold):0} | {runs.Average(run => run.Hits):0.0} | {string.Join(' ', runs.Select(run => run.Lives))} |"));
        }
    }

    private static Outcome Play(int stage, int luck)
    {
        using var run = new PilotRun($"b{stage}", stage, luck);
        var (log, start, foes) = (MainEventsLog.Instance, Time.Now, 0);
        var dead = new HashSet<EnemyBase>();
        while (!Pilot.Done && !PilotRun.IsLost && Scene.Name == $"b{stage}" && Time.Now - start < MostSeconds)
        {
            run.Step();
            foreach (var foe in Scene.All<EnemyBase>())
                if (!foe.isAlreadyDie)
                    dead.Remove(foe);
                else if (dead.Add(foe))
                    foes++;
        }
        return new Outcome(!PilotRun.IsLost && Time.Now - start < MostSeconds, Time.Now - start, foes, log.totalCoin, run.Hits, run.LivesLost);
    }
}
