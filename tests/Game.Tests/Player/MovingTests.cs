using Xunit.Abstractions;

namespace Duskfable.Game.Tests.Player;

/// <summary>How the hero feels in the hand, in numbers.</summary>
public sealed class MovingTests(ITestOutputHelper log) : DojoPlay
{
    [Fact]
    public void Runs_at_once_and_stops_at_once()
    {
        Put(4, 3.8f);
        Game.Press(Keys.Right);
        Game.Step(2);
        log.WriteLine($"after two frames {Hero.myRigid2D.Velocity.X}");
        Assert.True(Hero.myRigid2D.Velocity.X > 6);
        Game.Step(30);
        log.WriteLine($"top {Hero.myRigid2D.Velocity.X}");
        Assert.InRange(Hero.myRigid2D.Velocity.X, 7, 8);

        Game.Press(Keys.Left);
        Game.Step(10);
        Assert.True(Hero.myRigid2D.Velocity.X < -6);
        Game.Release(Keys.Left);
        Game.Step(10);
        Assert.True(Hero.myRigid2D.Velocity.X > 6, "the key that is still down counts again");

        var from = Place.X;
        Game.Release(Keys.Right);
        Game.Step(10);
        log.WriteLine($"stops in {Place.X - from}");
        Assert.True(Place.X - from < 0.3f);
    }

    /// <summary>From the first step on, but not by so much that he overshoots the leaps of a stage.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Transformed_he_outruns_himself(bool leaps)
    {
        var own = Run();
        Tap(Keys.W);
        Assert.True(Hero.isTransing);
        var other = Run();
        Assert.All(own.Zip(other), way => Assert.True(way.Second > way.First - 0.1f, $"{way.Second} in place of {way.First}"));
        Assert.InRange(other[^1] / own[^1], 1.05f, 1.2f);

        float[] Run()
        {
            Put(4, 3.8f);
            Game.Press(Keys.Right);
            if (leaps)
                Tap(Keys.A);
            var ways = new float[50];
            for (var i = 0; i < ways.Length; i++)
            {
                Game.Step();
                ways[i] = Place.X - 4;
            }
            Game.Release(Keys.Right);
            return ways;
        }
    }

    [Fact]
    public void A_thumb_turns_him_without_lifting_and_still_counts_after_a_board()
    {
        Put(14, 3.8f);
        Game.PointerDown(0, Arrow("right"));
        Game.Step(10);
        Assert.True(Hero.myRigid2D.Velocity.X > 6);
        Game.PointerMove(0, Arrow("left"));
        Game.Step(10);
        Assert.True(Hero.myRigid2D.Velocity.X < -6);

        Hero.Stage.RemoveControl();
        Game.Step(10);
        Assert.Equal(0, Hero.myRigid2D.Velocity.X, 0.1f);
        Hero.Stage.GetControl();
        Game.Step(10);
        Assert.True(Hero.myRigid2D.Velocity.X < -6);
        Game.PointerUp(0, Arrow("left"));
        Game.Step(10);
        Assert.Equal(0, Hero.myRigid2D.Velocity.X, 0.1f);

        static Vector2 Arrow(string way) => Canvas.ToScreen(Array.Find(Scene.All<Button>(), button => button.Name == way)!.Rect.CentreInWorld);
    }

    /// <summary>So quick that the frame never sees it down: he turns, and runs on only for a key that is still held.</summary>
    [Theory]
    [InlineData(Keys.Left, null, 0)]
    [InlineData(Keys.Right, null, 0)]
    [InlineData(Keys.Left, Keys.Right, 1)]
    [InlineData(Keys.Right, Keys.Right, 1)]
    public void A_key_that_is_only_tapped_is_let_go(Keys tapped, Keys? held, int way)
    {
        Put(14, 3.8f);
        if (held is { } key)
            Game.Press(key);
        Game.Step(10);
        if (tapped == held)
            Game.Release(tapped);
        Game.Press(tapped);
        if (tapped != held)
            Game.Release(tapped);
        Game.Step();
        Assert.Equal(tapped == Keys.Right, Hero.PlayerLooksRight);
        Game.Step(10);
        Assert.Equal(way, MathF.Sign(MathF.Round(Hero.myRigid2D.Velocity.X)));
    }

