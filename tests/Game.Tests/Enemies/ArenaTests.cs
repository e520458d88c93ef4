namespace Duskfable.Game.Tests.Enemies;

/// <summary>
/// The waves of an arena: each ends once, however its enemies die and whether or not they come from the pool. Those whose death no arena
/// hears of cannot be in one.
/// </summary>
public sealed class ArenaTests : BeastPlay
{
    private static readonly Action<EnemyBase>[] Ways =
    [
        enemy => enemy.TakeShot(Tough),
        enemy => enemy.Entity.Send("DashOver2", Hero.Transform.Position),
        enemy => enemy.Entity.Send("DashOver"),
        enemy => enemy.HitCloneHoacAbilityBullet(Tough),
        enemy => enemy.Entity.Send("Exp", Vector2.Zero),
    ];

    public static TheoryData<string> Kinds => [.. Bestiary.All];

    /// <summary>Not those whom they have called.</summary>
    private static EnemyBase[] OfWave() => [.. Scene.All<EnemyBase>().Where(enemy => enemy.isAreaMonster)];

    [Theory, MemberData(nameof(Kinds))]
    public void Each_wave_ends_once(string kind)
    {
        Numbers.playerDMG = Tough;
        var area = new ArenaArea(0, 17, Floor, [.. Enumerable.Repeat($"{kind} {kind}", Ways.Length)]);
        if (!ArenaKit.FitsWaves(kind))
        {
            Assert.Throws<InvalidOperationException>(() => ArenaKit.Place(area));
            return;
        }
        ArenaKit.Place(area);
        Game.Step(3);
        var fights = GameManager.Instance;
        for (var wave = 0; wave < Ways.Length; wave++)
        {
            // Long enough for whatever the last life has left behind.
            for (var i = 0; i < 200; i++)
            {
                // Nobody bursts beside him or hides behind a blade.
                foreach (var walker in Scene.All<EnemyGround>())
                    walker.vanging = true;
                foreach (var bomb in Scene.All<LinhOmBomQuaBom>())
                    Pool.Despawn(bomb.Entity);
                Game.Step();
            }
            Assert.Equal((0, wave, 2), (fights.currentArea, fights.currentWave, fights.currentEnemies));
            var enemies = OfWave();
            Assert.Equal(2, enemies.Length);
            foreach (var enemy in enemies)
            {
                // A crowned one that bursts beside him would be the end of him.
                (enemy.currentHealth, enemy.enemyDamage) = (1, 0);
                Ways[wave](enemy);
                Assert.True(enemy.currentHealth <= 0);
                Ways[(wave + 1) % Ways.Length](enemy);
                Game.Step(2);
                // The corpse goes to the pool at once, and the next wave takes it from there.
                enemy.Entity.Send("Exp", Vector2.Zero);
            }
        }
        Game.Advance(4);
        Assert.Equal((1, 0), (fights.currentArea, fights.currentWave));
        Assert.Empty(OfWave());
        Assert.Equal(1, Scene.All<Key>().Length + MainEventsLog.Instance.key);
        Assert.Equal(0, Log.ErrorCount);
    }
}
