namespace Duskfable.Engine.Maps;

/// <summary>A corner, counted from its object's place.</summary>
internal sealed class TiledPoint
{
    public float X { get; set; }
    public float Y { get; set; }
}
