using System.Text.Json;
using System.Text.Json.Serialization;

namespace Duskfable.Engine.Animation;

[JsonSourceGenerationOptions(JsonSerializerDefaults.Web, UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow)]
[JsonSerializable(typeof(PuppetPlanFile))]
[JsonSerializable(typeof(Dictionary<string, JsonElement>))]
internal sealed partial class AnimationJson : JsonSerializerContext;
