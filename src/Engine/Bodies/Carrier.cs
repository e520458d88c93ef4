using Rigid = nkast.Aether.Physics2D.Dynamics.Body;

namespace Duskfable.Engine.Bodies;

/// <summary>The library's body behind a <see cref="Body"/>, or behind a collider that has none, tied to the pose of its entity.</summary>
internal sealed class Carrier(Physical owner)
{
    // The pose that both sides agreed on last.
    private Vector3 _position;
    private Quaternion _rotation = Quaternion.Identity;
    private float _angle;

    public readonly Rigid Rigid = new() { SleepingAllowed = false, IgnoreGravity = true };

    public Transform Transform => owner.Transform;
    public bool IsIn => IsPlaced && Rigid.Enabled;
    public bool IsPlaced => Rigid.World is not null;

    /// <summary>Lets it take part or not. Either way it lies in the library's world, which cannot handle one that doesn't.</summary>
    public void Switch(bool on)
    {
        if (IsPlaced && on == IsIn)
            return;
        // Added switched off, a body could never be switched on.
        if (!IsPlaced)
            BodyWorld.Solver.Add(Rigid);
        Rigid.Enabled = on;
        BodyWorld.Disturbed = true;
    }

    public void Remove() => Rigid.World?.Remove(Rigid);

    /// <summary>Goes where the game has put the entity; velocity and contacts stay.</summary>
    public void Follow()
    {
        // A pose tells of its next change only when it has been worked out since the last.
        Transform.Refresh();
        var position = Transform.Position;
        var rotation = Transform.Rotation;
        if (position == _position && rotation == _rotation || !IsNumber(position.X + position.Y))
            return;
        var angle = rotation == _rotation ? _angle : AngleOf(rotation);
        var place = position.Flat();
        // A change of depth or a turn round about y means nothing on the plane.
        var isSeen = place != _position.Flat() || angle != _angle;
        _position = position;
        _rotation = rotation;
        _angle = angle;
        if (!isSeen)
            return;
        if (Rigid.World is null)
        {
            Rigid.Position = place;
            Rigid.Rotation = _angle;
            return;
        }
        Rigid.SetTransformIgnoreContacts(ref place, _angle);
        BodyWorld.Disturbed = true;
    }

    /// <summary>The shapes have changed in place.</summary>
    public void Refresh()
    {
        if (Rigid.World is null)
            return;
        var place = Rigid.Position;
        Rigid.SetTransformIgnoreContacts(ref place, Rigid.Rotation);
        BodyWorld.Disturbed = true;
    }

    /// <summary>Puts the entity where the solver has moved it: x, y and the turn about z; depth, yaw and pitch stay.</summary>
    public void Lead()
    {
        var place = Rigid.Position;
        var angle = Rigid.Rotation;
        if (!IsNumber(place.X + place.Y + angle))
        {
            Rescue();
            return;
        }
        var rotation = angle == _angle ? _rotation : TurnedTo(angle);
        Transform.Place(new Vector3(place, _position.Z), rotation);
        _position = Transform.Position;
        _rotation = Transform.Rotation;
        _angle = angle;
    }

    private static bool IsNumber(float value) => float.IsFinite(value);

    /// <summary>A force that was no number has thrown it out of the world: it stops where it was seen last.</summary>
    private void Rescue()
    {
        Log.Error($"{owner.Name} was moved by a force or a velocity that is no number; it stops.", owner);
        // Switched off and on, it forgets its contacts, which remember such forces.
        Switch(false);
        Rigid.ResetDynamics();
        var place = _position.Flat();
        Rigid.SetTransformIgnoreContacts(ref place, _angle);
        Switch(true);
    }

    /// <summary>The turn about z that physics sees: which way "up" points on the plane. Turning round about y leaves it alone.</summary>
    private float AngleOf(Quaternion rotation)
    {
        if (rotation.X == 0 && rotation.Y == 0)
            return 2 * MathF.Atan2(rotation.Z, rotation.W);
        var up = System.Numerics.Vector3.Transform(System.Numerics.Vector3.UnitY, rotation);
        return up.X * up.X + up.Y * up.Y < 1e-6f ? _angle : MathF.Atan2(-up.X, up.Y);
    }

    private Quaternion TurnedTo(float angle)
    {
        // Plain and mirrored poses are set anew, so that hours of turning add up no error.
        if (_rotation.X == 0 && _rotation.Y == 0)
            return new Quaternion(0, 0, MathF.Sin(angle / 2), MathF.Cos(angle / 2));
        if (_rotation.Z == 0 && _rotation.W == 0)
            return new Quaternion(-MathF.Sin(angle / 2), MathF.Cos(angle / 2), 0, 0);
        return Rotations.AboutZ(MathHelper.ToDegrees(angle - _angle)) * _rotation;
    }

    /// <summary>The solver has moved the entity at all.</summary>
    public bool HasMoved => Rigid.Position != _position.Flat() || Rigid.Rotation != _angle;

    /// <summary>Adds the solver's movement to that of a parent, which has moved the entity already.</summary>
    public void LeadAlong()
    {
        var way = Rigid.Position - _position.Flat();
        var turn = Rigid.Rotation - _angle;
        if (way != Vector2.Zero || turn != 0)
            Transform.Place(Transform.Position + way.Deep(), Rotations.AboutZ(MathHelper.ToDegrees(turn)) * Transform.Rotation);
        Follow();
    }
}
