namespace Duskfable.Engine.Scenes;

/// <summary>Steps between the flat vectors of physics and the deep ones of poses.</summary>
public static class VectorExtensions
{
    public static Vector2 Flat(this Vector3 v) => new(v.X, v.Y);
    public static Vector3 Deep(this Vector2 v, float z = 0) => new(v.X, v.Y, z);

    /// <summary>Equal but for rounding; == compares to the last digit.</summary>
    public static bool Same(this Vector2 a, Vector2 b) => Vector2.DistanceSquared(a, b) < 1e-10f;
    /// <inheritdoc cref="Same(Vector2, Vector2)"/>
    public static bool Same(this Vector3 a, Vector3 b) => Vector3.DistanceSquared(a, b) < 1e-10f;
}
