using System.Text.Json;
using System.Text.Json.Serialization;

namespace Duskfable.Engine.Maps;

/// <summary>A layer of objects, or a group of layers. The editor also has layers of tiles, which a new map begins with, and of pictures.</summary>
internal sealed class TiledLayer
{
    public string Name { get; set; } = "";
    public bool Visible { get; set; } = true;
    public float OffsetX { get; set; }
    public float OffsetY { get; set; }
    public TiledObject[] Objects { get; set; } = [];
    public TiledLayer[] Layers { get; set; } = [];
    /// <summary>The numbers of its tiles, as a list or packed into a text.</summary>
    public JsonElement Data { get; set; }
    /// <summary>The same of a map without borders.</summary>
    public JsonElement[] Chunks { get; set; } = [];
    public string Image { get; set; } = "";

    /// <summary>Somebody has painted on it.</summary>
    [JsonIgnore]
    public bool HasPictures => Image.Length > 0 || Chunks.Length > 0 || Data.ToString().AsSpan().ContainsAnyExcept("[]0, \r\n\tA=");
}
