namespace Duskfable.Game.Tests.Enemies;

/// <summary>The last boss: what he says once, his flame, and what a victory over him keeps.</summary>
public sealed class LordTests : ContentTests
{
    private const float Inside = 18, Floor = 2.6f;

    private readonly Host _game;

    public LordTests()
    {
        _game = new Host(new HostOptions { Scene = "boss-boss" });
        _game.Advance(3);
        Stand();
        _game.Advance(0.2f);
    }

    private static NinjaMovementScript Hero => NinjaMovementScript.Instance;
    private static OrochiBoss Lord => Assert.Single(Scene.All<OrochiBoss>());

    public override void Dispose()
    {
        _game.Dispose();
        base.Dispose();
    }

    private static void Stand()
    {
        Hero.currentHp = 1_000_000;
        Hero.Transform.Position = new Vector3(Inside, Floor + 1.2f, 0);
    }

    [Fact]
    public void He_speaks_once_and_then_rises_by_himself()
    {
        Assert.True(Lord.storyAnimationUI.IsActive);
        _game.Advance(5);
        Assert.False(Lord.hasRisen);
        Lord.storyAnimationUI.CancelDialogue();
        _game.Advance(0.1f);
        Assert.True(Lord.hasRisen && Lord.BossActive);

        Scene.Load("boss-boss");
        _game.Advance(3);
        Stand();
        _game.Advance(0.5f);
        Assert.False(Lord.storyAnimationUI.IsActive || Lord.hasRisen);
        _game.Advance(1);
        Assert.True(Lord.hasRisen);
    }

    [Fact]
    public void His_flame_falls_to_a_blade_and_comes_again()
    {
        Lord.storyAnimationUI.CancelDialogue();
        while (Lord.soul.EnemyDead)
        {
            Stand();
            _game.Step();
        }
        Lord.soul.Entity.Send("Hit", Vector2.Zero);
        Assert.False(Lord.soul.EnemyDead);
        var deadly = Lord.soul.slashHits;
        Lord.soul.slashHits = 1;
        for (var step = 0; step < 5; step++)
            Lord.soul.Entity.Send("DashOver2", Vector3.Zero);
        Assert.Equal(2, Lord.soul.maxHp - Lord.soul.hp);
        Lord.soul.slashHits = deadly;
        _game.Advance(0.4f);
        Lord.soul.Entity.Send("DashOver2", Vector3.Zero);
        Assert.True(Lord.soul.EnemyDead);
        Lord.vanging = true;
        _game.Advance(Lord.soul.timeToRespaw + 4);
        Assert.False(Lord.soul.EnemyDead);
    }

    [Fact]
    public void A_victory_is_kept_before_the_end_is_told()
    {
        Scene.Add(new Entity("Save").With(new CloudSaving()));
        Lord.storyAnimationUI.CancelDialogue();
        while (Lord.isEnemyWaitUpdate)
        {
            Stand();
            _game.Step();
        }
        Lord.TakeDamage(Lord.maxHealth);
        _game.Step(3);
        Assert.Equal(3, CloudSaving.Instance.levelProgress[59]);
        Assert.Equal("boss-boss", Scene.Name);
    }
}
