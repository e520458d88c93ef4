using System.Numerics;

namespace Duskfable.Engine.Animation;

/// <summary>One figure at work: its pose, from clip to clip and from limb to limb.</summary>
internal sealed partial class PuppetBody
{
    /// <summary>A figure that turns round keeps so much of its width.</summary>
    private const float Narrowest = 0.5f;
    private const float DegreesToRadians = MathF.PI / 180;
    private const float CatchUpSeconds = 0.06f;

    private readonly PuppetPose _pose;
    /// <summary>The pose that the present clip began from, and how long it still shows through.</summary>
    private readonly PuppetPose _start;
    private float _blendSeconds, _blendLeft;
    /// <summary>How long the limbs still stand still, once they have taken on the pose that is held.</summary>
    private float _heldFor;
    private bool _takesPose;

    /// <summary>For each joint: where it lies in the drawing, how far it is turned in all, whether it is seen.</summary>
    private readonly Matrix3x2[] _places;
    private readonly float[] _turns;
    private readonly bool[] _seen;
    private bool[]? _isCutOff;
    /// <summary>The limbs that were taken away, a bit each.</summary>
    private ulong _hidden;

    /// <summary>The number tells two bodies apart that would else wave in step.</summary>
    public PuppetBody(PuppetFigure drawing, long number)
    {
        Drawing = drawing;
        _pose = new PuppetPose(drawing);
        _start = new PuppetPose(drawing);
        _places = new Matrix3x2[drawing.Joints.Count];
        _turns = new float[drawing.Joints.Count];
        _seen = new bool[drawing.Joints.Count];
        _springs = SpringsOf(drawing);
        _breeze = number * 0.38f % 1;
        Join(0);
    }

    public PuppetFigure Drawing { get; }

    /// <summary>From now on the present pose gives way to what <see cref="Pose"/> shows, over so many seconds.</summary>
    public void Blend(float seconds)
    {
        _start.CopyFrom(_pose);
        _blendSeconds = _blendLeft = seconds;
    }

    /// <summary>The next pose is kept for so many seconds, while its clip goes on; then the limbs catch up.</summary>
    public void Hold(float seconds)
    {
        _heldFor = seconds;
        _takesPose = true;
    }

    /// <summary>Shows a moment of a clip; the time since the last frame moves what hangs loosely.</summary>
    public void Pose(PuppetClip clip, float time, float delta)
    {
        if (StandsStill(delta))
            return;
        clip.Sample(time, _pose);
        _blendLeft -= delta;
        if (_blendLeft > 0)
            MixInStart(_blendLeft / _blendSeconds);
        Join(delta);
    }

    /// <summary>Nothing comes after any more: the next pose is there at once.</summary>
    public void Settle()
    {
        _blendLeft = _heldFor = 0;
        for (var i = 0; i < _springs.Length; i++)
            _springs[i].Moves = false;
    }

    /// <summary>From now on only this limb is drawn, with what hangs on it up to the next cut.</summary>
    public void Cut(string limb, ReadOnlySpan<string> cuts)
    {
        var kept = Drawing.Limb(limb);
        var joints = Drawing.Joints;
        var part = new int[joints.Count];
        _isCutOff = new bool[joints.Count];
        for (var i = 0; i < joints.Count; i++)
        {
            var begins = joints[i].Parent < 0 || cuts.Contains(Drawing.Limbs[joints[i].Limb]);
            part[i] = begins ? joints[i].Limb : part[joints[i].Parent];
            _isCutOff[i] = part[i] != kept;
        }
    }

    /// <summary>Takes a limb away, with what hangs on it, or brings it back.</summary>
    public void Hide(string limb, bool hidden)
    {
        if (Drawing.Limb(limb) is not (>= 0 and var number))
            return;
        _hidden = hidden ? _hidden | 1UL << number : _hidden & ~(1UL << number);
        var joints = Drawing.Joints;
        _isCutOff ??= new bool[joints.Count];
        for (var i = 0; i < joints.Count; i++)
            _isCutOff[i] = (_hidden >> joints[i].Limb & 1) != 0 || joints[i].Parent >= 0 && _isCutOff[joints[i].Parent];
    }

    /// <summary>Where a limb turns at this moment, in drawing units.</summary>
    public Vector2 PlaceOf(string limb) => PlaceOf(Drawing.Limb(limb));

