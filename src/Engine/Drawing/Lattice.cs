namespace Duskfable.Engine.Drawing;

/// <summary>Vertices in rows, the lowest first, each from the left: a picture that can be bent.</summary>
internal static class Lattice
{
    /// <summary>The triangles between them, for so many fields.</summary>
    public static ushort[] Between(int columns, int rows)
    {
        var triangles = new List<ushort>();
        for (var row = 0; row < rows; row++)
        {
            for (var column = 0; column < columns; column++)
            {
                int low = row * (columns + 1) + column, high = low + columns + 1;
                triangles.AddRange([(ushort)low, (ushort)high, (ushort)(high + 1), (ushort)low, (ushort)(high + 1), (ushort)(low + 1)]);
            }
        }
        return [.. triangles];
    }
}
