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
        Assert.NotSame(stage, MainEventsLog.Instance);
        Assert.Equal(20 - energy, profile.playerEnergy);
    }

    [Fact]
    public void What_opens_as_the_stage_is_left_does_not_stop_the_next_one()
    {
        var guide = Scene.Add(Prefabs.Build("guides/dungeon")!).Need<DungeonInstruction>();
        MainEventsLog.Instance.Pause();
        _game.Step();
        MainEventsLog.Instance.BackToMain();
        guide.OpenInstruction();
        _game.Step(2);
        Assert.Equal(("Select", 1f), (Scene.Name, Time.Scale));
    }

    [Fact]
    public void Whoever_is_too_hungry_to_begin_again_is_offered_rice_and_can_go_on()
    {
        var (stage, profile) = (MainEventsLog.Instance, CharacterStats.Instance);
        (profile.playerEnergy, profile.playerDiamond) = (4, 100);
        stage.Pause();
        _game.Advance(1);
        _game.Click("Restart");
        _game.Advance(1);
        Assert.Equal((true, 4), (EnergyPurchaseManager.Instance.popUpPanel.IsOpen, profile.playerEnergy));
        Assert.Same(stage, MainEventsLog.Instance);

        _game.Click("Eat");
        _game.Advance(1);
        _game.Click("TakeRewards");
        _game.Advance(1);
        _game.Click("Restart");
        _game.Advance(3);
        Assert.Equal(("b1", 19, 1f), (Scene.Name, profile.playerEnergy, Time.Scale));
        Assert.NotSame(stage, MainEventsLog.Instance);
    }
}
