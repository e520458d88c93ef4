namespace Duskfable.Game.Tests.Stage;

/// <summary>Nothing on the way misses a hero in a hurry, and no gate parts him for good from somebody whom he must beat.</summary>
public sealed class GateTests : ThingPlay
{
    [Fact]
    public void Whatever_he_dashes_past_has_met_him_once()
    {
        var (left, passed, reached) = (Visited(5), Visited(8), Visited(12));
        Stand("checkpoint", 7);
        Stand("key", 9);
        Put(5, OnFloor);
        Tap(Keys.D);
        Game.Advance(0.5f);
        Assert.Equal((1, 1, 1), (left.Count, passed.Count, reached.Count));
        Assert.Equal((7, 1), (Hero.ActiveCheckpoint.X, Stage.key));
    }

    /// <summary>He comes back to a fight, and leaps over somebody who stands in the doorway.</summary>
    [Fact]
    public void The_bars_do_not_fall_between_him_and_a_fighter()
    {
        Scene.Add(new Entity("fights").With(new GameManager { currentEnemies = 3 }));
        var bars = Stand("doors/gate", 10).GetDown<ArenaBars>()!.GateCol;
        var fighter = Fighter(9.8f);
        Assert.True(RunsTo(14));
        Game.Advance(2);
        Assert.True(!bars.Running && RunsTo(7) && RunsTo(14), "he can go back to him");
        fighter.Die();
        Game.Advance(3);
        Assert.True(bars.Running);

        // Another one has slipped out.
        Fighter(7);
        Assert.True(RunsTo(4));
    }

    /// <summary>He leaps over the gatehouse from a plank, in the midst of a fight or while its first wave only appears.</summary>
    [Theory, InlineData(2), InlineData(0.1f)]
    public void The_next_fight_begins_for_a_hero_who_has_got_past_the_one_before(float seconds)
    {
        ArenaKit.Place(new ArenaArea(8, 16, Floor, "soldier soldier", "soldier"), new ArenaArea(24, 32, Floor, "soldier", "soldier"));
        var fights = GameManager.Instance;
        Put(15, OnFloor);
        Game.Advance(seconds);
        Assert.Equal((0, 2), (fights.currentArea, fights.currentEnemies));
        Put(28, OnFloor);
        Game.Advance(2);
        Assert.Equal((1, 0, 1), (fights.currentArea, fights.currentWave, fights.currentEnemies));
        var (left, own) = (Scene.All<EnemyBase>().Where(enemy => !enemy.isAreaMonster).ToArray(), Scene.All<EnemyBase>().Single(enemy => enemy.isAreaMonster));
        left[0].Die();
        Assert.Equal(0, fights.currentWave);
        own.Die();
        Assert.Equal(1, fights.currentWave);

        // Whoever falls now gets up before the first door.
        var key = Assert.Single(Scene.All<Key>());
        Assert.InRange(key.Transform.Position.X, 8, 16);
    }

    /// <summary>High over the gatehouse, or right behind the door, which stands nearly two units before the end.</summary>
    [Theory, InlineData(5, 12), InlineData(27, 2)]
    public void The_key_of_a_bat_that_fell_out_of_reach_hangs_within_it(float x, float height)
    {
        ArenaKit.Place(new ArenaArea(8, 28, Floor, "bat"));
        Put(18, OnFloor);
        Game.Advance(2);
        var bat = Scene.All<EnemyBase>().Single(enemy => enemy.isAreaMonster);
        bat.Transform.Position = new Vector3(x, Floor + height, 0);
        bat.Die();
        var key = Assert.Single(Scene.All<Key>()).Transform.Position;
        Assert.InRange(key.X, 9, 25);
        Put(key.X, OnFloor);
        Tap(Keys.A);
        Game.Advance(0.3f);
        Tap(Keys.A);
        Game.Advance(1);
        Assert.Equal(1, Stage.key);
    }

    private EnemyBase Fighter(float x)
    {
        var fighter = Pool.Spawn(Prefabs.Get("enemies/soldier"), new Vector3(x, OnFloor, 0)).Need<EnemyGround>();
        fighter.isAreaMonster = fighter.vanging = true;
        Game.Step(5);
        return fighter;
    }

    private static Visits Visited(float x)
    {
        var visits = new Visits();
        Scene.Add(new Entity("zone") { Layer = GameLayers.Zone, Transform = { Position = new Vector3(x, OnFloor, 0) } }
            .With(new BoxCollider { Size = new Vector2(1, 2), Trigger = true }, visits));
        return visits;
    }

    private sealed class Visits : HeroTrigger
    {
        public int Count { get; private set; }
        protected override void Entered() => Count++;
    }
}
