/*
 * Moves a character through velocities, forces and torques on its Body. The contact methods sort
 * what he touches into _grounds or _walls, mostly through Feel, and keep IsGrounded and IsOnWall;
 * PhysicsStep and Jump read those flags to choose gravity, sliding and the kind of jump. Way is
 * set from outside and read in each step. What he stands on or clings to also carries him, by way
 * of a separate carrier entity, so he has to be built with Make, which supplies it.
 */
namespace Duskfable.Engine.Tests.Bodies;

/// <summary>
/// The hero's way of moving, cut down to the forces: he runs, jumps, slides down walls and rides on what he touches.
/// Ground, walls and ceilings are told apart by the normals of his contacts.
/// </summary>
internal sealed class Hero : Component
{
    public const int Layer = 8;
    private const float RunForce = 750, MaxVelocity = 7, JumpSpeed = 12, Gravity = 3, Delta = 0.02f;

    /// <summary>
    /// ContactEnd drops a flag only when its list has become empty, so stepping from one box to the
    /// next keeps him grounded.
    /// </summary>
    private readonly List<Entity> _grounds = [], _walls = [];
    private Entity _carrier = null!;
    private Entity? _ridden;
    private Vector3 _riddenPlace;
    private Body _body = null!;
    /// <summary>
    /// A jump sets it to 0.02 and each step takes off 0.1 * 0.02 = 0.002, so the upward speed is
    /// held for about ten steps.
    /// </summary>
    private float _boost;
    private int _stepsInAir, _stepsLost;
    private bool _stopped = true, _mayDouble;

    public int Way { get; set; }
    public bool FacesRight { get; private set; } = true;
    public bool IsGrounded { get; private set; }
    public bool IsOnWall { get; private set; }
    public Vector2 Velocity => _body.Velocity;
    public Vector2 Place => Transform.Position.Flat();
    private Vector2 Up => Transform.Up.Flat();

    public static Hero Make(Vector2 place)
    {
        var hero = new Hero();
        var entity = new Entity("hero") { Layer = Layer }.With(
            new Body { LinearDrag = 2, AngularDrag = 40, Fast = true },
            new BoxCollider { Size = new(0.9f, 2.3f), Friction = 0 },
            hero);
        entity.Transform.Position = place.Deep();
        hero._carrier = Scene.Add(new Entity("carrier"));
        Scene.Add(entity);
        return hero;
    }

    public void Jump()
    {
        if (IsGrounded)
        {
            _body.Velocity = new Vector2(Velocity.X, 0) + Up * JumpSpeed;
            _mayDouble = true;
        }
        else if (IsOnWall)
        {
            // On a wall FacesRight points away from it, so the push of 32 * 12 = 384 leads off the
            // wall. The entity stays in _walls until the contact ends, which keeps Feel from
            // clinging to it again before that.
            IsOnWall = false;
            _body.Velocity = Vector2.Zero;
            _body.AddForce(new((FacesRight ? 32 : -32) * JumpSpeed, 0));
        }
        else if (_mayDouble)
        {
            _body.Velocity = new(Velocity.X, JumpSpeed);
            _mayDouble = false;
        }
        else
            return;
        _boost = 0.02f;
    }

    protected internal override void Created() => _body = Need<Body>();

    protected internal override void PhysicsStep()
    {
        Ride();
        Move();
        // Without gravity on the ground he does not creep down slopes; ContactStay presses him
        // against them instead.
        _body.GravityFactor = IsGrounded && !IsOnWall ? 0 : Gravity;
        if (!IsGrounded && IsOnWall)
            _body.Velocity = new(Velocity.X, Physics.Gravity.Y * 0.01f);
        // From the sixth step without a contact he is turned upright, by 8 per degree: tilted 20
        // degrees to the left, Up.X is negative and the torque is -160.
        if (++_stepsInAir > 5 && !IsGrounded && !IsOnWall)
            _body.AddTorque(Delta * 400 * Angle(Vector2.UnitY, Up) * (Up.X < 0 ? -1 : 1));
        // Placed after the wall slide, so that a running boost overrides its vertical speed.
        if (_boost > 0)
        {
            _body.Velocity = new(Velocity.X, JumpSpeed);
            _boost -= 0.1f * Delta;
        }
        // Five steps without word of a contact clear the flags, even if no ContactEnd came for
        // what he held to.
        if (++_stepsLost > 4 && (IsGrounded || IsOnWall))
            LetGo();
    }

    protected internal override void ContactBegin(Contact contact)
    {
        _stepsInAir = _stepsLost = 0;
        // The slight downward speed lets Feel accept a wall, which it does only while he falls.
        // Without a direction held, three quarters of the sideways speed are lost.
        if (!IsGrounded && !IsOnWall)
            _body.Velocity = new(Velocity.X * (Way == 0 ? 0.25f : 1), -0.01f);
        for (var i = 0; i < contact.PointCount; i++)
            Feel(contact.Point(i));
    }

