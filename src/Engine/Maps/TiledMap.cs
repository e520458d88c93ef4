namespace Duskfable.Engine.Maps;

/// <summary>A map as the Tiled editor saves it. Places are in pixels, y down.</summary>
internal sealed class TiledMap
{
    /// <summary>The only orientation that the game knows: seen from the side, without a slant.</summary>
    public const string Straight = "orthogonal";

    public string Orientation { get; set; } = Straight;
    public int Width { get; set; }
    public int Height { get; set; }
    public int TileWidth { get; set; }
    public int TileHeight { get; set; }
    public TiledLayer[] Layers { get; set; } = [];
}
