namespace Duskfable.Content;

/// <summary>A line that is drawn on a map from left to right.</summary>
internal static class MapLine
{
    /// <summary>Before its first point and behind its last one it goes on level.</summary>
    public static float HeightAt(this Vector2[] line, float x)
    {
        for (var i = 1; i < line.Length; i++)
        {
            var (from, to) = (line[i - 1], line[i]);
            if (x <= to.X)
                return MathHelper.Lerp(from.Y, to.Y, Math.Clamp((x - from.X) / MathF.Max(0.01f, to.X - from.X), 0, 1));
        }
        return line[^1].Y;
    }
}
