namespace Duskfable.Engine.Tests.Bodies;

public sealed class BodyTests : BodyStage
{
    [Fact]
    public void A_thing_that_never_entered_the_world_can_go()
    {
        var flask = Scene.Add(new Entity("flask").With(new Body { Simulated = false }, new CircleCollider { Radius = 0.2f }));
        Step(2);
        flask.Destroy();
        Step(2);
        Assert.DoesNotContain(Log.Lines, line => line.ToString().Contains("flask"));
    }

    /// <summary>Whoever closes the game in the first frame of a scene.</summary>
    [Fact]
    public void A_thing_that_was_looked_for_before_its_body_woke_can_go()
    {
        var door = Scene.Add(new Entity("door").With(Box(1, 1), new Looks(), new Body()));
        door.Destroy();
        SceneWorld.RemoveDestroyed();
        Assert.DoesNotContain(Log.Lines, line => line.ToString().Contains("door"));
    }

    [Fact]
    public void What_has_gone_leaves_nothing_in_the_world()
    {
        Step();
        var before = BodyWorld.Solver.BodyList.Count;
        var shot = Place(Vector2.Zero, new Body(), Box(1, 1));
        var stone = Place(new(9, 0), Box(1, 1));
        Step();
        shot.Destroy();
        stone.Destroy();
        Step(2);
        Assert.Equal(before, BodyWorld.Solver.BodyList.Count);
    }

    private sealed class Looks : Component
    {
        protected internal override void Enabled() => Physics.At(Vector2.Zero);
    }

    [Fact]
    public void A_force_acts_through_one_step()
    {
        var body = new Body { GravityFactor = 0 };
        Place(Vector2.Zero, body, Box(1, 1));
        Step();
        body.AddForce(new(1000, 0));
        Step();
        Near(new(20, 0), body.Velocity);
        Step();
        Near(new(20, 0), body.Velocity);
    }

    [Theory]
    [InlineData(2)]
    [InlineData(90)]
    public void Drag_slows_down_smoothly(float drag)
    {
        var body = new Body { GravityFactor = 0, LinearDrag = drag, AngularDrag = drag };
        Place(Vector2.Zero, body, Box(1, 1));
        Step();
        body.Velocity = new(10, 0);
        body.Spin = 100;
        Step();
        Assert.Equal(10 / (1 + 0.02f * drag), body.Velocity.X, 0.01f);
        Assert.Equal(100 / (1 + 0.02f * drag), body.Spin, 0.1f);
    }

    [Fact]
    public void Mass_stays_when_colliders_change()
    {
        var (body, box) = (new Body { Mass = 3, GravityFactor = 0 }, Box(1, 1));
        Place(Vector2.Zero, body, box);
        Step();
        body.Velocity = new(1, 0);
        box.Size = new(5, 5);
        box.Offset = new(0, 1);
        body.FreezeRotation = true;
        body.Kind = BodyKind.Kinematic;
        body.Kind = BodyKind.Dynamic;
        body.AddForce(new(3000, 0));
        Step();
        Near(new(20, 0), body.Velocity);
    }

    /// <summary>A sword is where its swordsman looks, also when he has come to a stop before he turns.</summary>
    [Fact]
    public void A_part_turns_with_the_figure_that_holds_it()
    {
        var (figure, sword) = (new Entity("figure"), Box(1, 1));
        figure.Holding(new Entity("sword") { Transform = { LocalPosition = new(2, 0, 0) } }.With(sword));
        var man = Place(Vector2.Zero, new Body { GravityFactor = 0 }, Box(1, 1));
        man.Holding(figure);
        Step();
        man.Transform.Position += new Vector3(1, 0, 0);
        Step();
        figure.Transform.LocalAngles = new(0, 180, 0);
        Step();
        Near(new(-1, 0), sword.Bounds.Centre);
    }

    [Fact]
    public void The_solver_turns_a_mirrored_body_without_changing_its_yaw_and_depth()
    {
        var body = new Body { GravityFactor = 0, AngularDrag = 0 };
        var arm = new Entity("arm").With(Box(1, 1));
        arm.Transform.LocalPosition = new(2, 0, 0);
        var root = Scene.Add(new Entity().With(body).Holding(arm));
        root.Transform.Position = new(10, 0, 4);
        root.Transform.Angles = new(0, 180, 0);
        Near(new(8, 0), arm.Need<Collider>().Bounds.Centre);

        body.Spin = 30 / 0.02f;
        Step();
        Assert.True(root.Transform.Angles.Same(new(0, 180, 330)) || Vector3.Distance(root.Transform.Angles, new(0, 180, 330)) < 0.01f,
            root.Transform.Angles.ToString());
        Assert.Equal(4, root.Transform.Position.Z);
        // It turns about its centre of mass, which lies in the arm.
        Near(new(8, 0), arm.Need<Collider>().Bounds.Centre, 0.01f);
    }

