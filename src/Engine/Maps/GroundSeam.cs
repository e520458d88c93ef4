namespace Duskfable.Engine.Maps;

/// <summary>Sews ground together that goes on in a neighbour, so that nobody trips over a wall hidden in the seam or takes it for an edge.</summary>
internal static class GroundSeam
{
    private const float Tolerance = 0.02f;

    /// <summary>Adds a segment's outlines to those on its left. Pieces that touch along the vertical line at x become one.</summary>
    public static void Join(List<List<Vector2>> left, List<List<Vector2>> right, float x)
    {
        foreach (var added in right)
            Add(left, added, (piece, whole) => Sew(piece, SideAt(piece, x, -1), whole, SideAt(whole, x, 1)));
    }

    /// <summary>Makes one piece of those of a segment whose floors go on in each other.</summary>
    public static void JoinFloors(List<List<Vector2>> pieces)
    {
        List<Vector2>[] loose = [.. pieces];
        pieces.Clear();
        foreach (var added in loose)
            Add(pieces, added, (piece, whole) => SewFloors(piece, whole) ?? SewFloors(whole, piece));
    }

    private static void Add(List<List<Vector2>> pieces, List<Vector2> added, Func<List<Vector2>, List<Vector2>, List<Vector2>?> sew)
    {
        GroundOutline.MakeClockwise(added);
        var whole = added;
        for (var i = pieces.Count - 1; i >= 0; i--)
        {
            if (sew(pieces[i], whole) is not { } joined)
                continue;
            pieces.RemoveAt(i);
            whole = joined;
        }
        pieces.Add(whole);
    }

    private static List<Vector2>? SewFloors(List<Vector2> left, List<Vector2> right)
    {
        for (var down = 0; down < left.Count; down++)
        {
            var end = left[down];
            if (At(left, down + left.Count - 1).X > end.X - Tolerance || !IsSide(left, down, end.X, -1))
                continue;
            for (var up = 0; up < right.Count; up++)
                if (IsSide(right, up, end.X, 1) && Vector2.Distance(At(right, up + 1), end) < Tolerance && At(right, up + 2).X > end.X + Tolerance)
                    return Sew(left, down, right, up);
        }
        return null;
    }

    /// <summary>Clockwise, a piece goes down at its right end and up at its left end: one line is left for the other there.</summary>
    private static List<Vector2>? Sew(List<Vector2> left, int down, List<Vector2> right, int up)
    {
        if (down < 0 || up < 0)
            return null;
        if (At(left, down).Y <= At(right, up).Y + Tolerance || At(right, up + 1).Y <= At(left, down + 1).Y + Tolerance)
            return null;

        var joined = new List<Vector2>(left.Count + right.Count);
        for (var i = 0; i < left.Count; i++)
            joined.Add(At(left, down + 1 + i));
        for (var i = 0; i < right.Count; i++)
            joined.Add(At(right, up + 1 + i));
        Straighten(joined);
        return joined;
    }

    /// <summary>The corner where a side along the line at x begins that runs up (1) or down (-1).</summary>
    private static int SideAt(List<Vector2> outline, float x, float direction)
    {
        for (var i = 0; i < outline.Count; i++)
        {
            if (IsSide(outline, i, x, direction))
                return i;
        }
        return -1;
    }

    private static bool IsSide(List<Vector2> outline, int corner, float x, float direction)
    {
        Vector2 a = outline[corner], b = At(outline, corner + 1);
        return MathF.Abs(a.X - x) < Tolerance && MathF.Abs(b.X - x) < Tolerance && (b.Y - a.Y) * direction > Tolerance;
    }

    /// <summary>Takes out corners on a straight line: the seam leaves some.</summary>
    private static void Straighten(List<Vector2> outline)
    {
        for (var i = outline.Count - 1; i >= 0 && outline.Count > 3; i--)
        {
            var before = outline[i] - At(outline, i + outline.Count - 1);
            var after = At(outline, i + 1) - outline[i];
            var turn = before.X * after.Y - before.Y * after.X;
            if (MathF.Abs(turn) <= Tolerance * MathF.Max(before.Length(), after.Length()) && Vector2.Dot(before, after) >= 0)
                outline.RemoveAt(i);
        }
    }

    private static Vector2 At(List<Vector2> outline, int index) => outline[index % outline.Count];
}
