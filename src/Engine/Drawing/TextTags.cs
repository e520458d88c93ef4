using System.Globalization;

namespace Duskfable.Engine.Drawing;

/// <summary>The tags that texts may hold: &lt;color=#FFD54A&gt;, &lt;color=red&gt;, &lt;size=32&gt; and their ends.</summary>
internal static class TextTags
{
    /// <summary>Reads the tag that begins at this place; false when it is just a sign "&lt;" in the text.</summary>
    public static bool TryRead(string text, int start, out int end, ref Color? colour, ref float? size)
    {
        end = start;
        var close = text[start] == '<' ? text.IndexOf('>', start) : -1;
        if (close < 0)
            return false;

        var tag = text.AsSpan(start + 1, close - start - 1);
        if (tag.StartsWith("color=", StringComparison.OrdinalIgnoreCase))
        {
            if (!TryReadColour(tag[6..].Trim('"'), out var read))
                return false;
            colour = read;
        }
        else if (tag.StartsWith("size=", StringComparison.OrdinalIgnoreCase))
        {
            if (!float.TryParse(tag[5..].Trim('"'), CultureInfo.InvariantCulture, out var read) || !(read > 0))
                return false;
            size = read;
        }
        else if (tag.Equals("/color", StringComparison.OrdinalIgnoreCase))
            colour = null;
        else if (tag.Equals("/size", StringComparison.OrdinalIgnoreCase))
            size = null;
        else
            return false;

        end = close + 1;
        return true;
    }

    /// <summary>#RGB, #RRGGBB, #RRGGBBAA or one of the common names.</summary>
    private static bool TryReadColour(ReadOnlySpan<char> word, out Color colour)
    {
        colour = Color.White;
        if (word.Length == 0)
            return false;
        if (word[0] != '#')
            return Names.GetAlternateLookup<ReadOnlySpan<char>>().TryGetValue(word, out colour);

        word = word[1..];
        if (!uint.TryParse(word, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out var value))
            return false;
        switch (word.Length)
        {
            case 3:
                colour = new Color((int)(value >> 8) * 17, (int)(value >> 4 & 15) * 17, (int)(value & 15) * 17);
                return true;
            case 6:
                colour = new Color((int)(value >> 16), (int)(value >> 8 & 255), (int)(value & 255));
                return true;
            case 8:
                colour = new Color((int)(value >> 24), (int)(value >> 16 & 255), (int)(value >> 8 & 255), (int)(value & 255));
                return true;
            default:
                return false;
        }
    }

    private static readonly Dictionary<string, Color> Names = new(StringComparer.OrdinalIgnoreCase)
    {
        ["white"] = Color.White, ["black"] = Color.Black, ["grey"] = Color.Gray,
        ["red"] = new(0xE8, 0x43, 0x3A), ["green"] = new(0x3F, 0xB5, 0x9B), ["blue"] = new(0x4C, 0x93, 0xE6),
        ["yellow"] = new(0xFF, 0xC8, 0x61), ["orange"] = new(0xF0, 0x8A, 0x4B), ["purple"] = new(0xA4, 0x5C, 0xF0),
    };
}
