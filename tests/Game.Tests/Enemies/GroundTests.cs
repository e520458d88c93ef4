namespace Duskfable.Game.Tests.Enemies;

/// <summary>The ground that an enemy knows as its own.</summary>
public sealed class GroundTests : BeastPlay
{
    /// <summary>The ends of its ground and of its patrol, eight wide where there is room.</summary>
    [Theory]
    [InlineData("between walls", 30, 20, 40, 26, 34)]
    [InlineData("near a wall", 22, 20, 40, 20.7f, 28.7f)]
    [InlineData("on a ledge", 30, 26, 34, 26.7f, 33.3f)]
    [InlineData("between a wall and an edge", 24, 20, 34, 20.7f, 28.7f)]
    [InlineData("over a gap", 30, 20, 40, 26, 34)]
    public void Ends_at_walls_and_edges(string where, float x, float left, float right, float from, float to)
    {
        const float Height = 50;
        void Box(float from, float to, float bottom, float top) => Scene.Add(
            new Entity("ground") { Transform = { Position = new Vector3((from + to) / 2, (bottom + top) / 2, 0) } }
                .With(new BoxCollider { Size = new Vector2(to - from, top - bottom) }));
        if (where == "on a ledge")
            Box(26, 34, Height - 1, Height);
        else if (where.EndsWith("edge", StringComparison.Ordinal))
            Box(19, 34, Height - 1, Height);
        else if (where == "over a gap")
        {
            // Narrower than a step of the search.
            Box(19, 30.3f, Height - 1, Height);
            Box(30.8f, 41, Height - 1, Height);
        }
        else
            Box(19, 41, Height - 1, Height);
        if (where != "on a ledge")
            Box(19, 20, Height, Height + 4);
        if (!where.EndsWith("edge", StringComparison.Ordinal) && where != "on a ledge")
            Box(40, 41, Height, Height + 4);

        var enemy = Meet<EnemyGround>("soldier", x, Height);
        Assert.Equal(left, enemy.boOutL.X, 0.45f);
        Assert.Equal(right, enemy.boOutR.X, 0.45f);
        Assert.Equal(from, enemy.boInL.X, 0.45f);
        Assert.Equal(to, enemy.boInR.X, 0.45f);
        Assert.Equal(Height, enemy.boOutR.Y, 0.4f);
    }

    /// <summary>Whoever stands on a hillside stays there, and doesn't glide away from it later.</summary>
    [Fact]
    public void Stands_on_a_slope()
    {
        Scene.Add(new Entity("hill") { Transform = { Position = new Vector3(20, 50, 0) } }.With(
            new PolygonCollider { Points = [new(0, 0), new(20, 0), new(20, 9)] }));
        var enemy = Meet<EnemyGround>("soldier", 30, 55.2f, fights: false);
        var clone = Pool.Spawn(Prefabs.Get("clones/thrower"), new Vector3(25, 54.2f, 0));
        Game.Advance(1);
        var (first, second) = (enemy.Transform.Position.X, clone.Transform.Position.X);
        Game.Advance(5);
        Assert.Equal(first, enemy.Transform.Position.X, 0.1f);
        Assert.Equal(second, clone.Transform.Position.X, 0.1f);
        // The figures stand on the ground, too.
        Assert.Equal(50 + 0.45f * (first - 20), enemy.MySpriteOBJ.Transform.Position.Y, 0.08f);
        Assert.Equal(50 + 0.45f * (second - 20), clone.Find("figure")!.Transform.Position.Y, 0.08f);
    }

    [Fact]
    public void Without_ground_it_goes_by_its_own_place()
    {
        var enemy = Meet<EnemyGround>("soldier", 30, 200);
        Assert.InRange(enemy.startPointCheck.X, 29, 31);
        Assert.InRange(enemy.boInL.X, 20, 31);
    }

    [Fact]
    public void Keeps_to_its_patrol_and_pauses_on_the_way()
    {
        Put(50, 4);
        var enemy = Meet<EnemyGround>("soldier", 9);
        var (least, most, pauses, paused) = (enemy.Transform.Position.X, enemy.Transform.Position.X, 0, false);
        // He stands where it cannot see him.
        enemy.watchDistance = 0;
        enemy.distanceCheck = 100;
        for (var frame = 0; frame < 50 * 25; frame++)
        {
            Game.Step();
            (least, most) = (MathF.Min(least, enemy.Transform.Position.X), MathF.Max(most, enemy.Transform.Position.X));
            if (!enemy.working && !paused)
                pauses++;
            paused = !enemy.working;
        }
        Assert.Equal(enemy.boInL.X, least, 0.1f);
        Assert.Equal(enemy.boInR.X, most, 0.1f);
        Assert.InRange(pauses, 2, 4);
    }

    /// <summary>It doesn't walk on the spot before a wall that has come into its patrol.</summary>
    [Fact]
    public void Turns_before_what_bars_its_way()
    {
        Put(50, 4);
        var enemy = Meet<EnemyGround>("soldier", 9);
        (enemy.watchDistance, enemy.distanceCheck) = (0, 100);
        var wall = (enemy.boInL.X + enemy.boInR.X) / 2 - 2;
        Scene.Add(new Entity("wall") { Transform = { Position = new Vector3(wall, Floor + 2, 0) } }.With(new BoxCollider { Size = new Vector2(0.5f, 4) }));
        var (turns, dir) = (0, enemy.dir);
        for (var frame = 0; frame < 50 * 20; frame++)
        {
            Game.Step();
            Assert.True(enemy.Transform.Position.X > wall);
            turns += enemy.dir == dir ? 0 : 1;
            dir = enemy.dir;
        }
        Assert.InRange(turns, 4, 12);
    }

    /// <summary>It stood at arm's length from him.</summary>
    [Fact]
    public void Walks_on_when_he_has_transformed()
    {
        var enemy = Meet<EnemyGround>("soldier", 6);
        enemy.attackDistance = 0;
        Game.Advance(1);
        Assert.Equal("idle", enemy.animator.Playing);
        Hero.bienhinhxuoi();
        Game.Advance(0.5f);
        Assert.Equal("walk", enemy.animator.Playing);
    }

    /// <summary>It sees a clone that throws, too; if that hid the hero, it would turn to and fro in every step.</summary>
    [Fact]
    public void A_clone_before_him_does_not_hide_him()
    {
        var enemy = Meet<EnemyGround>("soldier", 12, fights: false);
        Pool.Spawn(Prefabs.Get("clones/thrower"), new Vector3(6, 3.8f, 0));
        (enemy.dir, enemy.vanging) = (new Vector2(-1, 0), false);
        Game.Step(2);
        for (var i = 0; i < 20; i++)
        {
            Assert.True(enemy.canSeePlayer);
            Game.Step();
        }
    }
}
