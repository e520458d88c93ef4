using System.Globalization;
using Duskfable.Content;
using Duskfable.Desktop;
using Duskfable.Game;

namespace Duskfable.Benchmarks;

/// <summary>
/// Every stage that is built, played with the steady player's hero by the pilot and by those who play badly: what it takes, and what it gives.
/// <c>dotnet run -c Release --project benchmarks stages</c>, with numbers behind it for some of them only, and <c>--rounds 20</c> for more
/// than the usual four of the pilot. Who doesn't arrive is told with the place where he stands.
/// </summary>
internal static class Stages
{
    private const string RoundsWord = "--rounds";
    private const int UsualRounds = 4;
    /// <summary>Whoever stands about needs his time, and who runs against a wall has had enough of it sooner.</summary>
    private const int MostSeconds = 600, MostSecondsClumsy = 900, MostSecondsBlind = 200;

    private sealed record Outcome(bool IsWon, float Seconds, int Foes, int Gold, int Hits, float Loss, int Lives, int Quiet, string QuietPlace, string[] Losses);

    public static void Print(string[] words)
    {
        var rounds = UsualRounds;
        if (Array.IndexOf(words, RoundsWord) is >= 0 and var at)
        {
            if (at + 1 == words.Length || !int.TryParse(words[at + 1], out rounds) || rounds < 1)
                throw new ArgumentException($"{RoundsWord} needs a whole number from 1 after it");
            words = [.. words[..at], .. words[(at + 2)..]];
        }
        Registry.RegisterAll();
        Console.WriteLine("| Stage | Player | Won | Seconds | Enemies | Gold | Hits | HP lost | Lives lost | Longest lull | Lost at |\n|--:|---|--:|--:|--:|--:|--:|--:|---|---|---|");
        foreach (var stage in CampaignStage.All.Select(stage => stage.Number))
        {
            if (words.Length > 0 && !words.Contains($"{stage}"))
                continue;
            foreach (var style in Enum.GetValues<PlayStyle>())
                PrintPlayer(stage, style, style == PlayStyle.Well ? rounds : (rounds + UsualRounds - 1) / UsualRounds);
        }
    }

    private static void PrintPlayer(int stage, PlayStyle style, int rounds)
    {
        var runs = Enumerable.Range(1, rounds).Select(luck => Play(stage, style, luck)).ToArray();
        var longest = runs.MaxBy(run => run.Quiet)!;
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
            $"| {stage} | {style} | {runs.Count(run => run.IsWon)}/{rounds} | {runs.Average(run => run.Seconds):0} | {runs.Average(run => run.Foes):0} | {runs.Average(run => run.Gold):0} | {runs.Average(run => run.Hits):0.0} | {runs.Average(run => run.Loss):0 %} | {string.Join(' ', runs.Select(run => run.Lives))} | {longest.Quiet} s, {longest.QuietPlace} | {string.Join(" · ", runs.SelectMany(run => run.Losses))} |"));
    }

    private static Outcome Play(int stage, PlayStyle style, int luck)
    {
        using var run = new PilotRun($"b{stage}", stage, luck, style);
        var (log, start, foes) = (MainEventsLog.Instance, Time.Now, 0);
        var patience = style switch { PlayStyle.Well => MostSeconds, PlayStyle.Clumsy => MostSecondsClumsy, _ => MostSecondsBlind };
        var dead = new HashSet<EnemyBase>();
        while (!Pilot.Done && !Pilot.IsLost && Scene.Name == $"b{stage}" && Time.Now - start < patience)
        {
            run.Step();
            foreach (var foe in Scene.All<EnemyBase>())
                if (!foe.isAlreadyDie)
                    dead.Remove(foe);
                else if (dead.Add(foe))
                    foes++;
        }
        var isWon = !Pilot.IsLost && Time.Now - start < patience;
        var pilot = run.Pilot;
        string[] losses = isWon || Pilot.IsLost ? [.. pilot.FellAt] : [.. pilot.FellAt, Pilot.Whereabouts];
        return new Outcome(isWon, Time.Now - start, foes, log.totalCoin, pilot.Hits, pilot.Loss, pilot.FellAt.Count, pilot.QuietSeconds, pilot.QuietPlace, losses);
    }
}
