namespace Duskfable.Game.Tests.Enemies;

/// <summary>What bosses call into the arena.</summary>
public sealed class HazardTests : BeastPlay
{
    public HazardTests()
    {
        Numbers.playerEvasion = -100;
        Put(9, 3.8f);
    }

    /// <summary>A plain bell bursts on him; one that lingers hurts him once a second while it rings, also in its next life.</summary>
    [Theory]
    [InlineData(false, true, 1)]
    [InlineData(true, true, 3)]
    [InlineData(true, false, 0)]
    public void A_bell(bool lingers, bool hurts, int expected)
    {
        var template = new Entity("bell").With(
            new DanBell { isExplode = lingers, isAttack = hurts, isBayNgang = true, speed = 0, enemyDamage = 100, explodeTime = 1 });
        for (var life = 0; life < 2; life++)
        {
            var bell = Pool.Spawn(template, new Vector3(9, 3.8f, 0));
            Assert.Equal(expected, CountHits(130));
            Assert.Equal(lingers, bell.Active);
            Pool.Despawn(bell);
        }
    }

    [Theory, InlineData(true), InlineData(false)]
    public void A_meteor_falls_at_a_slant_and_bursts_on_the_ground(bool toLeft)
    {
        var start = toLeft ? 15 : 12;
        var rock = Scene.Add(new Entity("rock") { Transform = { Position = new Vector3(start, 12, 0) } }.With(new ThienThachBossChuy { isLeft = toLeft }));
        Game.Step(20);
        Assert.Equal(0.5f, (rock.Transform.Position.X - start) / (rock.Transform.Position.Y - 12) * (toLeft ? 1 : -1), 0.01f);
        Game.Advance(1.5f);
        Assert.False(rock.Active);
        Assert.Equal(Floor + 0.8f, rock.Transform.Position.Y, 0.3f);
    }

    /// <summary>It waits, faces him, dashes through him and is gone; with its boss dead it is gone at once.</summary>
    [Theory, InlineData(true), InlineData(false)]
    public void A_shadow(bool bossLives)
    {
        var boss = Meet(14, bossLives ? 100 : 0);
        var box = new BoxCollider { Size = new Vector2(1, 2), Trigger = true };
        var shadow = new BossDaoCloneAttack
        {
            boxCollider = box, bossEnemyBase = boss, effectXuatHienPosition = boss.Transform, effectBienMatPosition = boss.Transform,
        };
        var entity = Scene.Add(new Entity("shadow") { Layer = GameLayers.EnemyHit, Transform = { Position = new Vector3(14, 3.8f, 0) } }
            .With(box, shadow, new EnemyColliderDamage { damage = 100, attackTime = 0.5f, enemyBase = boss }));
        Assert.Equal(0, CountHits(59));
        Assert.Equal(bossLives, entity.Active);
        Assert.Equal(bossLives ? 1 : 0, CountHits(60));
        Game.Advance(0.4f);
        Assert.False(entity.Active);
        if (bossLives)
            Assert.True(entity.Transform.Position.X < 6);
    }

    /// <summary>Its ring ends 3.1 beside it. Who stands clear of that is only thrown down, and from six on nothing happens to him.</summary>
    [Theory]
    [InlineData("traps/bomb", 3.2f, true, true)]
    [InlineData("traps/bomb", 3.7f, false, true)]
    [InlineData("traps/bomb", 6.2f, false, false)]
    [InlineData("enemies/guard-bomb", 3.7f, false, true)]
    [InlineData("enemies/bone-bomb", 3.7f, false, true)]
    public void A_bomb(string kind, float beside, bool hurts, bool throwsDown)
    {
        Pool.Spawn(Prefabs.Get(kind), new Vector3(9 + beside, Floor + 0.8f, 0));
        var (hits, wasDown) = (0, false);
        for (var i = 0; i < 120; i++)
        {
            hits += CountHits(1);
            wasDown |= Hero.ngaNgua;
        }
        Assert.Equal((hurts ? 1 : 0, throwsDown), (hits, wasDown));
    }

    /// <summary>In his other shape, too; only a dash carries him through.</summary>
    [Theory]
    [InlineData(Keys.None, true)]
    [InlineData(Keys.W, true)]
    [InlineData(Keys.D, false)]
    public void Deadly_poison(Keys key, bool kills)
    {
        Tap(key);
        Game.Step(2);
        Assert.Equal((key == Keys.W, key == Keys.D), (Hero.isTransing, Hero.dashing));
        Harm.Poison(Place, 2);
        Assert.Equal(kills, Hero.isDieing);
    }

    [Theory]
    [InlineData(60)]
    [InlineData(240)]
    public void Thorns_grow_as_slowly_on_any_screen(int framesPerSecond)
    {
        var thorns = new CayGaiDocManager();
        Scene.Add(new Entity("thorns").With(thorns).Holding(new Entity("box").With(new EnemyColliderDamage())));
        for (var i = 0; i < framesPerSecond / 2; i++)
            Game.Frame(1.0 / framesPerSecond);
        Assert.Equal(0.4f, thorns.currentFadeValue, 0.05f);
    }

    [Fact]
    public void Thorns_are_harmless_before_they_have_withered()
    {
        var box = new EnemyColliderDamage { damage = 100, attackTime = 0 };
        var thorns = new CayGaiDocManager { cayDocGaiRenderer = [new SpriteRenderer()] };
        Scene.Add(new Entity("thorns") { Transform = { Position = new Vector3(9, 3.8f, 0) } }.With(thorns, thorns.cayDocGaiRenderer[0])
            .Holding(new Entity("box") { Layer = GameLayers.EnemyHit }.With(new BoxCollider { Size = new Vector2(2, 2), Trigger = true }, box)));
        Game.Advance(1.1f);
        Assert.Equal(0, thorns.currentFadeValue);
        thorns.BienMat();
        Assert.InRange(CountHits(60), 28, 32);
        Assert.False(thorns.Entity.Active);
    }

    /// <summary>It runs him down, turns behind him, and trots home when its time is up.</summary>
    [Fact]
    public void A_hound_turns_and_comes_home()
    {
        var body = new BoxCollider { Size = new Vector2(1, 1), Trigger = true };
        var hound = new CeberusHadesWeapon { animator = new Animator(), colliderEnemy2D = body, attackTime = 2 };
        Scene.Add(new Entity("hound") { Layer = GameLayers.EnemyHit, Transform = { Position = new Vector3(16, 3.4f, 0) } }.With(body, hound.animator, hound));
        Assert.Equal((-1f, false), (hound.dir.X, hound.Transform.Right.X > 0));
        hound.SetPlayer(Hero.Transform);
        hound.SetStateAttack();
        var (turns, side, least) = (0, hound.dir.X, 16f);
        for (var i = 0; i < 95; i++)
        {
            Game.Step();
            if (hound.dir.X != side)
                turns++;
            (side, least) = (hound.dir.X, MathF.Min(least, hound.Transform.Position.X));
        }
        Assert.InRange(turns, 2, 4);
        Assert.Equal(Place.X - hound.ramAttackDistance, least, 0.4f);
        Game.Advance(2);
        Assert.Equal((CeberusWeaponState.Idle, -1f), (hound.State, hound.dir.X));
        Assert.Equal(16, hound.Transform.Position.X, 0.3f);
        // Its boss's body is taken away a little later, and that calls off his attack.
        hound.SetStateDie();
        hound.SetStateRunBack();
        Assert.Equal(CeberusWeaponState.Die, hound.State);
    }
}
