using System.Text.Json;
using System.Text.Json.Serialization;

namespace Duskfable.Engine.Drawing;

[JsonSourceGenerationOptions(JsonSerializerDefaults.Web)]
[JsonSerializable(typeof(Dictionary<string, PictureNote>))]
internal sealed partial class DrawingJson : JsonSerializerContext;
