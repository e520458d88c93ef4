using System.Globalization;
using Duskfable.Content;
using Duskfable.Desktop;
using Duskfable.Game;

namespace Duskfable.Benchmarks;

/// <summary>
/// Every boss against the pilot, who reads his marks, against the same with the reflexes of a person, and against those who never dodge. All
/// are as strong as the steady player when he comes to that stage, and have three abilities: <c>dotnet run -c Release --project benchmarks
/// bosses</c>. With figures behind it, only these; a number says how many fights each has.
/// </summary>
internal static class Bosses
{
    private const int Rounds = 4;
    private const int MostSeconds = 240;

    private const string Queen = "paper-queen";

    /// <summary>He sees each mark a quarter of a second late, and makes up his mind five times a second.</summary>
    private static readonly (float, int) Person = (0.25f, 10);

    /// <param name="Moves">His movements: how often each was seen, how often the hero was hit meanwhile, and the largest share of his health that this took.</param>
    private sealed record Outcome(bool IsWon, float Seconds, int Hits, int Lives, Dictionary<string, (int Seen, int Hits, float Hardest)> Moves);

    public static void Print(string[] words)
    {
        Registry.RegisterAll();
        var figures = Array.FindAll(words, word => !int.TryParse(word, out _));
        var rounds = words.Except(figures).Select(int.Parse).FirstOrDefault(Rounds);
        var ways = Enum.GetValues<BossWay>();
        Console.WriteLine($"| Stage | Boss | Hardest blow | Pilot | {string.Join(" | ", ways)} |\n|--:|---|--:|---|{string.Concat(Enumerable.Repeat("---|", ways.Length))}");
        foreach (var (figure, stage) in BossArena.Campaign)
        {
            if (figures.Length > 0 && !figures.Contains(figure))
                continue;
            // The queen is no fighter: she is landed on, or not.
            BossWay?[] players = figure == Queen ? [null] : [null, .. ways];
            var outcomes = Array.ConvertAll(players, way => Enumerable.Range(1, rounds).Select(luck => Fight(figure, stage, way, luck)).ToArray());
            var hardest = outcomes.SelectMany(fights => fights).SelectMany(fight => fight.Moves.Values).Max(move => move.Hardest);
            Console.WriteLine($"| {stage} | {figure} | {Percent(hardest)} | {string.Join(" | ", players.Zip(outcomes, Tell))} |");
            if (figures.Length == 0)
                continue;
            for (var i = 0; i < players.Length; i++)
                Console.WriteLine($"  {players[i]?.ToString() ?? "Pilot"}: {TellMoves(outcomes[i])}");
        }
    }

    /// <summary>How many he won, and of whoever dodges also what it cost him.</summary>
    private static string Tell(BossWay? way, Outcome[] fights)
    {
        var won = $"{fights.Count(fight => fight.IsWon)}/{fights.Length}";
        if (way is not (null or BossWay.Learnt))
            return won;
        return string.Create(CultureInfo.InvariantCulture,
            $"{won}: {fights.Average(fight => fight.Seconds):0} s, {fights.Average(fight => fight.Hits):0.0} hits, {fights.Average(fight => fight.Lives):0.0} lives");
    }

    /// <summary>What he gets to see in one fight, and what hits him.</summary>
    private static string TellMoves(Outcome[] fights)
    {
        var moves = fights.SelectMany(fight => fight.Moves).ToLookup(move => move.Key, move => move.Value);
        return $"{fights.Average(fight => fight.Seconds):0} s, {fights.Average(fight => fight.Hits):0.0} hits; " + string.Join(", ", moves.OrderBy(move => move.Key).Select(move => string.Create(CultureInfo.InvariantCulture,
            $"{move.Key} {move.Sum(fight => fight.Seen) / (float)fights.Length:0.#} ({move.Sum(fight => fight.Hits) / (float)fights.Length:0.#}, {Percent(move.Max(fight => fight.Hardest))})")));
    }

    private static string Percent(float share) => string.Create(CultureInfo.InvariantCulture, $"{100 * share:0} %");

    private static Outcome Fight(string figure, int stage, BossWay? way, int luck)
    {
        // Her rooms are half of her.
        var scene = figure == Queen ? CampaignStage.BeginAt("b12-3-queen", new Vector2(8, 14))! : $"boss-{figure}";
        using var run = new PilotRun(scene, stage, luck);
        if (way == BossWay.Learnt)
            run.Pilot.Reflexes = Person;
        DuelGround.PickAbilities(DuelHero.Hand);
        // Whoever talks after the fight leaves his place to another figure.
        var boss = Scene.All<ArenaBoss>(withInactive: true).FirstOrDefault();
        var queens = Scene.All<Enemy_FlyBoss>(withInactive: true);
        var start = float.NaN;
        BossPlayer? player = null;
        Dictionary<string, (int Seen, int Hits, float Hardest)> moves = [];
        var (hits, lives, health, last) = (0, 0, 0f, 0);
        while (!IsBeaten() && !Pilot.IsLost && !(Time.Now - start > MostSeconds))
        {
            if (way is { } his and not BossWay.Learnt && IsFacing(boss!))
                player ??= run.TakeOver(boss!, his);
            else
            {
                player?.Dispose();
                player = null;
            }
            var before = Movement();
            run.Step(player);
            Note(before);
            if (float.IsNaN(start) && boss is not { isEnemyWaitUpdate: true })
                start = Time.Now;
        }
        return new Outcome(IsBeaten(), Time.Now - start, hits, lives, moves);

        bool IsBeaten() => boss is null ? queens.All(queen => queen.EnemyDead) : boss.isAlreadyDie;

        string Movement() => boss is null ? Queen : boss.animator.Playing;

        void Note(string before)
        {
            // The last stage ends in a scene without him.
            if (NinjaMovementScript.Instance is not { } hero)
                return;
            var isHit = hero.currentHp < health;
            // What is deadly takes more than there is.
            var share = isHit && hero.lastLoss < hero.WholeHp ? (health - hero.currentHp) / hero.WholeHp : 0;
            hits += isHit ? 1 : 0;
            lives += MainEventsLog.Instance.Life < last ? 1 : 0;
            (health, last) = (hero.currentHp, MainEventsLog.Instance.Life);
            if (Movement() is not { Length: > 0 } now)
                return;
            var (seen, struck, hardest) = moves.GetValueOrDefault(now);
            moves[now] = (seen + (now != before ? 1 : 0), struck + (isHit ? 1 : 0), Math.Max(hardest, share));
        }
    }

    /// <summary>He is in the arena, the boss is awake, and no board asks anything. The pilot leads him there, also when he has fallen.</summary>
    private static bool IsFacing(ArenaBoss boss) => !boss.isEnemyWaitUpdate && !NinjaMovementScript.Instance.isDieing && Time.Scale > 0
        && MainEventsLog.Instance.HasControl && NinjaMovementScript.Instance.Transform.Position.X > boss.boOutL.X;
}
