using System.Collections.Frozen;
using XnaKeys = Microsoft.Xna.Framework.Input.Keys;

namespace Duskfable.Desktop;

/// <summary>The window's names of keys in the game's.</summary>
internal static class KeyNames
{
    /// <summary>Where A is on an English keyboard, as the system counts the places of keys; the other letters follow, then the digits.</summary>
    public const int FirstOfLetters = 4;
    private const string English = "abcdefghijklmnopqrstuvwxyz1234567890";

    private static readonly FrozenDictionary<XnaKeys, Keys> Table = Build();

    public static Keys Of(XnaKeys key) => Table.GetValueOrDefault(key);

    /// <summary>
    /// What a key counts as. MonoGame knows no Cyrillic, Greek, Hebrew or Arabic letters, but their keys bear Latin ones as well, which have the
    /// same places everywhere. So have the digits, which a French keyboard gives only with Shift.
    /// </summary>
    /// <param name="signOfFirst">What the key has that is A on an English keyboard: a Latin letter wherever others are Latin, too.</param>
    public static int Sign(int place, int sign, int signOfFirst)
    {
        var index = place - FirstOfLetters;
        if (index < 0 || index >= English.Length || char.IsAsciiLetterOrDigit((char)sign))
            return sign;
        return char.IsAsciiDigit(English[index]) || !char.IsAsciiLetter((char)signOfFirst) ? English[index] : sign;
    }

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
