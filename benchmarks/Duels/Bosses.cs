using System.Globalization;
using Duskfable.Content;
using Duskfable.Desktop;
using Duskfable.Game;

namespace Duskfable.Benchmarks;

/// <summary>
/// Every boss against the pilot, who is as strong as the steady player when he comes to that stage, and has three charms:
/// <c>dotnet run -c Release --project benchmarks bosses</c>. With figures behind it, only these.
/// </summary>
internal static class Bosses
{
    private const int Rounds = 8;
    private const int MostSeconds = 240;
    /// <summary>The road before him has brought all levels, and with them grow the enemies.</summary>
    private const float GrownHealth = 1.6f, GrownDamage = 1.4f;

    private static readonly (string Figure, int Stage)[] Campaign =
    [
        ("tiger-captain", 5), ("moon-hare", 9), ("paper-queen", 12), ("gate-left", 15),
        ("lion-cousins", 18), ("hundredfoot", 21), ("bell-abbot", 24), ("mount-grumble", 26), ("hollow-general", 28), ("last-usher", 30),
        ("whirligig", 33), ("toad-uncle", 36), ("drum-ogre", 39), ("paper-tailor", 41), ("cloud-splitter", 43), ("weathercock", 45),
        ("burnt-act", 49), ("three-barks", 52), ("night-magistrate", 55), ("gate-right", 58), ("boss", 60),
    ];

    private sealed record Outcome(bool IsWon, float Seconds, int Hits, float Loss, int Lives);

    public static void Print(string[] figures)
    {
        Registry.RegisterAll();
        Console.WriteLine("| Stage | Boss | Won | Seconds | Hits | A hit takes | Lives lost |\n|--:|---|--:|--:|--:|--:|---|");
        foreach (var (figure, stage) in Campaign)
        {
            if (figures.Length > 0 && !figures.Contains(figure))
                continue;
            var fights = Enumerable.Range(1, Rounds).Select(luck => Fight(figure, stage, luck)).ToArray();
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
                $"| {stage} | {figure} | {fights.Count(fight => fight.IsWon)}/{Rounds} | {fights.Average(fight => fight.Seconds):0} | {fights.Average(fight => fight.Hits):0.0} | {fights.Sum(fight => fight.Loss) / Math.Max(1, fights.Sum(fight => fight.Hits)):0%} | {string.Join(' ', fights.Select(fight => fight.Lives))} |"));
        }
    }

    private static Outcome Fight(string figure, int stage, int luck)
    {
        using var run = new PilotRun($"boss-{figure}", stage, luck, prepare: () => BelongTo(stage));
        DuelGround.PickCharms(DuelHero.Hand);
        // Whoever talks after the fight leaves his place to another figure.
        var boss = Scene.All<ArenaBoss>(withInactive: true).FirstOrDefault();
        var queens = Scene.All<Enemy_FlyBoss>(withInactive: true);
        var start = float.NaN;
        while (!IsBeaten() && !Pilot.IsLost && !(Time.Now - start > MostSeconds))
        {
            run.Step();
            if (float.IsNaN(start) && boss is not { isEnemyWaitUpdate: true })
                start = Time.Now;
        }
        return new Outcome(IsBeaten(), Time.Now - start, run.Pilot.Hits, run.Pilot.Loss, run.Pilot.FellAt.Count);

        bool IsBeaten() => boss is null ? queens.All(queen => queen.EnemyDead) : boss.isAlreadyDie;
    }

    /// <summary>An arena that is a scene of its own is made for a newcomer.</summary>
    private static void BelongTo(int stage)
    {
        var log = MainEventsLog.Instance;
        log.currentLevel = $"{stage}";
        (log.hpCurveBase, log.damageCurveBase) = (Curve.Straight((1, GrownHealth)), Curve.Straight((1, GrownDamage)));
        foreach (var enemy in Scene.All<EnemyBase>(withInactive: true))
            enemy.Init();
    }
}
