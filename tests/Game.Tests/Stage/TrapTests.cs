using Duskfable.Game.Tests.Player;

namespace Duskfable.Game.Tests.Stage;

/// <summary>Traps hurt whom they reach, as much as they should, and let go of whom they hold.</summary>
public sealed class TrapTests : ThingPlay
{
    private int Full => CharacterStatsInGame.Instance.GetMaxHP();
    private int Lost => Full - Hero.currentHp;

    public enum Way { Runs, Protected, Dashes, Dies }

    [Fact]
    public void A_house_collapses_before_the_fire_that_comes_out_of_it_and_is_then_silent()
    {
        var collapse = AudioPlus.Instance.SapNhaAudioSouurce;
        Stand("traps/running-fire", 0);
        Put(10, OnFloor);
        Game.Advance(0.5f);
        Assert.True(collapse.Playing);
        Game.Advance(1);
        Assert.False(collapse.Playing);
    }

    [Fact]
    public void A_snowball_is_heard_only_while_it_is_near()
    {
        Stand("traps/snowball", 40, set: thing =>
        {
            var ball = thing.Need<Snowball>();
            (ball.rollsBack, ball.speed, ball.path) = (true, 25, [new(40, Floor, 0), new(15, Floor, 0)]);
        });
        foreach (var (seconds, heard) in new[] { (0.1f, false), (0.9f, true), (0.9f, false) })
        {
            Game.Advance(seconds);
            Assert.Equal(heard, The<Snowball>().rumble.Playing);
        }
    }

    [Fact]
    public void Arrows_from_the_sky_are_heard_before_they_fall()
    {
        Stand("traps/arrow-rain", 8);
        Game.Step(3);
        Assert.True(The<ArrowRain>().whistle.Playing);
        Game.Advance(0.6f);
        Assert.Empty(Scene.All<SpamDanMuiTen>());
        Game.Advance(0.5f);
        Assert.NotEmpty(Scene.All<SpamDanMuiTen>());
    }

    /// <summary>A trap that held on for good would end the stage.</summary>
    [Theory]
    [InlineData("traps/bear", Way.Runs, 0.8f)]
    [InlineData("traps/bear", Way.Protected, 0)]
    [InlineData("traps/bear", Way.Dashes, 0)]
    [InlineData("traps/bear", Way.Dies, 0)]
    [InlineData("traps/bear-old", Way.Runs, 2)]
    [InlineData("traps/bear-old", Way.Protected, 0)]
    [InlineData("traps/bear-old", Way.Dies, 0)]
    [InlineData("traps/cage", Way.Runs, 2)]
    [InlineData("traps/cage", Way.Dashes, 0)]
    [InlineData("traps/cage", Way.Dies, 0)]
    public void A_trap_lets_go(string name, Way way, float holds)
    {
        Put(2, OnFloor);
        var trap = Stand(name, 8);
        if (way == Way.Protected)
            Hero.tgbv = Time.Now + 9;
        if (way == Way.Dashes)
            Hero.MaxSkillDash = true;
        RunsTo(6);
        if (way == Way.Dashes)
            Tap(Keys.D);
        if (way == Way.Dies)
        {
            RunsTo(7.6f, 0.6f);
            Hero.iDie("");
            Game.Advance(5);
            Put(6, OnFloor);
        }
        var from = Time.Now;
        Assert.True(RunsTo(14, 6), $"held at {Place}");
        Assert.InRange(Time.Now - from - holds, 0.3f, 1.7f);
        Game.Advance(6);
        Assert.True(trap == null, "its remains are gone");
        Assert.Equal(0, Lost);
    }

    [Fact]
    public void A_cage_is_drawn_up_again()
    {
        Put(6, OnFloor);
        var cage = Stand("traps/cage", 8).Need<TrapLong>().CaiLong;
        RunsTo(8, 1);
        Game.Advance(1);
        Assert.Equal(Floor, cage.Transform.Position.Y, 0.1f);
        Game.Advance(2);
        Assert.True(cage.Transform.Position.Y > Floor + 5);
    }

