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
}
