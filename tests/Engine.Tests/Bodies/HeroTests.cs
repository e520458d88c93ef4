/*
 * Plays the hero through fixed steps of 0.02 s and compares heights, times, speeds and distances
 * with measured values. The tests build a small world, set Way or call Jump as a player would,
 * advance with Step and then read Place, Velocity and the flags. Start is for tests that begin on
 * the ground; the others call Hero.Make and let him fall or run into something. Most also log the
 * exact figures, which help to choose new expectations after an intended change.
 */
namespace Duskfable.Engine.Tests.Bodies;

/// <summary>How the hero's movement feels, in numbers: whoever changes the bodies sees here what it does to play.</summary>
public sealed class HeroTests(Xunit.Abstractions.ITestOutputHelper log) : BodyStage
{
    /// <summary>
    /// Height of his centre when standing: half of the 2.3 high box, 1.15, and 0.015 more.
    /// </summary>
    private const float Feet = 1.165f;

    private static Hero Start(float x = 0, float ground = 0)
    {
        var hero = Hero.Make(new(x, ground + Feet));
        // Contacts are only told during steps, so IsGrounded is still false right after Make.
        Step(20);
        Assert.True(hero.IsGrounded);
        return hero;
    }

    [Theory]
    [InlineData(false, 3.5f, 0.48f, 1.08f, 8.1f)]
    [InlineData(true, 7.1f, 0.98f, 1.86f, 14.2f)]
    public void Jumps(bool isDouble, float height, float peak, float seconds, float length)
    {
        Ground();
        var hero = Start(-50);
        hero.Way = 1;
        // Two seconds of running bring him to a steady speed, so the length of the jump depends on
        // nothing else: 1.08 s at 7.5 gives the 8.1 expected of the single jump.
        Step(100);
        Assert.Equal(7.5f, hero.Velocity.X, 0.1f);

        var start = hero.Place;
        var highest = (Height: 0f, Steps: 0);
        hero.Jump();
        var steps = 0;
        do
        {
            Step();
            steps++;
            if (hero.Place.Y - start.Y > highest.Height)
                highest = (hero.Place.Y - start.Y, steps);
            // Step 25 is 0.5 s, just after the peak of a single jump at 0.48 s.
            if (isDouble && steps == 25)
                hero.Jump();
        }
        while (!hero.IsGrounded || steps < 5);
        log.WriteLine($"{highest.Height} high after {highest.Steps * 0.02f} s, {steps * 0.02f} s long, {hero.Place.X - start.X} far");
        Assert.Equal(height, highest.Height, 0.1f);
        Assert.Equal(peak, highest.Steps * 0.02f, 0.05f);
        Assert.Equal(seconds, steps * 0.02f, 0.05f);
        Assert.Equal(length, hero.Place.X - start.X, 0.2f);
    }

    [Fact]
    public void He_stands_still_stops_at_once_and_rights_himself()
    {
        Ground();
        var hero = Start();
        var place = hero.Place;
        Step(250);
        log.WriteLine($"{hero.Place - place} {hero.Transform.Angles}");
        Near(place, hero.Place, 0.001f);

        hero.Way = 1;
        Step(20);
        hero.Way = 0;
        // One step has to be enough, since Move sets the sideways speed to zero as soon as Way is
        // 0.
        Step();
        Assert.Equal(0, hero.Velocity.X, 0.01f);

        // Tilted by 20 degrees and lifted a little, he has to come within 1 degree in 20 steps, or
        // 0.4 s. The limit of 60 only ends the loop if he never does.
        hero.Transform.Angles = new(0, 0, 20);
        hero.Transform.Move(new(0, 0.2f, 0));
        var steps = 0;
        for (; steps < 60 && Tilt(hero) > 1; steps++)
            Step();
        log.WriteLine($"upright after {steps} steps");
        Assert.True(steps <= 20);
        Step(60);
        Assert.True(Tilt(hero) < 0.5f);
    }

    [Fact]
    public void He_slides_down_a_wall_and_jumps_off_it()
    {
        Ground();
        Place("wall", new(5, 20), Box(1, 40));
        // The wall's left side is at 4.5 and his right side at 3.95, so he runs 0.55 through the
        // air before he touches it.
        var hero = Hero.Make(new(3.5f, 20));
        hero.Way = 1;
        Step(30);
        // He steers right but faces left, because clinging turns him away from the wall.
        Assert.True(hero is { IsOnWall: true, FacesRight: false });
        hero.Way = 0;
        var top = hero.Place.Y;
        Step(50);
        log.WriteLine($"slides {top - hero.Place.Y} in a second");
        Assert.Equal(0.5f, top - hero.Place.Y, 0.2f);

        top = hero.Place.Y;
        // Steering away from the wall keeps ContactStay from pressing him back to it.
        hero.Way = -1;
        hero.Jump();
        Step();
        log.WriteLine($"leaves with {hero.Velocity}");
        float fastest = 0, highest = 0;
        for (var i = 0; i < 40; i++)
        {
            Step();
            fastest = MathF.Max(fastest, -hero.Velocity.X);
            highest = MathF.Max(highest, hero.Place.Y - top);
        }
        log.WriteLine($"{highest} high, {fastest} fast");
        Assert.Equal(3.6f, highest, 0.2f);
        Assert.InRange(fastest, 7, 13);
        Step(200);
        Assert.True(hero.IsGrounded);
    }

