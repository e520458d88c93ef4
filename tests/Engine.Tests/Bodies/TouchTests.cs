/*
 * Checks which touches are reported, to whom and how often. A Witness on an entity writes down
 * what it hears, with begin, hold and end for solid contacts and enter, stay and exit for
 * triggers. Read returns the notes since the last Read, with repeats counted, so a test can drop
 * the arrival and look only at what follows.
 */
namespace Duskfable.Engine.Tests.Bodies;

public sealed class TouchTests : BodyStage
{
    [Fact]
    public void A_body_at_rest_feels_the_ground_in_every_step()
    {
        Ground();
        var witness = new Witness();
        Place("hero", new(0, 1.2f), new Body { AngularDrag = 40 }, Box(0.9f, 2.3f), witness);
        Step(50);
        Assert.StartsWith("begin ground, hold ground", witness.Read());
        Step(250);
        // A report in each of the 250 steps shows that a resting body is not left out. Hero
        // depends on this, as it lets go after five steps without a contact.
        Assert.Equal("hold ground x250", witness.Read());

        var contact = witness.Last!;
        // The box rests on its whole lower side, yet there is one point, near the middle of that
        // side.
        Assert.Equal(1, contact.PointCount);
        Near(new(0, 1), contact.Point(0).Normal);
        Near(new(0, 0), contact.Point(0).Position, 0.05f);
    }

    [Theory]
    [InlineData(BodyKind.Dynamic, "enter guest, stay guest x9")]
    [InlineData(BodyKind.Kinematic, "enter guest, stay guest x9")]
    [InlineData(BodyKind.Static, "")]
    public void A_trigger_without_a_body_sees_what_is_not_static(BodyKind kind, string heard)
    {
        var witness = new Witness();
        Place("zone", Vector2.Zero, new BoxCollider { Size = new(4, 4), Trigger = true }, witness);
        var guestWitness = new Witness();
        Place("guest", new(1, 0), new Body { Kind = kind, GravityFactor = 0 }, new CircleCollider(), guestWitness);
        Step(10);
        Assert.Equal(heard, witness.Read());
        // Both sides must hear the same, each with the name of the other.
        Assert.Equal(heard.Replace("guest", "zone"), guestWitness.Read());
    }

    [Theory]
    [InlineData("collider off")]
    [InlineData("hidden")]
    [InlineData("destroyed")]
    [InlineData("far away")]
    [InlineData("other layer")]
    [InlineData("out of the world")]
    public void Leaving_a_trigger_in_any_way_is_told_once(string way)
    {
        // Set before the guest arrives, so that moving it to layer 5 later is enough to end the
        // touch.
        Layers.SetTouch(0, 5, false);
        var witness = new Witness();
        Place("zone", Vector2.Zero, new BoxCollider { Size = new(4, 4), Trigger = true }, witness);
        var guest = Place("guest", new(1, 0), new Body { GravityFactor = 0 }, new CircleCollider());
        Step(2);
        // Discards the arrival, so that only the leaving is compared below.
        witness.Read();

        switch (way)
        {
            case "collider off": guest.Need<Collider>().Running = false; break;
            case "hidden": guest.Active = false; break;
            case "destroyed": guest.Destroy(); break;
            case "far away": guest.Transform.Position = new(0, 99_999, 0); break;
            case "other layer": guest.Layer = 5; break;
            case "out of the world": guest.Need<Body>().Simulated = false; break;
        }
        // Several steps, so that a second exit or a late stay would show.
        Step(5);
        Assert.Equal("exit guest", witness.Read());
    }

    [Fact]
    public void Both_the_part_and_the_whole_hear_of_a_touch_once()
    {
        var (whole, part) = (new Witness(), new Witness());
        // The limb has a collider but no body; the body belongs to the figure that holds it.
        var limb = new Entity("limb") { Tag = "limb" }.With(Box(1, 1), part);
        Scene.Add(new Entity("figure").With(new Body { GravityFactor = 0 }, whole).Holding(limb));
        Place("zone", Vector2.Zero, new CircleCollider { Trigger = true });
        Step();
        Assert.Equal(("enter zone", "enter zone"), (whole.Read(), part.Read()));
        limb.Active = false;
        Step();
        // The hidden part hears nothing of the end, while the whole still does.
        Assert.Equal(("exit zone", ""), (whole.Read(), part.Read()));
    }

    [Fact]
    public void Whoever_hears_of_a_touch_may_change_the_world()
    {
        var floor = Ground();
        Entity? added = null;
        var witness = new Witness();
        var ball = Place("ball", new(0, 0.6f), new Body(), new CircleCollider(), witness);
        witness.Then = what =>
        {
            // Then runs for later reports too, but the world may be changed only at the first.
            if (added is not null)
                return;
            floor.Destroy();
            ball.Transform.Position = new(0, 10, 0);
            // The new box reaches up to 9.5, just where the lower edge of the moved ball is, so a
            // new contact follows.
            added = Place("new", new(0, 9), Box(3, 1));
        };
        Step(60);
        Assert.StartsWith("begin ground, end ground, begin new, hold new", witness.Read());
        Assert.True(added!.Need<Collider>().Bounds.Max.Y < ball.Transform.Position.Y);
    }

    [Fact]
    public void A_quick_bounce_is_a_touch()
    {
        Place("wall", new(5, 0), Box(1, 10));
        var witness = new Witness();
        var body = new Body { GravityFactor = 0 };
        Place("ball", Vector2.Zero, body, new CircleCollider { Radius = 0.1f, Bounce = 1 }, witness);
        // At 90 the ball covers 1.8 a step, more than the wall's thickness of 1. It meets the wall
        // and leaves it so quickly that looking only at where it stands after each step could miss
        // the touch.
        body.Velocity = new(90, 0);
        Step(10);
        Assert.Equal("begin wall, end wall", witness.Read());
        Assert.True(body.Velocity.X < 0);
    }
}
