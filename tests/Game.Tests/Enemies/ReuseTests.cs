namespace Duskfable.Game.Tests.Enemies;

/// <summary>Whoever falls in the middle of an attack begins his next life whole: to be seen, to be hit, and as dangerous as new.</summary>
public sealed class ReuseTests : BeastPlay
{
    private const int LifeFrames = 260, Lives = 5;

    public static TheoryData<string> Kinds => [.. Bestiary.All];

    [Theory, MemberData(nameof(Kinds))]
    public void Each_life_is_like_the_first(string kind)
    {
        var template = Prefabs.Get($"enemies/{kind}");
        EnemyBase? first = null;
        var expected = "";
        for (var life = 0; life < Lives; life++)
        {
            Hero.currentHp = Tough;
            Put(3, 3.8f);
            var enemy = Meet<EnemyBase>(kind, 9);
            first ??= enemy;
            Assert.Same(first, enemy);
            var state = Describe(enemy);
            if (life == 0)
                expected = state;
            Assert.Equal(expected, state);

            // Each life ends in a later phase of its first attack.
            Game.Step(LifeFrames * life / Lives);
            enemy.maxHealth = enemy.currentHealth = 1;
            enemy.Entity.Send("DashOver2", Hero.Transform.Position);
            enemy.currentHealth = Math.Min(0, enemy.currentHealth);
            Game.Advance(5.5f);
            Assert.False(enemy.Entity.ActiveInScene, $"the corpse of life {life} still lies there");
        }
        Assert.Equal(0, Log.ErrorCount);
        Assert.NotNull(template);
    }

    /// <summary>What can be seen, touched and hurt of it.</summary>
    private static string Describe(EnemyBase enemy) => string.Join(", ",
        $"tag {enemy.Entity.Tag}", $"layer {enemy.Entity.Layer}", $"health {enemy.currentHealth} of {enemy.maxHealth}",
        $"seen {enemy.renderer is { Running: true, Entity.ActiveInScene: true }}",
        $"colliders {string.Join(' ', enemy.Entity.GetAll<Collider>().Select(collider => collider.Running))}",
        $"hit boxes {enemy.Entity.GetAllDown<EnemyColliderDamage>(withInactive: true).Count(box => box.Entity.ActiveInScene)}",
        $"attacks {enemy is EnemyGround { attacking: true }}", $"held {enemy is EnemyGround { vanging: true } or EnemyGround { stunning: true }}");
}
