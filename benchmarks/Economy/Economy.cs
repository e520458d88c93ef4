using Duskfable.Content;
using Duskfable.Game;

namespace Duskfable.Benchmarks;

/// <summary>
/// Thirty days of three players who never pay, by the game's own rules and data: <c>dotnet run -c Release --project benchmarks economy</c>,
/// with the names of players for some of them only.
/// Only the stages themselves are not played: what they pay and how often they are lost is assumed here.
/// </summary>
internal static class Economy
{
    private const string Menu = "economy";
    private const int Days = 30, Stages = 60;

    private static readonly Habits[] Players = [new("casual", 2, 0), new("steady", 5, 1), new("keen", 15, 3)];

    private static DateTimeOffset _now;

    public static void Print(string[] names)
    {
        Registry.RegisterAll();
        Clock.Source = () => _now;
        SceneLoader.Register(Menu, () =>
        {
            Scene.Add(new Entity("Save").With(new CloudSaving()));
            CloudSaving.CheckWeekAndDailyReset();
            CloudSaving.SetString(CloudSaving.LAST_LOG_IN, GameTime.ToSaveString(GameTime.Now));
            SelectScene.Build();
        });
        foreach (var habits in Players.Where(player => names.Length == 0 || names.Contains(player.Name)))
            Play(habits);
    }

    private static void Play(Habits habits)
    {
        _now = new DateTimeOffset(2026, 12, 1, 12, 0, 0, TimeSpan.Zero);
        var save = Directory.CreateTempSubdirectory("economy").FullName;
        var player = new EconomyPlayer(habits, Stages);
        Console.WriteLine($"\n{habits.Name}: {habits.Runs} stages a day");
        Console.WriteLine(" day  stage  attack  health  against  levels  wishes  props  earned   spent    left  bought");
        for (var day = 1; day <= Days; day++, _now = _now.AddDays(1))
        {
            using var game = new Host(new HostOptions { Scene = Menu, SaveFolder = save, Seed = day });
            game.Advance(0.3f);
            player.Live(game);
            if (day is 1 or 2 or 3 or 5 || day % 5 == 0)
                Console.WriteLine(player.Tell(day));
        }
        Console.WriteLine($"longest without a new stage: {player.LongestStuck} days; days on which nothing could be bought: {player.IdleDays}");
        Directory.Delete(save, recursive: true);
    }
}
