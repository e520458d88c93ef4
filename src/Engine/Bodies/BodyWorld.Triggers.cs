/*
 * Asks the broad phase, for each piece of each trigger, whose boxes lie near, and lets
 * AskNeighbour filter and measure them. Hits go into the same Open and Touches as contacts, under
 * a key that ends in true. Solve runs this last, after poses are written back and changes settled,
 * so it measures where things have ended up.
 */
using nkast.Aether.Physics2D.Collision;

namespace Duskfable.Engine.Bodies;

/// <summary>Finds out who is inside the triggers. The library cannot tell for bodies that are not pushed by anything.</summary>
internal static partial class BodyWorld
{
    /// <summary>
    /// Slack in the distance, so that shapes that just touch count as overlapping.
    /// </summary>
    private const float Rounding = 0.00001f;

    private static readonly BroadPhaseQueryCallback Ask = AskNeighbour;
    /// <summary>
    /// The query hands its callback only a proxy number, so the asking piece is passed through
    /// here.
    /// </summary>
    private static Piece _asking = null!;

    /// <summary>All triggers in play.</summary>
    public static List<Collider> Triggers { get; } = [];

    private static void NoteTriggers()
    {
        foreach (var trigger in Triggers)
            foreach (var piece in trigger.Pieces)
            {
                // A body that is switched off still lies in the library's world, so it must be
                // skipped by hand.
                if (!piece.Fixture.Body.Enabled)
                    continue;
                _asking = piece;
                var bounds = piece.Bounds;
                var box = new AABB(bounds.Min, bounds.Max);
                Solver.ContactManager.BroadPhase.Query(Ask, ref box);
            }
    }

    private static bool AskNeighbour(int proxy)
    {
        var other = Piece.Of(Solver.ContactManager.BroadPhase.GetProxy(proxy).Fixture);
        var (a, b) = (_asking.Collider, other.Collider);
        // Two triggers find each other twice; only the lower number goes on. Of 3 and 7, the pair
        // is measured when 3 asks and dropped when 7 asks. Returning true keeps the query going.
        if (!MayMeet(a, b) || b.Trigger && b.Number < a.Number)
            return true;
        // Lower number first, as for contacts, so that a pair has one key whoever asks.
        if (a.Number > b.Number)
            (a, b) = (b, a);
        // Another piece of the same pair has already met in this step, so measuring again would
        // change nothing.
        if (Open.TryGetValue((a.Number, b.Number, true), out var touch) && touch.Step == _step)
            return true;
        if (Overlap(_asking, other))
            Note(a, b, isTrigger: true);
        return true;
    }

    private static bool MayMeet(Collider a, Collider b) =>
        !ReferenceEquals(a.Carrier, b.Carrier) && !(a.IsFixed && b.IsFixed) && b.IsPresent && Layers.Touch(a.Entity.Layer, b.Entity.Layer);

    /// <summary>
    /// Corners are measured without their rounding, which is added here: circles of radius 0.5 and
    /// 0.3 overlap up to 0.8 between centres.
    /// </summary>
    private static bool Overlap(Piece a, Piece b)
    {
        a.Fixture.Body.GetTransform(out var poseOfA);
        b.Fixture.Body.GetTransform(out var poseOfB);
        return Distance(a.Corners, poseOfA, b.Corners, poseOfB) <= a.Round + b.Round + Rounding;
    }

    /// <summary>Between the corners alone: what circles add around their centres is left to the caller.</summary>
    internal static float Distance(
        in DistanceProxy a, in nkast.Aether.Physics2D.Common.Transform poseOfA,
        in DistanceProxy b, in nkast.Aether.Physics2D.Common.Transform poseOfB)
    {
        var input = new DistanceInput { ProxyA = a, TransformA = poseOfA, ProxyB = b, TransformB = poseOfB, UseRadii = false };
        nkast.Aether.Physics2D.Collision.Distance.ComputeDistance(out var output, out _, input);
        return output.Distance;
    }
}
