namespace Duskfable.Engine.Bodies;

/// <summary>
/// Questions to the world. Triggers are hit unless the filter says no; the default mask leaves out the layer that rays ignore.
/// Buffers are the caller's; the result is how many were filled, in order of creation.
/// </summary>
public static partial class Physics
{
    /// <summary>Every layer but the one that rays ignore.</summary>
    public const int UsualMask = ~(1 << Layers.IgnoreRays);

    /// <summary>As a filter: what bodies bump into, and no triggers.</summary>
    public static readonly Predicate<Collider> Solid = static thing => !thing.Trigger;

    private static readonly Vector2 UsualGravity = new(0, -9.81f);

    /// <summary>Units a second, each second.</summary>
    public static Vector2 Gravity { get; set; } = UsualGravity;

    internal static void Reset() => Gravity = UsualGravity;
}
