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
        guard.Hit(Tough, Hero.Transform.Position, true, false, false, false, false);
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
    [InlineData(2999, false)]
    [InlineData(3000, true)]
    public void An_altar_calls_its_samurai_for_whoever_can_pay(int coins, bool expected)
    {
        var samurai = Scene.Add(Prefabs.Build("enemies/altar-samurai")!).Need<Samurai>();
        samurai.summoner = samurai.Transform;
        samurai.Transform.Position = new Vector3(14, Floor + 1.3f, 0);
        var altar = Scene.Add(Prefabs.Build("altars/samurai")!).Need<SummonSamurai>();
        (altar.Linh, altar.Transform.Position) = (samurai, new Vector3(8, Floor, 0));
        Game.Step(3);
        Assert.False(samurai.Entity.Active);

        MainEventsLog.Instance.coin = coins;
        Put(8, Floor + 3);
        Game.Advance(2.4f);
        Assert.Equal((expected, expected ? 0 : coins), (samurai.Entity.Active, MainEventsLog.Instance.coin));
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
            samurai.Entity.Send("Hit2", Vector2.Zero);
        // A blast kills him, or tears his body apart.
        samurai.Entity.Send("Exp", Vector3.Zero);
        Game.Step(3);
        Assert.Single(Scene.All<Key>());
    }
}
