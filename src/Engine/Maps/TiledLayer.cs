namespace Duskfable.Engine.Maps;

/// <summary>A layer of objects, or a group of layers.</summary>
internal sealed class TiledLayer
{
    public string Name { get; set; } = "";
    public bool Visible { get; set; } = true;
    public float OffsetX { get; set; }
    public float OffsetY { get; set; }
    public TiledObject[] Objects { get; set; } = [];
    public TiledLayer[] Layers { get; set; } = [];
}
