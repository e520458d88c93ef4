namespace Duskfable.Engine.Timing;

/// <summary>Chance, from a seed or from a script of values, so that a run can be repeated.</summary>
public static class Rng
{
    private static readonly Queue<double> Scripted = new();
    private static ulong _state;

    public static void Seed(int seed)
    {
        Scripted.Clear();
        _state = (ulong)seed;
    }

    /// <summary>The next draws, each in 0 to 1; after the last one the seed's sequence goes on.</summary>
    public static void Script(params double[] values)
    {
        foreach (var value in values)
            Scripted.Enqueue(Math.Clamp(value, 0, 1));
    }

    /// <summary>From a up to but not b; (a, a) gives a.</summary>
    public static int Int(int a, int b)
    {
        if (a == b)
            return a;
        var span = (long)b - a;
        var steps = (long)(Next() * Math.Abs(span));
        return (int)(a + Math.Sign(span) * Math.Min(steps, Math.Abs(span) - 1));
    }

    /// <summary>From a to b, both included.</summary>
    public static float Float(float a, float b) => a + (b - a) * (float)Next();

    /// <summary>A point within the circle of radius 1, all places alike.</summary>
    public static Vector2 InDisc()
    {
        (var sin, var cos) = MathF.SinCos(Float(0, MathF.Tau));
        return new Vector2(cos, sin) * MathF.Sqrt(Float(0, 1));
    }

    /// <summary>Smooth noise in 0 to 1: the same place gives the same value in every run.</summary>
    public static float Noise(float x, float y)
    {
        int left = (int)MathF.Floor(x), low = (int)MathF.Floor(y);
        float dx = x - left, dy = y - low;
        var bottom = MathHelper.Lerp(Slope(left, low, dx, dy), Slope(left + 1, low, dx - 1, dy), Smooth(dx));
        var top = MathHelper.Lerp(Slope(left, low + 1, dx, dy - 1), Slope(left + 1, low + 1, dx - 1, dy - 1), Smooth(dx));
        // Unit slopes reach sqrt(1/2) at most.
        return Math.Clamp(0.5f + MathHelper.Lerp(bottom, top, Smooth(dy)) * MathF.Sqrt(0.5f), 0, 1);
    }

    private static double Next()
    {
        if (Scripted.TryDequeue(out var scripted))
            return scripted;
        _state += 0x9E3779B97F4A7C15;
        return (Mix(_state) >> 11) * (1.0 / (1UL << 53));
    }

    /// <summary>Spreads the bits of a counter so that they look like chance.</summary>
    private static ulong Mix(ulong bits)
    {
        bits = (bits ^ (bits >> 30)) * 0xBF58476D1CE4E5B9;
        bits = (bits ^ (bits >> 27)) * 0x94D049BB133111EB;
        return bits ^ (bits >> 31);
    }

    /// <summary>The height that a grid corner's own slope gives to a point beside it.</summary>
    private static float Slope(int x, int y, float dx, float dy)
    {
        var corner = Mix(((ulong)(uint)x << 32) | (uint)y);
        (var sin, var cos) = MathF.SinCos((corner >> 40) * (MathF.Tau / (1 << 24)));
        return dx * cos + dy * sin;
    }

    private static float Smooth(float t) => t * t * t * (t * (t * 6 - 15) + 10);
}
