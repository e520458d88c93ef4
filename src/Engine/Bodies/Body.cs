namespace Duskfable.Engine.Bodies;

/// <summary>Makes an entity take part in physics. Its colliders are those of the entity and of its children without a body of their own.</summary>
[Shell]
public partial class Body : Component
{
    public BodyKind Kind { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    /// <summary>Off, the body and its colliders are out of the world.</summary>
    public bool Simulated { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public float Mass { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    /// <summary>How strongly the world's gravity pulls: 1 is usual.</summary>
    public float GravityFactor { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public float LinearDrag { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public float AngularDrag { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    /// <summary>Units a second.</summary>
    public Vector2 Velocity { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    /// <summary>Degrees a second.</summary>
    public float Spin { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public bool FreezeX { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public bool FreezeY { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public bool FreezeRotation { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    /// <summary>For the hero, projectiles and small debris: never passes through another moving body.</summary>
    public bool Fast { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }

    /// <summary>Acts through one step: 1000 on mass 1 gives 20 units a second.</summary>
    public void AddForce(Vector2 force) => throw new NotImplementedException();
    public void AddForceAt(Vector2 force, Vector2 point) => throw new NotImplementedException();
    public void AddTorque(float torque) => throw new NotImplementedException();
    public void AddImpulse(Vector2 impulse) => throw new NotImplementedException();
}
