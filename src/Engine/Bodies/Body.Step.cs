namespace Duskfable.Engine.Bodies;

/// <summary>What a body does around the solver's work in each step.</summary>
public partial class Body
{
    private Vector2 _held;

    // The nearest moving body above this one carries it: the solver sees its velocity added, the game sees only the own one.
    private Body? _bearer;
    private Vector2 _ride;
    private float _rideSpin;
    private int _boardedIn;

    internal bool IsFrozen => IsDynamic && (FreezeX || FreezeY);
    internal bool IsBorne => _bearer is not null;
    private bool IsDynamic => Kind == BodyKind.Dynamic;

    internal void BeforeSolver(Vector2 gravity)
    {
        _bearer = null;
        if (!IsDynamic)
            return;
        _rigid.ApplyForce(gravity * (_mass * GravityFactor));
        _rigid.IsBullet = Fast || _rigid.LinearVelocity.Length() * BodyWorld.StepSeconds > _thinnest;
        if (!IsFrozen)
            return;
        _held = _rigid.Position;
        Hold();
    }

    /// <summary>The library knows no frozen axes: what it moved along one is put back.</summary>
    internal void Hold()
    {
        var velocity = _rigid.LinearVelocity;
        _rigid.LinearVelocity = new Vector2(FreezeX ? 0 : velocity.X, FreezeY ? 0 : velocity.Y);
        var place = _rigid.Position;
        var held = new Vector2(FreezeX ? _held.X : place.X, FreezeY ? _held.Y : place.Y);
        if (held != place)
            _rigid.SetTransformIgnoreContacts(ref held, _rigid.Rotation);
    }

    /// <summary>Gives the solver's result to the entity. Bearers come before those they bear.</summary>
    internal void AfterSolver()
    {
        if (_bearer is null && !Carrier!.HasMoved)
            return;
        if (_bearer is null || IsDynamic)
            Carrier!.Lead();
        else
            Carrier!.LeadAlong();
        // So that they tell of their next change.
        foreach (var collider in Colliders)
            collider.Transform.Refresh();
        Transform.Refresh();
    }

    // ---- riding on another body ----

    /// <summary>Looks for a body to ride on and takes on its velocity.</summary>
    internal void Board(int step, List<Body> riders)
    {
        if (_boardedIn == step)
            return;
        _boardedIn = step;
        _bearer = FindBearer();
        if (_bearer is null)
            return;
        _bearer.Board(step, riders);
        riders.Add(this);
        if (!IsDynamic)
            return;

        MeetBearer();
        _rigid.LinearVelocity += _ride;
        _rigid.AngularVelocity += _rideSpin;
        // Drag slows it against its bearer, not against the world.
        var lost = _rigid.LinearDamping * BodyWorld.SubStepSeconds;
        _rigid.ApplyForce(_ride * (_mass * lost / ((1 - lost) * BodyWorld.SubStepSeconds)));
    }

    /// <summary>Learns how fast the bearer moves here, before anyone alights.</summary>
    internal void MeetBearer()
    {
        _ride = _bearer!._rigid.GetLinearVelocityFromWorldPoint(_rigid.Position);
        _rideSpin = _bearer._rigid.AngularVelocity;
    }

    internal void Alight()
    {
        if (!IsDynamic)
            return;
        _rigid.LinearVelocity -= _ride;
        _rigid.AngularVelocity -= _rideSpin;
    }

    private Body? FindBearer()
    {
        for (var entity = Entity.Parent; entity is not null; entity = entity.Parent)
            if (entity.Get<Body>() is { } body)
                return body.Carrier!.IsIn && body.Kind != BodyKind.Static ? body : null;
        return null;
    }
}
