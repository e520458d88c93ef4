using System.Collections.Frozen;
using Microsoft.Xna.Framework.Input;

namespace Duskfable.Desktop;

/// <summary>The window's names of keys in the game's.</summary>
internal static class KeyNames
{
    private static readonly FrozenDictionary<Keys, Key> Table = Build();

    public static Key Of(Keys key) => Table.GetValueOrDefault(key);

    private static FrozenDictionary<Keys, Key> Build()
    {
        var table = new Dictionary<Keys, Key>
        {
            [Keys.Back] = Key.Backspace,
            [Keys.OemMinus] = Key.Minus,
            [Keys.OemPlus] = Key.Plus,
            [Keys.OemComma] = Key.Comma,
            [Keys.OemPeriod] = Key.Period,
            [Keys.OemQuestion] = Key.Slash,
            [Keys.OemSemicolon] = Key.Semicolon,
            [Keys.OemQuotes] = Key.Quote,
            [Keys.OemOpenBrackets] = Key.LeftBracket,
            [Keys.OemCloseBrackets] = Key.RightBracket,
            [Keys.OemPipe] = Key.Backslash,
            [Keys.OemTilde] = Key.Backquote,
        };
        // All others have the same name on both sides.
        foreach (var key in Enum.GetValues<Key>())
            if (key != Key.None && Enum.TryParse<Keys>(key.ToString(), out var same))
                table.TryAdd(same, key);
        return table.ToFrozenDictionary();
    }
}
