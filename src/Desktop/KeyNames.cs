using System.Collections.Frozen;
using XnaKeys = Microsoft.Xna.Framework.Input.Keys;

namespace Duskfable.Desktop;

/// <summary>The window's names of keys in the game's.</summary>
internal static class KeyNames
{
    private static readonly FrozenDictionary<XnaKeys, Keys> Table = Build();

    public static Keys Of(XnaKeys key) => Table.GetValueOrDefault(key);

    private static FrozenDictionary<XnaKeys, Keys> Build()
    {
        var table = new Dictionary<XnaKeys, Keys>
        {
            [XnaKeys.Back] = Keys.Backspace,
            [XnaKeys.OemMinus] = Keys.Minus,
            [XnaKeys.OemPlus] = Keys.Plus,
            [XnaKeys.OemComma] = Keys.Comma,
            [XnaKeys.OemPeriod] = Keys.Period,
            [XnaKeys.OemQuestion] = Keys.Slash,
            [XnaKeys.OemSemicolon] = Keys.Semicolon,
            [XnaKeys.OemQuotes] = Keys.Quote,
            [XnaKeys.OemOpenBrackets] = Keys.LeftBracket,
            [XnaKeys.OemCloseBrackets] = Keys.RightBracket,
            [XnaKeys.OemPipe] = Keys.Backslash,
            [XnaKeys.OemTilde] = Keys.Backquote,
        };
        // All others have the same name on both sides.
        foreach (var key in Enum.GetValues<Keys>())
            if (key != Keys.None && Enum.TryParse<XnaKeys>(key.ToString(), out var same))
                table.TryAdd(same, key);
        return table.ToFrozenDictionary();
    }
}