    private Vector2 PlaceOf(int limb)
    {
        var joint = JointOf(limb);
        return joint < 0 ? Vector2.Zero : Drawing.Joints[joint].Pivot.Through(_places[joint]);
    }

    /// <summary>How far a limb is turned in the drawing, in degrees; clockwise is positive.</summary>
    public float TurnOf(string limb)
    {
        var joint = JointOf(Drawing.Limb(limb));
        return joint < 0 ? 0 : _turns[joint];
    }

    private int JointOf(int limb)
    {
        var joints = Drawing.Joints;
        for (var i = 0; i < joints.Count; i++)
        {
            if (joints[i].Limb == limb)
                return i;
        }
        return -1;
    }

    /// <summary>Where a limb ends that is farthest from its joint, such as the point of a spear.</summary>
    public Vector2 TipOf(string limb)
    {
        var wanted = Drawing.Limb(limb);
        var tip = PlaceOf(wanted);
        var farthest = 0f;
        for (var i = 0; i < _places.Length; i++)
        {
            var joint = Drawing.Joints[i];
            if (joint.Limb != wanted)
                continue;
            foreach (var end in Drawing.OutlineOf(i))
            {
                if (Vector2.DistanceSquared(end, joint.Pivot) is var distance && distance > farthest)
                    (farthest, tip) = (distance, end.Through(_places[i]));
            }
        }
        return tip;
    }

    private bool StandsStill(float delta)
    {
        if (_heldFor <= 0 || _takesPose)
            return _takesPose = false;
        _heldFor -= delta;
        if (_heldFor > 0)
            return true;
        Blend(CatchUpSeconds);
        return false;
    }

    private void MixInStart(float left)
    {
        var share = left * left * (3 - 2 * left);
        float[] start = _start.Numbers, now = _pose.Numbers;

        // Whole turns of a somersault are not turned back.
        start[PuppetPose.Angle] -= 360 * MathF.Round((start[PuppetPose.Angle] - now[PuppetPose.Angle]) / 360);
        for (var i = 0; i < now.Length; i++)
            now[i] += (start[i] - now[i]) * share;
    }

    /// <summary>Hangs every limb on its parent and sets the feet on the ground.</summary>
    private void Join(float delta)
    {
        var lowest = float.NegativeInfinity;
        var joints = Drawing.Joints;
        for (var i = 0; i < joints.Count; i++)
        {
            var joint = joints[i];
            var limb = _pose.Numbers.AsSpan(joint.Limb * PuppetPose.PerLimb, PuppetPose.PerLimb);
            var turnAbove = joint.Parent >= 0 ? _turns[joint.Parent] : 0;
            var angle = Swing(i, turnAbove, limb[PuppetPose.Angle], delta);
            _turns[i] = turnAbove + angle;
            _seen[i] = (_pose.Shown >> joint.Limb & 1) != 0 && (joint.Parent < 0 || _seen[joint.Parent]);

            var (sin, cos) = MathF.SinCos(angle * DegreesToRadians);
            float sizeX = limb[PuppetPose.SizeX], sizeY = limb[PuppetPose.SizeY], x = joint.Pivot.X, y = joint.Pivot.Y;
            // Whoever whirls would be seen from the side for a moment, as a line.
            if (joint.Parent < 0)
                sizeX = MathF.CopySign(MathF.Max(MathF.Abs(sizeX), Narrowest), sizeX);
            var place = new Matrix3x2(cos * sizeX, sin * sizeX, -sin * sizeY, cos * sizeY, x + limb[PuppetPose.ShiftX], y + limb[PuppetPose.ShiftY]);
            place.M31 -= x * place.M11 + y * place.M21;
            place.M32 -= x * place.M12 + y * place.M22;
            if (joint.Parent >= 0)
                place *= _places[joint.Parent];
            _places[i] = place;

            foreach (var touch in joint.Touches)
                lowest = MathF.Max(lowest, touch.Through(place).Y);
        }

        float air = _pose.Numbers[^2], airborne = _pose.Numbers[^1];
        var shift = -air - (float.IsFinite(lowest) ? lowest * (1 - airborne) : 0);
        for (var i = 0; i < _places.Length; i++)
            _places[i].M32 += shift;
    }
}
