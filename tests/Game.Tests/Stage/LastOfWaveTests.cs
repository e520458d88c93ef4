namespace Duskfable.Game.Tests.Stage;

/// <summary>Whoever sees nobody any more, and stands before a shut door, need not search for the last of a wave.</summary>
public sealed class LastOfWaveTests : ContentTests
{
    private const float Begin = 18;

    [Theory, InlineData("bat"), InlineData("spitting-bat"), InlineData("soldier")]
    public void The_last_one_comes_by_himself(string kind)
    {
        using var game = new Host(new HostOptions { Scene = $"arena-{kind}" });
        game.Advance(3);
        var hero = NinjaMovementScript.Instance;
        hero.Transform.Position = new Vector3(Begin + 1.5f, 3.8f, 0);
        game.Advance(2);
        var last = Scene.All<EnemyBase>().Single(enemy => enemy.isAreaMonster);
        if (last is EnemyGround { watchDistance: var far } walker)
        {
            walker.Transform.Position += new Vector3(6, 0, 0);
            (walker.watchDistance, walker.canSeePlayer) = (far / 2, false);
        }
        Assert.InRange(Away(), 20, 34);
        for (var seconds = 0; seconds < 15 && Away() > 13; seconds++)
            game.Advance(1);
        Assert.InRange(Away(), 0, 13);

        float Away() => last.Transform.Position.X - hero.Transform.Position.X;
    }
}
