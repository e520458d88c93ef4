using System.Text.Json;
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

    /// <summary>The file that the editor fills it from.</summary>
    public string? Template { get; set; }
    /// <summary>The picture of a tileset that it shows.</summary>
    public uint Gid { get; set; }
    public JsonElement Text { get; set; }
    public bool Ellipse { get; set; }
    public bool Capsule { get; set; }

    /// <summary>What the game can't read of it, and what to draw in its place; null for all that it can.</summary>
    [JsonIgnore]
    public string? Misfit =>
        Template is not null ? "the game reads no templates: detach it from its template" :
        Gid != 0 ? "the game shows no tiles: draw a point or a rectangle, and give it a class" :
        Text.ValueKind != JsonValueKind.Undefined ? "the game shows no such text: keep notes on a hidden layer" :
        Ellipse || Capsule ? "the game knows nothing round: draw a rectangle or an outline" :
        Polygon is not null && Class.Length > 0 ? "only ground has an outline, and no class: draw a rectangle or a point" : null;

    [JsonIgnore]
    public string Class => Type.Length > 0 ? Type : OtherType;
}
