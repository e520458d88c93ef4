using System.Numerics;

namespace Duskfable.Engine.Scenes;

/// <summary>
/// Where an entity stands: a full 3D pose over flat physics. x right, y up, z away from the viewer; angles in degrees.
/// Facing left is a turn of 180 about y: children, muzzles and colliders turn with it.
/// </summary>
public partial class Transform : Component
{
    private Transform? _parent;
    private Vector3 _position;
    private Quaternion _rotation = Quaternion.Identity;
    private Vector3 _scale = Vector3.One;

    // The pose in the world is worked out when somebody asks. While it is fresh, so are those of all parents.
    private Matrix4x4 _world;
    private Quaternion _worldRotation;
    private Vector3 _worldScale;
    private bool _isFresh;

    public Transform? Parent => _parent;

    [NotCopied]
    public Vector3 Position
    {
        get => _parent is null ? LocalPosition : World.Translation;
        set => LocalPosition = _parent is null ? value : _parent.ToLocal(value);
    }

    /// <summary>A rectangle on a canvas works its own out from its anchors.</summary>
    [NotCopied]
    public virtual Vector3 LocalPosition
    {
        get => _position;
        set
        {
            if (_position == value)
                return;
            NoteMove();
            if (value.Z != _position.Z)
                Renderers.MustSort = true;
            _position = value;
            Invalidate();
        }
    }

    [NotCopied]
    public Quaternion Rotation
    {
        get
        {
            if (_parent is null)
                return _rotation;
            Refresh();
            return _worldRotation;
        }
        set => LocalRotation = TowardParent(_parent, value);
    }

    [NotCopied]
    public Quaternion LocalRotation
    {
        get => _rotation;
        set
        {
            var rotation = Quaternion.Normalize(value);
            if (_rotation == rotation)
                return;
            NoteMove();
            if (rotation.X != _rotation.X || rotation.Y != _rotation.Y)
                Renderers.MustSort = true;
            _rotation = rotation;
            Invalidate();
        }
    }

    /// <summary>Applied z, then x, then y; read back in 0 to 360.</summary>
    [NotCopied]
    public Vector3 Angles { get => Rotations.ToAngles(Rotation); set => Rotation = Rotations.FromAngles(value); }
    [NotCopied]
    public Vector3 LocalAngles { get => Rotations.ToAngles(_rotation); set => LocalRotation = Rotations.FromAngles(value); }

    /// <summary>Relative to the parent; a negative one mirrors.</summary>
    [NotCopied]
    public Vector3 Scale
    {
        get => _scale;
        set
        {
            if (_scale == value)
                return;
            if (value.Z != _scale.Z)
                Renderers.MustSort = true;
            _scale = value;
            Invalidate();
        }
    }

    public Vector3 WorldScale
    {
        get
        {
            Refresh();
            return _worldScale;
        }
    }

    public Vector3 Right => Turned(System.Numerics.Vector3.UnitX, Rotation);
    public Vector3 Up => Turned(System.Numerics.Vector3.UnitY, Rotation);
    public Vector3 Forward => Turned(System.Numerics.Vector3.UnitZ, Rotation);

    /// <summary>
    /// Hangs the entity below another one, or at the top level; it stays where it is seen, or keeps its pose toward the parent.
    /// </summary>
    public void Attach(Transform? parent, bool keepWorld = true)
    {
        if (ReferenceEquals(parent, _parent))
            return;
        if (!keepWorld)
        {
            Entity.MoveTo(parent?.Entity);
            return;
        }
        // Set before the move, because that may wake the entity.
        var (position, rotation, scale) = (Position, Rotation, WorldScale);
        _position = parent?.ToLocal(position) ?? position;
        _rotation = Quaternion.Normalize(TowardParent(parent, rotation));
        _scale = parent is null ? scale : Ratio(scale, parent.WorldScale);
        Entity.MoveTo(parent?.Entity);
        if (!IsSteady)
            Position = position;
    }

    public Vector3 ToWorld(Vector3 localPoint) => System.Numerics.Vector3.Transform(localPoint.ToNumerics(), World);

    public Vector3 ToLocal(Vector3 worldPoint) => Matrix4x4.Invert(World, out var toLocal)
        ? System.Numerics.Vector3.Transform(worldPoint.ToNumerics(), toLocal)
        // Squeezed to nothing, there is no way back: measure as if it were not.
        : Turned((worldPoint - Position).ToNumerics(), Quaternion.Conjugate(Rotation));

