namespace Duskfable.Engine.Animation;

/// <summary>A movement by key poses, fitted to the limbs of one figure.</summary>
internal sealed class PuppetClip
{
    private readonly Key[] _keys;

    public PuppetClip(PuppetClipFile content, float size, Func<string, PuppetPose> pose)
    {
        Loop = content.Loop;
        Blend = content.Blend;
        Speed = content.Speed * size;
        _keys = [.. ClipEvent.Words(content.Keys).Select(words => ReadKey(words, pose))];
        if (_keys.Length == 0)
            throw new FormatException("it has no keys");
        if (content.Air is { } air)
        {
            foreach (var key in _keys)
                key.Pose.Air = air;
        }
        Seconds = _keys[^1].Time;
        Events = ClipEvent.Read(content.Events);
    }

    public float Seconds { get; }
    public bool Loop { get; }
    /// <summary>How fast the figure goes with these steps, in units a second; 0 when it doesn't.</summary>
    public float Speed { get; }
    public ClipEvent[] Events { get; }
    /// <summary>Seconds into this movement, if it has its own.</summary>
    public float? Blend { get; }

    /// <summary>When it strikes next after a moment; infinite when it doesn't.</summary>
    public float NextStrike(float time)
    {
        foreach (var cue in Events)
        {
            if (cue.Operation == AnimatorController.StrikeCue && cue.Time >= time)
                return cue.Time;
        }
        return float.PositiveInfinity;
    }

    /// <summary>The pose at a moment of the clip.</summary>
    public void Sample(float time, PuppetPose into)
    {
        var next = 0;
        while (next < _keys.Length - 1 && _keys[next].Time <= time)
            next++;
        var to = _keys[next];
        if (next == 0 || time >= to.Time)
        {
            into.CopyFrom(to.Pose);
            return;
        }

        var from = _keys[next - 1];
        float span = to.Time - from.Time, part = (time - from.Time) / span;
        into.Shown = (part < 0.5f ? from : to).Pose.Shown;
        float[] a = from.Pose.Numbers, b = to.Pose.Numbers, result = into.Numbers;
        if (to.Ease is { } ease)
        {
            var eased = ease.At(part);
            for (var i = 0; i < result.Length; i++)
                result[i] = a[i] + (b[i] - a[i]) * eased;
            return;
        }

        // A smooth way through all keys: a limb rests for a moment where it turns back, and passes the others without a halt.
        var (before, beforeSpan) = Neighbour(next - 1, -1);
        var (after, afterSpan) = Neighbour(next, 1);
        float[] p = before.Pose.Numbers, n = after.Pose.Numbers;
        float startPart = span / (span + beforeSpan), endPart = span / (span + afterSpan);
        float t2 = part * part, t3 = t2 * part;
        float toward = 3 * t2 - 2 * t3, startPull = t3 - 2 * t2 + part, endPull = t3 - t2;
        for (var i = 0; i < result.Length; i++)
        {
            var way = b[i] - a[i];
            result[i] = a[i] + way * toward + startPull * Slope(a[i] - p[i], way, startPart) + endPull * Slope(n[i] - b[i], way, endPart);
        }
    }

    /// <summary>How steeply a key is passed, when the way beside it and the present one are known.</summary>
    private static float Slope(float beside, float way, float part) =>
        beside * way <= 0 ? 0 : Math.Clamp((beside + way) * part, -3 * MathF.Abs(way), 3 * MathF.Abs(way));

    /// <summary>
    /// The key before or after one and the time between them, around the end of a loop. Where a single movement begins or ends,
    /// it is the key on the other side, so that the limbs come to rest there.
    /// </summary>
    private (Key Key, float Span) Neighbour(int index, int step)
    {
        int last = _keys.Length - 1, other = index + step;
        if (other < 0 || other > last)
        {
            if (!Loop)
                return (_keys[index - step], 0);
            index = last - index;
            other = index + step;
        }
        return (_keys[other], MathF.Abs(_keys[other].Time - _keys[index].Time));
    }

    private static Key ReadKey(string[] words, Func<string, PuppetPose> pose)
    {
        if (words.Length < 2)
            throw new FormatException($"\"{string.Join(' ', words)}\" is not a frame and a pose");
        Ease? ease = null;
        if (words.Length > 2)
        {
            if (!Enum.TryParse(words[2], ignoreCase: true, out Ease known))
                throw new FormatException($"\"{words[2]}\" is not a way to ease");
            ease = known;
        }
        return new Key(ClipEvent.Frame(words[0]), pose(words[1]), ease);
    }

    private sealed record Key(float Time, PuppetPose Pose, Ease? Ease);
}
