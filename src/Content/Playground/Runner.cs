/*
 * Steers a physics body by keyboard. Contacts note what he stands on in _ground; PhysicsStep reads
 * that, decides whether he is grounded, ties him to a moving deck, applies running, gravity and
 * jump, picks the clip and clears _ground, so that contacts must report it anew. Frame takes the
 * jump key, and Jump starts _boostLeft, which drives the rise and keeps Touch from finding ground
 * meanwhile.
 */
namespace Duskfable.Content.Playground;

/// <summary>A box that runs and jumps by the hero's forces, with the hero's look. The arrows run, A jumps, once more in the air.</summary>
public sealed class Runner : Component
{
    private const float RunForce = 750, TopSpeed = 7, JumpSpeed = 12, Gravity = 3, JumpSeconds = 0.2f;
    /// <summary>Degrees of tilt to torque.</summary>
    private const float Uprightness = 400;
    /// <summary>The least height of a normal that counts as ground.</summary>
    private const float GroundNormal = 0.5f;

    public CameraRig? camera;

    private Body _body = null!;
    private Animator _animator = null!;
    private Vector3 _home;
    private Entity? _ground;
    private float _boostLeft;
    private int _stepsInAir, _jumps;
    /// <summary>
    /// True after a step without a direction; the next step with one then sets the full speed at
    /// once.
    /// </summary>
    private bool _stands = true;

    protected override void Started()
    {
        _body = Need<Body>();
        _animator = GetDown<Animator>()!;
        _home = Transform.Position;
    }

    protected override void Frame()
    {
        if (Input.Pressed(Keys.A)) Jump();
        if (Transform.Position.Y < -3) Transform.Position = _home;
    }

    protected override void ContactBegin(Contact contact)
    {
        // The count still holds the length of the flight here, because only the next physics step
        // resets it.
        if (_stepsInAir > 25) camera?.Shake(0);
        Touch(contact);
    }

    protected override void ContactStay(Contact contact) => Touch(contact);

    protected override void PhysicsStep()
    {
        // Two steps without contact still count as grounded, so a brief gap between contacts does
        // not make him fall; the third puts him in the air.
        _stepsInAir = _ground is null ? _stepsInAir + 1 : 0;
        bool grounded = _stepsInAir < 3;
        if (grounded && _boostLeft <= 0) _jumps = 0;
        // In such a gap he keeps his present parent and stays on the deck; in the air he is let
        // go.
        Ride(grounded ? _ground ?? Entity.Parent : null);
        Run();

        _body.GravityFactor = grounded ? 0 : Gravity;
        if (!grounded) _body.AddTorque(Tilt() * Uprightness * Time.Delta);
        if (_boostLeft > 0)
        {
            // Rewriting the speed in each step outweighs gravity: 12 for 0.2 seconds lifts him by
            // about 2.4 before he begins to slow.
            _body.Velocity = new Vector2(_body.Velocity.X, JumpSpeed);
            _boostLeft -= Time.Delta;
        }

        _animator.Play(grounded ? MathF.Abs(_body.Velocity.X) > 0.5f ? "run" : "idle" : _body.Velocity.Y > 0 ? "rise" : "fall");
        _ground = null;
    }

    private void Run()
    {
        // Both arrows together cancel out and count as standing.
        int way = (Input.Held(Keys.Right) ? 1 : 0) - (Input.Held(Keys.Left) ? 1 : 0);
        if (way == 0)
        {
            _body.Velocity = new Vector2(0, _body.Velocity.Y);
            _stands = true;
            return;
        }
        var look = _animator.Transform;
        // Starting or turning sets the speed straight to 7; while he keeps his direction, only the
        // force below is added.
        if (_stands || (look.Right.X > 0) != (way > 0)) _body.Velocity = new Vector2(way * TopSpeed, _body.Velocity.Y);
        _stands = false;
        look.LocalAngles = new Vector3(0, way > 0 ? 0 : 180, 0);
        _body.AddForce(Transform.Right.Flat() * (way * RunForce * Time.Delta));
    }

    private void Jump()
    {
        // Two jumps until he is grounded again. Walking off an edge uses none, so both are left in
        // the air.
        if (_jumps == 2) return;
        _jumps++;
        _boostLeft = JumpSeconds;
        // Skips the two steps of grace, so the jump is not taken for standing and its count is not
        // reset.
        _stepsInAir = 3;
        _ground = null;
    }

    private void Touch(Contact contact)
    {
        for (int i = 0; i < contact.PointCount; i++)
        {
            // A normal of 0.5 upwards admits slopes of up to 60 degrees. During the boost nothing
            // counts, or the floor he is just leaving would hold him.
            if (contact.Point(i).Normal.Y >= GroundNormal && _boostLeft <= 0) _ground = contact.Entity;
        }
    }

    /// <summary>Hangs himself below a deck that moves, which then carries him along.</summary>
    private void Ride(Entity? ground)
    {
        // Ground without a Shuttle on it or above it gives null, which detaches him. Attach runs
        // only when the parent changes.
        var deck = ground?.GetUp<Shuttle>() is { } shuttle ? shuttle.Entity : null;
        if (!ReferenceEquals(Entity.Parent, deck)) Transform.Attach(deck?.Transform);
    }

    /// <summary>
    /// Zero when upright, and 90 when his up points along positive x.
    /// </summary>
    private float Tilt()
    {
        var up = Transform.Up;
        return MathHelper.ToDegrees(MathF.Atan2(up.X, up.Y));
    }
}