    public void Move(Vector3 by) => Position += by;

    /// <summary>Turns about an own axis: (0, 0, 1) spins it on the screen, (0, 1, 0) turns it round.</summary>
    public void Turn(Vector3 axis, float degrees) => LocalRotation = _rotation * Rotations.About(axis, degrees);

    /// <summary>Turns about all own axes at once, as <see cref="Angles"/> counts them.</summary>
    public void Turn(Vector3 angles) => LocalRotation = _rotation * Rotations.FromAngles(angles);

    public void LookAlong(Vector3 forward, Vector3 up) => Rotation = Rotations.Along(forward, up);

    /// <summary>Turns about z until the right axis points at the target.</summary>
    public void LookAt2D(Vector3 target)
    {
        var way = target - Position;
        Rotation = Rotations.AboutZ(MathHelper.ToDegrees(MathF.Atan2(way.Y, way.X)));
    }

    /// <summary>A step toward the target that lands exactly on it; a negative step moves away.</summary>
    public static Vector3 Approach(Vector3 from, Vector3 target, float step)
    {
        var way = target - from;
        var distance = way.Length();
        return distance == 0 || distance <= step ? target : from + way * (step / distance);
    }

    // ---- what the engine asks ----

    /// <summary>False for a pose that depends on more than what is set here, and so cannot be kept.</summary>
    internal virtual bool IsSteady => true;

    /// <summary>The pose toward the parent.</summary>
    internal Matrix4x4 Local
    {
        get
        {
            var pose = Matrix4x4.CreateScale(_scale.ToNumerics()) * Matrix4x4.CreateFromQuaternion(_rotation);
            pose.Translation = LocalPosition.ToNumerics();
            return pose;
        }
    }

    /// <summary>The pose in the world with all scales, for points as rows.</summary>
    internal ref readonly Matrix4x4 World
    {
        get
        {
            Refresh();
            return ref _world;
        }
    }

    /// <summary>The first of the entity's bodies and colliders, which follow the pose.</summary>
    internal Physical? Followers;

    /// <summary>Takes over what the solver has worked out, as one change.</summary>
    internal void Place(Vector3 position, Quaternion rotation)
    {
        NoteMove();
        _position = _parent?.ToLocal(position) ?? position;
        _rotation = Quaternion.Normalize(TowardParent(_parent, rotation));
        Invalidate();
    }

    internal override void TreeChanged()
    {
        _parent = Entity.Parent is { } parent ? parent.Transform : null;
        _movedIn = -1;
        Renderers.MustSort = true;
        Invalidate();
    }

    internal void Refresh()
    {
        if (_isFresh)
            return;
        _world = Local;
        _worldRotation = _rotation;
        _worldScale = _scale;
        if (_parent is not null)
        {
            _world *= _parent.World;
            _worldRotation = _parent._worldRotation * Mirrored(_rotation, _parent._worldScale);
            _worldScale *= _parent._worldScale;
        }
        _isFresh = IsSteady && (_parent is null || _parent._isFresh);
    }

    private void Invalidate()
    {
        if (!_isFresh)
            return;
        _isFresh = false;
        for (var follower = Followers; follower is not null; follower = follower.NextFollower)
            follower.PoseChanged();
        foreach (var child in Entity.Children)
            child.Transform.Invalidate();
    }

    private static Quaternion TowardParent(Transform? parent, Quaternion rotation) =>
        parent is null ? rotation : Mirrored(Quaternion.Conjugate(parent.Rotation) * rotation, parent.WorldScale);

    /// <summary>A turn as it is seen in a mirror, for things below a mirrored parent.</summary>
    private static Quaternion Mirrored(Quaternion turn, Vector3 scale)
    {
        if (scale.X >= 0 && scale.Y >= 0 && scale.Z >= 0)
            return turn;
        float x = MathF.CopySign(1, scale.X), y = MathF.CopySign(1, scale.Y), z = MathF.CopySign(1, scale.Z);
        return new Quaternion(turn.X * y * z, turn.Y * x * z, turn.Z * x * y, turn.W);
    }

    private static Vector3 Turned(System.Numerics.Vector3 axis, Quaternion rotation) => System.Numerics.Vector3.Transform(axis, rotation);

    private static Vector3 Ratio(Vector3 a, Vector3 b) =>
        new(b.X == 0 ? a.X : a.X / b.X, b.Y == 0 ? a.Y : a.Y / b.Y, b.Z == 0 ? a.Z : a.Z / b.Z);
}
