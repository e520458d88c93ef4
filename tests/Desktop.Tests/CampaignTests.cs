namespace Duskfable.Desktop.Tests;

/// <summary>Every stage can be played from its curtain to its gate, from a fresh save and with nothing but the keys.</summary>
public sealed class CampaignTests
{
    /// <summary>Twice as long as the pilot takes.</summary>
    private const int Patience = 12_000;

    public CampaignTests() => Registry.RegisterAll();

    [Theory]
    [InlineData("b1")]
    public void The_gate_is_reached(string stage)
    {
        using var run = new Run(Options.Read(["--scene", stage, "--headless", "--pilot", "--frames", $"{Patience}"]));
        run.Start();
        while (!run.Over) run.Step();

        Assert.True(Pilot.Done, $"he stands at {Scene.FirstTagged("Player")?.Transform.Position}");
        Assert.Empty(Log.Lines.Where(line => line.Level == LogLevel.Error).Select(line => line.Text));
    }
}
