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
        Assert.False(Lord.BossActive);
        Lord.storyAnimationUI.CancelDialogue();
        _game.Advance(0.1f);
        Assert.True(Lord.BossActive);

        Scene.Load("boss-boss");
        _game.Advance(3);
        Stand();
        _game.Advance(0.5f);
        Assert.False(Lord.storyAnimationUI.IsActive || Lord.BossActive);
        _game.Advance(1);
        Assert.True(Lord.BossActive);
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
        // Also before somebody who never leaves him a moment.
        for (var late = Time.Now + Lord.soul.timeToRespaw + 7; Lord.soul.EnemyDead && Time.Now < late;)
            Next();
        Assert.False(Lord.soul.EnemyDead);
    }

    [Fact]
    public void Nothing_reaches_him_before_he_gets_up()
    {
        Lord.Entity.Send("DashOver");
        Lord.TakeDamageEffect(1000, HudStyle.Lua);
        Assert.Equal(Lord.maxHealth, Lord.currentHealth);
        Lord.Entity.Send("ChienLuon");
        Assert.True(Lord.BossActive);
        Lord.Entity.Send("DashOver2", Hero.Transform.Position);
        Assert.True(Lord.currentHealth < Lord.maxHealth);
    }

    [Fact]
    public void Every_cut_counts_but_no_second_dash_within_a_second()
    {
        const float nextBlow = 0.45f;
        Begin();
        Lord.vanging = true;
        (Lord.hp, Lord.slashHits) = (Lord.maxHealth, 2);
        foreach (var (blow, hits) in (ReadOnlySpan<(string, int)>)[("DashOver2", 2), ("DashOver", 5), ("DashOver2", 2), ("DashOver", 0), ("DashOver2", 2), ("DashOver", 5)])
        {
            var health = Lord.currentHealth;
            Lord.Entity.Send(blow, Hero.Transform.Position);
            Assert.Equal(hits, health - Lord.currentHealth);
            _game.Advance(nextBlow);
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void When_the_flame_has_come_he_is_free_unless_he_rests(bool rests)
    {
        Begin();
        (Lord.restsAfterCall, Lord.vanging) = (rests, true);
        while (Lord.soul.EnemyDead)
            Next();
        Assert.Equal(rests, Lord.attacking);
    }

    /// <summary>Whoever has transformed is nobody whom he knows.</summary>
    [Fact]
    public void While_he_only_patrols_each_blow_sends_him_the_other_way()
    {
        Begin();
        Hero.bienhinhxuoi();
        while (Lord.canSeePlayer || Lord.attacking)
            Next();
        for (var blow = 0; blow < 2; blow++)
        {
            Next();
            var side = Lord.LooksRight;
            Lord.TakeShot(1, Lord.Transform.Position + Lord.dir.Deep());
            Next();
            Assert.Equal(!side, Lord.LooksRight);
        }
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

    /// <summary>Not at a shrine far off: he is asked something.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(3)]
    public void Whoever_falls_with_him_gets_up_before_him(int lives)
    {
        Begin();
        MainEventsLog.Instance.Life = lives;
        Hero.iDie("");
        Lord.TakeDamage(Lord.maxHealth);
        _game.Advance(4.5f);
        Assert.Equal((false, true), (Hero.isDieing, Lord.question.ActiveInScene));
        Assert.InRange(Vector3.Distance(Hero.Transform.Position, Lord.Transform.Position), 7, 10);
        _game.Advance(2);
        Assert.Equal("cotend", Scene.Name);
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