    [Theory]
    [InlineData(3, 0)]
    [InlineData(0, -8)]
    [InlineData(0, 3)]
    public void A_body_rides_on_its_parent(float x, float y)
    {
        foreach (var isMovedBySolver in new[] { false, true })
        {
            var velocity = new Vector2(x, y);
            var platform = Place("platform", Vector2.Zero, Box(4, 1));
            var rider = new Body { LinearDrag = 2, FreezeRotation = true };
            var witness = new Witness();
            var hero = new Entity("hero").With(rider, Box(0.9f, 2.3f), witness);
            hero.Transform.Position = new(0, 1.66f, 0);
            Scene.Add(hero, platform);
            if (isMovedBySolver)
                platform.Add(new Body { Kind = BodyKind.Kinematic });
            Step(20);
            witness.Read();

            var start = hero.Transform.Position.Flat();
            if (isMovedBySolver)
                platform.Need<Body>().Velocity = velocity;
            for (var i = 0; i < 50; i++)
            {
                if (!isMovedBySolver)
                    platform.Transform.Move((velocity * 0.02f).Deep());
                Step();
            }
            Near(start + velocity, hero.Transform.Position.Flat(), 0.02f);
            Near(Vector2.Zero, rider.Velocity, 0.02f);
            Assert.Equal("hold platform x50", witness.Read());
            platform.Destroy();
            Step();
        }
    }

