namespace Duskfable.Game.Tests.Enemies;

/// <summary>Queen Pulp falls only to a landing on her back, and the stage ends with the last of her.</summary>
public sealed class QueenTests : ContentTests
{
    private Host? _game;

    public override void Dispose()
    {
        _game?.Dispose();
        base.Dispose();
    }

    [Fact]
    public void The_last_landing_ends_the_stage()
    {
        var game = _game = new Host(new HostOptions { Scene = "boss-paper-queen" });
        game.Advance(3);
        var hero = NinjaMovementScript.Instance;
        for (var left = 3; left > 0; left--)
        {
            var queens = Scene.All<Enemy_FlyBoss>();
            Assert.Equal(left, queens.Length);
            Assert.Equal(0, MainEventsLog.Instance.newScroll);
            // Her brood cannot touch him, and the last one no more after his victory.
            hero.tgbv = Time.Now + (left > 1 ? 20 : 1);
            hero.BVed = true;
            hero.Transform.Position = queens[0].Transform.Position + new Vector3(0, 3.5f, 0);
            game.Advance(1.5f);
        }
        game.Advance(8);
        Assert.Equal(3, MainEventsLog.Instance.newScroll);
        Assert.True(MainEventsLog.Instance.FinishCavas.Active);
        Assert.Equal(0, Log.ErrorCount);
    }
}
