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

    private void Begin()
    {
        Lord.storyAnimationUI.CancelDialogue();
        while (Lord.isEnemyWaitUpdate)
            Next();
    }

    private void Next()
    {
        Stand();
        _game.Step();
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
            Next();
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

    /// <summary>At once, or as soon as he is free.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_dark_takes_him_two_seconds(bool isBusy)
    {
        Begin();
        Lord.vanging = true;
        while (Lord.attacking != isBusy)
            Next();
        Lord.Summon2();
        while (isBusy && Lord.attacking)
            Next();
        while (!Lord.attacking)
            Next();
        var start = Time.Now;
        while (Lord.attacking)
            Next();
        Assert.Equal(2, Time.Now - start, 0.1f);
    }

    [Fact]
    public void Where_he_must_see_the_hero_a_dash_along_the_ground_escapes_him()
    {
        Begin();
        Lord.sensesHero = false;
        while (!Lord.canSeePlayer || Lord.attacking || !Hero.IsGrounded)
            Next();
        Hero.dashing = true;
        _game.Step();
        Assert.False(Lord.canSeePlayer);
    }

    [Fact]
    public void A_victory_is_kept_before_the_end_is_told()
    {
        Scene.Add(new Entity("Save").With(new CloudSaving()));
        Begin();
        Lord.TakeDamage(Lord.maxHealth);
        _game.Step(3);
        Assert.Equal(3, CloudSaving.Instance.levelProgress[59]);
        Assert.Equal("boss-boss", Scene.Name);
    }
}
