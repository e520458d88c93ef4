using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Duskfable.Engine.Drawing;

/// <summary>A texture that holds many small pictures or a large one.</summary>
internal sealed class AtlasPage(GraphicsDevice device, int width, int height)
{
    private readonly AtlasRows _rows = new(width, height);

    public bool IsEmpty => _rows.IsEmpty;
    /// <summary>The share of it that is free for pictures of any height.</summary>
    public float Spare => (float)_rows.Spare / height;

    public int Width => width;
    public int Height => height;
    public Texture2D Texture { get; } = new(device, width, height);

    /// <summary>Lays a raster down if there is room for it, and tells what it covers with its border.</summary>
    public bool TryLay(Raster raster, out Rectangle place)
    {
        place = default;
        if (!_rows.TryTake(raster.FullWidth, raster.FullHeight, out var corner))
            return false;
        place = new Rectangle(corner.X, corner.Y, raster.FullWidth, raster.FullHeight);
        Texture.SetData(0, place, raster.Pixels, 0, raster.Pixels.Length);
        return true;
    }

    /// <summary>Makes room. What lay there is seen until something else covers it.</summary>
    public void Lift(Rectangle place) => _rows.GiveBack(place);
}
