using Duskfable.Game;

namespace Duskfable.Desktop.Tests;

/// <summary>Scenes in which everything stands in a row are passable: the keys for each are written down.</summary>
public sealed class WrittenPlayTests : ContentTests
{
    [Theory]
    [InlineData("workshop", 12000, 867)]
    [InlineData("gauntlet", 7000, 544)]
    [InlineData("playground", 6000, 324)]
    public void He_gets_through(string scene, int frames, float end)
    {
        var keys = Path.Combine(AppContext.BaseDirectory, "plays", $"{scene}.txt");
        using var run = new Run(Options.Read(["--scene", scene, "--headless", "--frames", $"{frames}", "--input", keys]));
        run.Start();
        run.Step();
        var lives = MainEventsLog.Instance.Life;
        while (!run.Over && Hero.X < end)
            run.Step();

        Assert.True(Hero.X >= end, $"he stands at {Hero}");
        Assert.True(MainEventsLog.Instance.Life >= lives, "he has died on the way");
        Assert.Empty(Log.Lines.Where(line => line.Level == LogLevel.Error).Select(line => line.Text));
    }

    private static Vector3 Hero => NinjaMovementScript.Instance.Transform.Position;
}
