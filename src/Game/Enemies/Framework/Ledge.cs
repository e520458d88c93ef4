namespace Duskfable.Game;

/// <summary>Searches the ground to both sides of a point just above it: how far one can see, and how far one can walk.</summary>
internal readonly struct Ledge(Vector2 from, int solid)
{
    /// <summary>The search goes no farther than this.</summary>
    public const float Reach = 50;
    /// <summary>The search goes so high above the ground.</summary>
    public const float Height = 0.3f;

    /// <summary>Ground may be so far below the search: a small step is no edge.</summary>
    private const float StepDown = 0.6f;
    /// <summary>Near an edge the search goes on in smaller steps.</summary>
    private const float FineStep = 0.2f;
    private const int FineSteps = 5;
    /// <summary>The last ground found reaches so much farther.</summary>
    private const float OverEdge = 0.4f;
    /// <summary>The way ends so far before a wall.</summary>
    private const float BeforeWall = 0.1f;

    /// <summary>The first wall on a side, or as far as one looks.</summary>
    public Vector2 WallTo(Vector2 side)
    {
        var wall = Physics.Ray(from, side, Reach, solid);
        return wall.Found ? wall.Point : from + side * Reach;
    }

    /// <summary>The place where the ground ends before a wall, or the wall.</summary>
    public Vector2 EdgeTo(Vector2 side, Vector2 wall)
    {
        var length = MathF.Abs(wall.X - from.X);
        var last = from;
        for (var m = 0; m < length - 1; m++)
        {
            var ground = Below(from + side * m);
            if (!ground.Found)
                return RefineEdge(side, last);
            last = ground.Point;
        }
        return wall - side * BeforeWall;
    }

    private Vector2 RefineEdge(Vector2 side, Vector2 last)
    {
        for (var i = 0; i < FineSteps; i++)
        {
            var ground = Below(last + side * FineStep + new Vector2(0, Height));
            if (!ground.Found)
                return last + side * OverEdge;
            last = ground.Point;
        }
        return last;
    }

    private Hit Below(Vector2 place) => Physics.Ray(place, -Vector2.UnitY, StepDown, solid);
}
