using System.Text.Json;
using System.Text.Json.Nodes;

namespace Duskfable.Engine.Services;

/// <summary>The stand-ins' files: each one JSON object, replaced as a whole.</summary>
internal static class JsonFile
{
    /// <summary>Null when there is no file. A broken one is set aside, never overwritten.</summary>
    public static JsonObject? Read(string path)
    {
        if (!File.Exists(path))
            return null;

        try
        {
            return JsonNode.Parse(File.ReadAllText(path)) as JsonObject;
        }
        catch (JsonException problem)
        {
            Log.Error($"{path} is broken ({problem.Message}); it is kept as {Path.GetFileName(path)}.broken and begun anew.");
            File.Move(path, path + ".broken", overwrite: true);
            return null;
        }
    }

    public static void Write(string path, JsonNode content)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path + ".new", content.ToJsonString());
        File.Move(path + ".new", path, overwrite: true);
    }
}
