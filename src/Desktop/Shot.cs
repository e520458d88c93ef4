using System.Globalization;

namespace Duskfable.Desktop;

/// <summary>A picture to save: of one frame, or with frame 0 of the last one.</summary>
internal sealed record Shot(string File, int Frame)
{
    /// <summary>Reads FILE or FILE@FRAME.</summary>
    public static Shot Read(string text)
    {
        var at = text.LastIndexOf('@');
        return at > 0 && int.TryParse(text.AsSpan(at + 1), NumberStyles.None, CultureInfo.InvariantCulture, out var frame) && frame > 0
            ? new(text[..at], frame)
            : new(text, 0);
    }
}
