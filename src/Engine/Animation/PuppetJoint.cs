namespace Duskfable.Engine.Animation;

/// <summary>
/// A group of a puppet's drawing that turns about its pivot. Several joints may follow one limb: the torso lies in three layers.
/// Places are in drawing units, y down, the feet at (0, 0).
/// </summary>
internal sealed class PuppetJoint
{
    public required int Limb { get; init; }
    /// <summary>The joint it hangs on; -1 for the root.</summary>
    public required int Parent { get; init; }
    public required Vector2 Pivot { get; init; }
    /// <summary>Points that may meet the ground.</summary>
    public required Vector2[] Touches { get; init; }
}
