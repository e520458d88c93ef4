namespace Duskfable.Game.Tests.Stage;

/// <summary>What gives way, what comes down, and who hears of it.</summary>
public sealed class BreakableTests : ThingPlay
{
    /// <summary>Blows at these tenths of a second: a slash needs time before the next one, a throw doesn't.</summary>
    [Theory]
    [InlineData("slash slash", new[] { 0, 2 }, 2)]
    [InlineData("slash slash", new[] { 0, 4 }, 1)]
    [InlineData("slash throw", new[] { 0, 2 }, 1.5f)]
    public void A_rock_counts_its_blows(string blows, int[] times, float left)
    {
        var rock = Stand("breakables/rock", 12).Need<DaCanDuong>();
        Game.Step();
        for (int i = 0, tenth = 0; i < times.Length; i++)
        {
            for (; tenth < times[i]; tenth++)
                Game.Step(5);
            rock.Entity.Send(blows.Split(' ')[i] == "slash" ? "DashOver" : "Hit", Vector2.Zero);
        }
        Assert.Equal(left, rock.hp);
    }

    /// <summary>With nothing but his keys: run at it and strike.</summary>
    [Theory]
    [InlineData("breakables/rock")]
    [InlineData("breakables/rock-alive")]
    [InlineData("breakables/crate")]
    [InlineData("jar")]
    public void He_breaks_it(string kind)
    {
        var thing = Stand(kind, 8);
        Game.Press(Keys.Right);
        for (var i = 0; i < 40 && thing is { Destroyed: false }; i++)
        {
            Tap(Keys.S);
            Game.Advance(0.3f);
        }
        Assert.True(thing.Destroyed);
        Game.Advance(1);
        Assert.True(Place.X > 9, $"he stands at {Place.X}");
    }

    [Fact]
    public void A_falling_pillar_smashes_what_lies_below()
    {
        Stand("breakables/pillar", 9);
        var (near, far) = (Stand("breakables/crate", 11), Stand("breakables/crate", 15));
        Put(6.5f, OnFloor);
        Game.Advance(1.3f);
        Assert.Equal((true, false), (near.Destroyed, far.Destroyed));
        Assert.NotEmpty(Scene.All<ParticlePool>());
        Game.Advance(4);
        Assert.Empty(Scene.All<ParticlePool>());
    }

    [Fact]
    public void Every_second_call_counts()
    {
        var crate = Stand("breakables/crate", 11);
        var pillar = Stand("breakables/pillar", 9).Need<AudioParticleAndRung>();
        Game.Step();
        pillar.PlayAllDelay();
        Game.Step(3);
        Assert.False(crate.Destroyed);
        pillar.PlayAllDelay();
        Game.Step(3);
        Assert.True(crate.Destroyed);
    }

    [Fact]
    public void The_ground_shakes_under_the_stone_head()
    {
        Stand("breakables/stone-head", 12);
        var camera = Camera.Main!;
        var shakes = 0f;
        for (var frame = 0; frame < 150; frame++)
        {
            Game.Step();
            shakes = MathF.Max(shakes, Vector2.Distance(camera.ToScreen(Hero.Transform, default), camera.ToScreen(Hero.Transform.Position)));
        }
        Assert.True(shakes > 1, $"by {shakes} pixels");
    }

    [Fact]
    public void Crows_fly_up_once_a_second_while_he_stays()
    {
        Stand("birds/crows", 12);
        Game.Step(2);
        var spots = The<LandingSpots>();
        Assert.All(spots.flock.crows, crow => Assert.True(crow.isSitting));
        Put(12, OnFloor);
        Assert.All(spots.flock.crows, crow => Assert.Null(crow.spot));

        var scares = 0;
        for (var frame = 0; frame < 150; frame++)
        {
            spots.LandAll();
            Game.Step();
            if (spots.flock.crows[0].spot == null)
                scares++;
        }
        Assert.InRange(scares, 2, 3);
    }

    /// <summary>A crow without a branch of its own stays with the flock.</summary>
    [Fact]
    public void Crows_that_join_the_flock_roam_where_it_does()
    {
        Stand("birds/crows", 60);
        Game.Step(2);
        var flock = The<CrowFlock>();
        flock.SetCount(9);
        Game.Advance(8);
        Assert.All(flock.crows, crow => Assert.InRange(crow.Transform.Position.X, 50, 70));
    }
}
