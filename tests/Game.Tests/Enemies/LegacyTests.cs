namespace Duskfable.Game.Tests.Enemies;

/// <summary>The older bosses count blows, and only those that reach them.</summary>
public sealed class LegacyTests : ContentTests
{
    private const int Strong = 1000;

    private readonly Host _game;

    public LegacyTests()
    {
        _game = new Host(new HostOptions { Scene = "boss-tiger-captain" });
        _game.Advance(3);
    }

    private static NinjaMovementScript Hero => NinjaMovementScript.Instance;

    public override void Dispose()
    {
        _game.Dispose();
        base.Dispose();
    }

    [Theory]
    [InlineData("throw", 1)]
    [InlineData("DashOver", 5)]
    [InlineData("DashOver2", 5)]
    [InlineData("perfect dash", 5)]
    [InlineData("HitFiDao", 5)]
    [InlineData("Exp", 5)]
    [InlineData("throw", 0, false)]
    [InlineData("DashOver", 5, false)]
    [InlineData("throw", 0, true, true)]
    [InlineData("DashOver", 0, true, true)]
    public void A_blow_costs(string blow, int hits, bool isAwake = true, bool isShielded = false)
    {
        var boss = Assert.Single(Scene.All<LegacyBoss>());
        if (isAwake)
            boss.ActiveBossNow();
        if (isShielded)
            boss.LenKhienLuonVaNgay();
        (boss.hp, boss.slashHits) = (boss.maxHealth, 5);
        CharacterStatsInGame.Instance.playerDMG = Strong;
        if (blow == "throw")
            boss.TakeShot(Strong);
        else if (blow == "perfect dash")
        {
            var artifacts = ArtifactManagerStats.Instance;
            (artifacts.isDashPerfectDMG, artifacts.artifactDashPerfectDMGPhanTram) = (true, 100);
            boss.Entity.Send("DashOver");
        }
        else if (blow == "HitFiDao")
            boss.Entity.Send(blow, boss.Transform);
        else if (blow == "DashOver2")
            boss.Entity.Send(blow, Hero.Transform.Position);
        else
            boss.Entity.Send(blow);
        Assert.Equal(hits, boss.maxHealth - boss.currentHealth);
    }

    /// <summary>His body stays where it fell, until a blast finds it; the stage is over all the same, once.</summary>
    [Fact]
    public void Only_a_blast_clears_his_body_away()
    {
        var boss = Assert.Single(Scene.All<LegacyBoss>());
        var deaths = 0;
        boss.onDeath.Add(() => deaths++);
        boss.ActiveBossNow();
        _game.Advance(2);
        boss.hp = 5;
        BombBlast.Spread(boss.Transform.Position.Flat(), 2);
        _game.Advance(5);
        Assert.Equal((true, GameTags.Thit), (boss.Entity.ActiveInScene, boss.Entity.Tag));
        BombBlast.Spread(boss.Transform.Position.Flat(), 2);
        _game.Advance(8);
        Assert.Equal((false, 1, true), (boss.Entity.ActiveInScene, deaths, MainEventsLog.Instance.FinishCavas.Active));
        Assert.Equal(0, Log.ErrorCount);
    }

    /// <summary>Also from within him, where the star finds nothing ahead, and whatever has brought him there.</summary>
    [Theory]
    [InlineData(-5, false)]
    [InlineData(0.1f, false)]
    [InlineData(-5, true)]
    [InlineData(-5, false, true)]
    [InlineData(-5, false, false, false)]
    public void With_his_last_throws_he_bows_to_the_golden_star(float beside, bool burns, bool isHard = false, bool hasNeck = true)
    {
        var boss = Assert.Single(Scene.All<LegacyBoss>());
        if (!hasNeck)
            boss.neck = null!;
        boss.ActiveBossNow();
        while (boss.isEnemyWaitUpdate)
            _game.Step();
        boss.isHardMode = isHard;
        boss.Init();
        (boss.hp, boss.currentHealth) = isHard ? (boss.hp, 2) : (100, boss.maxHealth * 6 / 100);
        Hero.Transform.Position = Hero.Transform.Position with { X = boss.Transform.Position.X + beside };
        if (burns)
            boss.TakeDamageEffect(boss.maxHealth / 50, HudStyle.Lua);
        else
            boss.TakeShot(1);
        boss.HitCloneHoacAbilityBullet(boss.maxHealth); // the star comes before a clone
        Assert.Equal((true, false, true), (boss.stunning, MainEventsLog.Instance.HasControl, boss.currentHealth > 0));
        _game.Advance(2.5f);
        Assert.True(boss.EnemyDead);
        Assert.Equal(0, Log.ErrorCount);
    }

