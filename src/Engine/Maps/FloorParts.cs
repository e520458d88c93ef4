namespace Duskfable.Engine.Maps;

/// <summary>Cuts a floor where it enters a room and leaves it again, so that each part can be dressed in its own way.</summary>
internal static class FloorParts
{
    /// <summary>What is shorter than this belongs to its neighbour.</summary>
    private const float Least = 0.05f;

    public static IEnumerable<(Vector2[] Floor, bool IsInside)> Cut(Vector2[] floor, Bounds[] rooms)
    {
        float left = floor[0].X, right = floor[^1].X;
        var sides = rooms.SelectMany(room => new[] { room.Min.X, room.Max.X }).Where(x => x > left + Least && x < right - Least);
        var begins = floor[0];
        foreach (var x in sides.Order().Append(right))
        {
            if (x - begins.X < Least && x < right)
                continue;
            var ends = x < right ? At(floor, x) : floor[^1];
            var above = (begins + ends) / 2 + new Vector2(0, Least);
            yield return ([begins, .. floor.Where(corner => corner.X > begins.X && corner.X < ends.X), ends], Array.Exists(rooms, room => room.Contains(above)));
            begins = ends;
        }
    }

    private static Vector2 At(Vector2[] floor, float x)
    {
        var next = Array.FindIndex(floor, corner => corner.X >= x);
        Vector2 from = floor[next - 1], to = floor[next];
        return Vector2.Lerp(from, to, (x - from.X) / (to.X - from.X));
    }
}
