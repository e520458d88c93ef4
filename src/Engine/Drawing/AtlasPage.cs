using System.Runtime.InteropServices;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Duskfable.Engine.Drawing;

/// <summary>A texture that pictures are laid on in rows of like height.</summary>
internal sealed class AtlasPage(GraphicsDevice device, int width, int height)
{
    /// <summary>A picture may lie in a row this much higher than itself before a new row is begun.</summary>
    private const float Slack = 1.25f;

    private readonly List<Row> _rows = [];
    private int _used;

    /// <summary>At least half of it is free.</summary>
    public bool IsSpare => _used <= height / 2;

    public int Width => width;
    public int Height => height;
    public Texture2D Texture { get; } = new(device, width, height);

    /// <summary>Has room for anything again. What lay on it stays there until something else covers it.</summary>
    public void Clear()
    {
        _rows.Clear();
        _used = 0;
    }

    /// <summary>Lays a raster down if there is room for it, and tells where it lies without its border.</summary>
    public bool TryLay(Raster raster, out Rectangle source)
    {
        source = default;
        var row = RowFor(raster.FullWidth, raster.FullHeight);
        if (row < 0)
            return false;

        ref var place = ref CollectionsMarshal.AsSpan(_rows)[row];
        Texture.SetData(0, new Rectangle(place.End, place.Top, raster.FullWidth, raster.FullHeight), raster.Pixels, 0, raster.Pixels.Length);
        source = new Rectangle(place.End + raster.Border, place.Top + raster.Border, raster.Width, raster.Height);
        place.End += raster.FullWidth;
        return true;
    }

    private int RowFor(int wide, int high)
    {
        var best = -1;
        for (var i = 0; i < _rows.Count; i++)
        {
            var row = _rows[i];
            var fits = row.Height >= high && row.End + wide <= width;
            if (fits && (best < 0 || row.Height < _rows[best].Height))
                best = i;
        }
        if (best >= 0 && _rows[best].Height <= high * Slack)
            return best;
        if (_used + high > height || wide > width)
            return best;

        _rows.Add(new Row { Top = _used, Height = high });
        _used += high;
        return _rows.Count - 1;
    }

    private struct Row
    {
        public int Top, Height, End;
    }
}