    protected internal override void ContactStay(Contact contact)
    {
        _stepsInAir = _stepsLost = 0;
        for (var i = 0; i < contact.PointCount; i++)
        {
            var point = contact.Point(i);
            if (IsGrounded)
            {
                if (!_grounds.Contains(contact.Entity))
                    continue;
                // Turns him towards the normal of the ground, so that on a slope his Right, along
                // which Move pushes, follows the slope.
                _body.AddTorque(Delta * 1000 * SignedAngle(point.Normal, Up));
                if (Physics.Ray(Place - Up * 1.1f, -Vector2.UnitY, 0.5f, ~(1 << Layer)).Found)
                    _body.AddForce(point.Normal * -300);
            }
            else if (IsOnWall)
            {
                // Pressed to the wall unless he steers the way he faces, which is away from it.
                if (_walls.Contains(contact.Entity) && Way != (FacesRight ? 1 : -1))
                    _body.AddForce(point.Normal * -100);
            }
            else
                Feel(point);
        }
    }

    protected internal override void ContactEnd(Contact contact)
    {
        if (_grounds.Remove(contact.Entity) && _grounds.Count == 0)
        {
            IsGrounded = false;
            // Walking off an edge leaves one jump in the air, just as a jump from the ground does.
            _mayDouble = true;
            LeaveRide();
        }
        if (_walls.Remove(contact.Entity) && _walls.Count == 0)
        {
            IsOnWall = false;
            LeaveRide();
        }
    }

    /// <summary>
    /// Sorts a contact by its normal, which points towards him: (0, -1) is a ceiling and ends the
    /// boost, (-0.71, 0.71) on a slope of 45 degrees is ground, (1, 0) is a wall on his left. With
    /// |X| up to 0.75, ground may be about 48 degrees steep.
    /// </summary>
    private void Feel(ContactPoint point)
    {
        var (entity, normal) = (point.Collider.Entity, point.Normal);
        if (normal.Y < 0.1f && MathF.Abs(normal.X) < 0.85f)
            _boost = 0;
        else if (MathF.Abs(normal.X) <= 0.75f && normal.Y >= 0.5f)
        {
            if (_grounds.Contains(entity))
                return;
            _grounds.Add(entity);
            IsGrounded = true;
            _body.AddForce(normal * -100);
            RideOn(entity);
        }
        else if (Velocity.Y < 0 && !IsGrounded)
        {
            _body.Velocity = Vector2.Zero;
            if (_walls.Contains(entity) || MathF.Abs(point.Position.Y - Place.Y) > 1)
                return;
            _walls.Add(entity);
            IsOnWall = true;
            FacesRight = normal.X > 0;
            RideOn(entity);
        }
    }

    private void Move()
    {
        if (Way == 0)
        {
            _body.Velocity = new(0, Velocity.Y);
            _stopped = true;
            return;
        }
        // The first step in a new direction sets the speed at once. MaxVelocity is no limit: the
        // force below goes on pushing, and HeroTests measures 7.5.
        if (!IsOnWall && (_stopped || FacesRight != Way > 0))
        {
            FacesRight = Way > 0;
            _stopped = false;
            _body.Velocity = new(Way * MaxVelocity, Velocity.Y);
        }
        _body.AddForce(Transform.Right.Flat() * (Way * RunForce * Delta));
    }

    // ---- riding ----

    private void RideOn(Entity entity)
    {
        // He must be detached before the carrier jumps to the new entity, or he would be moved
        // along with it.
        LeaveRide();
        _ridden = entity;
        _riddenPlace = _carrier.Transform.Position = entity.Transform.Position;
        Transform.Attach(_carrier.Transform);
    }

    private void Ride()
    {
        // The carrier takes over the position alone, so a turning platform does not turn him.
        if (_ridden.Alive() is not { } ridden || ridden.Transform.Position == _riddenPlace)
            return;
        _riddenPlace = _carrier.Transform.Position = ridden.Transform.Position;
    }

    private void LeaveRide()
    {
        _ridden = null;
        Transform.Attach(null);
    }

    private void LetGo()
    {
        IsGrounded = IsOnWall = false;
        _grounds.Clear();
        _walls.Clear();
        LeaveRide();
    }

    private static float Angle(Vector2 a, Vector2 b) => MathHelper.ToDegrees(MathF.Acos(Math.Clamp(Vector2.Dot(a, b), -1, 1)));

    private static float SignedAngle(Vector2 a, Vector2 b)
    {
        var angle = Angle(a, b);
        if (a.X > b.X)
            angle = -angle;
        // Comparing X picks the wrong side once b points far down. With a at 135 degrees and b at
        // 260, it gives +125, though the short way back is -125.
        return b.Y < -a.Y ? -angle : angle;
    }
}
