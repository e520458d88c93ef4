namespace Duskfable.Engine.Maps;

/// <summary>
/// Lays things into the soil: roots round a mask, a burrow, old jars. They lie far apart, and only where the ground holds them whole.
/// </summary>
internal static class GroundFinds
{
    /// <summary>How far one lies from the next, in turn.</summary>
    private static readonly float[] Apart = [13, 19, 15, 23, 17];

    /// <summary>Soil above them, which the moss and its roots need, and on their other sides.</summary>
    private const float Cover = 1.75f, Margin = 0.3f;
    /// <summary>From one row to the next below it, in a hill.</summary>
    private const float Deeper = 7.5f;

    public static IEnumerable<(Sprite Piece, Vector2 Middle)> Lay(Sprite[] finds, List<Bounds> solid, Bounds area)
    {
        if (finds.Length == 0)
            yield break;
        var count = 0;
        for (var x = area.Min.X + Apart[^1] / 2; x < area.Max.X; x += Apart[count % Apart.Length])
        {
            count++;
            foreach (var part in solid.Where(part => part.Min.X <= x && x < part.Max.X).ToArray())
            {
                var number = count;
                for (var top = part.Max.Y - Cover; top > part.Min.Y; top -= Deeper)
                {
                    var find = finds[number++ % finds.Length];
                    var middle = new Vector2(x, top - find.Size.Y / 2);
                    if (Holds(solid, middle, find.Size / 2))
                        yield return (find, middle);
                }
            }
        }
    }

    private static bool Holds(List<Bounds> solid, Vector2 middle, Vector2 half)
    {
        const float step = 0.5f;
        var (low, high) = (middle.Y - half.Y - Margin, middle.Y + half.Y + Cover - Margin);
        for (var x = middle.X - half.X - Margin; x <= middle.X + half.X + Margin; x += step)
        {
            if (!solid.Exists(part => part.Min.X <= x && x <= part.Max.X && part.Min.Y <= low && part.Max.Y >= high))
                return false;
        }
        return true;
    }
}
