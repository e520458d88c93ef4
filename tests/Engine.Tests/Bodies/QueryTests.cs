/*
 * Checks the questions that can be put to Physics between steps: rays, lines, circles, boxes and
 * points, with their masks and filters, and also the bounds of colliders and the tracing of a
 * throw. Each test places a few shapes at known coordinates, so the expected points follow from
 * simple geometry. The two lists are handed to the calls that find several things; such a call
 * replaces what the list held before.
 */
namespace Duskfable.Engine.Tests.Bodies;

public sealed class QueryTests : BodyStage
{
    private readonly List<Hit> _hits = [];
    private readonly List<Collider> _colliders = [];

    [Fact]
    public void A_ray_hits_what_it_starts_in_then_triggers_unless_filtered()
    {
        var own = Place("own", Vector2.Zero, new CircleCollider()).Need<Collider>();
        var zone = Place("zone", new(4, 0), new BoxCollider { Trigger = true }).Need<Collider>();
        Place("wall", new(8, 0), Box(1, 9));

        // Starting inside a collider gives distance 0, the start itself as the point and a normal
        // against the direction.
        var hit = Physics.Ray(Vector2.Zero, new(1, 0));
        Assert.Equal((own, Vector2.Zero, new Vector2(-1, 0), 0f), (hit.Collider, hit.Point, hit.Normal, hit.Distance));
        // The length of the direction does not count: with (5, 0) the distance to the zone's side
        // at 3.5 is still 2.5.
        hit = Physics.Ray(new(1, 0), new(5, 0));
        Assert.Same(zone, hit.Collider);
        Near(new(3.5f, 0), hit.Point);
        Assert.Equal(2.5f, hit.Distance, 0.001f);
        hit = Physics.Ray(new(1, 0), new(1, 0), filter: c => !c.Trigger);
        Assert.Equal("wall", hit.Entity!.Name);

        Assert.Equal(3, Physics.RayAll(Vector2.Zero, new(1, 0), 100, _hits));
        Assert.Equal(["own", "zone", "wall"], _hits.Select(h => h.Entity!.Name));
        // A negative length or NaN finds nothing and does not throw.
        Assert.False(Physics.Ray(new(1, 0), new(1, 0), -1).Found);
        Assert.False(Physics.Ray(new(1, 0), new(1, 0), float.NaN).Found);
        // Line takes an end point, not a direction, and 3 lies short of the zone at 3.5.
        Assert.False(Physics.Line(new(1, 0), new(3, 0)).Found);
    }

    [Fact]
    public void What_was_moved_is_found_at_its_new_place_at_once()
    {
        var thing = Place("thing", Vector2.Zero, new Body { GravityFactor = 0 }, Box(1, 1));
        Step();
        // No Step follows the move, so the question itself has to take the new position into
        // account.
        thing.Transform.Position = new(0, 99_999, 0);
        Assert.Null(Physics.Circle(Vector2.Zero, 3));
        Assert.False(Physics.Ray(new(-5, 0), new(1, 0)).Found);
        Assert.Equal(thing, Physics.Circle(new(0, 99_999), 1)?.Entity);
        thing.Transform.Position = new(7, 0, 0);
        Assert.Equal(thing, Physics.Ray(new(-5, 0), new(1, 0)).Entity);
        thing.Destroy();
        Assert.False(Physics.Ray(new(-5, 0), new(1, 0)).Found);
    }

    [Fact]
    public void Overlaps_are_exact_and_in_order_of_creation()
    {
        Place("c", new(0, 2), Box(2, 2));
        Place("a", new(2, 0), new CircleCollider());
        // Turned by 45 degrees, the square becomes a diamond with corners 1 from its centre, so
        // its right corner is at (-1, 0), just within the circle of 1.01 below.
        var turned = Place("turned", new(-2, 0), Box(1.4142f, 1.4142f));
        turned.Transform.Angles = new(0, 0, 45);

        Physics.CircleAll(Vector2.Zero, 1.01f, _colliders);
        Assert.Equal(["c", "turned"], _colliders.Select(c => c.Name));
        // The size is the full width: 3.02 reaches 1.51 to each side, enough for the circle that
        // begins at 1.5.
        Physics.BoxAll(Vector2.Zero, new(3.02f, 0.1f), _colliders);
        Assert.Equal(["a", "turned"], _colliders.Select(c => c.Name));
        // Near a corner, the rectangles around them would still meet.
        Assert.Equal(0, Physics.BoxAll(new(2.45f, 0.45f), new(0.1f, 0.1f), _colliders));
        // A point is in the diamond if its distances in x and y from the centre add up to at most
        // 1: here 0.95, below 0.4 + 0.6 = 1.2 drawn from (-2.6, 0.6)... 1.2 is outside.
        Assert.Equal("turned", Physics.At(new(-2.95f, 0))?.Name);
        Assert.Null(Physics.At(new(-2.6f, 0.6f)));
    }