    /// <summary>A fifth of his health at the most, nothing when he has run on; and a mine from the pool begins anew.</summary>
    [Fact]
    public void A_mine_explodes_where_he_was()
    {
        var template = Prefabs.Get("traps/mine");
        for (var round = 0; round < 3; round++)
        {
            Hero.currentHp = Full;
            Put(2, OnFloor);
            var mine = Pool.Spawn(template, new Vector3(8, OnFloor, 0)).Need<TrapManager>();
            Game.Step(2);
            Assert.InRange(mine.moveTween!.speed, 0.8f, 1.2f);
            RunsTo(round == 1 ? 15 : 7);
            Assert.True(mine.moveTween.speed > 3);
            Game.Advance(1.2f);
            Assert.InRange(Lost, round == 1 ? 0 : (int)(Full * 0.16f), round == 1 ? 0 : (int)(Full * 0.2f));
            Assert.False(mine.Entity.Active);
        }
    }

    [Theory]
    [InlineData("traps/mine")]
    [InlineData("traps/poison-mine")]
    public void A_mine_announces_itself_only_while_it_is_awake(string name)
    {
        Put(1, OnFloor);
        var mine = Stand(name, 8, 1.2f);
        Game.Step(2);
        Assert.Empty(Scene.All<Omen>());
        Put(6, OnFloor);
        Game.Step(2);
        Assert.Single(Scene.All<Omen>());

        // He runs on, and comes back later.
        mine.Active = false;
        Put(1, OnFloor);
        mine.Active = true;
        Game.Step(2);
        Assert.Empty(Scene.All<Omen>());
    }

    [Fact]
    public void A_poison_mine_that_is_shot_explodes_at_once_and_far_from_him()
    {
        Put(2, OnFloor);
        var mine = Stand("traps/poison-mine", 9, 1.2f);
        Tap(Keys.S);
        Game.Advance(0.8f);
        Assert.True(mine == null);
        Assert.Equal(0, Lost);
    }

    [Fact]
    public void Lightning_that_leaps_from_an_enemy_sets_off_a_poison_mine()
    {
        AbilityManager.Instance.isBulletBolt = true;
        var (struck, mine) = (Target.Place(9), Stand("traps/poison-mine", 12, 1.2f));
        Stand("traps/saw", 10);
        PlayerShoot.Instance.CalculateBoltAoe(struck.Transform);
        Game.Step(5);
        Assert.True(mine == null);
    }

    [Fact]
    public void Post_looks_like_a_shot_and_hurts_nobody()
    {
        Stand("traps/letters", 1, 1.2f, mouth => mouth.Need<SpamDan>().delay = 0.1f);
        Game.Step(12);
        Assert.Single(Scene.All<SpamDanXuyen>());
        Game.Advance(0.6f);
        Assert.Empty(Scene.All<SpamDanXuyen>());
        Assert.Equal(0, Lost);
    }

    [Theory]
    [InlineData(90, 8, 7.8f, 4)]
    [InlineData(0, 50, 20, 10)]
    public void A_beam_ends_at_the_first_thing_in_its_way(float angle, float wall, float length, float middle)
    {
        var beam = Stand("traps/beam", 12, 3).Need<SetSet>();
        beam.Transform.Angles = new Vector3(0, 0, angle);
        var root = beam.coll.Transform.Position;
        Scene.Add(new Entity("wall") { Layer = GameLayers.Wall, Transform = { Position = new Vector3(root.X - wall - 0.5f, root.Y, 0) } })
            .With(new BoxCollider { Size = new Vector2(1, 3) });
        Game.Step(3);
        Assert.Equal(length, beam.coll.Size.Y, 0.02f);
        Assert.Equal(middle, beam.coll.Offset.Y, 0.02f);
    }

