namespace Duskfable.Game.Tests.Enemies;

public sealed class PlankTests : BossPlay
{
    private const float PlankHeight = 6.2f, Away = 5.8f;

    /// <summary>A giant isn't stopped by a plank that hangs lower than his head.</summary>
    [Fact]
    public void Behind_a_plank_nobody_is_safe_from_a_boss()
    {
        var (game, boss) = Meet("tiger-captain");
        var side = MathF.Sign(boss.Transform.Position.X - Hero.Transform.Position.X);
        var refuge = boss.Transform.Position.X - side * Away;
        var plank = Prefabs.Build("plank")!;
        plank.Transform.Position = new Vector3(refuge + side * 2.5f, PlankHeight, 0);
        Scene.Add(plank);
        Stand(refuge);
        game.Advance(5);
        Assert.InRange(Hero.currentHp, 0, Tough - 1);
    }
}