    [Fact]
    public void A_frozen_axis_holds_against_pushes()
    {
        Ground();
        var body = new Body { FreezeX = true, FreezeRotation = true };
        var wall = Place(new(0, 1), body, Box(1, 2));
        var pusher = new Body { Mass = 50 };
        Place(new(-2, 1), pusher, Box(1, 1));
        for (var i = 0; i < 50; i++)
        {
            pusher.AddForce(new(5000, 0));
            Step();
        }
        Assert.Equal(0, wall.Transform.Position.X);
        Assert.Equal(1, wall.Transform.Position.Y, 0.05f);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Nothing_falls_through_thin_ground(bool isLine)
    {
        Place(Vector2.Zero, isLine ? new ChainCollider { Points = [new(-50, 0), new(0, 0), new(50, 0)] } : Box(100, 0.05f));
        var debris = new List<Entity> { Place(new(25, 2), new Body(), new CircleCollider { Radius = 0.01f }) };
        for (var i = 0; i < 20; i++)
        {
            var body = new Body { Velocity = new(0, -10 - 3 * i) };
            debris.Add(Place(new(2 * i - 19, 5), body, Box(0.2f, 0.2f)));
            body.Velocity = new(0, -10 - 3 * i);
        }
        Step(100);
        Assert.All(debris, piece => Assert.True(piece.Transform.Position.Y > 0, piece.Transform.Position.ToString()));
    }

    [Fact]
    public void A_limb_hangs_from_a_trap_that_got_its_body_in_mid_game()
    {
        var hinge = new Hinge { Running = false, Anchor = new(0, 0.5f) };
        var limb = Place(new(0, 5), new Body { AngularDrag = 1 }, Box(0.2f, 1), hinge);
        var trap = Place(new(0.3f, 5.5f));
        Step(5);

        hinge.Running = true;
        var hook = trap.Add<Body>();
        hook.Kind = BodyKind.Kinematic;
        hinge.Connected = hook;
        Step(500);
        var top = limb.Transform.ToWorld(new(0, 0.5f, 0)).Flat();
        Near(new(0, 5.5f), top, 0.1f);
        trap.Transform.Position = new(10, 5.5f, 0);
        Step(500);
        Near(top + new Vector2(9.7f, 0), limb.Transform.ToWorld(new(0, 0.5f, 0)).Flat(), 0.02f);

        trap.Destroy();
        Step(50);
        Assert.True(limb.Transform.Position.Y < 3);
    }

    [Fact]
    public void What_is_destroyed_within_a_step_holds_nothing_any_more()
    {
        var floor = Ground();
        var body = new Body();
        Place(new(0, 0.5f), body, Box(1, 1));
        Step(50);
        Assert.Equal(0, body.Velocity.Y, 0.01f);
        floor.Destroy();
        BodyWorld.Solve();
        Assert.Equal(-9.81f * 0.02f, body.Velocity.Y, 0.01f);
    }

    [Fact]
    public void A_copied_figure_is_joined_to_its_own_limbs_and_starts_at_rest()
    {
        var torso = new Body();
        var arm = new Entity("arm").With(new Body(), Box(0.2f, 1), new Hinge { Connected = torso, Anchor = new(0, 0.5f), Limits = (-60, 60) });
        var template = new Entity("figure").With(torso, Box(1, 1)).Holding(arm);
        arm.Transform.LocalPosition = new(0.7f, 0, 0);

        Ground();
        var first = Pool.Spawn(template, new(0, 5, 0));
        Step(30);
        Assert.True(first.Need<Body>().Velocity.Y < -3);
        Pool.Despawn(first);
        Step();
        var again = Pool.Spawn(template, new(20, 5, 0));
        var second = Pool.Spawn(template, new(-20, 5, 0));
        Assert.Same(first, again);
        Near(Vector2.Zero, again.Need<Body>().Velocity);
        Step(300);
        foreach (var figure in new[] { again, second })
        {
            var shoulder = figure.Child(0).Transform.ToWorld(new(0, 0.5f, 0));
            Near(figure.Transform.ToWorld(new(0.7f, 0.5f, 0)).Flat(), shoulder.Flat(), 0.05f);
            Assert.InRange(figure.Transform.Position.Y, 0.4f, 1.2f);
        }
    }

    [Fact]
    public void The_same_start_gives_the_same_end_in_every_game_of_a_process()
    {
        var first = Tumble();
        Dispose();
        Assert.Equal(first, Tumble());

        static string Tumble()
        {
            Ground();
            var bodies = new List<Entity>();
            for (var i = 0; i < 30; i++)
                bodies.Add(Place(new(i % 5 * 0.7f, 2 + i), new Body(), i % 2 == 0 ? Box(1, 1) : new CircleCollider()));
            Step(200);
            return string.Join(' ', bodies.Select(b => $"{b.Transform.Position} {b.Transform.Angles}"));
        }
    }

    [Theory]
    [InlineData("bow tie", false)]
    [InlineData("line", false)]
    [InlineData("not a number", false)]
    [InlineData("point twice", true)]
    [InlineData("hollow", true)]
    [InlineData("hundred corners", true)]
    public void An_outline_of_any_form_lands_or_is_named_as_bad(string form, bool lands)
    {
        Vector2[] points = form switch
        {
            "bow tie" => [new(-1, -1), new(1, 1), new(1, -1), new(-1, 1)],
            "line" => [new(-1, 0), new(0, 0), new(1, 0)],
            "not a number" => [new(-1, -1), new(1, float.NaN), new(1, 1)],
            "point twice" => [new(-1, -1), new(1, -1), new(1, -1), new(1, 1), new(-1, 1)],
            "hollow" => [new(-1, -1), new(1, -1), new(1, 1), new(0, 0), new(-1, 1)],
            _ => [.. Enumerable.Range(0, 100).Select(i => new Vector2(MathF.Cos(i * MathF.Tau / 100), MathF.Sin(i * MathF.Tau / 100)))],
        };
        Log.Reset();
        Ground();
        var thing = Place("thing", new(0, 3), new Body(), new PolygonCollider { Points = points });
        Step(200);
        Assert.Equal(lands, MathF.Abs(thing.Transform.Position.Y - 1) < 0.05f);
        Assert.Equal(!lands, Log.Lines.Any(line => line.Text.StartsWith("Nothing can touch thing")));
    }

    [Fact]
    public void A_force_that_is_no_number_stops_one_body_only()
    {
        Log.Reset();
        var (lost, other) = (new Body { GravityFactor = 0 }, new Body { GravityFactor = 0 });
        var thing = Place("thing", new(1, 2), lost, Box(1, 1));
        Place("other", new(1, 5), other, Box(1, 1));
        Step();
        lost.AddForce(new(0, float.NaN));
        Step(5);
        lost.Velocity = new(10, 0);
        other.Velocity = new(10, 0);
        Step(5);
        Near(new(2, 2), thing.Transform.Position.Flat(), 0.05f);
        Assert.Equal(1, Log.ErrorCount);
    }
}
