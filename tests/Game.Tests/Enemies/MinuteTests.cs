namespace Duskfable.Game.Tests.Enemies;

/// <summary>
/// A minute of play at a time, and what a player would notice in it. Each figure leaves room for a change of mind, and none for a rule that has
/// slipped.
/// </summary>
public sealed class MinuteTests : BeastPlay
{
    private const float Plain = 50;
    private const int Health = 900;

    private readonly Seen _seen = new();

    public MinuteTests()
    {
        Scene.Add(new Entity("plain") { Transform = { Position = new Vector3(50, Plain - 0.5f, 0) } }.With(new BoxCollider { Size = new Vector2(100, 1) }));
        Put(10, Plain + 1.2f);
        Numbers.maxHp = Health;
    }

    [Fact]
    public void With_soldiers()
    {
        var distance = 40f;
        while (distance > 0 && !Notices(distance))
            distance -= 2;
        _seen.Note("he is seen from afar", distance, 24, 30);

        var soldier = Stand(11.5f, Tough);
        var (blows, lost) = (0, 0f);
        for (var i = 0; i < 1500; i++)
        {
            Hero.currentHp = Tough;
            Game.Step();
            blows += Hero.currentHp < Tough ? 1 : 0;
            lost += Tough - Hero.currentHp;
        }
        _seen.Note("blows in half a minute beside a soldier", blows, 14, 25);
        _seen.Note("what one of them takes", lost / blows, 9, 11);

        var from = soldier.Transform.Position.X;
        Game.Press(Keys.Right);
        Game.Step(2);
        Game.Release(Keys.Right);
        for (var i = 0; i < 8; i++)
        {
            Tap(Keys.S);
            Game.Step(10);
        }
        _seen.Note("so far eight blows drive him back", soldier.Transform.Position.X - from, 1.2f, 2.8f);

        var health = soldier.currentHealth;
        soldier.ReceivePoison();
        Game.Advance(10);
        _seen.Note("ten seconds of poison", health - soldier.currentHealth, 27, 33);
        _seen.AreRight();
    }

    [Fact]
    public void What_the_fallen_leave()
    {
        const int many = 500;
        for (var i = 0; i < many; i++)
        {
            Pool.Spawn(Prefabs.Get("enemies/soldier"), new Vector3(40, Plain + 1.2f, 0)).Need<EnemyBase>().Die();
            Game.Step(2);
        }
        _seen.Note("hearts of five hundred soldiers", Scene.AllTagged(GameTags.CucMau).Length, 8, 32);
        _seen.AreRight();
    }

    [Fact]
    public void Among_thorns()
    {
        var thorns = Prefabs.Build("thorns")!;
        thorns.Transform.Position = new Vector3(30, Plain, 0);
        Scene.Add(thorns);
        Hero.currentHp = Health;
        Hero.Transform.Position = new Vector3(30, Plain + 1.2f, 0);
        var (blows, last, steps) = (0, Health, 0);
        for (; !Hero.isDieing && steps < 1000; steps++)
        {
            Hero.Transform.Position = Hero.Transform.Position with { X = 30 };
            Game.Step();
            blows += Hero.currentHp < last ? 1 : 0;
            last = Hero.currentHp;
        }
        _seen.Note("thorns until he falls", blows, 3, 4);
        _seen.Note("seconds until then", steps * 0.02f, 2.4f, 4.2f);
        Game.Advance(6);
        _seen.Note("health with which he comes back", Hero.currentHp, Health, Health);
        _seen.AreRight();
    }

    [Fact]
    public void On_his_own_feet()
    {
        var (dashes, dashing) = (0, false);
        for (var i = 0; i < 3000; i++)
        {
            Hero.Transform.Position = Hero.Transform.Position with { X = 30 };
            if (i % 4 == 0)
                Game.Press(Keys.D);
            Game.Step();
            if (i % 4 == 0)
                Game.Release(Keys.D);
            dashes += Hero.dashing && !dashing ? 1 : 0;
            dashing = Hero.dashing;
        }
        _seen.Note("dashes in a minute", dashes, 5, 7);
        var from = Place.X;
        Game.Press(Keys.Right);
        Game.Advance(3);
        Game.Release(Keys.Right);
        _seen.Note("units in three seconds", Place.X - from, 21, 24);
        _seen.AreRight();
    }

    private EnemyGround Stand(float x, int health)
    {
        var soldier = Meet<EnemyGround>("soldier", x, Plain);
        soldier.maxHealth = soldier.currentHealth = health;
        return soldier;
    }

    private bool Notices(float distance)
    {
        var soldier = Stand(10 + distance, Tough);
        for (var i = 0; i < 300 && !soldier.canSeePlayer; i++)
            Game.Step();
        var notices = soldier.canSeePlayer;
        Pool.Despawn(soldier.Entity);
        return notices;
    }

    /// <summary>Collects what is out of its bounds, to tell all of it at once.</summary>
    private sealed class Seen
    {
        private readonly List<string> _wrong = [];

        public void Note(string what, float seen, float from, float to)
        {
            if (!(seen >= from && seen <= to))
                _wrong.Add(FormattableString.Invariant($"{what}: {seen:0.##}, not {from:0.##} to {to:0.##}"));
        }

        public void AreRight() => Assert.True(_wrong.Count == 0, string.Join('\n', _wrong));
    }
}
