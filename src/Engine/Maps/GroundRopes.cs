using System.Numerics;

namespace Duskfable.Engine.Maps;

/// <summary>The wall behind a room or a cave, or a scaffold: the earth that it touches rests on it.</summary>
public interface IGroundWall
{
    Bounds Covered { get; }
}

/// <summary>
/// Earth that lies on no other earth hangs on ropes, as everything on a stage does that stands on nothing. Whole ceilings and long floors
/// need none: nobody sees where they end.
/// </summary>
internal static class GroundRopes
{
    private const float Widest = 40, Highest = 10;
    /// <summary>From one rope to the next at the most, and from the last one to the edge.</summary>
    private const float Apart = 11, Inset = 0.55f;
    /// <summary>Pieces that lie no farther apart than this touch.</summary>
    private const float Gap = 0.12f;

    /// <summary>Where ropes are tied: on upper edges, from left to right.</summary>
    public static IEnumerable<Vector2> Tie(List<Vector2[]> outlines, Bounds area, Bounds[] walls)
    {
        var boxes = outlines.ConvertAll(outline => new Bounds(outline.Aggregate(Vector2.Min), outline.Aggregate(Vector2.Max)));
        var hanging = Enumerable.Range(0, outlines.Count).Where(i => boxes[i].Min.Y > area.Min.Y + Gap && !Array.Exists(walls, wall => Meet(boxes[i], wall))).ToList();
        var resting = Enumerable.Range(0, outlines.Count).Except(hanging).ToList();
        // Whatever touches resting earth rests on it, and the next piece on that.
        while (hanging.FindAll(i => resting.Exists(j => Touch(i, j))) is { Count: > 0 } held)
        {
            hanging.RemoveAll(held.Contains);
            resting = held;
        }

        foreach (var box in hanging.Select(i => boxes[i]).Where(box => box.Size.X <= Widest && box.Size.Y <= Highest))
        {
            var count = Math.Max(1, (int)MathF.Ceiling((box.Size.X - 2 * Inset) / Apart));
            for (var i = 0; i <= count; i++)
            {
                var place = new Vector2(MathHelper.Lerp(box.Min.X + Inset, box.Max.X - Inset, (float)i / count), box.Max.Y);
                if (!hanging.Exists(other => Holds(other, place + new Vector2(0, Gap))))
                    yield return place;
            }
        }

        static bool Meet(Bounds a, Bounds b) =>
            a.Min.X <= b.Max.X + Gap && b.Min.X <= a.Max.X + Gap && a.Min.Y <= b.Max.Y + Gap && b.Min.Y <= a.Max.Y + Gap;

        bool Touch(int a, int b) => Reaches(a, b) || Reaches(b, a);

        bool Reaches(int from, int to)
        {
            var corners = outlines[from];
            for (var i = 0; i < corners.Length; i++)
            {
                Vector2 begin = corners[i], way = corners[(i + 1) % corners.Length] - begin;
                var steps = (int)MathF.Ceiling(way.Length());
                for (var step = 0; step < steps; step++)
                {
                    var place = begin + way * step / steps;
                    if (Holds(to, place + new Vector2(Gap, 0)) || Holds(to, place - new Vector2(Gap, 0))
                        || Holds(to, place + new Vector2(0, Gap)) || Holds(to, place - new Vector2(0, Gap)))
                        return true;
                }
            }
            return false;
        }

        bool Holds(int number, Vector2 place)
        {
            if (!boxes[number].Contains(place))
                return false;
            var (corners, inside) = (outlines[number], false);
            for (var i = 0; i < corners.Length; i++)
            {
                Vector2 a = corners[i], b = corners[(i + 1) % corners.Length];
                if ((a.Y > place.Y) != (b.Y > place.Y) && place.X < a.X + (b.X - a.X) * (place.Y - a.Y) / (b.Y - a.Y))
                    inside = !inside;
            }
            return inside;
        }
    }
}
