namespace Duskfable.Game.Tests.Stage;

/// <summary>The first stage, as far as its first ability.</summary>
public sealed class FirstMinuteTests : ContentTests
{
    private readonly Host _game;

    public FirstMinuteTests()
    {
        _game = new Host(new HostOptions { Scene = "b1" });
        _game.Advance(4);
    }

    public override void Dispose()
    {
        _game.Dispose();
        base.Dispose();
    }

    [Fact]
    public void Four_of_them_bring_a_charm_and_twenty_coins_a_little_gold()
    {
        var stage = MainEventsLog.Instance;
        var before = stage.totalCoin;
        foreach (var coin in Scene.AllTagged(GameTags.Money).Take(20))
        {
            NinjaMovementScript.Instance.Transform.Position = coin.Transform.Position;
            _game.Step(5);
        }
        Assert.InRange(stage.totalCoin - before, 200, 340);
        var fallen = 0;
        while (stage.currentTotalSkillCheck == 0 && fallen < 10)
        {
            stage.IncreaseEXP(1);
            fallen++;
        }
        Assert.Equal(4, fallen);
    }

    [Fact]
    public void Skills_are_out_of_the_way_of_keys_also_when_they_are_clicked_and_under_the_thumb_of_whoever_touches()
    {
        var attack = MainEventsLog.Instance.buttonActack.Need<RectTransform>();
        Vector2 beside = attack.CentreInWorld, thumb = new(1760, 154);
        Assert.InRange(beside.Y, 900, 1080);

        foreach (var (place, comes) in new[] { (beside, beside), (beside, beside), (new(900, 500), thumb), (thumb, thumb) })
        {
            _game.Tap(Canvas.ToScreen(place));
            _game.Step();
            Assert.Equal(comes, attack.CentreInWorld);
            Assert.Equal(place == attack.CentreInWorld, MainEventsLog.Instance.colF > 0);
            _game.Advance(1.5f);
        }
        _game.Press(Keys.Right);
        _game.Step();
        Assert.Equal(beside, attack.CentreInWorld);
    }

    [Fact]
    public void One_hand_at_the_keys_takes_nothing_from_under_the_thumb_of_the_other()
    {
        var thumb = Canvas.ToScreen(new(1760, 154));
        _game.Tap(thumb);
        for (var i = 0; i < 4; i++)
        {
            _game.Advance(1);
            _game.Press(Keys.Right);
            _game.Step();
            _game.Release(Keys.Right);
            _game.Tap(thumb);
            _game.Step();
            Assert.True(MainEventsLog.Instance.colF > 0);
        }
    }
}
