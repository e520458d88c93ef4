using nkast.Aether.Physics2D.Dynamics;
using Rigid = nkast.Aether.Physics2D.Dynamics.Body;

namespace Duskfable.Engine.Bodies;

/// <summary>
/// Makes an entity take part in physics. Its colliders are those of the entity and of its children without a body of their own.
/// </summary>
public partial class Body : Physical
{
    // Something so small would be thrown into a whirl by the slightest touch.
    private const float LeastInertia = 0.0001f;

    private readonly Rigid _rigid;
    private float _mass = 1, _linearDrag, _angularDrag = 0.05f, _thinnest;

    public Body()
    {
        Carrier = new Carrier(this);
        _rigid = Carrier.Rigid;
        _rigid.BodyType = BodyType.Dynamic;
        AngularDrag = _angularDrag;
    }

    /// <summary>A body stops when it becomes kinematic or static.</summary>
    public BodyKind Kind
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            if (value != BodyKind.Dynamic)
                _rigid.ResetDynamics();
            TakeKind();
        }
    }

    /// <summary>Off, the body and its colliders are out of the world.</summary>
    public bool Simulated
    {
        get;
        set
        {
            field = value;
            Change();
        }
    } = true;

    public float Mass
    {
        get => _mass;
        set
        {
            _mass = MathF.Max(value, 0.0001f);
            Weigh();
        }
    }

    /// <summary>How strongly the world's gravity pulls: 1 is usual.</summary>
    public float GravityFactor { get; set; } = 1;

    /// <summary>The share of the speed that is lost in a second, at first: 90 slows down hard, and smoothly.</summary>
    public float LinearDrag
    {
        get => _linearDrag;
        set => _rigid.LinearDamping = Damping(_linearDrag = value);
    }

    public float AngularDrag
    {
        get => _angularDrag;
        set => _rigid.AngularDamping = Damping(_angularDrag = value);
    }

    /// <summary>Units a second.</summary>
    [NotCopied]
    public Vector2 Velocity { get => _rigid.LinearVelocity; set => _rigid.LinearVelocity = value; }
    /// <summary>Degrees a second.</summary>
    [NotCopied]
    public float Spin { get => MathHelper.ToDegrees(_rigid.AngularVelocity); set => _rigid.AngularVelocity = MathHelper.ToRadians(value); }

    public bool FreezeX { get; set; }
    public bool FreezeY { get; set; }
    public bool FreezeRotation
    {
        get => _rigid.FixedRotation;
        set
        {
            if (_rigid.FixedRotation == value)
                return;
            _rigid.FixedRotation = value;
            Weigh();
        }
    }

    /// <summary>
    /// Never passes through another body, however it turns and squeezes: for the hero and projectiles.
    /// The others are watched as closely only while they fly more than their own size in a step.
    /// </summary>
    public bool Fast { get; set; }

    /// <summary>Acts through one step: 1000 on mass 1 gives 20 units a second.</summary>
    public void AddForce(Vector2 force) => _rigid.ApplyForce(force);
    public void AddForceAt(Vector2 force, Vector2 point) => _rigid.ApplyForce(force, point);
    public void AddTorque(float torque) => _rigid.ApplyTorque(torque);
    public void AddImpulse(Vector2 impulse) => _rigid.ApplyLinearImpulse(impulse);

    // ---- what the engine asks ----

    internal List<Collider> Colliders { get; } = [];

    protected internal override void Created() => ClaimColliders(Entity);

    protected internal override void Disabled()
    {
        base.Disabled();
        _rigid.ResetDynamics();
    }

    protected internal override void Destroyed()
    {
        BodyWorld.Moving.Remove(this);
        while (Colliders.Count > 0)
        {
            var collider = Colliders[^1];
            collider.Leave();
            collider.ForgetBody();
        }
        Carrier!.Remove();
    }

    internal override void Settle()
    {
        // It may have ended since it was put on the list; placed again, it would stay in the library's world for ever.
        if (IsGone)
            return;
        if (IsPresent)
            Carrier!.Follow();
        var isIn = IsPresent && Simulated;
        if (Carrier!.IsPlaced && isIn == Carrier.IsIn)
            return;
        Carrier.Switch(isIn);
        TakeKind();
        if (isIn)
            BodyWorld.Moving.Add(this);
        else
            BodyWorld.Moving.Remove(this);
    }

    private void TakeKind()
    {
        // The library can change the type only of a body in its world.
        if (_rigid.World is null)
            return;
        var type = Kind switch
        {
            BodyKind.Dynamic => BodyType.Dynamic,
            BodyKind.Kinematic => BodyType.Kinematic,
            _ => BodyType.Static,
        };
        if (_rigid.BodyType == type)
            return;
        _rigid.BodyType = type;
        _rigid.IgnoreCCD = type == BodyType.Static;
        BodyWorld.Disturbed = true;
        Weigh();
    }

    /// <summary>Spreads the mass over the solid colliders; the library forgets it whenever shapes change.</summary>
    internal void Weigh()
    {
        if (!IsDynamic)
            return;
        float mass = 0, inertia = 0;
        var moment = Vector2.Zero;
        _thinnest = float.PositiveInfinity;
        foreach (var collider in Colliders)
            if (!collider.Trigger)
                collider.AddWeight(ref mass, ref moment, ref inertia, ref _thinnest);
        _rigid.LocalCenter = mass > 0 ? moment / mass : Vector2.Zero;
        _rigid.Mass = _mass;
        // Without a solid collider it turns like a small disc.
        _rigid.Inertia = _mass * (mass > 0 ? MathF.Max(inertia / mass, LeastInertia) : 0.1f);
    }

    /// <summary>The library takes a fixed part off the speed in each of its two sub-steps; this one keeps any drag smooth.</summary>
    private static float Damping(float drag) =>
        (1 - 1 / MathF.Sqrt(1 + BodyWorld.StepSeconds * MathF.Max(drag, 0))) / BodyWorld.SubStepSeconds;

    /// <summary>Colliders that were there before the body join it.</summary>
    private static void ClaimColliders(Entity entity)
    {
        foreach (var component in entity.Components)
            if (component is Collider collider)
                collider.ForgetBody();
        foreach (var child in entity.Children)
            if (child.Get<Body>() is null)
                ClaimColliders(child);
    }
}
