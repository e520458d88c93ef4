using System.Text.Json;
using System.Text.Json.Serialization;

namespace Duskfable.Engine.Drawing;

[JsonSourceGenerationOptions(JsonSerializerDefaults.Web)]
[JsonSerializable(typeof(Dictionary<string, PictureNote>))]
[JsonSerializable(typeof(Dictionary<string, string>))]
internal sealed partial class DrawingJson : JsonSerializerContext;
