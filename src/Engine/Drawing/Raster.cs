using System.Runtime.InteropServices;
using Microsoft.Xna.Framework;
using SkiaSharp;

namespace Duskfable.Engine.Drawing;

/// <summary>A drawing in pixels, with a border on each side that belongs to no neighbour on the page.</summary>
internal sealed class Raster(int width, int height, int border)
{
    private const int BytesAPixel = 4;
    /// <summary>The place of a pixel's alpha among its bytes.</summary>
    private const int Alpha = 3;

    /// <summary>Without the border.</summary>
    public int Width { get; } = width;
    public int Height { get; } = height;
    public int Border { get; } = border;
    public int FullWidth => Width + 2 * Border;
    public int FullHeight => Height + 2 * Border;

    /// <summary>What it shows, in the units of its drawing.</summary>
    public SKRect Part { get; init; }

    /// <summary>Red, green, blue and alpha, premultiplied, with the border.</summary>
    public byte[] Pixels { get; } = new byte[(width + 2 * border) * (height + 2 * border) * BytesAPixel];

    /// <summary>Draws the given part of a picture so that it fills the raster exactly.</summary>
    public void Draw(SKPicture picture, SKRect part)
    {
        var memory = GCHandle.Alloc(Pixels, GCHandleType.Pinned);
        try
        {
            var info = new SKImageInfo(FullWidth, FullHeight, SKColorType.Rgba8888, SKAlphaType.Premul);
            using var surface = SKSurface.Create(info, memory.AddrOfPinnedObject(), info.RowBytes);
            var canvas = surface.Canvas;
            canvas.ClipRect(SKRect.Create(Border, Border, Width, Height));
            canvas.Translate(Border, Border);
            canvas.Scale(Width / part.Width, Height / part.Height);
            canvas.Translate(-part.Left, -part.Top);
            canvas.DrawPicture(picture);
        }
        finally
        {
            memory.Free();
        }
    }

    /// <summary>Fills the border with the outermost pixels, so that neighbours meet without a seam.</summary>
    public void RepeatEdges()
    {
        var pixels = MemoryMarshal.Cast<byte, uint>(Pixels.AsSpan());
        var stride = FullWidth;
        for (var y = Border; y < Border + Height; y++)
        {
            var row = pixels.Slice(y * stride, stride);
            row[..Border].Fill(row[Border]);
            row[(Border + Width)..].Fill(row[Border + Width - 1]);
        }
        for (var y = 0; y < Border; y++)
        {
            pixels.Slice(Border * stride, stride).CopyTo(pixels[(y * stride)..]);
            pixels.Slice((Border + Height - 1) * stride, stride).CopyTo(pixels[((Border + Height + y) * stride)..]);
        }
    }

    /// <summary>The same picture with its white silhouette below it, border to border.</summary>
    public Raster WithSilhouette()
    {
        var both = new Raster(Width, 2 * Height + 2 * Border, Border) { Part = Part };
        Pixels.CopyTo(both.Pixels, 0);
        var silhouette = both.Pixels.AsSpan(Pixels.Length);
        for (var i = 0; i < silhouette.Length; i++)
            silhouette[i] = Pixels[i | Alpha];
        return both;
    }

    /// <summary>
    /// Where something can be seen: upright strips as wide as a sheet's, in pixels from the upper left without the border.
    /// </summary>
    public Rectangle[] FindFilled()
    {
        const int cell = 16;
        var found = new List<Rectangle>();
        for (var x = 0; x < Width; x += Sheet.StripWidth)
        {
            var wide = Math.Min(Sheet.StripWidth, Width - x);
            for (var y = 0; y < Height; y += cell)
            {
                var top = y;
                while (y < Height && !IsClear(x, y, wide, Math.Min(cell, Height - y)))
                    y += cell;
                if (y > top)
                    found.Add(new(x, top, wide, Math.Min(y, Height) - top));
            }
        }
        return [.. found];
    }

    /// <summary>How many rows each strip hides completely, counted from the lower edge.</summary>
    public int[] FindSolid()
    {
        var rows = new int[(Width + Sheet.StripWidth - 1) / Sheet.StripWidth];
        for (var i = 0; i < rows.Length; i++)
        {
            int x = i * Sheet.StripWidth, wide = Math.Min(Sheet.StripWidth, Width - x);
            while (rows[i] < Height && IsSolid(x, Height - 1 - rows[i], wide))
                rows[i]++;
        }
        return rows;
    }

    private bool IsClear(int left, int top, int width, int height)
    {
        var pixels = MemoryMarshal.Cast<byte, uint>(Pixels.AsSpan());
        for (var y = top; y < top + height; y++)
        {
            if (pixels.Slice((y + Border) * FullWidth + Border + left, width).ContainsAnyExcept(0u))
                return false;
        }
        return true;
    }

    private bool IsSolid(int left, int y, int width)
    {
        var row = Pixels.AsSpan(((y + Border) * FullWidth + Border + left) * BytesAPixel, width * BytesAPixel);
        for (var i = Alpha; i < row.Length; i += BytesAPixel)
        {
            if (row[i] != byte.MaxValue)
                return false;
        }
        return true;
    }
}
