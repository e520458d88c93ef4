using System.Runtime.InteropServices;

namespace Duskfable.Engine.Drawing;

/// <summary>Draws a line of any width through points, with smooth edges and joints.</summary>
internal static class Stroke
{
    private const int AcrossPoint = 4;

    private static readonly List<ushort> Corners = [];

    /// <summary>
    /// Width and colour go evenly from the first point to the last. Colours are premultiplied. A soft line fades out from its middle.
    /// </summary>
    public static void Draw(DrawList list, ReadOnlySpan<Vector2> points, float startWidth, float endWidth,
        Color startColour, Color endColour, bool soft = false)
    {
        if (points.Length < 2)
            return;
        var pixel = 1 / list.PixelsPerUnit;
        var vertices = list.Mesh(list.White, points.Length * AcrossPoint, CornersFor(points.Length));
        for (var i = 0; i < points.Length; i++)
        {
            var part = (float)i / (points.Length - 1);
            var colour = Color.Lerp(startColour, endColour, part);
            var width = startWidth + (endWidth - startWidth) * part;
            // What is thinner than a pixel gets paler instead.
            if (width < pixel)
                (colour, width) = (colour * (width / pixel), pixel);

            var across = Across(points, i);
            var inner = soft ? Vector2.Zero : across * (width - pixel) / 2;
            var outer = across * (width + pixel) / 2;
            var row = vertices[(i * AcrossPoint)..];
            row[0] = new(points[i] + outer, default, default);
            row[1] = new(points[i] + inner, default, colour);
            row[2] = new(points[i] - inner, default, colour);
            row[3] = new(points[i] - outer, default, default);
        }
    }

    /// <summary>The way from the middle to the edge; at a joint, halfway between those of its two parts and longer by the bend.</summary>
    private static Vector2 Across(ReadOnlySpan<Vector2> points, int i)
    {
        var before = Left(points[Math.Max(i - 1, 0)], points[Math.Max(i, 1)]);
        var after = Left(points[Math.Min(i, points.Length - 2)], points[Math.Min(i + 1, points.Length - 1)]);
        var middle = before + after;
        var length = middle.LengthSquared();
        return length < 0.5f ? after : middle * (2 / length);
    }

    private static Vector2 Left(Vector2 from, Vector2 to)
    {
        var way = to - from;
        var length = way.Length();
        return length > 0 ? new Vector2(-way.Y, way.X) / length : Vector2.UnitY;
    }

    private static ReadOnlySpan<ushort> CornersFor(int points)
    {
        for (var i = Corners.Count / ((AcrossPoint - 1) * 6); i < points - 1; i++)
        {
            for (var k = 0; k < AcrossPoint - 1; k++)
            {
                int a = i * AcrossPoint + k, b = a + AcrossPoint;
                Corners.AddRange([(ushort)a, (ushort)b, (ushort)(a + 1), (ushort)(a + 1), (ushort)b, (ushort)(b + 1)]);
            }
        }
        return CollectionsMarshal.AsSpan(Corners)[..((points - 1) * (AcrossPoint - 1) * 6)];
    }
}
