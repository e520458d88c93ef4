namespace Duskfable.Game.Tests.Enemies;

/// <summary>How enemies live, fight and die, and come back from the pool as if nothing had been.</summary>
public sealed class LifeTests : BeastPlay
{
    /// <summary>He has just come on, and the cards aren't dealt yet.</summary>
    [Fact]
    public void Nobody_notices_him_before_he_can_move()
    {
        MainEventsLog.Instance.RemoveControl();
        var enemy = Meet<EnemyGround>("soldier", 12);
        Game.Advance(8);
        Assert.False(enemy.canSeePlayer);
        MainEventsLog.Instance.GetControl();
        Game.Advance(8);
        Assert.True(enemy.canSeePlayer);
    }

    [Fact]
    public void It_sees_him_comes_and_strikes_and_his_throws_kill_it()
    {
        Hero.currentHp = 100;
        Scene.Add(new Entity("MapStats").With(new MapStats { abilityEXP = [8] }));
        var enemy = Meet<EnemyGround>("soldier", 12);
        enemy.dir = new Vector2(-1, 0);
        (enemy.target, enemy.speed) = (enemy.boInL, 2);
        Game.Advance(5);
        Assert.True(enemy.canSeePlayer);
        Assert.InRange(Hero.currentHp, 1, 99);

        enemy.currentHealth = 1;
        Hero.currentHp = Tough;
        if (enemy.Transform.Position.X > Place.X != Hero.PlayerLooksRight)
            Tap(enemy.Transform.Position.X > Place.X ? Keys.Right : Keys.Left);
        for (var i = 0; i < 6 && enemy.currentHealth > 0; i++)
        {
            Tap(Keys.S);
            Game.Advance(0.5f);
        }
        Assert.True(enemy is { currentHealth: <= 0, isAlreadyDie: true, Entity.ActiveInScene: true });
        Assert.Equal(1, MainEventsLog.Instance.abilityEXP);
        Game.Advance(3.1f);
        Assert.False(enemy.Entity.ActiveInScene);
    }

    [Fact]
    public void A_second_life_knows_nothing_of_the_first()
    {
        var enemy = Meet<EnemyGround>("soldier", 9);
        var health = enemy.maxHealth;
        enemy.SetExtraNewHP(0.5f);
        enemy.ReceiveBurn();
        enemy.ReceivePoison();
        enemy.ReceiveFreeze();
        enemy.BaoVeAnh();
        enemy.HitStun(60);
        (enemy.attacking, enemy.isTuSkillChung, enemy.isAreaMonster, enemy.isNotEXPTemp, enemy.enemyEXPMultiply) = (true, true, false, true, 5);
        (enemy.currentHealth, enemy.isChetChem) = (0, true);
        Game.Step(2);
        Assert.True(enemy.EnemyDead && enemy.neck.Scale == Vector3.Zero);
        // A blast takes the corpse away before its time.
        enemy.Entity.Send("Exp", Vector2.Zero);
        Assert.False(enemy.Entity.ActiveInScene);

        var again = Meet<EnemyGround>("soldier", 12);
        Assert.Same(enemy, again);
        Game.Advance(4);
        Assert.True(again is
        {
            Entity.ActiveInScene: true, Entity.Tag: GameTags.Enemy, EnemyDead: false, isAlreadyDie: false, isBurn: false, isPoison: false, isFreeze: false,
            BVed: false, stunning: false, isTuSkillChung: false, isNotEXPTemp: false, enemyEXPMultiply: 1, currentStackHit: 0,
        });
        Assert.Equal((health, health), (again.maxHealth, again.currentHealth));
        Assert.True(again.neck.Scale == Vector3.One && again.neck.Entity.GetDown<ParticleSystem>() is null);
        again.BaoVeAnh();
        Assert.True(again.parTG is { ActiveInScene: true });
        Assert.Equal(0, Log.ErrorCount);
    }

    /// <summary>Its path leads from where it appears, also when it comes back from the pool after a volley has held it.</summary>
    [Fact]
    public void A_kite_flies_where_it_was_called()
    {
        var first = Meet<Enemy_SpamDan>("kite", 6, 8);
        first.moveTween.Pause();
        first.currentHealth = 0;
        Game.Step(2);
        var second = Meet<Enemy_SpamDan>("kite", 14, 8);
        Assert.Same(first, second);
        Assert.InRange(second.Transform.Position.X, 14, 15);
        Game.Advance(2);
        Assert.InRange(second.Transform.Position.X, 16, 20);
    }

    /// <summary>Poison kills it in its sleep, too; its next life is seen from the first moment.</summary>
    [Fact]
    public void Sleeps_far_from_the_hero()
    {
        var enemy = Meet<EnemyGround>("soldier", 9);
        enemy.distanceCheck = 2;
        enemy.ReceivePoison();
        Game.Step(2);
        Assert.False(enemy.active || enemy.MySpriteOBJ.ActiveInScene);
        enemy.currentHealth = 1;
        Game.Advance(4.5f);
        Assert.False(enemy.Entity.ActiveInScene);

        Assert.Same(enemy.Entity, Pool.Spawn(Prefabs.Get("enemies/soldier"), new Vector3(9, 4, 0)));
        Assert.True(enemy is { active: true, MySpriteOBJ.ActiveInScene: true, myRigid.Kind: BodyKind.Dynamic });
    }

