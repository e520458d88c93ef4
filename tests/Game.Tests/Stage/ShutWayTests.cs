namespace Duskfable.Game.Tests.Stage;

/// <summary>Some ways fall shut for good behind the hero.</summary>
public sealed class ShutWayTests : RoadPlay
{
    /// <summary>He has passed a shrine between them and what shuts them, or he would wake outside.</summary>
    [Theory, InlineData(12), InlineData(35)]
    public void Whoever_falls_behind_a_way_that_has_shut_wakes_on_this_side_of_it(int stage)
    {
        Begin(stage);
        const float storey = 5;
        (Vector2 Way, Vector2 Cause)[] shutting =
        [
            .. from zone in Scene.All<TriggerHien>(withInactive: true) from thing in zone.HienOBJ where IsBars(thing) select (At(thing), At(zone.Entity)),
            .. from lever in Scene.All<CuaDapCanGatNhieuTarget>(withInactive: true) from thing in lever.MovingObject where IsBars(thing) && Falls(thing)
               select (At(thing), At(lever.Entity)),
        ];
        Vector2[] shrines = [.. Scene.All<Checkpoint>(withInactive: true).Select(shrine => At(shrine.Entity))];
        Assert.Equal(2, shutting.Length);
        Assert.All(shutting, shut => Assert.Contains(shrines,
            shrine => (shrine.X - shut.Way.X) * (shut.Cause.X - shrine.X) > 0 && MathF.Abs(shrine.Y - shut.Cause.Y) < storey));

        static Vector2 At(Entity thing) => thing.Transform.Position.Flat();
        static bool IsBars(Entity thing) => thing.Name == "bars";
        static bool Falls(Entity bars) => bars.Need<CuaDapDiChuyen>().MovePosition.Position.Y < bars.Transform.Position.Y;
    }

    /// <summary>From behind he would push it back to where nobody gets it down again.</summary>
    [Fact]
    public void Nobody_gets_past_a_weight_that_stands_before_an_edge()
    {
        Begin(57);
        const int ground = 1 << GameLayers.Default | 1 << GameLayers.Wall;
        var hero = new Vector2(0.7f, 1.9f);
        var weights = Scene.AllTagged(GameTags.PL);
        Assert.Equal(2, weights.Length);
        foreach (var weight in weights)
        {
            Put(weight.Transform.Position - new Vector3(2, 0, 0));
            var above = weight.Transform.Position.Flat() + new Vector2(0, weight.Need<BoxCollider>().Size.Y / 2 + hero.Y / 2);
            for (; Physics.Ray(above, new Vector2(0, -1), 4, ground).Found; above.X += 0.25f)
                Assert.NotNull(Physics.Box(above, hero, ground));
        }
    }

    /// <summary>A dash would also lead back up, but only for whoever leaps right after it.</summary>
    [Theory, InlineData(14, false), InlineData(40, true)]
    public void Whoever_falls_through_a_floor_climbs_out_without_a_dash(int stage, bool isLast)
    {
        Begin(stage);
        Vector3[] floors = [.. Scene.All<LonQua>().Select(floor => floor.Transform.Position).OrderBy(place => place.X)];
        var mat = floors[isLast ? ^1 : 0];
        Put(mat - new Vector3(0, 1.8f, 0));
        Game.Press(Keys.Right);
        for (var leap = 0; leap < 15 && Hero.Transform.Position.Y < mat.Y; leap++)
        {
            Game.Press(Keys.A);
            Game.Step(10);
            Game.Release(Keys.A);
            Game.Step(10);
        }
        Assert.True(Hero.Transform.Position.Y > mat.Y);
    }
}
