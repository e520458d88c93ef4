namespace Duskfable.Game.Tests.Stage;

/// <summary>Plants that sleep, open, fire, and are shut or killed.</summary>
public sealed class PlantTests : ThingPlay
{
    [Fact]
    public void Hits_shut_the_plant_in_the_ground_for_a_while()
    {
        var plant = Stand("plants/ground", 12, 0, thing => thing.Need<CayDuoiDat>().hp = 3).Need<CayDuoiDat>();
        plant.Entity.Send("Hit", Vector2.Zero);
        Game.Step(2);
        for (var turn = 0; turn < 2; turn++)
        {
            Assert.Equal((true, false, 3), (plant.working, plant.stunning, plant.hp));
            for (var hit = 0; hit < 5; hit++)
            {
                Assert.Equal(hit >= 3, plant.stunning);
                plant.Entity.Send("Hit", Vector2.Zero);
            }
            Game.Advance(4.9f);
            Assert.True(plant.stunning);
            Game.Advance(0.2f);
        }
    }

    /// <summary>Near by he slashes where he would throw.</summary>
    [Fact]
    public void His_blade_shuts_it_too()
    {
        var plant = Stand("plants/ground", 9, 0, thing => thing.Need<CayDuoiDat>().hp = 3).Need<CayDuoiDat>();
        Put(8, OnFloor);
        Hero.tgbv = float.MaxValue;
        for (var slash = 0; slash < 3; slash++)
        {
            Assert.False(plant.stunning);
            Tap(Keys.S);
            Game.Advance(1.5f);
        }
        Assert.True(plant.stunning);
    }

    [Fact]
    public void It_sleeps_while_he_is_far_and_opens_anew()
    {
        var plant = Stand("plants/ground", 12).Need<CayDuoiDat>();
        Game.Step(2);
        Assert.True(plant.working);
        Put(55, OnFloor);
        Assert.Equal((false, false), (plant.anim.Entity.Active, plant.working));
        Put(8, OnFloor);
        Assert.Equal((true, true, false), (plant.anim.Entity.Active, plant.working, plant.closing));
    }

    [Fact]
    public void It_sprays_when_its_bud_bursts_open()
    {
        var plant = Stand("plants/ground", 14).Need<CayDuoiDat>();
        Game.Advance(0.9f);
        Assert.Empty(Seeds());
        Game.Advance(0.3f);
        Assert.Equal(plant.soHat, Seeds().Length);
        // None falls for ever.
        Game.Advance(10);
        Assert.InRange(Seeds().Length, plant.soHat, 3 * plant.soHat);

        static Entity[] Seeds() => Scene.AllTagged(GameTags.TrapDoc);
    }

    /// <summary>Where he stands, and how far from him the first bomb comes down.</summary>
    [Theory]
    [InlineData("plants/wall-left", 17, 6)]
    [InlineData("plants/wall-left", 17, 11)]
    [InlineData("plants/wall-right", 1, 9)]
    [InlineData("plants/wall-right", 1, 14)]
    public void The_plant_on_the_wall_hits_him_where_he_stands(string kind, float wall, float hero)
    {
        Put(hero, OnFloor);
        Hero.tgbv = float.MaxValue;
        var plant = Stand(kind, wall, 4).Need<CayTrenTuong>();
        Game.Advance(0.3f);
        Assert.False(plant.closing);
        plant.Nem();
        var bomb = Scene.First<HatCayDo>()!;
        float landing = 0;
        for (var frame = 0; frame < 250 && bomb != null; frame++)
        {
            landing = bomb.Transform.Position.X;
            Game.Step();
        }
        Assert.InRange(landing, hero - 1.2f, hero + 1.2f);
    }

    [Theory]
    [InlineData(-1, 3)]
    [InlineData(98, 1)]
    public void It_dies_of_hits_or_of_a_lucky_one(int crit, int hits)
    {
        MainEventsLog.Instance.crit = crit;
        var plant = Stand("plants/wall-left", 12, 4).Need<CayTrenTuong>();
        Game.Step(2);
        for (var hit = 1; hit <= hits; hit++)
        {
            Assert.False(plant.EnemyDead);
            plant.Entity.Send("Hit", Vector2.Zero);
        }
        Assert.True(plant.EnemyDead);
    }

    [Fact]
    public void A_seed_bomb_kills_whoever_has_no_protection()
    {
        Put(9, OnFloor);
        Hero.tgbv = Time.Now + 1;
        Stand("plants/bomb", 10, 2);
        Game.Advance(0.9f);
        Assert.False(Hero.isDieing);
        Game.Advance(1);
        Stand("plants/bomb", 10, 2);
        Game.Advance(0.9f);
        Assert.True(Hero.isDieing);
    }
}
