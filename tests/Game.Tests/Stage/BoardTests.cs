using Duskfable.Game.Tests.Player.Cards;

namespace Duskfable.Game.Tests.Stage;

/// <summary>The boards of a stage under hands that lie on the keys of play.</summary>
public sealed class BoardTests : CardPlay
{
    public BoardTests()
    {
        Begin(picks: -1);
        Game.Advance(2);
        Assert.True(Plays);
    }

    [Fact]
    public void The_key_that_ends_a_pause_is_no_jump()
    {
        Tap(Keys.Escape);
        Game.Advance(0.2f);
        Tap(Keys.A);
        Assert.True(Stage.PauseCanvas.Active, "pressed in the heat of the fight");
        Game.Advance(0.5f);
        Tap(Keys.A);
        Game.Advance(0.1f);
        Assert.True(Plays);
        Assert.True(Stage.NinjaMovScript.IsGrounded);
    }

    [Fact]
    public void No_careless_key_ends_the_run_or_pays_for_it()
    {
        Stage.coin = Stage.giaHs;
        Time.Scale = 0;
        Stage.RemoveControl();
        Stage.HoiSinhCanvas.Active = true;
        foreach (var key in new[] { Keys.A, Keys.S, Keys.Enter, Keys.A })
        {
            Game.Advance(0.5f);
            Tap(key);
        }
        Assert.True(Stage.HoiSinhCanvas.Active);
        Assert.Equal(Stage.giaHs, Stage.coin);

        Tap(Keys.Down);
        Tap(Keys.S);
        Game.Advance(0.5f);
        Assert.Equal(0, Stage.coin);
    }

    private void Tap(Keys key)
    {
        Game.Press(key);
        Game.Step();
        Game.Release(key);
        Game.Step();
    }
}
