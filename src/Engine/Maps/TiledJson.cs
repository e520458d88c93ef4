using System.Text.Json.Serialization;

namespace Duskfable.Engine.Maps;

[JsonSourceGenerationOptions(PropertyNamingPolicy = JsonKnownNamingPolicy.CamelCase, PropertyNameCaseInsensitive = true)]
[JsonSerializable(typeof(TiledMap))]
internal sealed partial class TiledJson : JsonSerializerContext;