    [Theory]
    [InlineData("traps/beam")]
    [InlineData("traps/axe")]
    [InlineData("traps/saw")]
    [InlineData("traps/fire")]
    [InlineData("traps/poison")]
    [InlineData("traps/stream")]
    [InlineData("traps/cloud")]
    [InlineData("traps/lightning-gate")]
    [InlineData("traps/hammer")]
    [InlineData("traps/brazier")]
    [InlineData("traps/floor-spikes")]
    [InlineData("traps/log")]
    [InlineData("traps/spikes")]
    [InlineData("traps/spear-cage")]
    [InlineData("traps/lightning-gate", true)]
    public void It_hurts_whoever_stays(string trap, bool isTransformed = false)
    {
        if (isTransformed)
            Hero.bienhinhxuoi();
        var beside = trap is "traps/fire" or "traps/poison" or "traps/lightning-gate" or "traps/brazier";
        Put(8, OnFloor);
        Stand(trap, beside ? 6 : 8, trap is "traps/fire" or "traps/poison" or "traps/spikes" ? 0.8f : 0);
        for (var steps = 0; steps < 250 && Lost == 0; steps++)
            Game.Step();
        Assert.InRange(Lost, trap == "traps/spear-cage" ? 1 : 25, 35);
    }

    [Fact]
    public void The_fire_of_a_brazier_hurts_when_it_has_come_to_him()
    {
        Put(11, OnFloor);
        Stand("traps/brazier", 8);
        var seconds = 0f;
        for (var steps = 0; steps < 250 && Lost == 0; steps++)
        {
            Game.Step();
            seconds += Scene.All<AutoDestruct>().Length > 0 ? Time.StepDelta : 0;
        }
        Assert.InRange(seconds, 0.2f, 0.4f);
    }

    /// <summary>Things far from the hero are switched off, and go on in their rhythm when he comes.</summary>
    [Theory]
    [InlineData("traps/axe")]
    [InlineData("traps/fire")]
    [InlineData("traps/poison-turns")]
    [InlineData("traps/cloud")]
    [InlineData("traps/lightning-gate")]
    [InlineData("traps/hammer")]
    [InlineData("traps/brazier")]
    public void It_works_on_after_it_was_switched_off(string name)
    {
        foreach (var seconds in (ReadOnlySpan<float>)[0.5f, 1.1f, 1.7f, 2.3f])
        {
            Put(1, OnFloor);
            var trap = Stand(name, 8, name is "traps/fire" or "traps/poison-turns" ? 0.8f : 0);
            Game.Advance(seconds);
            trap.Active = false;
            Game.Advance(5);
            trap.Active = true;
            Hero.currentHp = Full;
            Put(name is "traps/axe" or "traps/cloud" or "traps/hammer" ? 8 : 10, OnFloor);
            for (var steps = 0; steps < 250 && Lost == 0; steps++)
                Game.Step();
            Assert.True(Lost > 0, $"switched off after {seconds} s");
            trap.Destroy();
        }
    }

    [Fact]
    public void A_block_plugs_the_stream()
    {
        var stream = Stand("traps/stream", 8).Need<CotPhunDoc>();
        Game.Step(5);
        Assert.True(stream.DocRoi.Active);
        var block = Stand("doors/block", 8, 0.75f);
        Game.Step(5);
        Assert.False(stream.DocRoi.Active);
        block.Destroy();
        Game.Step(5);
        Assert.True(stream.DocRoi.Active);
    }

    /// <summary>Who stays on the far pad is sent back after three seconds, where the way is open in both directions.</summary>
    [Theory]
    [InlineData("pads/pair", 15)]
    [InlineData("pads/pair-both-ways", 3)]
    public void Pads_take_him_over(string pads, float ends)
    {
        Put(1, OnFloor);
        Stand(pads, 3);
        RunsTo(2.4f);
        Game.Step(10);
        Assert.Equal(15, Place.X, 0.2f);
        Assert.Equal(0, Hero.myRigid2D.Velocity.X, 0.1f);
        Game.Advance(3.1f);
        Assert.Equal(ends, Place.X, 0.2f);
    }
}
