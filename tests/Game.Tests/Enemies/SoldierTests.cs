namespace Duskfable.Game.Tests.Enemies;

/// <summary>What the older soldiers do otherwise than the younger kinds, and what each of them minds.</summary>
public sealed class SoldierTests : BeastPlay
{
    [Theory]
    [InlineData("old-shield-guard")]
    [InlineData("altar-samurai")]
    [InlineData("cricket")]
    public void A_slash_is_one_hit_however_long_it_lasts(string kind)
    {
        var soldier = Meet<Soldier>(kind, 12, fights: false);
        soldier.ThoiBV();
        soldier.crit = -1;
        for (var i = 0; i < 8; i++)
        {
            soldier.Entity.Send("DashOver2", Hero.Transform.Position);
            Game.Step();
        }
        Assert.Equal(soldier.maxHealth * (soldier.hp - 1) / soldier.hp, soldier.currentHealth, 1.0);
    }

    [Theory]
    [InlineData("bone-lancer", true)]
    [InlineData("arm-swinger", true)]
    [InlineData("dash-clerk", true)]
    [InlineData("spike-shield", true)]
    [InlineData("witch", true)]
    [InlineData("bone-soldier", false)]
    [InlineData("shield-guard", false)]
    [InlineData("altar-samurai", false)]
    public void A_smash_fells_only_the_plain_ones(string kind, bool expected)
    {
        var soldier = Meet<Soldier>(kind, 12, fights: false);
        soldier.Entity.Send("Hit2", Vector2.Zero);
        Assert.Equal(expected, soldier.EnemyDead);
    }

    /// <summary>Iron clangs where it meets iron, and who runs at somebody doesn't cry like the dying.</summary>
    [Fact]
    public void Neither_a_blow_into_the_air_nor_a_first_run_sounds_like_its_end()
    {
        var stage = MainEventsLog.Instance;
        Meet<EnemyGround>("soldier", 12, fights: false).Chem1Hit();
        Assert.DoesNotContain("hit", stage.AudioSource_EnemyChem.Clip!.Name);
        while (stage.AudioSource_EnemyXien.Clip is null)
            stage.EnemyXienKK();
        Assert.DoesNotContain("death", stage.AudioSource_EnemyXien.Clip.Name);
    }

