namespace Duskfable.Game.Tests.Enemies;

/// <summary>The witch, the samurai and their kin, who each have a rule of their own.</summary>
public sealed class OldGuardTests : BeastPlay
{
    private static void Slash(EnemyBase enemy, float from) => enemy.Entity.Send("DashOver2", enemy.Transform.Position + new Vector3(from, 0, 0));

    [Fact]
    public void Nothing_hurts_whom_the_witch_covers_until_any_weapon_ends_her()
    {
        var guard = Meet<Soldier>("sword-clerk", 12, fights: false);
        var witch = Meet<PhuThuy>("witch", 9, fights: false);
        Pool.Despawn(witch.Entity);
        witch.BvTarget = [null, guard.Transform];
        var second = Meet<PhuThuy>("witch", 9, fights: false);
        Assert.Same(witch, second);
        Assert.True(guard.BVed);

        var health = guard.currentHealth;
        Slash(guard, 1);
        Game.Advance(0.5f);
        Slash(guard, -1);
        guard.Entity.Send("DashOver");
        guard.TakeShot(Tough);
        // Nor a clone, fire, or the gear that takes heads.
        guard.HitCloneHoacAbilityBullet(Tough);
        guard.TakeDamageEffect(Tough, HudStyle.Lua);
        guard.HitDashHeadShotArtifact();
        Assert.Equal(health, guard.currentHealth);

        witch.HitCloneHoacAbilityBullet(Tough);
        Game.Advance(0.5f);
        Assert.False(guard.BVed);
        Slash(guard, -1);
        Assert.True(guard.currentHealth < health);
        Game.Advance(1.7f);
        Assert.False(witch.Entity.ActiveInScene);
    }

    [Theory]
    [InlineData("bone-axeman")]
    [InlineData("sleeping-giant")]
    public void Whoever_lies_in_wait_lies_on_the_ground(string kind)
    {
        const float above = 0.3f;
        var template = Prefabs.Get($"enemies/{kind}");
        var half = template.Need<BoxCollider>().Size.Y / 2;
        var soldier = Pool.Spawn(template, new Vector3(12, Floor + half + above, 0)).Need<Soldier>();
        Game.Advance(0.5f);
        Assert.False(soldier.awake);
        Assert.Equal(Floor, soldier.Transform.Position.Y - half, 0.05f);
    }

    [Theory]
    [InlineData(2999, false)]
    [InlineData(3000, true)]
    public void An_altar_calls_its_samurai_for_whoever_has_the_copper(int copper, bool expected)
    {
        var samurai = Scene.Add(Prefabs.Build("enemies/altar-samurai")!).Need<Samurai>();
        samurai.summoner = samurai.Transform;
        samurai.Transform.Position = new Vector3(14, Floor + 1.3f, 0);
        var altar = Scene.Add(Prefabs.Build("altars/samurai")!).Need<SummonSamurai>();
        (altar.Linh, altar.Transform.Position) = (samurai, new Vector3(8, Floor, 0));
        Game.Step(3);
        Assert.False(samurai.Entity.Active);

        (Profile.playerGold, MainEventsLog.Instance.coin) = (9000, copper);
        Put(8, Floor + 3);
        Game.Advance(2.4f);
        Assert.Equal((expected, expected ? 0 : copper, 9000), (samurai.Entity.Active, MainEventsLog.Instance.coin, Profile.playerGold));
        Put(3, 3.8f);
        Game.Advance(5);
        // Unpaid it comes up again.
        Assert.Equal(expected, altar.Entity.Destroyed);
        Assert.True(expected || altar.Transform.Position.Y == Floor);
        Assert.Equal(0, Log.ErrorCount);
    }

    [Fact]
    public void A_samurai_covers_himself_when_he_appears_and_once_when_he_is_nearly_beaten()
    {
        var samurai = Meet<Samurai>("altar-samurai", 12, fights: false);
        Assert.True(samurai.BVed);
        Game.Advance(2.3f);
        Assert.False(samurai.BVed);

        samurai.Entity.Send("DashOver");
        samurai.Entity.Send("DashOver");
        Assert.Equal(samurai.maxHealth * 10 / 15, samurai.currentHealth);
        samurai.vanging = false;
        var covered = 0;
        for (var i = 0; i < 1000; i++)
        {
            Hero.currentHp = Tough;
            var wasCovered = samurai.BVed;
            Game.Step();
            covered += samurai.BVed && !wasCovered ? 1 : 0;
        }
        Assert.Equal((1, false), (covered, samurai.BVed));
    }