    [Fact]
    public void He_falls_at_most_at_15()
    {
        var hero = Hero.Make(new(0, 0));
        // Six seconds with nothing below, long enough for drag to balance gravity. The lower bound
        // also notices a fall that has become too slow.
        Step(300);
        log.WriteLine($"falls at {hero.Velocity.Y}");
        Assert.InRange(-hero.Velocity.Y, 13, 15.5f);
    }

    [Theory]
    [InlineData(30, 7)]
    [InlineData(45, 6.6f)]
    public void He_runs_up_slopes_and_stands_on_them(float degrees, float speed)
    {
        Place("slope", Vector2.Zero, new ChainCollider { Points = Slope(degrees) });
        var hero = Start(-10);
        hero.Way = 1;
        var stepsInAir = 0;
        // At 4 units up he is past the gentler bends and on the steep part, where the speed is
        // measured.
        while (hero.Place.Y < Feet + 4)
        {
            Step();
            Assert.True(hero.Velocity.X > 2, $"stuck at {hero.Place} with {hero.Velocity}");
            if (!hero.IsGrounded)
                stepsInAir++;
        }
        // A few steps without ground are allowed where the slope bends.
        Assert.InRange(stepsInAir, 0, 3);
        var start = hero.Place;
        Step(25);
        log.WriteLine($"{degrees} degrees: {Vector2.Distance(start, hero.Place) * 2} units a second");
        // 25 steps are half a second, hence the doubling.
        Assert.Equal(speed, Vector2.Distance(start, hero.Place) * 2, 0.5f);

        hero.Way = 0;
        Step(50);
        start = hero.Place;
        Step(100);
        Near(start, hero.Place, 0.02f);
        hero.Way = -1;
        // Five seconds bring him down and out onto the flat part, but not to its end at -40.
        Step(250);
        Assert.Equal(Feet, hero.Place.Y, 0.1f);
    }

    [Fact]
    public void He_never_catches_where_two_boxes_meet()
    {
        // The boxes lie edge to edge from -11 to 109 with their tops at 0.
        for (var i = 0; i < 60; i++)
            Place($"box {i}", new(i * 2 - 10, -0.5f), Box(2, 1));
        var hero = Start(-8);
        hero.Way = 1;
        Step(20);
        for (var i = 0; hero.Place.X < 95; i++)
        {
            // Jumping only on every seventh step varies where he takes off and lands along the
            // seams.
            if (hero.IsGrounded && i % 7 == 0)
                hero.Jump();
            Step();
            Assert.True(hero.Velocity.X > 6.5f, $"{hero.Place} {hero.Velocity}");
        }
    }

    [Theory]
    [InlineData(3, 0)]
    [InlineData(-8, 0)]
    [InlineData(0, 3)]
    [InlineData(0, -3)]
    [InlineData(0, -8)]
    [InlineData(25, 0)]
    public void He_lands_on_a_moving_platform_and_rides_it(float x, float y)
    {
        var shuttle = new Shuttle { Velocity = new(x, y) };
        var platform = Place("platform", Vector2.Zero, Box(12, 1), shuttle);
        var hero = Hero.Make(new(0, 2));
        // At 25 units a second the platform moves 0.5 a step and is gone from under him after 12
        // steps, so he has to land before that.
        for (var i = 0; i < 100 && !hero.IsGrounded; i++)
            Step();
        Step(10);
        // Measured relative to the platform, so that only slipping counts and not the ride itself.
        var place = hero.Place - platform.Transform.Position.Flat();
        var lost = 0;
        for (var i = 0; i < 200; i++)
        {
            Step();
            if (!hero.IsGrounded)
                lost++;
        }
        log.WriteLine($"{shuttle.Velocity}: {hero.Place - platform.Transform.Position.Flat() - place}, {lost} steps in the air");
        Near(place, hero.Place - platform.Transform.Position.Flat(), 0.1f);
        Assert.Equal(0, lost);
    }

    /// <summary>
    /// Angles near 360 count as small tilts too: 350 gives 180 - 170 = 10, and 20 gives 20.
    /// </summary>
    private static float Tilt(Hero hero) => 180 - MathF.Abs(180 - hero.Transform.Angles.Z);

    /// <summary>Flat, up for 10 units and flat again, with half the bend one unit before and after where it is steep.</summary>
    private static Vector2[] Slope(float degrees)
    {
        List<Vector2> points = [new(-40, 0), Vector2.Zero];
        float[] bends = degrees > 30 ? [15, 30, degrees, 30, 15] : [degrees];
        foreach (var bend in bends)
        {
            var (sine, cosine) = MathF.SinCos(MathHelper.ToRadians(bend));
            // The steep part is 30 long, measured along the slope, and each gentler bend 1. For 30
            // degrees the points are (-40, 0), (0, 0), (25.98, 15) and (65.98, 15).
            points.Add(points[^1] + new Vector2(cosine, sine) * (bend == degrees ? 30 : 1));
        }
        points.Add(points[^1] + new Vector2(40, 0));
        return [.. points];
    }

    [Order(-1)]
    private sealed class Shuttle : Component
    {
        public Vector2 Velocity { get; init; }
        /// <summary>
        /// Changes the position and gives no body a velocity, so the hero can follow only through
        /// his own Ride.
        /// </summary>
        protected internal override void PhysicsStep() => Transform.Move((Velocity * 0.02f).Deep());
    }
}
