using System.Text.Encodings.Web;

namespace Duskfable.Engine.Storage;

/// <summary>Writes every letter and picture sign of a JSON text as it is; only what would break the text is escaped.</summary>
internal sealed unsafe class PlainText : JavaScriptEncoder
{
    private static readonly JavaScriptEncoder Usual = UnsafeRelaxedJsonEscaping;

    public override int MaxOutputCharactersPerInputCharacter => Usual.MaxOutputCharactersPerInputCharacter;

    public override bool WillEncode(int unicodeScalar) => unicodeScalar <= char.MaxValue && Usual.WillEncode(unicodeScalar);

    public override int FindFirstCharacterToEncode(char* text, int textLength)
    {
        var at = 0;
        while (true)
        {
            var found = Usual.FindFirstCharacterToEncode(text + at, textLength - at);
            if (found < 0)
                return -1;
            at += found;
            var isPair = at + 1 < textLength && char.IsSurrogatePair(text[at], text[at + 1]);
            if (!isPair)
                return at;
            at += 2;
        }
    }

    public override bool TryEncodeUnicodeScalar(int unicodeScalar, char* buffer, int bufferLength, out int numberOfCharactersWritten) =>
        Usual.TryEncodeUnicodeScalar(unicodeScalar, buffer, bufferLength, out numberOfCharactersWritten);
}
