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

    /// <summary>Only who is cut down has anything on him here. The old tumbler's death always counts as such, but not that of his heir in arenas.</summary>
    [Theory]
    [InlineData("old-tumbler", true)]
    [InlineData("tumbler", false)]
    public void A_tumbler_felled_by_a_throw(string kind, bool expected)
    {
        (MainEventsLog.Instance.tiLeDropFi, MainEventsLog.Instance.tiLeDropChem) = (0, 100);
        var tumbler = Meet<Soldier>(kind, 10, fights: false);
        tumbler.currentHealth = 1;
        tumbler.Hit(1000, Hero.Transform.Position, true, false, false, false, false);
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
        Game.Advance(1.5f);
        var grenade = Assert.Single(Scene.All<LuuDan>());
        Assert.True((grenade.Transform.Position.X - thrower.Transform.Position.X) * (hero - x) > 0);
    }
}
