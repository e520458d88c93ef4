using System.Text.Json.Serialization;

namespace Duskfable.Engine.Storage;

[JsonSourceGenerationOptions(IncludeFields = true)]
[JsonSerializable(typeof(PreferenceValues))]
internal sealed partial class StorageJson : JsonSerializerContext;
