namespace Duskfable.Engine.Scenes;

/// <summary>Steps between the flat vectors of physics and the deep ones of poses.</summary>
public static class VectorExtensions
{
    public static Vector2 Flat(this Vector3 v) => new(v.X, v.Y);
    public static Vector3 Deep(this Vector2 v, float z = 0) => new(v.X, v.Y, z);
}