    /// <summary>He stands before a step with the key held down and jumps.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Over_the_edge_of_what_held_him_up_he_has_his_full_speed(bool isTransformed)
    {
        Put(4, 3.8f);
        if (isTransformed)
            Tap(Keys.W);
        Scene.Add(new Entity("step") { Transform = { Position = new Vector3(10, 3.4f, 0) } }
            .With(new BoxCollider { Size = new Vector2(6, 1.6f), Friction = 0 }));
        Game.Press(Keys.Right);
        Game.Step(40);
        Assert.InRange(Place.X, 6.4f, 6.7f);
        Tap(Keys.A);
        while (Place.X < 7)
            Game.Step();
        Assert.InRange(Hero.myRigid2D.Velocity.X, 5.5f, 8);
    }

    [Theory]
    [InlineData(false, 3.5f, 1.08f)]
    [InlineData(true, 7.1f, 1.86f)]
    public void Jumps(bool twice, float height, float seconds)
    {
        Put(4, 3.8f);
        var ground = Place.Y;
        Tap(Keys.A);
        Assert.True(Hero.myRigid2D.Velocity.Y > 10, "the jump answers in the frame of the key");
        var (highest, frames) = (0f, 1);
        for (; !Hero.IsGrounded || frames < 5; frames++)
        {
            if (twice && frames == 25)
                Tap(Keys.A);
            else
                Game.Step();
            highest = Math.Max(highest, Place.Y - ground);
        }
        log.WriteLine($"{highest} high, {frames * 0.02f} s");
        Assert.Equal(height, highest, 0.15f);
        Assert.Equal(seconds, frames * 0.02f, 0.1f);
    }

    [Fact]
    public void Dashes_seven_units_in_a_quarter_of_a_second()
    {
        Put(4, 3.8f);
        var from = Place.X;
        Tap(Keys.D);
        Game.Step(12);
        log.WriteLine($"{Place.X - from} units; ends {Hero.dashing}");
        Assert.InRange(Place.X - from, 6.4f, 7.4f);
        Game.Step(3);
        Assert.False(Hero.dashing);
        Assert.True(Hero.boxColl.Running);
    }

    [Theory]
    [InlineData(60)]
    [InlineData(30)]
    [InlineData(15)]
    [InlineData(10)]
    public void Dashes_no_farther_on_a_slow_device(int framesPerSecond)
    {
        Put(4, 3.8f);
        var from = Place.X;
        Game.Press(Keys.D);
        for (var i = 0; i < framesPerSecond; i++)
            Game.Frame(1.0 / framesPerSecond);
        log.WriteLine($"{Place.X - from} units");
        Assert.InRange(Place.X - from, 6.4f, 8);
    }

    /// <summary>Also when the key is up again before the next physics step.</summary>
    [Theory]
    [InlineData(60)]
    [InlineData(240)]
    [InlineData(1000)]
    public void However_short_a_press_is_he_turns(int framesPerSecond)
    {
        for (var before = 0; before < framesPerSecond / 40; before++)
        {
            Put(4, 3.8f);
            Hero.TurnRight();
            Frames(before);
            Game.Press(Keys.Left);
            Frames(1);
            Game.Release(Keys.Left);
            Frames(framesPerSecond / 15);
            Assert.False(Hero.PlayerLooksRight || Hero.Btn_Left_bool, $"pressed after {before} frames");
        }

        void Frames(int count)
        {
            for (var i = 0; i < count; i++)
                Game.Frame(1.0 / framesPerSecond);
        }
    }

    /// <summary>Also in the moment in which he has hold of it and has not come to rest on it yet.</summary>
    [Theory]
    [InlineData(60)]
    [InlineData(20)]
    [InlineData(15)]
    [InlineData(10)]
    public void Whoever_leaps_on_from_a_bar_at_once_can_still_leap_in_the_air(int framesPerSecond)
    {
        var bar = Prefabs.Build("hooks/bar")!;
        bar.Transform.Position = new Vector3(8, 8, 0);
        Scene.Add(bar);
        for (var height = 11f; height < 12.5f; height += 0.05f)
        {
            Put(4, 3.8f);
            Tap(Keys.A);
            Game.Step(15);
            Hero.Transform.Position = new Vector3(7.6f, height, 0);
            Hero.myRigid2D.Velocity = Vector2.Zero;
            Until(() => Hero.Treoing);
            Until(() => !Hero.Treoing, Keys.A);
            Assert.True(Hero.DJ_available, $"from {height}");
        }

        void Until(Func<bool> happens, Keys key = Keys.None)
        {
            for (var i = 0; !happens(); i++)
            {
                Assert.True(i < framesPerSecond, "he has missed the bar, or hangs there for good");
                Game.Press(key);
                Game.Release(key);
                Game.Frame(1.0 / framesPerSecond);
            }
        }
    }

