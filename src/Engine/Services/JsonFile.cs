using System.Text.Json;
using System.Text.Json.Nodes;

namespace Duskfable.Engine.Services;

/// <summary>The stand-ins' files: each one JSON object, replaced as a whole.</summary>
internal static class JsonFile
{
    public static JsonObject? Read(string path) => Checked(SafeFile.Read<JsonObject>(path));

    /// <summary>The same of a file that ships with the game: a broken one isn't put aside, and so is named at every start.</summary>
    public static JsonObject? ReadShipped(string path)
    {
        try
        {
            return File.Exists(path) ? Checked(Json.Read<JsonObject>(File.ReadAllText(path))) : null;
        }
        catch (Exception e) when (e is FormatException or IOException or UnauthorizedAccessException)
        {
            Log.Error($"{path} can't be read: {e.Message}");
            return null;
        }
    }

    private static JsonObject? Checked(JsonObject? content)
    {
        if (content is null)
            return null;
        using var document = JsonDocument.Parse(content.ToJsonString());
        return (JsonObject?)WithSingleKeys(document.RootElement);
    }

    /// <summary>A member of an object, or the default where there is none of this type: the file may have been edited.</summary>
    public static T? Member<T>(this JsonNode? node, string name) =>
        node is JsonObject record && record[name] is JsonValue value && value.TryGetValue(out T? member) ? member : default;

    /// <summary>Null when the file is written, or else why it stays as it was: the disk may be full, or closed to the game.</summary>
    public static string? Write(string path, JsonNode content)
    {
        try
        {
            SafeFile.Write(path, content.ToJsonString());
            return null;
        }
        catch (Exception problem) when (problem is IOException or UnauthorizedAccessException)
        {
            return problem.Message;
        }
    }

    /// <summary>An edit by hand may leave a key twice, at which every look into the object would throw. The last one counts.</summary>
    private static JsonNode? WithSingleKeys(JsonElement element)
    {
        switch (element.ValueKind)
        {
            case JsonValueKind.Object:
                var record = new JsonObject();
                foreach (var member in element.EnumerateObject())
                    record[member.Name] = WithSingleKeys(member.Value);
                return record;
            case JsonValueKind.Array:
                return new JsonArray([.. element.EnumerateArray().Select(WithSingleKeys)]);
            default:
                return JsonValue.Create(element.Clone());
        }
    }
}
