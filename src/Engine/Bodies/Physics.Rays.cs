using nkast.Aether.Physics2D.Dynamics;

namespace Duskfable.Engine.Bodies;

/// <summary>Rays and lines.</summary>
public static partial class Physics
{
    // Farther than any place of the game; the library cannot reckon with infinity.
    private const float Farthest = 1_000_000;

    private static readonly RayCastReportFixtureDelegate NoteHit = OnHit;
    private static readonly Comparison<Hit> NearFirst = static (a, b) =>
        a.Distance != b.Distance ? a.Distance.CompareTo(b.Distance) : a.Collider!.Number.CompareTo(b.Collider!.Number);

    // The ray that is being cast. Filters are the game's and may ask again, so they run when this is over.
    private static List<Hit> _hits = null!;
    private static int _rayMask;
    private static float _length;
    private static bool _nearestOnly;

    /// <summary>The nearest hit. A ray that starts inside a collider hits it at once.</summary>
    public static Hit Ray(Vector2 origin, Vector2 direction, float distance = float.PositiveInfinity, int mask = UsualMask, Predicate<Collider>? filter = null)
    {
        var hits = Cast(origin, direction, distance, mask, nearestOnly: filter is null);
        var nearest = default(Hit);
        foreach (var hit in hits)
            if (filter is null || filter(hit.Collider!))
            {
                nearest = hit;
                break;
            }
        HitLists.Return(hits);
        return nearest;
    }

    /// <summary>Every collider along the way once, the nearest first.</summary>
    public static int RayAll(Vector2 origin, Vector2 direction, float distance, List<Hit> results, int mask = UsualMask, Predicate<Collider>? filter = null)
    {
        results.Clear();
        var hits = Cast(origin, direction, distance, mask, nearestOnly: false);
        foreach (var hit in hits)
            if (filter is null || filter(hit.Collider!))
                results.Add(hit);
        HitLists.Return(hits);
        return results.Count;
    }

    /// <summary>The nearest hit between two points.</summary>
    public static Hit Line(Vector2 from, Vector2 to, int mask = UsualMask, Predicate<Collider>? filter = null) =>
        Ray(from, to - from, Vector2.Distance(from, to), mask, filter);

    /// <summary>As <see cref="Line"/>, but what it starts in does not count.</summary>
    internal static Hit LineAhead(Vector2 from, Vector2 to, int mask)
    {
        var hits = Cast(from, to - from, Vector2.Distance(from, to), mask, nearestOnly: true, seesStart: false);
        var nearest = hits.Count > 0 ? hits[0] : default;
        HitLists.Return(hits);
        return nearest;
    }

    private static List<Hit> Cast(Vector2 origin, Vector2 direction, float distance, int mask, bool nearestOnly, bool seesStart = true)
    {
        BodyWorld.Settle();
        var hits = HitLists.Rent();
        // Also false for what is not a number.
        if (!(distance >= 0) || !float.IsFinite(origin.X + origin.Y + direction.X + direction.Y))
            return hits;

        var way = direction == Vector2.Zero ? Vector2.Zero : Vector2.Normalize(direction);
        if (seesStart)
            NoteStart(origin, way, mask, hits);

        _length = MathF.Min(distance, Farthest);
        if (way != Vector2.Zero && _length > 0 && !(nearestOnly && hits.Count > 0))
        {
            (_hits, _rayMask, _nearestOnly) = (hits, mask, nearestOnly);
            BodyWorld.Solver.RayCast(NoteHit, origin, origin + way * _length);
        }
        hits.Sort(NearFirst);
        return hits;
    }

    /// <summary>The library does not see what a ray starts in.</summary>
    private static void NoteStart(Vector2 origin, Vector2 way, int mask, List<Hit> hits)
    {
        var inside = InPoint(origin, mask);
        foreach (var collider in inside)
            hits.Add(new Hit(collider, origin, -way, 0));
        ColliderLists.Return(inside);
    }

    private static float OnHit(Fixture fixture, Vector2 point, Vector2 normal, float fraction)
    {
        const float Skip = -1, GoOn = 1;
        var collider = Piece.Of(fixture).Collider;
        if (!IsAsked(collider, _rayMask))
            return Skip;

        var hit = new Hit(collider, point, normal, fraction * _length);
        if (_nearestOnly)
        {
            if (_hits.Count == 0)
                _hits.Add(hit);
            else if (NearFirst(hit, _hits[0]) < 0)
                _hits[0] = hit;
            return fraction;
        }
        // Of a collider of several pieces only the nearest counts.
        for (var i = 0; i < _hits.Count; i++)
            if (ReferenceEquals(_hits[i].Collider, collider))
            {
                if (hit.Distance < _hits[i].Distance)
                    _hits[i] = hit;
                return GoOn;
            }
        _hits.Add(hit);
        return GoOn;
    }

    private static bool IsAsked(Collider collider, int mask) => (mask & 1 << collider.Entity.Layer) != 0 && collider.IsPresent;
}