    [Fact]
    public void Slides_down_a_wall_and_jumps_off_it()
    {
        Put(33.4f, 8);
        Game.Press(Keys.Right);
        Tap(Keys.A);
        Game.Step(60);
        Assert.True(Hero.WallTouch && !Hero.IsGrounded, $"at {Place}, {Hero.myRigid2D.Velocity}");
        log.WriteLine($"slides {Hero.myRigid2D.Velocity.Y}");
        var from = Place;
        Game.Release(Keys.Right);
        Game.Press(Keys.Left);
        Tap(Keys.A);
        Game.Step(10);
        log.WriteLine($"jumps {Place - from}, {Hero.myRigid2D.Velocity}");
        Assert.True(Place.X < from.X - 1);
    }

    /// <summary>On open ground he slips aside; in the pit, which is as wide as the platform, he comes out on top of it.</summary>
    [Theory]
    [InlineData(8, 3.75f, false)]
    [InlineData(43.5f, 2.75f, true)]
    public void A_platform_that_comes_down_does_not_crush_him(float x, float height, bool isPit)
    {
        Put(x + 0.2f, height);
        var platform = Prefabs.Build("platforms/shuttle")!;
        platform.Transform.Position = new Vector3(x, height + 3, 0);
        platform.Need<MovingPlatform>().MovePosition.LocalPosition = new Vector3(0, -3.9f, 0);
        Scene.Add(platform);
        for (var i = 0; i < 75; i++)
        {
            Game.Step();
            Assert.True(Place.Y > height - 0.4f && Hero.Transform.Up.Y > 0.5f, $"pressed to {Place}");
        }
        Assert.Equal(isPit, Place.Y > height + 0.3f);
    }

    [Theory]
    [InlineData("flat ground", 8, 3.75f)]
    [InlineData("a slope", 20, 5)]
    [InlineData("a platform that moves", 10, 4.9f)]
    [InlineData("the edge of a pit", 42.3f, 3.75f)]
    public void Stands_where_he_stands(string ground, float x, float y)
    {
        var platform = Prefabs.Build("platforms/shuttle")!;
        platform.Transform.Position = new Vector3(10, 3.35f, 0);
        if (ground == "a platform that moves")
            Scene.Add(platform);
        Put(x, y);
        var (from, start) = (Place, platform.Transform.Position.Flat());
        for (var i = 0; i < 250; i++)
        {
            Game.Step();
            Assert.True(Hero.IsGrounded, $"in the air at {Place}, step {i}");
            var moved = Place - from - (platform.Transform.Position.Flat() - start);
            Assert.True(moved.Length() < 0.1f, $"slides to {Place}, step {i}");
        }
    }

    /// <summary>He comes down on one foot, and does not hop on from there.</summary>
    [Theory]
    [InlineData(36)]
    [InlineData(45)]
    public void Lands_on_a_steep_slope_and_stays(float degrees)
    {
        var slope = new Entity("slope") { Transform = { Position = new Vector3(8, 5, 0), Rotation = Rotations.AboutZ(degrees) } };
        Scene.Add(slope.With(new BoxCollider { Size = new Vector2(9, 1), Friction = 0 }));
        Put(7, 7);
        var place = Place;
        for (var i = 0; i < 100; i++)
        {
            Game.Step();
            Assert.True(Hero.IsGrounded && Vector2.Distance(Place, place) < 0.1f, $"hops to {Place}, step {i}");
        }
    }

    /// <summary>Down a slope he runs, he does not hop.</summary>
    [Theory]
    [InlineData(25, 30, Keys.Right)]
    [InlineData(23, 16, Keys.Left)]
    public void Keeps_his_feet_on_a_slope(float from, float to, Keys key)
    {
        Put(from, 6.1f);
        Game.Press(key);
        var inAir = 0;
        for (var i = 0; i < 80 && (to - Place.X) * (to - from) > 0; i++)
        {
            Game.Step();
            if (!Hero.IsGrounded)
                inAir++;
        }
        Assert.InRange(inAir, 0, 4);
        Assert.True((to - Place.X) * (to - from) <= 0, $"slow, at {Place}");
    }
}
