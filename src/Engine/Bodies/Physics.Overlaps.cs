using nkast.Aether.Physics2D.Collision;
using nkast.Aether.Physics2D.Collision.Shapes;
using nkast.Aether.Physics2D.Common;
using Pose = nkast.Aether.Physics2D.Common.Transform;

namespace Duskfable.Engine.Bodies;

/// <summary>Who is inside a circle, an upright box or at a point. Each collider is told once, in order of creation.</summary>
public static partial class Physics
{
    private const int MostBoxes = 64;

    private static readonly Lists<Hit> HitLists = new();
    private static readonly Lists<Collider> ColliderLists = new();
    private static readonly BroadPhaseQueryCallback Ask = AskNeighbour;
    private static readonly Comparison<Collider> OldFirst = static (a, b) => a.Number.CompareTo(b.Number);

    // Making corners allocates, so those of each size are kept.
    private static readonly DistanceProxy Dot = new(new CircleShape(0.01f, 1), 0);
    private static readonly Dictionary<Vector2, DistanceProxy> Boxes = [];

    // The question that is being asked.
    private static List<Collider> _found = null!;
    private static int _mask;
    private static DistanceProxy _corners;
    private static Pose _pose;
    private static float _radius;

    /// <summary>The first of all inside.</summary>
    public static Collider? Circle(Vector2 centre, float radius, int mask = UsualMask, Predicate<Collider>? filter = null) =>
        First(InCircle(centre, radius, mask), filter);

    public static int Circle(Vector2 centre, float radius, Collider[] buffer, int mask = UsualMask, Predicate<Collider>? filter = null) =>
        Fill(InCircle(centre, radius, mask), buffer, filter);

    public static int CircleAll(Vector2 centre, float radius, List<Collider> results, int mask = UsualMask, Predicate<Collider>? filter = null) =>
        All(InCircle(centre, radius, mask), results, filter);

    public static Collider? Box(Vector2 centre, Vector2 size, int mask = UsualMask, Predicate<Collider>? filter = null) =>
        First(InBox(centre, size, mask), filter);

    public static int BoxAll(Vector2 centre, Vector2 size, List<Collider> results, int mask = UsualMask, Predicate<Collider>? filter = null) =>
        All(InBox(centre, size, mask), results, filter);

    public static Collider? At(Vector2 point, int mask = UsualMask, Predicate<Collider>? filter = null) =>
        First(InPoint(point, mask), filter);

    private static List<Collider> InPoint(Vector2 point, int mask) => InCircle(point, 0, mask);

    private static List<Collider> InCircle(Vector2 centre, float radius, int mask) =>
        Collect(Dot, centre, new Vector2(radius), radius, mask);

    private static List<Collider> InBox(Vector2 centre, Vector2 size, int mask)
    {
        size = new Vector2(MathF.Abs(size.X), MathF.Abs(size.Y));
        if (!Boxes.TryGetValue(size, out var corners))
        {
            if (Boxes.Count == MostBoxes)
                Boxes.Clear();
            var half = Vector2.Max(size / 2, new Vector2(0.0005f));
            corners = new DistanceProxy(new PolygonShape(PolygonTools.CreateRectangle(half.X, half.Y), 1), 0);
            Boxes.Add(size, corners);
        }
        return Collect(corners, centre, size / 2, 0, mask);
    }

    private static List<Collider> Collect(in DistanceProxy corners, Vector2 centre, Vector2 reach, float radius, int mask)
    {
        BodyWorld.Settle();
        var found = ColliderLists.Rent();
        if (!(reach.X >= 0 && reach.Y >= 0) || !float.IsFinite(centre.X + centre.Y))
            return found;
        (_found, _mask, _corners, _pose, _radius) = (found, mask, corners, new Pose(centre, 0), radius);
        var box = new AABB(centre - reach, centre + reach);
        BodyWorld.Solver.ContactManager.BroadPhase.Query(Ask, ref box);
        found.Sort(OldFirst);
        return found;
    }

    private static bool AskNeighbour(int proxy)
    {
        var piece = Piece.Of(BodyWorld.Solver.ContactManager.BroadPhase.GetProxy(proxy).Fixture);
        if (!IsAsked(piece.Collider, _mask) || _found.Contains(piece.Collider))
            return true;
        piece.Fixture.Body.GetTransform(out var pose);
        if (BodyWorld.Distance(_corners, _pose, piece.Corners, pose) <= _radius + piece.Round)
            _found.Add(piece.Collider);
        return true;
    }

    private static Collider? First(List<Collider> found, Predicate<Collider>? filter)
    {
        Collider? first = null;
        foreach (var collider in found)
            if (filter is null || filter(collider))
            {
                first = collider;
                break;
            }
        ColliderLists.Return(found);
        return first;
    }

    private static int Fill(List<Collider> found, Collider[] buffer, Predicate<Collider>? filter)
    {
        var count = 0;
        foreach (var collider in found)
            if (count < buffer.Length && (filter is null || filter(collider)))
                buffer[count++] = collider;
        ColliderLists.Return(found);
        return count;
    }

    private static int All(List<Collider> found, List<Collider> results, Predicate<Collider>? filter)
    {
        results.Clear();
        foreach (var collider in found)
            if (filter is null || filter(collider))
                results.Add(collider);
        ColliderLists.Return(found);
        return results.Count;
    }
}
