using System.Text.Json.Serialization;

namespace Duskfable.Engine.Maps;

/// <summary>A thing on a map: a point, a rectangle, an outline or a path.</summary>
internal sealed class TiledObject
{
    public int Id { get; set; }
    public string Name { get; set; } = "";
    public string Type { get; set; } = "";
    /// <summary>Where some versions of the editor keep the class.</summary>
    [JsonPropertyName("class")]
    public string OtherType { get; set; } = "";
    public float X { get; set; }
    public float Y { get; set; }
    public float Width { get; set; }
    public float Height { get; set; }
    /// <summary>In degrees, clockwise.</summary>
    public float Rotation { get; set; }
    public bool Visible { get; set; } = true;
    public TiledPoint[]? Polygon { get; set; }
    public TiledPoint[]? Polyline { get; set; }
    public TiledProperty[] Properties { get; set; } = [];

    [JsonIgnore]
    public string Class => Type.Length > 0 ? Type : OtherType;
}
