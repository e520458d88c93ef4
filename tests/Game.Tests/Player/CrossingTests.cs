using Xunit.Abstractions;

namespace Duskfable.Game.Tests.Player;

/// <summary>Somebody who presses anything crosses the whole playground, again and again: slopes, walls, gaps, moving ground, water, wind and ropes.</summary>
public sealed class CrossingTests(ITestOutputHelper log)
{
    /// <summary>A search for rare traps takes a hundred times as many, with several seeds.</summary>
    private static readonly int Crossings = Setting("CROSSINGS", 200), Seed = Setting("SEED", 3);

    [Fact]
    public void Nothing_holds_him_or_lets_him_through()
    {
        Registry.RegisterAll();
        using var game = new Host(new HostOptions { Scene = "playground" });
        game.Advance(3);
        var player = new RandomPlayer(game);
        player.Play(Crossings, Seed);
        log.WriteLine($"{player.Crossings} crossings in {Time.Now} s");
        Assert.True(player.Faults.Count == 0, string.Join('\n', player.Faults));
        Assert.True(Log.ErrorCount == 0, Log.Lines.FirstOrDefault(line => line.Level == LogLevel.Error).Text);
    }

    private static int Setting(string name, int usual) => int.TryParse(Environment.GetEnvironmentVariable(name), out var number) ? number : usual;
}
