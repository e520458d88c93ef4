using System.Collections.Frozen;
using Microsoft.Xna.Framework.Input;

namespace Duskfable.Desktop;

/// <summary>The window's names of keys in the game's.</summary>
internal static class KeyNames
{
    private static readonly FrozenDictionary<Keys, Keys> Table = Build();

    public static Keys Of(Keys key) => Table.GetValueOrDefault(key);

    private static FrozenDictionary<Keys, Keys> Build()
    {
        var table = new Dictionary<Keys, Keys>
        {
            [Keys.Back] = Keys.Backspace,
            [Keys.OemMinus] = Keys.Minus,
            [Keys.OemPlus] = Keys.Plus,
            [Keys.OemComma] = Keys.Comma,
            [Keys.OemPeriod] = Keys.Period,
            [Keys.OemQuestion] = Keys.Slash,
            [Keys.OemSemicolon] = Keys.Semicolon,
            [Keys.OemQuotes] = Keys.Quote,
            [Keys.OemOpenBrackets] = Keys.LeftBracket,
            [Keys.OemCloseBrackets] = Keys.RightBracket,
            [Keys.OemPipe] = Keys.Backslash,
            [Keys.OemTilde] = Keys.Backquote,
        };
        // All others have the same name on both sides.
        foreach (var key in Enum.GetValues<Keys>())
            if (key != Keys.None && Enum.TryParse<Keys>(key.ToString(), out var same)) table.TryAdd(same, key);
        return table.ToFrozenDictionary();
    }
}
