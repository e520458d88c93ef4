namespace Duskfable.Engine.Bodies;

/// <summary>A shape that touches others. Without a body above it, it is static and may still be moved.</summary>
[Shell]
public abstract partial class Collider : Component
{
    public Vector2 Offset { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    /// <summary>Reports who is inside instead of pushing it out.</summary>
    public bool Trigger { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public float Friction { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public float Bounce { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }

    /// <summary>The body that carries this collider, if any.</summary>
    public Body? Body => throw new NotImplementedException();
    public Bounds Bounds => throw new NotImplementedException();
    public bool Contains(Vector2 point) => throw new NotImplementedException();
}
