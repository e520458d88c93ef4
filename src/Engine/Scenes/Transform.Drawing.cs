using System.Numerics;

namespace Duskfable.Engine.Scenes;

/// <summary>
/// The pose as it is drawn, seen from the front. The screen shows more frames than there are physics steps, so while the picture
/// is drawn, what the last step has moved stands between its old and its new place. The game never sees that.
/// </summary>
public partial class Transform
{
    /// <summary>What moves further in one step has jumped, and is shown at its new place at once.</summary>
    private const float Jump = 3;

    private Vector3 _oldPosition;
    private Quaternion _oldRotation;
    private int _movedIn = -1;

    /// <summary>Whether moves are remembered for that.</summary>
    internal static bool Smooths { get; set; }
    /// <summary>How much of the last step's moves is shown; 1 outside of drawing.</summary>
    internal static float ShownPart { get; set; } = 1;

    /// <summary>From the entity's own points to the world, without depth.</summary>
    internal Matrix3x2 Flat
    {
        get
        {
            if (ShownPart < 1 && IsBetween)
                return Flatten(Shown);
            return Flatten(World);
        }
    }

    /// <summary>How far away from the viewer; larger is further.</summary>
    internal float Depth => World.M43;

    private bool IsBetween
    {
        get
        {
            for (var transform = this; transform is not null; transform = transform._parent)
                if (transform._movedIn == Time.StepCount)
                    return true;
            return false;
        }
    }

    private Matrix4x4 Shown
    {
        get
        {
            var pose = Local;
            if (_movedIn == Time.StepCount && Vector3.DistanceSquared(_oldPosition, _position) < Jump * Jump)
            {
                // Whoever turns round would be seen from the side, as a line.
                var hasTurnedRound = MathF.Abs(Quaternion.Dot(_oldRotation, _rotation)) < 0.7f;
                var rotation = hasTurnedRound ? _rotation : Quaternion.Lerp(_oldRotation, _rotation, ShownPart);
                pose = Matrix4x4.CreateScale(_scale.ToNumerics()) * Matrix4x4.CreateFromQuaternion(rotation);
                pose.Translation = Vector3.Lerp(_oldPosition, _position, ShownPart).ToNumerics();
            }
            return _parent is null ? pose : pose * _parent.Shown;
        }
    }

    private static Matrix3x2 Flatten(in Matrix4x4 pose) => new(pose.M11, pose.M12, pose.M21, pose.M22, pose.M41, pose.M42);

    /// <summary>Called before each change of the pose. One between two steps, or out of sight, is shown as it is.</summary>
    private void NoteMove()
    {
        if (!Smooths)
            return;
        var step = Entity.ActiveInScene ? Time.StepNow : -1;
        if (_movedIn == step)
            return;
        _movedIn = step;
        _oldPosition = _position;
        _oldRotation = _rotation;
    }
}
