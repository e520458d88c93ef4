namespace Duskfable.Engine.Scenes;

/// <summary>
/// Where an entity stands: a full 3D pose over flat physics. x right, y up, z away from the viewer; angles in degrees.
/// Facing left is a turn of 180 about y: children, muzzles and colliders turn with it.
/// </summary>
[Shell]
public partial class Transform : Component
{
    public Transform? Parent => throw new NotImplementedException();

    public Vector3 Position { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    /// <summary>A rectangle on a canvas works its own out from its anchors.</summary>
    public virtual Vector3 LocalPosition { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public Quaternion Rotation { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public Quaternion LocalRotation { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    /// <summary>Applied z, then x, then y; read back in 0 to 360.</summary>
    public Vector3 Angles { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public Vector3 LocalAngles { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public Vector3 Scale { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public Vector3 WorldScale => throw new NotImplementedException();

    public Vector3 Right => throw new NotImplementedException();
    public Vector3 Up => throw new NotImplementedException();
    public Vector3 Forward => throw new NotImplementedException();

    public void Attach(Transform? parent, bool keepWorld = true) => throw new NotImplementedException();

    public Vector3 ToWorld(Vector3 localPoint) => throw new NotImplementedException();
    public Vector3 ToLocal(Vector3 worldPoint) => throw new NotImplementedException();

    public void Move(Vector3 by) => Position += by;
    public void Turn(Vector3 axis, float degrees) => throw new NotImplementedException();
    public void LookAlong(Vector3 forward, Vector3 up) => throw new NotImplementedException();
    /// <summary>Turns about z until the right axis points at the target.</summary>
    public void LookAt2D(Vector3 target) => throw new NotImplementedException();

    /// <summary>A step toward the target that lands exactly on it; a negative step moves away.</summary>
    public static Vector3 Approach(Vector3 from, Vector3 target, float step) => throw new NotImplementedException();
}
