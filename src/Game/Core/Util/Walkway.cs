namespace Duskfable.Game;

/// <summary>Finds how far somebody can walk on the ground that he stands on.</summary>
public static class Walkway
{
    private const float Stride = 1;
    private const float FineStride = 0.2f;
    private const int FineStrides = 5;
    /// <summary>The next piece of ground may be so much higher than the last one.</summary>
    private const float StepUp = 0.3f;
    /// <summary>The next piece of ground may be so much lower than the last one.</summary>
    private const float StepDown = 0.3f;
    /// <summary>The way ends so far before a wall.</summary>
    private const float WallGap = 0.1f;
    /// <summary>At a drop the way ends so far beyond the last ground found.</summary>
    private const float DropGap = 0.4f;

    /// <summary>
    /// The end of the ground to one side (-1 left, 1 right) of a point that lies 0.3 above it: a wall, a drop, or as far as it looks.
    /// </summary>
    public static Vector2 End(Vector2 start, int side, float reach, int ground, out Vector2 wall)
    {
        var way = new Vector2(side, 0);
        var barrier = Physics.Ray(start, way, reach, ground);
        wall = barrier.Found ? barrier.Point : start + way * reach;
        var length = MathF.Abs(wall.X - start.X);
        var last = wall;
        for (var far = 0f; far < length - Stride; far += Stride)
        {
            if (!IsGround(start + way * far, ground, out var found))
                return Edge(last, way, ground);
            last = found;
        }
        return wall - way * WallGap;
    }

    /// <summary>Goes from the last ground in small steps to the drop.</summary>
    private static Vector2 Edge(Vector2 last, Vector2 way, int ground)
    {
        for (var i = 0; i < FineStrides; i++)
        {
            if (!IsGround(last + way * FineStride + new Vector2(0, StepUp), ground, out var found))
                return last + way * DropGap;
            last = found;
        }
        return last;
    }

    private static bool IsGround(Vector2 from, int ground, out Vector2 found)
    {
        var hit = Physics.Ray(from, new Vector2(0, -1), StepUp + StepDown, ground);
        found = hit.Point;
        return hit.Found;
    }
}
