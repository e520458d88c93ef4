namespace Duskfable.Engine.Timing;

/// <summary>Chance, from a seed or from a script of values, so that a run can be repeated.</summary>
[Shell]
public static partial class Rng
{
    public static void Seed(int seed) => throw new NotImplementedException();
    /// <summary>The next draws, each in 0 to 1; after the last one the seed's sequence goes on.</summary>
    public static void Script(params double[] values) => throw new NotImplementedException();

    /// <summary>From a up to but not b; (a, a) gives a.</summary>
    public static int Int(int a, int b) => throw new NotImplementedException();
    /// <summary>From a to b, both included.</summary>
    public static float Float(float a, float b) => throw new NotImplementedException();
    public static Vector2 InDisc() => throw new NotImplementedException();
    /// <summary>Smooth noise in 0 to 1.</summary>
    public static float Noise(float x, float y) => throw new NotImplementedException();
}