    /// <summary>It may be a star that the stage counts.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Nothing_that_a_samurai_carries_is_lost(bool isBlownUp)
    {
        var samurai = Meet<Samurai>("altar-samurai", 12, fights: false);
        Pool.Despawn(samurai.Entity);
        samurai.RoiType = Samurai.Bonus.RoiBonus;
        Meet<Samurai>("altar-samurai", 12, fights: false);
        Game.Advance(2.3f);
        if (!isBlownUp)
            samurai.TakeDamage(samurai.currentHealth);
        Game.Step(2);
        // A blast kills him, or tears his body apart.
        samurai.Entity.Send("Exp", Vector3.Zero);
        Game.Step(3);
        Assert.Single(Scene.All<Key>());
    }

    [Fact]
    public void Whoever_carries_powder_takes_his_neighbour_with_him()
    {
        var carrier = Meet<LinhGacSung>("powder-guard", 12, fights: false);
        var near = Meet<LinhGacKG2>("old-shield-guard", 14, fights: false);
        var far = Meet<LinhGacKG2>("old-shield-guard", 18, fights: false);
        carrier.Entity.Send("DashOver");
        Assert.Equal(near.maxHealth, near.currentHealth);
        Game.Advance(0.3f);
        Assert.Equal((0, far.maxHealth), (near.currentHealth, far.currentHealth));
    }

    /// <summary>Standing on the line means a shot, but one who has left it in time is missed; and no second blow earns anything.</summary>
    [Theory]
    [InlineData("sniper", 1)]
    [InlineData("tower-archer", 0)]
    public void A_marksman_hits_whoever_stays_on_his_line_and_falls_to_any_blow(string kind, int earned)
    {
        Scene.Add(new Entity("MapStats").With(new MapStats { abilityEXP = [8] }));
        var place = Scene.Add(Prefabs.Build($"enemies/{kind}")!);
        place.Transform.Position = new Vector3(15, Floor, 0);
        var marksman = place.GetDown<Sniper>()!;
        Hero.currentHp = Tough;
        Assert.Equal(0, CountHits(20));
        Assert.False(marksman.waiting);
        Assert.Equal(1, CountHits(70));
        Game.Advance(marksman.cooldown - 0.5f);
        Put(3, 30);
        Assert.Equal(0, CountHits(60));

        marksman.Entity.Send("Hit", Vector2.Zero);
        marksman.Entity.Send("DashOver");
        Assert.Equal((false, earned), (marksman.alive, (int)MainEventsLog.Instance.abilityEXP));
    }

    [Theory]
    [InlineData("bone-hugger")]
    [InlineData("old-bomb-hugger")]
    [InlineData("bomb-hugger")]
    public void Whoever_carries_a_bomb_past_the_powder_man_goes_off(string kind)
    {
        Scene.Add(Prefabs.Build("enemies/powder-man")!).Transform.Position = new Vector3(14, Floor, 0);
        var hugger = Meet<Soldier>(kind, 12.5f, fights: false);
        Assert.False(hugger.EnemyDead);
        hugger.Transform.Position += new Vector3(1, 0, 0);
        Game.Step(4);
        Assert.True(hugger.EnemyDead);
        Assert.Equal(0, Log.ErrorCount);
    }

    [Fact]
    public void A_bee_stings_to_death_and_dies_of_any_blow()
    {
        Hero.currentHp = Tough;
        var bee = Scene.Add(Prefabs.Build("enemies/bee")!).GetDown<OngDan>()!;
        bee.Transform.Position = new Vector3(14, Floor + 1.5f, 0);
        Game.Advance(0.7f);
        bee.Entity.Send("Exp", Vector3.Zero);
        Game.Advance(1);
        Assert.False(Hero.isDieing);

        bee = Scene.Add(Prefabs.Build("enemies/bee")!).GetDown<OngDan>()!;
        bee.Transform.Position = new Vector3(12, Floor + 1.5f, 0);
        Game.Advance(3);
        Assert.True(Hero.isDieing);
    }
}
