using System.Diagnostics;

namespace Duskfable.Game.Tests.Core;

public sealed class KilledGameTests : ContentTests
{
    private const int Players = 5;
    private const int Kills = 6;

    [Fact]
    public async Task A_save_survives_its_game_being_killed_at_any_moment() =>
        await Task.WhenAll(Enumerable.Range(1, Players).Select(player => Task.Run(() => KillAgainAndAgain(player))));

    private void KillAgainAndAgain(int player)
    {
        var chance = new Random(player);
        var folder = Directory.CreateDirectory(Path.Combine(Saves, $"{player}")).FullName;
        var saved = 0;
        for (var kill = 0; kill <= Kills; kill++)
        {
            using var game = Process.Start(new ProcessStartInfo("dotnet", [typeof(GameToKill).Assembly.Location, folder])
            {
                RedirectStandardOutput = true,
            })!;
            var found = game.StandardOutput.ReadLine()!.Split(' ');
            var first = game.StandardOutput.ReadLine();
            game.WaitForExit(chance.Next(40));
            game.Kill();

            // Gold and gems were always saved together, a stage with the next one and the older purse, and nothing that was saved is gone.
            Assert.Equal(("whole", found[1]), (found[3], found[2]));
            Assert.InRange(int.Parse(found[1]), saved, saved + 1);
            for (var line = first; line != null; line = game.StandardOutput.ReadLine())
                if (line.StartsWith("saved ", StringComparison.Ordinal) && int.TryParse(line[6..], out var amount))
                    saved = Math.Max(saved, amount);
            game.WaitForExit();
        }
        Assert.True(saved > Kills);
    }
}
