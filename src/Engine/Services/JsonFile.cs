using System.Text.Json.Nodes;

namespace Duskfable.Engine.Services;

/// <summary>The stand-ins' files: each one JSON object, replaced as a whole.</summary>
internal static class JsonFile
{
    public static JsonObject? Read(string path) => SafeFile.Read<JsonObject>(path);

    public static void Write(string path, JsonNode content) => SafeFile.Write(path, content.ToJsonString());
}
