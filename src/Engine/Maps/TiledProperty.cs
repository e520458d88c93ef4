using System.Text.Json;

namespace Duskfable.Engine.Maps;

internal sealed class TiledProperty
{
    public string Name { get; set; } = "";
    /// <summary>string, int, float, bool, color, file, object or class.</summary>
    public string Type { get; set; } = "string";
    public JsonElement Value { get; set; }
}