    [Fact]
    public void Bounds_are_those_of_the_form()
    {
        var box = Place("box", new(1, 2), Box(3, 1)).Need<Collider>();
        Assert.Equal((new Vector2(-0.5f, 1.5f), new Vector2(2.5f, 2.5f)), (box.Bounds.Min, box.Bounds.Max));
        // Switching the collider off must not empty its bounds.
        box.Running = false;
        Near(new(3, 1), box.Bounds.Size);
    }

    [Fact]
    public void A_filter_may_ask_the_world_itself()
    {
        Place("near", new(2, 0), Box(1, 1));
        Place("far", new(4, 0), Box(1, 1));
        // For "near" the inner ray starts at 3 and finds "far", so "near" is refused; for "far" it
        // starts at 5 and finds nothing. The outer ray must keep its own state while the inner one
        // runs.
        var hit = Physics.Ray(Vector2.Zero, new(1, 0), filter: c => Physics.Ray(c.Bounds.Centre + new Vector2(1, 0), new(1, 0)).Found == false);
        Assert.Equal("far", hit.Entity!.Name);
    }

    [Fact]
    public void Questions_leave_nothing_for_the_garbage_collector()
    {
        for (var i = 0; i < 20; i++)
            Place("thing", new(i, 0), i % 2 == 0 ? Box(0.5f, 1) : new CircleCollider());
        var some = new Collider[4];
        // A first round outside the measurement lets the lists grow and creates what is made only
        // once, such as the delegate of the static filter.
        AskAll();
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 100; i++)
            AskAll();
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);

        void AskAll()
        {
            // A static lambda captures nothing, so its delegate can be reused instead of being
            // allocated for each call.
            Physics.Ray(new(-2, 0), new(1, 0), filter: static c => c.Transform.Position.X > 3);
            Physics.Line(new(0, 0), new(9, 0.2f));
            Physics.RayAll(new(-2, 0), new(1, 0), 30, _hits);
            Physics.Circle(new(5, 0), 3);
            Physics.Circle(new(5, 0), 3, some);
            Physics.BoxAll(new(5, 0), new(8, 1), _colliders);
        }
    }

    [Fact]
    public void Masks_choose_layers_and_the_usual_one_leaves_out_what_rays_ignore()
    {
        Place("ghost", new(2, 0), Box(1, 1)).Layer = Layers.IgnoreRays;
        // Layer 31 uses the sign bit of the mask, which a careless comparison with zero would
        // lose.
        Place("last", new(4, 0), Box(1, 1)).Layer = 31;
        Assert.Equal("last", Physics.Ray(Vector2.Zero, new(1, 0)).Entity!.Name);
        Assert.Equal("ghost", Physics.Ray(Vector2.Zero, new(1, 0), mask: ~0).Entity!.Name);
        // Mask 1 holds layer 0 alone, and neither box is on it.
        Assert.False(Physics.Ray(Vector2.Zero, new(1, 0), mask: 1).Found);
    }

    [Theory]
    [InlineData(0, 3, 1)]
    [InlineData(90, 0, 1)]
    [InlineData(180, -3, 1)]
    public void Colliders_turn_in_space_and_are_seen_from_the_front(float yaw, float x, float radius)
    {
        var part = new Entity("part").With(new CircleCollider { Radius = radius });
        part.Transform.LocalPosition = new(3, 0, 0);
        var root = Scene.Add(new Entity().Holding(part));
        // The part sits 3 to the side of its root. A yaw of 90 degrees turns that offset into
        // depth, which leaves x at 0; 180 degrees gives -3. The circle keeps its full width
        // however it is turned.
        root.Transform.Angles = new(0, yaw, 0);
        var bounds = part.Need<Collider>().Bounds;
        Near(new(x, 0), bounds.Centre);
        Near(new(2 * radius), bounds.Size);
        // Bounds can still be read from an inactive entity and stay the same.
        part.Active = false;
        Assert.Equal(bounds, part.Need<Collider>().Bounds);
    }

    [Fact]
    public void A_throw_is_traced_to_where_it_comes_down()
    {
        Ground();
        // The throw starts inside this box, which must not count as the landing.
        Place("thrower", new(0, 1), Box(1, 2));
        var landing = Trajectory.Trace(new(0, 1), new(5, 5), new(0, -10), 100);
        // 5 t + 1 = 5 t² gives t = 1.171 s.
        Near(new(5.854f, 0), landing, 0.02f);
        // A single step covers 0.05 s: x is 5 * 0.05 = 0.25 and y is 1 + 0.25 - 0.0125 = 1.2375.
        Near(new(0.25f, 1.2375f), Trajectory.Trace(new(0, 1), new(5, 5), new(0, -10), 1));
    }
}
