using System.Text.Json.Serialization;

namespace Duskfable.Engine.Storage;

[JsonSourceGenerationOptions(IncludeFields = true)]
[JsonSerializable(typeof(PreferenceValues))]
[JsonSerializable(typeof(System.Text.Json.Nodes.JsonObject))]
internal sealed partial class StorageJson : JsonSerializerContext;
