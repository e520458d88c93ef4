namespace Duskfable.Engine.Tests.Drawing;

/// <summary>The screen shows more frames than there are physics steps; what moves must not stutter on it.</summary>
public sealed class SmoothingTests : IDisposable
{
    private readonly Host _host = new(new HostOptions());

    public SmoothingTests() => Display.Smooths = true;

    public void Dispose()
    {
        Transform.ShownPart = 1;
        Display.Smooths = false;
        _host.Dispose();
    }

    [Fact]
    public void Things_stand_between_two_steps_only_while_they_are_drawn()
    {
        var body = new Body { GravityFactor = 0 };
        var limb = new Entity { Transform = { Position = new(0, 1, 0) } };
        var mover = Scene.Add(new Entity().With(body, new BoxCollider { Size = Vector2.One }).Holding(limb));
        _host.Step();
        body.Velocity = new(10, 0);
        _host.Step();

        var before = mover.Transform.Position.X - 0.2f;
        Assert.Equal(before + 0.05f, Shown(mover, 0.25f).X, 1e-4f);
        Assert.Equal(new Vector2(before + 0.05f, 1), Shown(limb, 0.25f), (a, b) => Vector2.Distance(a, b) < 1e-4f);
        Assert.Equal(before + 0.2f, mover.Transform.Position.X, 1e-4f);
    }

    [Fact]
    public void What_the_game_places_between_steps_or_far_away_is_shown_at_once()
    {
        var body = new Body { GravityFactor = 0 };
        var placed = Scene.Add(new Entity().With(body));
        _host.Step();
        body.Velocity = new(10, 0);
        _host.Step();
        placed.Transform.Position = new(1, 2, 0);
        Assert.Equal(new Vector2(1, 2), Shown(placed, 0.5f));

        var jumper = new Jumper();
        var far = Scene.Add(new Entity().With(jumper));
        _host.Step();
        Assert.Equal(new Vector2(50, 0), Shown(far, 0.5f));
    }

    private static Vector2 Shown(Entity entity, float part)
    {
        Transform.ShownPart = part;
        Vector2 place = entity.Transform.Flat.Translation;
        Transform.ShownPart = 1;
        return place;
    }

    private sealed class Jumper : Component
    {
        protected internal override void PhysicsStep() => Transform.Position = new(50, 0, 0);
    }
}
