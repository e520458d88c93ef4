namespace Duskfable.Game;

/// <summary>Ground that shuttles between two places, and takes along what lies on it. The hero holds on by himself.</summary>
public class MovingPlatform : Component, ITravels
{
    public float speed = 3;
    /// <summary>The far end.</summary>
    public Transform MovePosition;
    /// <summary>The platform is on its way back.</summary>
    public bool OnTheMove;

    internal Vector3 StartPosition, EndPosition;

    private readonly List<Transform> _riders = [];

    protected override void Created() => (StartPosition, EndPosition) = (Transform.Position, MovePosition.Position);

    protected override void ContactBegin(Contact contact)
    {
        var liesOnTop = contact.PointCount > 0 && contact.Point(0).Normal.Y < 0;
        if (liesOnTop && contact.Entity.Tag != GameTags.Player && contact.Entity.Get<Body>() != null)
            _riders.Add(contact.Entity.Transform);
    }

    protected override void ContactEnd(Contact contact) => _riders.Remove(contact.Entity.Transform);

    protected override void PhysicsStep()
    {
        var from = Transform.Position;
        var arrived = Transform.StepTo(OnTheMove ? StartPosition : EndPosition, speed);
        foreach (var rider in _riders)
            if (rider != null)
                rider.Position += Transform.Position - from;
        if (!arrived)
            return;
        OnTheMove = !OnTheMove;
        Turned();
    }

    protected virtual void Turned() { }
}
