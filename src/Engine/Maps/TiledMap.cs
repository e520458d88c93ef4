namespace Duskfable.Engine.Maps;

/// <summary>A map as the Tiled editor saves it. Places are in pixels, y down.</summary>
internal sealed class TiledMap
{
    public int Width { get; set; }
    public int Height { get; set; }
    public int TileWidth { get; set; }
    public int TileHeight { get; set; }
    public TiledLayer[] Layers { get; set; } = [];
    public TiledProperty[] Properties { get; set; } = [];
}