    /// <summary>Narrow ground, a death in the air, and a fall out of the world concern one life.</summary>
    [Fact]
    public void Its_ground_shapes_one_life_only()
    {
        var enemy = Meet<EnemyGround>("soldier", 9);
        var patrol = enemy.patrolRank;
        var rest = enemy.Transform.Position.Y;
        Scene.Add(new Entity("ledge") { Transform = { Position = new Vector3(14, 10, 0) } }.With(new BoxCollider { Size = new Vector2(4, 1) }));
        Pool.Despawn(enemy.Entity);
        Meet<EnemyGround>("soldier", 14, 10.5f);
        Assert.InRange(enemy.patrolRank, 0, 4);

        enemy.Transform.Position = new Vector3(9, 9, 0);
        enemy.currentHealth = 0;
        Game.Advance(2);
        Assert.Equal(rest, enemy.Transform.Position.Y, 0.2f);
        Game.Advance(2);
        Assert.Same(enemy, Meet<EnemyGround>("soldier", 9));
        Assert.Equal(patrol, enemy.patrolRank);

        enemy.Transform.Position = new Vector3(9, -60, 0);
        Game.Step(3);
        Assert.True(enemy.isAlreadyDie);
    }

    /// <summary>What a spawn point changes holds for that copy alone. The samurai's reach is that of his attack.</summary>
    [Theory]
    [InlineData("archer")]
    [InlineData("samurai")]
    public void A_spawn_points_wishes_end_with_the_life(string kind)
    {
        var template = Prefabs.Get($"enemies/{kind}");
        EnemyGround Appear(AvatarPooling point)
        {
            (point.prfabPool, point.spawnDistance, point.maxRange) = (template, 50, 0);
            Scene.Add(new Entity("point") { Transform = { Position = new Vector3(12, 4, 0) } }.With(point));
            Game.Step(3);
            return Scene.All<EnemyGround>().Single();
        }
        var first = Appear(new AvatarPooling { tamNhinRange = 3, boHeadShot = true, hpThayDoi = 0.001f, scaleRate = 2, expMultiply = 4 });
        Assert.Equal((3, true, 1, 2, 4), (first.attackDistance, first.isBoss, first.maxHealth, (int)first.Transform.Scale.X, first.enemyEXPMultiply));
        Pool.Despawn(first.Entity);
        var second = Appear(new AvatarPooling());
        Assert.Same(first, second);
        Assert.Equal(
            (Scene.Copy(template).Need<EnemyGround>().attackDistance, false, 1, 1),
            (second.attackDistance, second.isBoss, (int)second.Transform.Scale.X, second.enemyEXPMultiply));
        Assert.True(second.maxHealth > 1);
    }

    /// <summary>The hero stands at 3, and the enemy's point is a little to his right.</summary>
    [Theory]
    [InlineData(0, false, false, 4)]
    [InlineData(5, false, false, 8)]
    [InlineData(5, true, false, 4)]
    [InlineData(5, true, true, 8)]
    public void It_appears_at_its_point_or_leaves_him_room(float room, bool holdsPlace, bool isOfWave, float expected)
    {
        var point = new AvatarPooling { prfabPool = Prefabs.Get("enemies/soldier"), roomForHero = room, holdsPlace = holdsPlace, isAreaMonster = isOfWave };
        Scene.Add(new Entity("point") { Transform = { Position = new Vector3(4, 4, 0) } }.With(point));
        while (point.Entity.Active)
            Game.Step();
        Assert.Equal(expected, Assert.Single(Scene.All<EnemyGround>()).Transform.Position.X, 0.1f);
    }

    /// <summary>A dash through it from where it looks dazes it; one that began behind its back doesn't.</summary>
    [Theory]
    [InlineData(3, true)]
    [InlineData(15, false)]
    public void Dazed_by_whom_it_saw_coming(float from, bool expected)
    {
        var enemy = Meet(9, 100);
        enemy.dir = new Vector2(-1, 0);
        enemy.MatHut(new Vector2(from, 4));
        Assert.Equal(expected, enemy.matting);
        Game.Advance(1.1f);
        Assert.False(enemy.matting);
        // There he is again.
        Assert.Equal(expected, Scene.All<TextRenderer>().Any(feeling => feeling.Text == "!"));
    }

    [Fact]
    public void A_critical_hit_is_heard_in_place_of_the_blood()
    {
        var effects = EffectController.Instance;
        var enemy = Meet(9, 10000);
        enemy.Hit(10, Place.Deep(), true, isChacChanCrit: true, false, false, false);
        Assert.Contains(effects.AudioS2.Clip, effects.CritClips);
    }
}
