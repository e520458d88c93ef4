namespace Duskfable.Engine.Animation;

/// <summary>
/// Whoever has fallen lies on the ground, however he is built: his trunk comes to rest on its outline, and each limb that would stick in the
/// ground turns up at its joint. This is worked out once for each pose, when its clip is first played.
/// </summary>
internal sealed partial class PuppetBody
{
    /// <summary>What a trunk is made of. Some that fly are all head.</summary>
    private static readonly string[] Trunk = ["hips", "torso"], Head = ["head"];
    /// <summary>Drawing units: so little isn't seen.</summary>
    private const float Hidden = 6;
    /// <summary>A limb rather sinks by so many drawing units than that it turns by another degree.</summary>
    private const float PerDegree = 0.25f;
    /// <summary>Degrees.</summary>
    private const int MostRoll = 30;

    /// <summary>Changes a pose so that the figure lies on the ground in it.</summary>
    public static void Lay(PuppetFigure drawing, PuppetPose pose)
    {
        var body = new PuppetBody(drawing, 0);
        var trunk = Array.ConvertAll(Trunk, drawing.Limb);
        if (!trunk.SelectMany(body.Outline).Any())
            trunk = Array.ConvertAll(Head, drawing.Limb);
        pose.Lift = 0;
        var root = pose.Numbers.AsSpan(drawing.Joints[0].Limb * PuppetPose.PerLimb, PuppetPose.PerLimb);

        body.Rest(pose, trunk, out var side);
        for (int i = 0, tips = side; i < MostRoll && tips == side; i++)
        {
            root[PuppetPose.Angle] += side;
            body.Rest(pose, trunk, out tips);
        }
        body.Clear(pose, trunk, () => body.Rest(pose, trunk, out _));
        // A body that is shifted up bounces.
        pose.Lift = body.Rest(pose, trunk, out _) - root[PuppetPose.ShiftY];
    }

    /// <summary>Changes a pose on feet or knees so that no weapon sticks in the ground, and a skirt that hangs down ends there.</summary>
    public static void Clear(PuppetFigure drawing, PuppetPose pose)
    {
        var body = new PuppetBody(drawing, 0);
        int[] feet = [.. drawing.Joints.Where(joint => joint.Touches.Length > 0).Select(joint => joint.Limb)];
        int[] cloth = [.. drawing.Joints.Where((_, i) => body._springs[i].Rate > 0).Select(joint => joint.Limb)];
        body.Clear(pose, [.. feet, .. cloth], () => body.Take(pose));
        foreach (var limb in cloth)
        {
            body.Take(pose);
            var height = -body.PlaceOf(limb).Y;
            var length = height + body.Outline(limb).Select(point => point.Y).DefaultIfEmpty(0).Max();
            if (length > height)
                pose.Numbers[limb * PuppetPose.PerLimb + PuppetPose.SizeY] *= height / length;
        }
    }

    /// <summary>Turns up all limbs but those that are named. <paramref name="ground"/> shows the pose and tells how deep the ground is.</summary>
    private void Clear(PuppetPose pose, int[] others, Func<float> ground)
    {
        for (var limb = 0; limb < Drawing.Limbs.Count; limb++)
        {
            if (!others.Contains(limb))
                pose.Numbers[limb * PuppetPose.PerLimb + PuppetPose.Angle] += TurnUp(limb, ground());
        }
    }

    /// <summary>Shows a pose; whoever stands has the ground at 0.</summary>
    private float Take(PuppetPose pose)
    {
        _pose.CopyFrom(pose);
        Settle();
        Join(0);
        return 0;
    }

    /// <summary>How deep the trunk reaches in this pose, and to which side it tips over its lowest point: 1 is clockwise.</summary>
    private float Rest(PuppetPose pose, int[] trunk, out int side)
    {
        Take(pose);
        List<Vector2> points = [.. trunk.SelectMany(Outline)];
        var lowest = points.MaxBy(point => point.Y);
        side = points.Min(point => point.X) + points.Max(point => point.X) > 2 * lowest.X ? 1 : -1;
        return lowest.Y;
    }

    /// <summary>The turn that brings a limb out of the ground. A shoulder that presses into it a little doesn't lift the whole arm.</summary>
    private float TurnUp(int limb, float ground)
    {
        var joint = PlaceOf(limb);
        List<Vector2> points = [.. Outline(limb).Select(point => point - joint)];
        if (points.Count == 0)
            return 0;
        var (best, least) = (0, float.PositiveInfinity);
        for (var turn = 0; Hidden + MathF.Abs(turn) * PerDegree < least; turn = turn > 0 ? -turn : 1 - turn)
        {
            var (sin, cos) = MathF.SinCos(turn * DegreesToRadians);
            var depth = joint.Y + points.Max(point => sin * point.X + cos * point.Y) - ground;
            var harm = MathF.Max(depth, Hidden) + MathF.Abs(turn) * PerDegree;
            if (harm < least)
                (best, least) = (turn, harm);
        }
        return best;
    }

    /// <summary>Of all that is seen of a limb.</summary>
    private IEnumerable<Vector2> Outline(int limb) =>
        from joint in Enumerable.Range(0, _places.Length)
        where Drawing.Joints[joint].Limb == limb && _seen[joint]
        from point in Drawing.OutlineOf(joint)
        select point.Through(_places[joint]);
}
