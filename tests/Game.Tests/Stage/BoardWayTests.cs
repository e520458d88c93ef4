namespace Duskfable.Game.Tests.Stage;

/// <summary>Where each button of a stage's boards leads, and what it costs.</summary>
public sealed class BoardWayTests : ContentTests
{
    private readonly Host _game;

    public BoardWayTests()
    {
        _game = new Host(new HostOptions { Scene = "b1" });
        _game.Step(5);
    }

    public override void Dispose()
    {
        _game.Dispose();
        base.Dispose();
    }

    [Theory]
    [InlineData("Pause", "BackToMain", "Select", 0)]
    [InlineData("Pause", "Restart", "b1", 5)]
    [InlineData("GameOver", "BackToMainNoAds2Lose", "Select", 0)]
    [InlineData("GameOver", "Restart", "b1", 5)]
    [InlineData("Finish", "NextLevel", "b2", 0)]
    [InlineData("Finish", "BackToMain", "Select", 0)]
    [InlineData("Finish", "Restart", "b1", 5)]
    public void A_button_leads_where_it_says(string board, string button, string scene, int energy)
    {
        var (stage, profile) = (MainEventsLog.Instance, CharacterStats.Instance);
        profile.playerEnergy = 20;
        (board switch { "Pause" => stage.PauseCanvas, "GameOver" => stage.GameOverCanvas, _ => stage.FinishCavas }).Active = true;
        _game.Advance(1);
        _game.Click(button);
        _game.Advance(3);
        Assert.Equal(scene, Scene.Name);
        Assert.NotSame(stage, MainEventsLog.Instance.Alive());
        Assert.Equal(20 - energy, profile.playerEnergy);
    }
}