    /// <summary>Also when he has lost the hero, and walks round the place where he stands then.</summary>
    [Fact]
    public void A_patrol_marked_by_hand_keeps_its_width()
    {
        Transform Mark(float x) => Scene.Add(new Entity("mark") { Transform = { Position = new Vector3(x, Floor, 0) } }).Transform;
        var guard = Prefabs.Build("enemies/old-shield-guard")!.Need<Soldier>();
        (guard.boderOutL, guard.boderInL, guard.boderInR, guard.boderOutR) = (Mark(6), Mark(9), Mark(11), Mark(17));
        guard.Transform.Position = new Vector3(10, Floor + 1.1f, 0);
        Scene.Add(guard.Entity);
        Game.Step();
        Assert.Equal((6, 9, 11, 17), (guard.boOutL.X, guard.boInL.X, guard.boInR.X, guard.boOutR.X));
        guard.SetupTarget(new Vector2(12, Floor));
        Assert.Equal((11, 13), (guard.boInL.X, guard.boInR.X));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Only_some_go_on_when_he_transforms(bool isSharpEyed)
    {
        var guard = Meet<Soldier>("old-shield-guard", 10);
        guard.matThan = isSharpEyed;
        while (!guard.canSeePlayer)
            Game.Step();
        Hero.bienhinhxuoi();
        Game.Advance(1.5f);
        Assert.Equal((isSharpEyed, isSharpEyed), (guard.canSeePlayer, guard.Transform.Position.X < 6));
    }

    [Fact]
    public void A_parry_always_throws_him_back_and_his_shield_opens_only_where_content_says_so()
    {
        var guard = Meet<Soldier>("old-shield-guard", 9);
        guard.openSeconds = 0;
        for (var i = 0; i < 5; i++)
        {
            guard.Entity.Send("BatRa");
            Assert.Equal((true, true), (guard.vanging, guard.KhienColl!.Running));
            Game.Advance(0.9f);
        }
    }

    [Theory]
    [InlineData(0.3f, false)]
    [InlineData(1, true)]
    public void A_parry_pushes_nobody_who_stands_at_an_end_of_his_ground(float room, bool expected)
    {
        var guard = Meet<Soldier>("old-shield-guard", 9, fights: false);
        guard.target = guard.boInL;
        guard.TurnDirection();
        guard.boOutL = new Vector2(guard.Transform.Position.X - room, guard.boOutL.Y);
        guard.Entity.Send("BatRa");
        Game.Advance(0.08f);
        Assert.Equal(expected, guard.myRigid!.Velocity.X > 1);
    }

    [Theory]
    [InlineData("shield-guard", 0.7f)]
    [InlineData("tumbler", 0.7f)]
    [InlineData("old-shield-guard", 1.5f)]
    public void Only_the_younger_kinds_patrol_close_to_an_edge(string kind, float expected)
    {
        var guard = Meet<Soldier>(kind, 4, fights: false);
        Assert.Equal(expected, guard.boInL.X - guard.boOutL.X, 0.01f);
    }

    /// <summary>After a strong shout all others are silent for two seconds, after a normal one for a second.</summary>
    [Theory]
    [InlineData("shield-guard", 1)]
    [InlineData("gun-guard", 1)]
    [InlineData("arm-swinger", 1)]
    [InlineData("old-shield-guard", 2)]
    [InlineData("charging-guard", 2)]
    [InlineData("archer-guard", 0)]
    [InlineData("sword-clerk", 0)]
    [InlineData("bomb-hugger", 0)]
    [InlineData("witch", 0)]
    public void Each_kind_has_a_shout_of_its_own_in_a_chase(string kind, float silence)
    {
        var soldier = Meet<Soldier>(kind, 12, fights: false);
        AudioEnemy.Instance.timetotalk = Time.Now - 1;
        soldier.keuTime = 0;
        soldier.KeuAtt();
        Assert.Equal(silence, Math.Max(0, AudioEnemy.Instance.timetotalk - Time.Now), 0.001f);
    }

    /// <summary>He has never been struck, and doesn't see who stands behind him.</summary>
    [Fact]
    public void A_throw_at_his_shield_turns_him_to_the_hero()
    {
        Put(14, 3.8f);
        var guard = Meet<Soldier>("old-shield-guard", 8, fights: false);
        guard.target = guard.boInL;
        guard.TurnDirection();
        Assert.False(guard.LooksRight);
        guard.KhienColl!.Entity.Send("Hit", Vector2.Zero);
        Assert.True(guard.LooksRight);
    }

    [Theory]
    [InlineData("twin-sword", true)]
    [InlineData("bone-soldier", true)]
    [InlineData("shield-guard", false)]
    public void Only_the_older_kinds_turn_to_whoever_cuts_them_from_behind(string kind, bool expected)
    {
        Put(14, 3.8f);
        var soldier = Meet<Soldier>(kind, 8, fights: false);
        soldier.target = soldier.boInL;
        soldier.TurnDirection();
        soldier.Entity.Send("DashOver2", Hero.Transform.Position);
        Assert.Equal(expected, soldier.LooksRight);
    }

    /// <summary>It is there as soon as he lights it.</summary>
    [Theory]
    [InlineData("old-bomb-hugger", 0.4f, true)]
    [InlineData("old-bomb-hugger", 0.6f, false)]
    [InlineData("bone-hugger", 0.6f, false)]
    [InlineData("bomb-hugger", 0.4f, true)]
    [InlineData("bomb-hugger", 0.6f, false)]
    public void A_hugged_bomb_hurts_whoever_stands_in_its_ring(string kind, float beside, bool expected)
    {
        const float drawn = 3;
        var ring = Meet<Soldier>(kind, 6).GetDown<FuseOmen>()!;
        while (ring.Left == 0)
            Game.Step();
        Put(ring.Transform.Position.X + drawn * ring.Transform.Scale.X + beside, 3.8f);
        Assert.Equal(expected ? 1 : 0, CountHits(50));
        Assert.True(ring.bomb.noChua);
    }

    [Theory]
    [InlineData(3)]
    [InlineData(15)]
    public void A_blow_sends_a_jumper_the_other_way_wherever_it_came_from(float hero)
    {
        Put(hero, 3.8f);
        var jumper = Meet<XuongNhay>("cricket", 9, fights: false);
        (jumper.crit, jumper.target) = (-1, jumper.boInL);
        jumper.TurnDirection();
        jumper.Hit(Vector2.Zero);
        Assert.True(jumper.LooksRight);
    }

    [Fact]
    public void No_dash_touches_a_tumbler_in_the_air_and_a_daze_brings_him_down()
    {
        var tumbler = Meet<LinhChemLienTuc>("old-tumbler", 10);
        while (!tumbler.loning)
            Game.Step();
        var start = tumbler.Transform.Position.X;
        Game.Advance(0.4f);
        tumbler.Entity.Send("DashOver");
        Assert.False(tumbler.EnemyDead);
        Assert.True(start - tumbler.Transform.Position.X > 2);

        tumbler.MatHut(tumbler.Transform.Position.Flat() + tumbler.dir);
        Assert.Equal((false, false), (tumbler.attacking, tumbler.loning));
        tumbler.Entity.Send("DashOver");
        Assert.True(tumbler.EnemyDead);
    }

    /// <summary>He charges on a second after his shield has struck, and whoever he touches is hurt, also while it moves.</summary>
    [Fact]
    public void A_spiked_shield_that_has_struck_holds_its_bearer_up_for_a_second()
    {
        var bearer = Meet<LinhGai>("spike-shield", 9);
        while (bearer.up)
            Game.Step();
        var place = bearer.Transform.Position;
        Put(place.X - 1, 3.8f);
        Assert.Equal((true, place), (Hero.currentHp < Tough, bearer.Transform.Position));

        // Now he charges to and fro through the hero.
        Game.Advance(1);
        var (standing, longest) = (0, 0);
        for (var i = 0; i < 400; i++)
        {
            (Hero.currentHp, place) = (Tough, bearer.Transform.Position);
            Game.Step();
            standing = bearer.Transform.Position == place ? standing + 1 : 0;
            longest = Math.Max(longest, standing);
        }
        Assert.Equal(1, longest * Time.StepDelta, 0.1f);
    }

    [Fact]
    public void Nothing_takes_a_spiked_shields_bearer_apart()
    {
        var bearer = Meet<LinhGai>("spike-shield", 9, fights: false);
        for (var i = 0; i < 3; i++)
        {
            bearer.Entity.Send("Exp", Vector3.Zero);
            Game.Advance(2);
        }
        Assert.Equal((true, true), (bearer.EnemyDead, bearer.Entity.ActiveInScene));
    }

    /// <summary>Somebody else's blow lets them fall in a heap.</summary>
    [Theory]
    [InlineData("bone-soldier", "DashOver", true)]
    [InlineData("bone-hugger", "DashOver", true)]
    [InlineData("bone-hugger", "HitFiDao", false)]
    public void The_bones_of_whoever_a_dash_cuts_down_fly_apart(string kind, string blow, bool expected)
    {
        var bones = Meet<Skeleton>(kind, 9, fights: false);
        bones.hp = 1;
        if (blow == "HitFiDao")
            bones.HitFiDao(bones.Transform);
        else
            bones.Entity.Send(blow);
        Assert.True(bones.EnemyDead);
        Assert.Equal(expected, EffectController.Instance.timeToeXuongChem == Time.Now);
    }

    [Fact]
    public void A_skeleton_without_a_skull_dies_like_the_others()
    {
        var bones = Meet<Skeleton>("bone-soldier", 9, fights: false);
        bones.neck = null!;
        bones.Entity.Send("Exp", Vector3.Zero);
        Assert.True(bones.EnemyDead);
        Assert.Equal(0, Log.ErrorCount);
    }

    /// <summary>Only who is cut down has anything on him here. The old tumbler's death always counts as such, but not that of his heir in arenas.</summary>
    [Theory]
    [InlineData("old-tumbler", true)]
    [InlineData("tumbler", false)]
    public void A_tumbler_felled_by_a_throw(string kind, bool expected)
    {
        (MainEventsLog.Instance.tiLeDropFi, MainEventsLog.Instance.tiLeDropChem) = (0, 100);
        var tumbler = Meet<Soldier>(kind, 10, fights: false);
        tumbler.currentHealth = 1;
        tumbler.TakeShot(1000);
        Game.Advance(0.6f);
        Assert.Equal(expected, Scene.FirstNamed("coin") is not null);
    }

    /// <summary>No dash leads through it; only protection helps.</summary>
    [Theory]
    [InlineData(1, true, false, true)]
    [InlineData(1, true, true, false)]
    [InlineData(2.6f, false, false, false)]
    public void The_whirling_ring_kills_whoever_is_in_it(float distance, bool dashes, bool isProtected, bool expected)
    {
        var swinger = Meet<LinhQuayTay>("arm-swinger", 8);
        while (!swinger.attking)
            Game.Step();
        Hero.currentHp = 1000;
        (Hero.BVed, Hero.dashing) = (isProtected, dashes);
        Hero.tgbv = isProtected ? Time.Now + 5 : 0;
        for (var i = 0; i < 15; i++)
        {
            if (!Hero.isDieing)
                Hero.Transform.Position = swinger.AttTrans.Position - new Vector3(distance, 0, 0);
            Game.Step();
        }
        Assert.Equal(expected, Hero.isDieing);
    }

    [Theory]
    [InlineData("old-gun-guard", true)]
    [InlineData("gun-guard", false)]
    public void Only_the_old_guns_take_the_same_from_everybody(string kind, bool expected)
    {
        var guard = Meet<LinhGacSung>(kind, 9);
        guard.enemyDamage = 5000;
        while (Hero.currentHp == Tough)
            Game.Step();
        Assert.Equal(expected, Hero.lastLoss is >= 100 and < 150);
    }

    [Theory]
    [InlineData("bomb-thrower", 4, 10)]
    [InlineData("bomb-thrower-right", 10, 4)]
    public void A_bomb_thrower_throws_the_way_he_looks(string kind, float hero, float x)
    {
        Put(hero, 3.8f);
        var thrower = Meet<LinhNemBom>(kind, x);
        Pool.Despawn(thrower.Entity);
        Assert.Same(thrower.Entity, Pool.Spawn(Prefabs.Get($"enemies/{kind}"), thrower.Transform.Position));
        for (var i = 0; i < 20; i++)
        {
            Game.Step();
            Assert.Equal(hero > x, thrower.LooksRight);
        }
        Game.Advance(1.8f);
        var grenade = Assert.Single(Scene.All<LuuDan>());
        Assert.True((grenade.Transform.Position.X - thrower.Transform.Position.X) * (hero - x) > 0);
    }
}
