namespace Duskfable.Engine.Maps;

/// <summary>
/// Cuts the outline of a piece of ground into floors, walls and ceilings. Each becomes a collider on an entity of its own:
/// a hero who slides down a wall would otherwise never notice the floor.
/// </summary>
public static class GroundOutline
{
    /// <summary>Steeper than this (48 degrees) nobody stands: the least height of a floor's normal.</summary>
    private const float FloorNormal = 0.66f;
    private const float CeilingNormal = -0.5f;

    /// <summary>A runner takes bends up to this angle in his stride; sharper ones get pieces in between.</summary>
    private const float GentleBend = 31 * MathF.PI / 180;
    private const float BendStep = 15 * MathF.PI / 180;
    private const float BendPieceLength = 1;

    /// <summary>
    /// The edges of a closed outline, clockwise (floors run to the right), with sharp bends in floors softened.
    /// Corners may come in either direction.
    /// </summary>
    public static List<GroundEdge> Split(IReadOnlyList<Vector2> outline)
    {
        var corners = Clean(outline);
        var edges = new List<GroundEdge>();
        if (corners.Count < 3)
            return edges;

        // Begin where the face changes, so that no stretch is cut in two.
        var first = 0;
        for (var i = 0; i < corners.Count; i++)
        {
            if (FaceAt(corners, i) != FaceAt(corners, i + corners.Count - 1))
            {
                first = i;
                break;
            }
        }

        var run = new List<Vector2> { corners[first] };
        for (var i = 0; i < corners.Count; i++)
        {
            var at = first + i;
            run.Add(corners[(at + 1) % corners.Count]);
            var face = FaceAt(corners, at);
            if (i + 1 < corners.Count && FaceAt(corners, at + 1) == face)
                continue;

            edges.Add(new GroundEdge(face, face == Face.Floor ? Soften(run) : [.. run]));
            run = [run[^1]];
        }
        return edges;
    }

    /// <summary>The whole outline, clockwise, with the bends of its floors softened: what the ground looks like.</summary>
    public static Vector2[] Whole(List<GroundEdge> edges)
    {
        var outline = new List<Vector2>();
        foreach (var edge in edges)
            outline.AddRange(edge.Points[..^1]);
        return [.. outline];
    }

    private static Face FaceAt(List<Vector2> corners, int index)
    {
        var along = corners[(index + 1) % corners.Count] - corners[index % corners.Count];
        var up = along.X / along.Length();
        return up >= FloorNormal ? Face.Floor : up <= CeilingNormal ? Face.Ceiling : Face.Wall;
    }

    /// <summary>Clockwise, without repeated corners.</summary>
    private static List<Vector2> Clean(IReadOnlyList<Vector2> outline)
    {
        var corners = new List<Vector2>(outline.Count);
        foreach (var corner in outline)
        {
            if (corners.Count == 0 || Vector2.DistanceSquared(corners[^1], corner) > 1e-6f)
                corners.Add(corner);
        }
        if (corners.Count > 1 && Vector2.DistanceSquared(corners[^1], corners[0]) < 1e-6f)
            corners.RemoveAt(corners.Count - 1);

        MakeClockwise(corners);
        return corners;
    }

    internal static void MakeClockwise(List<Vector2> outline)
    {
        float area = 0;
        for (var i = 0; i < outline.Count; i++)
            area += Cross(outline[i], outline[(i + 1) % outline.Count]);
        if (area > 0)
            outline.Reverse();
    }

    /// <summary>
    /// Replaces each sharp corner by pieces that turn 15 degrees at a time. They are a unit long, or shorter where the stretch
    /// beside the corner is short, and start and end on the old line.
    /// </summary>
    private static Vector2[] Soften(List<Vector2> run)
    {
        var soft = new List<Vector2>(run.Count) { run[0] };
        for (var i = 1; i + 1 < run.Count; i++)
        {
            var before = run[i] - run[i - 1];
            var after = run[i + 1] - run[i];
            float from = MathF.Atan2(before.Y, before.X), turn = MathF.Atan2(after.Y, after.X) - from;
            if (MathF.Abs(turn) <= GentleBend)
            {
                soft.Add(run[i]);
                continue;
            }

            var pieces = (int)MathF.Ceiling(MathF.Abs(turn) / BendStep - 0.01f) - 1;
            var span = Vector2.Zero;
            for (var k = 1; k <= pieces; k++)
                span += Direction(from + turn * k / (pieces + 1));

            // span = back * before + ahead * after, both of length 1: how far from the corner the bend starts and ends.
            Vector2 u = Vector2.Normalize(before), v = Vector2.Normalize(after);
            float across = Cross(u, v), back = Cross(span, v) / across, ahead = Cross(u, span) / across;
            var length = MathF.Min(BendPieceLength, MathF.Min(0.49f * before.Length() / back, 0.49f * after.Length() / ahead));

            var at = run[i] - u * back * length;
            soft.Add(at);
            for (var k = 1; k <= pieces; k++)
            {
                at += Direction(from + turn * k / (pieces + 1)) * length;
                soft.Add(at);
            }
        }
        soft.Add(run[^1]);
        return [.. soft];
    }

    private static Vector2 Direction(float angle) => new(MathF.Cos(angle), MathF.Sin(angle));
    private static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;
}
