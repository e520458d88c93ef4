using Svg.Skia;

namespace Duskfable.Engine.Drawing;

/// <summary>How wide a drawing is at each height. For tools and new drawings: it paints the whole of it.</summary>
public sealed class Outline
{
    public const int Rows = 256;

    private const int LeastWidth = 8, BytesAPixel = 4, Alpha = 3;
    private const byte LeastSeen = 26;

    private readonly (int Left, int Right)[] _rows = new (int, int)[Rows];

    /// <summary>What is fainter than <paramref name="leastSeen"/> doesn't count, of 255; a soft shadow has up to 70.</summary>
    public Outline(Sprite sprite, byte leastSeen = LeastSeen)
    {
        using var svg = new SKSvg();
        var picture = svg.Load(Path.Combine(Pictures.Folder, sprite.Name + ".svg")) ?? throw new InvalidDataException($"{sprite.Name} is not a drawing");
        Aspect = sprite.Size.X / sprite.Size.Y;
        Width = Math.Max(LeastWidth, (int)MathF.Round(Aspect * Rows));
        var raster = new Raster(Width, Rows, 0);
        raster.Draw(picture, picture.CullRect);
        for (var row = 0; row < Rows; row++)
            _rows[row] = Measure(raster.Pixels.AsSpan((Rows - 1 - row) * Width * BytesAPixel, Width * BytesAPixel), leastSeen);
        Bottom = Array.FindIndex(_rows, IsSeen);
        Top = Array.FindLastIndex(_rows, IsSeen);
    }

    /// <summary>Width by height.</summary>
    public float Aspect { get; }
    /// <summary>In pixels.</summary>
    public int Width { get; }
    /// <summary>The lowest and the highest row that can be seen; -1 when nothing can.</summary>
    public int Bottom { get; }
    public int Top { get; }

    /// <summary>From the first pixel of a row that is seen to one past the last; both 0 for an empty row. Rows count from the bottom.</summary>
    public (int Left, int Right) this[int row] => _rows[row];

    private static bool IsSeen((int Left, int Right) row) => row.Right > row.Left;

    private static (int, int) Measure(ReadOnlySpan<byte> pixels, byte leastSeen)
    {
        var (left, right) = (0, 0);
        for (var i = Alpha; i < pixels.Length; i += BytesAPixel)
        {
            if (pixels[i] < leastSeen)
                continue;
            if (right == 0)
                left = i / BytesAPixel;
            right = i / BytesAPixel + 1;
        }
        return (left, right);
    }
}
