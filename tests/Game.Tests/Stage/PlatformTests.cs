namespace Duskfable.Game.Tests.Stage;

/// <summary>What carries the hero carries him there, and waits for him when he comes again.</summary>
public sealed class PlatformTests : ThingPlay
{
    [Fact]
    public void He_is_heard_when_he_lands_after_a_ride()
    {
        var sounds = Hero.audioPlayer;
        Stand("hooks/rope", 4);
        Put(4, OnFloor);
        Tap(Keys.S);
        Game.Advance(1);
        Assert.NotSame(sounds.AudioClip_Voice_TiepDat, sounds.AudioSource_Checkpoint.Clip);
        Game.Advance(6);
        Assert.Same(sounds.AudioClip_Voice_TiepDat, sounds.AudioSource_Checkpoint.Clip);
    }

    /// <summary>He does not hang there without his rope.</summary>
    [Fact]
    public void From_a_hook_he_goes_on_at_once()
    {
        Stand("hooks/rope", 4);
        Put(4, OnFloor);
        Tap(Keys.S);
        Game.Press(Keys.Right);
        for (var steps = 0; Place.X < 16.9f; steps++)
        {
            Assert.True(steps < 150);
            Game.Step();
        }
        Game.Advance(0.4f);
        Assert.InRange(Place.X, 17.6f, 19);
    }

    /// <summary>A hook that stayed dead would end the stage for whoever died on his way.</summary>
    [Theory]
    [InlineData(0, false)]
    [InlineData(0.3f, false)]
    [InlineData(0.3f, true)]
    [InlineData(0.8f, false)]
    [InlineData(0.8f, true)]
    [InlineData(1.6f, false)]
    [InlineData(1.6f, true)]
    [InlineData(2.4f, true)]
    public void A_rope_can_be_taken_again_after_a_blow_or_a_death(float seconds, bool dies)
    {
        Stand("hooks/rope", 4);
        Put(4, OnFloor);
        Tap(Keys.S);
        if (seconds > 0)
        {
            Game.Advance(seconds);
            if (dies)
                Hero.iDie("");
            else
                Hero.NinjaBiTrapDam(Hero.Transform.Position);
            Game.Advance(5);
            Assert.False(Hero.duing || Hero.Flying || Hero.Freezz);
            Put(1, OnFloor);
            Assert.True(RunsTo(4));
            Tap(Keys.S);
        }
        Game.Advance(4);
        Assert.InRange(Place.X, 16, 18);
        Assert.True(RunsTo(15), "he walks on");
        Assert.True(Hero.canFi);
    }

    [Theory]
    [InlineData(1.4f)]
    [InlineData(3)]
    public void A_plank_is_seen_to_both_ends(float width)
    {
        var plank = Stand("plank", 5, 2, plank => plank.Need<PictureRow>().Size = new Vector2(width, 0.5f));
        Game.Step();
        var seen = Enumerable.Range(0, plank.ChildCount).Select(i => plank.Child(i).Need<Renderer>().Bounds).Aggregate((a, b) => a.With(b));
        Assert.True(seen.Min.X < 5.1f - width / 2 && seen.Max.X > 4.9f + width / 2, $"{seen}");
    }

    [Fact]
    public void A_platform_takes_him_and_a_block_along()
    {
        var platform = Stand("platforms/shuttle", 5, 2);
        platform.Need<PictureRow>().Size = new Vector2(5, 0.5f);
        platform.Need<BoxCollider>().Size = new Vector2(5, 0.5f);
        var block = Stand("doors/block", 6, 3);
        Hero.Transform.Position = new Vector3(4, Floor + 3.5f, 0);
        Game.Advance(0.5f);
        var (he, it, from) = (Place.X, block.Transform.Position.X, platform.Transform.Position.X);
        Game.Advance(1.2f);
        var way = platform.Transform.Position.X - from;
        Assert.True(way > 3);
        Assert.Equal(way, Place.X - he, 0.1f);
        Assert.Equal(way, block.Transform.Position.X - it, 0.1f);
    }

    [Fact]
    public void A_stone_sinks_below_him_and_carries_again()
    {
        var stone = Stand("platforms/sinking-stone", 5, 2);
        for (var i = 0; i < 2; i++)
        {
            Hero.Transform.Position = new Vector3(5, Floor + 4.5f, 0);
            Game.Advance(0.5f);
            Assert.True(Hero.IsGrounded && Place.Y > Floor + 3);
            Game.Advance(1.2f);
            Assert.Equal(OnFloor, Place.Y, 0.1f);
            RunsTo(2);
            Game.Advance(3);
        }
        Assert.False(stone.Need<DaTut>().tg);
    }

    [Fact]
    public void Loose_ground_slides_down_with_him_and_back()
    {
        var ground = Stand("platforms/sliding-ground", 5, 5);
        Hero.Transform.Position = new Vector3(5, Floor + 6.5f, 0);
        Game.Advance(2.4f);
        Assert.Equal(Floor + 1, ground.Transform.Position.Y, 0.1f);
        Assert.Equal(OnFloor + 1, Place.Y, 0.1f);
        Game.Advance(2.2f);
        Assert.Equal(Floor + 5, ground.Transform.Position.Y, 0.01f);
        Assert.Equal(OnFloor + 5, Place.Y, 0.1f);
        Game.Advance(1.5f);
        Assert.Equal(OnFloor + 5, Place.Y, 0.1f);
    }

