using Duskfable.Content;

namespace Duskfable.Benchmarks;

/// <summary>
/// One save through all sixty stages, played by the pilot, with the economy's players in the menu between them:
/// <c>dotnet run -c Release --project benchmarks road steady</c>. Whoever has been on the road before goes on from where he was; a number
/// behind the name takes him back to that stage. Without a name, all roads are told.
/// </summary>
internal static class LongRoad
{
    public static void Print(string[] words)
    {
        if (words.Length == 0)
        {
            RoadTables.Print([.. from player in Economy.Players
                let diary = RoadDiary.Read(Path.Combine(FolderOf(player), RoadPlayer.Save))
                where diary is not null
                select (player.Name, diary)]);
            return;
        }
        var habits = Array.Find(Economy.Players, player => player.Name == words[0])
            ?? throw new ArgumentException($"nobody is called \"{words[0]}\": there are {string.Join(", ", Economy.Players.Select(player => player.Name))}");
        Registry.RegisterAll();
        var folder = FolderOf(habits);
        if (words.Length > 1)
            RoadPlayer.GoBack(folder, int.Parse(words[1], System.Globalization.CultureInfo.InvariantCulture));
        new RoadPlayer(habits, folder).Play();
    }

    private static string FolderOf(Habits habits) => Path.Combine(Path.GetTempPath(), "duskfable-road", habits.Name);
}
