namespace Duskfable.Engine.Timing;

/// <summary>A line through keys, bent by their slopes. Before the first key and after the last one it is level.</summary>
public sealed class Curve(params CurveKey[] keys)
{
    private readonly CurveKey[] _keys = [.. keys.OrderBy(key => key.Time)];

    /// <summary>Straight from point to point.</summary>
    public static Curve Straight(params (float Time, float Value)[] points)
    {
        float Slope(int i) => i < 0 || i + 1 >= points.Length ? 0 : (points[i + 1].Value - points[i].Value) / (points[i + 1].Time - points[i].Time);
        return new Curve([.. points.Select((point, i) => new CurveKey(point.Time, point.Value, Slope(i - 1), Slope(i)))]);
    }

    public float At(float time)
    {
        if (_keys.Length == 0)
            return 0;
        if (!(time > _keys[0].Time))
            return _keys[0].Value;
        var next = 1;
        while (next < _keys.Length && _keys[next].Time < time)
            next++;
        if (next == _keys.Length)
            return _keys[^1].Value;

        (CurveKey a, CurveKey b) = (_keys[next - 1], _keys[next]);
        var span = b.Time - a.Time;
        if (float.IsInfinity(a.Out) || float.IsInfinity(b.In))
            return time < b.Time ? a.Value : b.Value;
        float t = (time - a.Time) / span, t2 = t * t, t3 = t2 * t;
        return (2 * t3 - 3 * t2 + 1) * a.Value + (t3 - 2 * t2 + t) * span * a.Out
            + (3 * t2 - 2 * t3) * b.Value + (t3 - t2) * span * b.In;
    }
}