    /// <summary>He falls slowly at first: a floor that closed on him would throw him up again.</summary>
    [Fact]
    public void Whoever_dashes_on_a_woven_floor_falls_through()
    {
        foreach (var x in (ReadOnlySpan<float>)[5, 8, 11, 14])
            Stand("platforms/mat", x, 4);
        Hero.Transform.Position = new Vector3(4.5f, Floor + 5.5f, 0);
        Game.Advance(1);
        Assert.Equal(OnFloor + 4.15f, Place.Y, 0.1f);
        Tap(Keys.D);
        Game.Advance(1.5f);
        Assert.Equal(OnFloor, Place.Y, 0.1f);
        Assert.All(Scene.All<LonQua>(), mat => Assert.True(mat.coll.Running));
    }

    [Fact]
    public void A_blind_lets_only_a_dash_through()
    {
        Put(3, OnFloor);
        Stand("platforms/blind", 8);
        Assert.False(RunsTo(10, 1.5f));
        Tap(Keys.D);
        Game.Advance(0.6f);
        Assert.True(Place.X > 9);
        Assert.False(RunsTo(6, 1.5f));
    }

    [Theory, InlineData(Keys.S, 4), InlineData(Keys.D, 1)]
    public void A_paper_moon_opens_for_good_to_blades_and_to_a_dash(Keys key, int times)
    {
        Put(3, OnFloor);
        Stand("platforms/paper-moon", 8);
        Assert.False(RunsTo(10, 1.5f));
        for (var i = 0; i < times; i++)
        {
            Tap(key);
            Game.Advance(0.6f);
        }
        Assert.True(RunsTo(12) && RunsTo(4));
    }

    [Fact]
    public void A_head_of_clay_takes_whoever_stands_on_its_hat_up_and_down_unharmed()
    {
        const float cycle = 5;
        const float step = 0.05f;
        Stand("breakables/clay-head", 5);
        Hero.Transform.Position = new Vector3(5, Floor + 9.5f, 0);
        Game.Advance(1);
        var (health, lowest, highest) = (Hero.currentHp, Place.Y, Place.Y);
        for (var t = 0f; t < cycle; t += step)
        {
            Game.Advance(step);
            (lowest, highest) = (MathF.Min(lowest, Place.Y), MathF.Max(highest, Place.Y));
        }
        Assert.Equal(OnFloor + 1.9f, lowest, 0.2f);
        Assert.Equal(OnFloor + 7.5f, highest, 0.2f);
        Assert.Equal(health, Hero.currentHp);
    }

    [Fact]
    public void What_is_in_a_block_is_taken_once()
    {
        var block = Stand("platforms/health-block", 5).Need<TouchBlock>();
        Put(3, OnFloor);
        RunsTo(8, 0.4f);
        Assert.True(block.action);
        Game.Advance(2);
        Assert.False(block.gift.Active);
    }

    [Fact]
    public void A_swimmer_gets_out_at_the_bank_however_often_he_has_tried()
    {
        Stand("water/pond", 8, 1.5f, pond => pond.Need<Pond>().Size = new Vector2(8, 3));
        Hero.Transform.Position = new Vector3(11, Floor + 2, 0);
        Game.Advance(1.5f);
        Assert.True(Hero.Swimming);
        Hero.j2 = 0;
        var from = Place.Y;
        Game.Step(2);
        Tap(Keys.A);
        Game.Step(15);
        Assert.True(Place.Y > from + 1);
    }

    /// <summary>The ground holds him, but not against the water.</summary>
    [Fact]
    public void Water_that_rises_lifts_whoever_stands_there()
    {
        Put(8, OnFloor);
        Game.Press(Keys.Right);
        Frames(10);
        Game.Release(Keys.Right);
        Stand("water/pond", 12, 2.5f, pond => (pond.Need<Pond>().Size, pond.Need<Pond>().rises) = (new Vector2(20, 5), true));
        Frames(180);
        Assert.True(Place.Y > OnFloor + 1);

        void Frames(int count)
        {
            for (var i = 0; i < count; i++)
                Game.Frame(1 / 60.0);
        }
    }

    /// <summary>Slashing it again on the way changes nothing, and death lets go.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_kite_flies_once_at_a_time(bool dies)
    {
        var kite = Stand("hooks/kite", 8, 1.4f).Need<MocBay>();
        Put(1, OnFloor);
        Assert.True(RunsTo(7.5f));
        Game.Advance(0.6f);
        Assert.True(kite.chemed);
        var x = Place.X;
        kite.Chem1Hit();
        Game.Step();
        Assert.True(Place.X >= x, "he is not taken back to the start");
        if (dies)
            Hero.iDie("");
        Game.Advance(5);
        Assert.False(kite.chemed);
        Assert.True(RunsTo(dies ? 10 : 14));
    }
}
