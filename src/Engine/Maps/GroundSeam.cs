namespace Duskfable.Engine.Maps;

/// <summary>Sews the ground of neighbouring segments together, so that nobody trips over a wall hidden in the seam.</summary>
internal static class GroundSeam
{
    private const float Tolerance = 0.02f;

    /// <summary>Adds a segment's outlines to those on its left. Pieces that touch along the vertical line at x become one.</summary>
    public static void Join(List<List<Vector2>> left, List<List<Vector2>> right, float x)
    {
        foreach (var added in right)
        {
            GroundOutline.MakeClockwise(added);
            var whole = added;
            for (var i = left.Count - 1; i >= 0; i--)
            {
                if (Sew(left[i], whole, x) is not { } joined)
                    continue;
                left.RemoveAt(i);
                whole = joined;
            }
            left.Add(whole);
        }
    }

    /// <summary>Clockwise, a piece goes down at its right end and up at its left end: one line is left for the other there.</summary>
    private static List<Vector2>? Sew(List<Vector2> left, List<Vector2> right, float x)
    {
        int down = SideAt(left, x, -1), up = SideAt(right, x, 1);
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
            Vector2 a = outline[i], b = At(outline, i + 1);
            if (MathF.Abs(a.X - x) < Tolerance && MathF.Abs(b.X - x) < Tolerance && (b.Y - a.Y) * direction > Tolerance)
                return i;
        }
        return -1;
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