    /// <summary>Shadows, flying swords and fire don't wait for the end of his entrance.</summary>
    [Fact]
    public void Struck_all_the_time_before_the_fight_he_wakes_all_the_same_and_can_fall()
    {
        var boss = Assert.Single(Scene.All<LegacyBoss>());
        boss.ActiveBossNow();
        boss.hp = 100;
        for (var step = 0; step < 300 && boss.isEnemyWaitUpdate; step++)
        {
            boss.currentHealth = boss.maxHealth * 4 / 100;
            boss.TakeDamageEffect(1, HudStyle.Lua);
            _game.Step();
        }
        boss.TakeDamageEffect(1, HudStyle.Lua);
        _game.Advance(2.5f);
        Assert.True(boss.EnemyDead);
    }

    [Fact]
    public void Once_awake_he_remains_an_enemy()
    {
        var boss = Fight();
        boss.Entity.Active = false;
        boss.Entity.Active = true;
        Assert.Equal(GameTags.Enemy, boss.Entity.Tag);
    }

    /// <summary>It comes much later, and who has seen enough may have left by then.</summary>
    [Fact]
    public void A_victory_counts_before_its_board()
    {
        Scene.Add(new Entity("Save").With(new CloudSaving()));
        var boss = Assert.Single(Scene.All<LegacyBoss>());
        boss.ActiveBossNow();
        _game.Advance(2);
        boss.hp = 1;
        boss.Entity.Send("DashOver");
        _game.Advance(2);
        Assert.False(MainEventsLog.Instance.FinishCavas.Active);
        Assert.Equal([3, -1], CloudSaving.Instance.levelProgress[4..6]);
    }

    /// <summary>The foot of a boss without hit boxes throws down and takes nothing, and his spin doesn't reach behind him.</summary>
    [Theory]
    [InlineData("Attack1", 9, 0, true)]
    [InlineData("Attack2", 1.5f, 1, false)]
    [InlineData("Attack2", 1.5f, 0, false, true)]
    public void Without_hit_boxes(string movement, float away, int blows, bool throwsDown, bool stepsBehind = false)
    {
        var boss = Fight();
        (boss.kickBox, boss.spinBox) = (null, null);
        boss.Transform.Position = boss.Transform.Position with { X = boss.boOutR.X - 4 };
        while (boss.animator.Playing != movement)
            Step(-away);
        var (lost, fell) = (0, false);
        while (boss.animator.Playing == movement)
        {
            lost += Step(movement == "Attack1" ? null : stepsBehind ? away : -away);
            fell |= Hero.ngaNgua;
        }
        Assert.Equal((blows, throwsDown), (lost, fell));

        int Step(float? beside)
        {
            if (beside is { } x)
                Hero.Transform.Position = boss.Transform.Position with { X = boss.Transform.Position.X + x };
            Hero.currentHp = Strong;
            _game.Step();
            return Hero.currentHp < Strong ? 1 : 0;
        }
    }

    /// <summary>Unless content tells him where the hero is.</summary>
    [Fact]
    public void He_must_see_whom_he_hunts()
    {
        const float away = 5;
        var boss = Fight();
        boss.sensesHero = false;
        Assert.False(SeesHero(-away));
        Assert.True(SeesHero(away));
        Scene.Add(new Entity("wall") { Layer = GameLayers.Wall, Transform = { Position = boss.Transform.Position + new Vector3(boss.dir.X * away / 2, 0, 0) } }
            .With(new BoxCollider { Size = new Vector2(0.5f, 6) }));
        Assert.False(SeesHero(away));

        bool SeesHero(float ahead)
        {
            Hero.Transform.Position = boss.Transform.Position + new Vector3(boss.dir.X * ahead, 0, 0);
            _game.Step(3);
            return boss.canSeePlayer;
        }
    }

    private Boss1 Fight()
    {
        var boss = Assert.Single(Scene.All<Boss1>());
        boss.ActiveBossNow();
        while (boss.isEnemyWaitUpdate)
            _game.Step();
        return boss;
    }

    [Fact]
    public void His_shield_holds_for_its_time_and_a_protector_s_as_long_as_she_wants()
    {
        var boss = Assert.Single(Scene.All<LegacyBoss>());
        boss.ActiveBossNow();
        boss.LenKhienLuonVaNgay();
        _game.Advance(boss.BvTime + 0.9f);
        Assert.True(boss.BVed);
        boss.TakeShot(boss.maxHealth);
        boss.HitCloneHoacAbilityBullet(boss.maxHealth);
        boss.HitNormal();
        boss.TakeDamageEffect(boss.maxHealth, HudStyle.Dark);
        boss.ReceivePoison();
        Assert.Equal((boss.maxHealth, false), (boss.currentHealth, boss.isPoison));
        _game.Advance(0.2f);
        Assert.False(boss.BVed);

        boss.BaoVeAnh();
        boss.LenKhienLuonVaNgay();
        _game.Advance(boss.BvTime + 2);
        Assert.True(boss.BVed);
        boss.ThoiBaoVe();
        _game.Advance(0.9f);
        Assert.True(boss.BVed);
        _game.Advance(0.2f);
        Assert.False(boss.BVed);
    }
}
