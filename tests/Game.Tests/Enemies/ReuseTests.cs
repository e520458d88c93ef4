namespace Duskfable.Game.Tests.Enemies;

/// <summary>Whoever falls in the middle of an attack begins his next life whole: to be seen, to be hit, and as dangerous as new.</summary>
public sealed class ReuseTests : BeastPlay
{
    private const int PatienceInSteps = 400;

    /// <summary>Seconds after the attack began, one for each life; the longest attack takes 2.8.</summary>
    private static readonly float[] Moments = [0.05f, 0.3f, 0.6f, 0.9f, 1.2f, 1.6f, 2, 2.6f];

    public static TheoryData<string> Kinds => [.. Bestiary.All];

    [Theory, MemberData(nameof(Kinds))]
    public void Each_life_is_like_the_first(string kind)
    {
        var walks = Prefabs.Get($"enemies/{kind}").Get<EnemyGround>() is not null;
        EnemyBase? first = null;
        var expected = "";
        foreach (var moment in Moments)
        {
            Put(3, 3.8f);
            var enemy = Meet<EnemyBase>(kind, 9, fights: !walks);
            first ??= enemy;
            Assert.Same(first, enemy);
            var state = Describe(enemy);
            expected = expected.Length == 0 ? state : expected;
            Assert.Equal(expected, state);
            // Some cover themselves when they appear.
            while (enemy is EnemyGround { BVed: true })
                Game.Step();
            // No lucky throw ends this life early.
            if (enemy is Soldier soldier)
                soldier.crit = -1;
            var health = enemy.currentHealth;
            enemy.TakeShot(5);
            Assert.True(enemy.currentHealth < health, "Nothing hurts it");

            WaitForAttack(enemy);
            Game.Advance(moment);
            enemy.maxHealth = enemy.currentHealth = 1;
            enemy.Entity.Send("DashOver2", Hero.Transform.Position);
            enemy.currentHealth = Math.Min(0, enemy.currentHealth);
            Game.Step(2);
            Assert.Equal(0, LiveHitBoxes(enemy));
            // Long enough for whatever this life has left behind; some stay where they fell.
            Game.Advance(5.5f);
            Assert.True(!enemy.Entity.ActiveInScene || enemy is Enemy_GoiDauLau or LinhGai, "The corpse still lies there");
            Pool.Despawn(enemy.Entity);
        }
        Assert.Equal(0, Log.ErrorCount);
    }

    /// <summary>Only a blow moves its picture, also when nobody has struck it in this life.</summary>
    [Fact]
    public void Fire_throws_nobody_back()
    {
        Put(3, 3.8f);
        var enemy = Meet<EnemyBase>("soldier", 9, fights: false);
        var health = enemy.currentHealth;
        enemy.ReceiveBurn();
        while (enemy.currentHealth == health)
            Game.Step();
        Game.Step(2);
        Assert.Equal(0, ((Puppet)enemy.renderer).AsidePart);
        enemy.TakeShot(5);
        Game.Step(2);
        Assert.True(((Puppet)enemy.renderer).AsidePart > 0, "A star doesn't move it");
    }

    /// <summary>Those who fly have no such moment; by then they are on their way.</summary>
    private void WaitForAttack(EnemyBase enemy)
    {
        (enemy as Soldier)?.Len();
        if (enemy is EnemyGround walker)
        {
            walker.vanging = false;
            walker.dir = new Vector2(-1, 0);
            walker.target = walker.boInL;
        }
        for (var i = 0; i < PatienceInSteps; i++)
        {
            Hero.currentHp = Tough;
            Game.Step();
            if (enemy is EnemyGround { attacking: true } or EnemySummoner { coolDownTimer: > 0 } or LinhNemBom { nemTime: > 0 } || RunsThroughHim(enemy))
                return;
        }
        Assert.True(enemy is not EnemyGround or Enemy_BuNhin, "It never attacks");
    }

    /// <summary>Some have no blow: their run is their attack.</summary>
    private static bool RunsThroughHim(EnemyBase enemy) =>
        enemy is Pursuer { canSeePlayer: true } or LinhXuongKK { canSeePlayer: true } or LinhGacDi { canSeePlayer: true } or LinhGai { canSeePlayer: true };

    /// <summary>What can be seen, touched and hurt of it.</summary>
    private static string Describe(EnemyBase enemy) => string.Join(", ",
        $"tag {enemy.Entity.Tag}", $"layer {enemy.Entity.Layer}", $"health {enemy.currentHealth} of {enemy.maxHealth}",
        $"seen {enemy.renderer is { Running: true, Entity.ActiveInScene: true }}",
        $"colliders {string.Join(' ', enemy.Entity.GetAll<Collider>().Select(collider => collider.Running))}",
        $"hit boxes {LiveHitBoxes(enemy)}", $"attacks {enemy is EnemyGround { attacking: true }}", $"stunned {enemy is EnemyGround { stunning: true }}");

    private static int LiveHitBoxes(EnemyBase enemy) =>
        enemy.Entity.GetAllDown<EnemyColliderDamage>(withInactive: true).Count(box => box.Entity.ActiveInScene);
}
