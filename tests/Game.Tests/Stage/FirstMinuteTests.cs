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
    public void An_enemy_behind_the_signs_of_the_keys_is_seen_through_them()
    {
        var signs = MainEventsLog.Instance.PlayAllSkills.Need<Group>();
        var enemy = Scene.Add(Prefabs.Build("enemies/soldier")!);
        Assert.Equal(1, signs.Alpha);
        Assert.InRange(ClearAfterStandingAt(0.86f), 0, 0.4f);
        Assert.Equal(1, ClearAfterStandingAt(0.5f));

        float ClearAfterStandingAt(float share)
        {
            for (var i = 0; i < 90; i++)
            {
                var view = Camera.Main!.View;
                enemy.Transform.Position = new Vector3(view.Min.X + view.Size.X * share, view.Min.Y + 0.5f, 0);
                _game.Step();
            }
            return signs.Alpha;
        }
    }
}
