using System.Text;
using System.Text.Json;

namespace Duskfable.Engine.Drawing;

/// <summary>
/// What players read in place of a text: the file data/wording.json. "#" stands for any number there, and its copies on the right take the
/// numbers over in their order, but for those within tags. A sentence with a 1 of its own goes before: "1 Days" is no good English. What
/// isn't in the file is read as it stands.
/// </summary>
public static class Wording
{
    private const char Number = '#';
    /// <summary>No text of the file is longer.</summary>
    private const int Longest = 160;

    private static readonly Dictionary<string, string> Words = Read();

    /// <summary>Of a text as a whole, else of each of its lines.</summary>
    public static string Of(string text)
    {
        if (Find(text) is { } words)
            return words;
        return text.Contains('\n') ? string.Join('\n', text.Split('\n').Select(line => Find(line) ?? line)) : text;
    }

    private static string? Find(string text) => Find(text, keepsOne: true) ?? Find(text, keepsOne: false);

    private static string? Find(string text, bool keepsOne)
    {
        Span<char> pattern = stackalloc char[Longest];
        var length = Generalise(text, pattern, keepsOne);
        return Words.GetAlternateLookup<ReadOnlySpan<char>>().TryGetValue(pattern[..length], out var words) ? Fill(words, text) : null;
    }

    /// <summary>Writes the text with "#" for each of its numbers, as far as there is room. Gives back how long that is.</summary>
    private static int Generalise(string text, Span<char> pattern, bool keepsOne)
    {
        var length = 0;
        for (var i = 0; i < text.Length && length < pattern.Length; length++)
        {
            var end = EndOfNumber(text, i);
            var stays = end == i || keepsOne && end == i + 1 && text[i] == '1';
            pattern[length] = stays ? text[i] : Number;
            i = Math.Max(end, i + 1);
        }
        return length;
    }

    private static int EndOfNumber(string text, int start)
    {
        var end = start;
        while (IsDigit(text, end) || end > start && end < text.Length && text[end] is '.' or ',' && IsDigit(text, end + 1))
            end++;
        return end;
    }

    private static bool IsDigit(string text, int place) => place < text.Length && char.IsAsciiDigit(text[place]);

    private static string Fill(string words, string text)
    {
        if (!words.Contains(Number))
            return words;
        var filled = new StringBuilder();
        var next = 0;
        foreach (var letter in words)
        {
            if (letter != Number)
            {
                filled.Append(letter);
                continue;
            }
            while (next < text.Length && !char.IsAsciiDigit(text[next]))
                next = text[next] == '<' && text.IndexOf('>', next) is var close and > 0 ? close : next + 1;
            var end = EndOfNumber(text, next);
            filled.Append(text, next, end - next);
            next = end;
        }
        return filled.ToString();
    }

    private static Dictionary<string, string> Read()
    {
        const string file = "data/wording.json";
        var path = Path.Combine(App.ContentFolder, file);
        // The engine by itself has none.
        if (!Directory.Exists(Path.GetDirectoryName(path)))
            return [];
        try
        {
            using var stream = File.OpenRead(path);
            return JsonSerializer.Deserialize(stream, DrawingJson.Default.DictionaryStringString) ?? [];
        }
        catch (Exception mistake) when (mistake is IOException or UnauthorizedAccessException or JsonException)
        {
            Log.Error($"{file} cannot be read, so all texts stand as they are: {mistake.Message}");
            return [];
        }
    }
}
