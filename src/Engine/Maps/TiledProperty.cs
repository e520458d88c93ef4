using System.Text.Json;

namespace Duskfable.Engine.Maps;

internal sealed class TiledProperty
{
    public string Name { get; set; } = "";
    public JsonElement Value { get; set; }
}
