using System.Globalization;
using Duskfable.Content;
using Duskfable.Game;

namespace Duskfable.Benchmarks;

/// <summary>
/// Thirty days of three players who never pay and watch no films, by the game's own rules and data:
/// <c>dotnet run -c Release --project benchmarks economy</c>, with the names of players for some of them only, or with "fit".
/// Only the stages and dungeons themselves are not played: see <see cref="Journey"/>.
/// </summary>
internal static class Economy
{
    private const string Menu = "economy";
    private const int Days = 30;

    public static readonly Habits[] Players = [new("casual", 1, 2, 0, 1), new("steady", 2, 5, 1, 2), new("keen", 3, 15, 3, 2)];

    private static DateTimeOffset _now;

    public static void Print(string[] words)
    {
        Registry.RegisterAll();
        Clock.Source = () => _now;
        SceneLoader.Register(Menu, () =>
        {
            var save = new CloudSaving { isInit = true };
            Scene.Add(new Entity("Save").With(save));
            save.LoadGameProgress();
            Scene.Add(new Entity("Account").With(new FirebaseAuthController { CurrentUserId = "player-1" }, new InGameMailManager()));
            SelectScene.Build();
        });
        if (words is ["fit"])
        {
            Curves.Print([.. Enumerable.Range(1, 8).Select(luck => Play(Players[1], luck).Arrivals)]);
            return;
        }
        foreach (var habits in Players.Where(player => words.Length == 0 || words.Contains(player.Name)))
        {
            var player = Play(habits, 0, Console.Out);
            PrintStages(habits.Name, player.Arrivals);
            Console.WriteLine($"\n{habits.Name} uses for the first time\n\n  {string.Join("\n  ", player.Uses)}");
        }
    }

    /// <summary>The game lies in the background, and the clock goes on.</summary>
    public static void Pass(Host game, TimeSpan time)
    {
        game.Pause(true);
        _now += time;
        game.Pause(false);
        game.Advance(0.1f);
    }

    private static EconomyPlayer Play(Habits habits, int luck, TextWriter? diary = null)
    {
        var morning = new DateTimeOffset(2026, 12, 1, 8, 0, 0, TimeSpan.Zero);
        var save = Directory.CreateTempSubdirectory("economy").FullName;
        var player = new EconomyPlayer(habits);
        diary?.WriteLine($"\n{habits.Name}: {habits.Runs} stages a day\n\n{EconomyPlayer.Columns}");
        for (var day = 1; day <= Days; day++)
        {
            _now = morning.AddDays(day - 1);
            using var game = new Host(new HostOptions { Scene = Menu, SaveFolder = save, Seed = luck * Days + day });
            game.Advance(0.3f);
            player.Live(game);
            if (day <= 3 || day % 5 == 0)
                diary?.WriteLine(player.Tell(day));
        }
        diary?.WriteLine(player.Sum);
        Directory.Delete(save, recursive: true);
        return player;
    }

    private static void PrintStages(string name, Dictionary<int, Arrival> arrivals)
    {
        Console.WriteLine($"\n{name}, as he comes to a stage\n\n stage  day  attack      HP  against  levels  worn  wishes  artifacts  earned    gold    gems  metal");
        foreach (var (stage, hero) in arrivals)
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
                $"{stage,6}  {hero.Day,3}  {hero.Attack,6}  {hero.Health,6}  {hero.Against,7:0.00}  {hero.Slots,6:0.0}  {hero.Worn,4:0.0}  {hero.Wishes,6}  {hero.Artifacts,9}  {hero.Earned,6}  {hero.Gold,6}  {hero.Gems,6}  {hero.Metal,5}"));
    }
}
