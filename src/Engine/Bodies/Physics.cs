namespace Duskfable.Engine.Bodies;

/// <summary>
/// Questions to the world. Triggers are hit unless the filter says no; the default mask leaves out the layer that rays ignore.
/// Buffers are the caller's; the result is how many were filled, in order of creation.
/// </summary>
[Shell]
public static partial class Physics
{
    /// <summary>Every layer but the one that rays ignore.</summary>
    public const int UsualMask = ~(1 << Layers.IgnoreRays);

    public static Vector2 Gravity { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }

    public static Hit Ray(Vector2 origin, Vector2 direction, float distance = float.PositiveInfinity, int mask = UsualMask, Predicate<Collider>? filter = null) => throw new NotImplementedException();
    public static int RayAll(Vector2 origin, Vector2 direction, float distance, List<Hit> results, int mask = UsualMask, Predicate<Collider>? filter = null) => throw new NotImplementedException();
    public static Hit Line(Vector2 from, Vector2 to, int mask = UsualMask, Predicate<Collider>? filter = null) => throw new NotImplementedException();

    public static Collider? Circle(Vector2 centre, float radius, int mask = UsualMask, Predicate<Collider>? filter = null) => throw new NotImplementedException();
    public static int Circle(Vector2 centre, float radius, Collider[] buffer, int mask = UsualMask, Predicate<Collider>? filter = null) => throw new NotImplementedException();
    public static int CircleAll(Vector2 centre, float radius, List<Collider> results, int mask = UsualMask, Predicate<Collider>? filter = null) => throw new NotImplementedException();
    public static Collider? Box(Vector2 centre, Vector2 size, int mask = UsualMask, Predicate<Collider>? filter = null) => throw new NotImplementedException();
    public static int BoxAll(Vector2 centre, Vector2 size, List<Collider> results, int mask = UsualMask, Predicate<Collider>? filter = null) => throw new NotImplementedException();
    public static Collider? At(Vector2 point, int mask = UsualMask, Predicate<Collider>? filter = null) => throw new NotImplementedException();
}
