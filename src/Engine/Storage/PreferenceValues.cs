using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Duskfable.Engine.Storage;

/// <summary>The preferences as their file holds them. A key stands in one of the three tables.</summary>
internal sealed class PreferenceValues : IJsonOnDeserialized
{
    public SortedDictionary<string, int> ints = new(StringComparer.Ordinal);
    public SortedDictionary<string, float> floats = new(StringComparer.Ordinal);
    public SortedDictionary<string, string> strings = new(StringComparer.Ordinal);
    /// <summary>Of all values, as the game wrote them; files of older versions have none.</summary>
    public string sum = "";

    public string Sum()
    {
        var text = new StringBuilder();
        foreach (var (key, value) in ints)
            text.Append(key).Append('=').Append(value).Append('\n');
        foreach (var (key, value) in floats)
            text.Append(key).Append('=').Append(value).Append('\n');
        foreach (var (key, value) in strings)
            text.Append(key).Append('=').Append(value).Append('\n');
        return Convert.ToBase64String(SHA256.HashData(Encoding.UTF8.GetBytes(text.ToString())), 0, 12);
    }

    /// <summary>A file that someone has edited may lack a table, or a text.</summary>
    void IJsonOnDeserialized.OnDeserialized()
    {
        ints ??= new(StringComparer.Ordinal);
        floats ??= new(StringComparer.Ordinal);
        strings ??= new(StringComparer.Ordinal);
        sum ??= "";
        if (strings.ContainsValue(null!))
            throw new JsonException("There is no text where one belongs.");
        if (sum.Length > 0 && sum != Sum())
            throw new JsonException("The sum doesn't fit: it was damaged, or edited. Without its line \"sum\" it is taken as it is.");
    }

    /// <summary>What a damaged file still tells: every value that fits its table, up to where the text breaks off.</summary>
    public static PreferenceValues Salvage(string text)
    {
        var values = new PreferenceValues();
        var reader = new Utf8JsonReader(Encoding.UTF8.GetBytes(text), new() { AllowTrailingCommas = true, CommentHandling = JsonCommentHandling.Skip });
        var (table, key) = ("", "");
        try
        {
            while (reader.Read())
            {
                if (reader.CurrentDepth == 1 && reader.TokenType == JsonTokenType.PropertyName)
                    table = reader.GetString()!;
                else if (reader.CurrentDepth == 2 && reader.TokenType == JsonTokenType.PropertyName)
                    key = reader.GetString()!;
                else if (reader.CurrentDepth == 2)
                    values.Take(table, key, ref reader);
            }
        }
        catch (Exception end) when (end is JsonException or InvalidOperationException)
        {
            // From here on only single lines can be read: the game gives each value one of its own.
            table = "";
            foreach (var line in text.Split('\n', StringSplitOptions.TrimEntries))
                if (line.EndsWith('{') || line.StartsWith('}'))
                    table = line.Trim('"', ':', ' ', '{', '}', ',');
                else
                    values.TakeLine(table, line.TrimEnd(','));
        }
        return values;
    }

    private void TakeLine(string table, string line)
    {
        var reader = new Utf8JsonReader(Encoding.UTF8.GetBytes($"{{{line}}}"));
        try
        {
            if (!reader.Read() || !reader.Read() || reader.TokenType != JsonTokenType.PropertyName || reader.GetString() is not { } key
                || key == nameof(sum) || !reader.Read() || ints.ContainsKey(key) || floats.ContainsKey(key) || strings.ContainsKey(key))
                return;
            Take(table, key, ref reader);
        }
        catch (Exception broken) when (broken is JsonException or InvalidOperationException)
        {
            // This one is lost.
        }
    }

    /// <summary>For another thread, while the game goes on changing these.</summary>
    public PreferenceValues Copy() => new()
    {
        ints = new(ints, StringComparer.Ordinal),
        floats = new(floats, StringComparer.Ordinal),
        strings = new(strings, StringComparer.Ordinal),
    };

    /// <summary>Where the name of the table is what was damaged.</summary>
    private static string TableFor(ref Utf8JsonReader value) =>
        value.TokenType != JsonTokenType.Number ? nameof(strings) : value.TryGetInt32(out _) ? nameof(ints) : nameof(floats);

    private void Take(string table, string key, ref Utf8JsonReader value)
    {
        if (table is not (nameof(ints) or nameof(floats) or nameof(strings)))
            table = TableFor(ref value);
        switch (table, value.TokenType)
        {
            case (nameof(ints), JsonTokenType.Number) when value.TryGetInt32(out var number):
                ints[key] = number;
                break;
            case (nameof(floats), JsonTokenType.Number) when value.TryGetSingle(out var number):
                floats[key] = number;
                break;
            case (nameof(strings), JsonTokenType.String):
                strings[key] = value.GetString()!;
                break;
        }
    }
}
