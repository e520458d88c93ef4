using System.Buffers.Binary;
using FontStashSharp;
using FontStashSharp.Interfaces;

namespace Duskfable.Engine.Drawing;

/// <summary>
/// One of the game's fonts. Widths come from large letters, so that a line breaks at the same place in every window and without one.
/// </summary>
internal sealed class Typeface
{
    /// <summary>The size in pixels at which letters are measured.</summary>
    private const int MeasuringSize = 200;
    /// <summary>In a font's file: where the list of its tables begins, and how long an entry of it is.</summary>
    private const int FirstTable = 12, TableEntry = 16;

    private static readonly Typeface?[] Faces = new Typeface?[Enum.GetValues<FontFace>().Length];

    /// <summary>By <see cref="FontFace"/>; null where one is damaged.</summary>
    private static readonly byte[]?[] Files = [Read("BeVietnamPro-Medium.ttf"), Read("BeVietnamPro-Bold.ttf"), Read("Alegreya-Black.ttf")];

    private readonly FontSystem _letters = new(new FontSystemSettings { TextureWidth = 1024, TextureHeight = 1024 });
    private readonly SpriteFontBase _measuring;
    private readonly Dictionary<int, float> _advances = [];

    /// <summary>The library counts a letter's size from its lowest to its highest point, everybody else by the design's square.</summary>
    private readonly float _fullHeight;

    /// <param name="spare">Lends the signs that the font lacks, such as the arrows of a keyboard.</param>
    private Typeface(byte[] font, byte[]? spare)
    {
        _letters.AddFont(font);
        if (spare is not null && spare != font)
            _letters.AddFont(spare);
        _fullHeight = ReadFullHeight(font);
        _measuring = _letters.GetFont(MeasuringSize * _fullHeight);
        var capital = _measuring.GetGlyphs("H", Vector2.Zero)[0].Bounds;
        Baseline = (float)capital.Bottom / MeasuringSize;
        CapitalHeight = (float)capital.Height / MeasuringSize;
    }

    /// <summary>From the top of a line's box, where the library begins to draw, down to the baseline. For a size of 1.</summary>
    public float Baseline { get; }
    /// <summary>For a size of 1.</summary>
    public float CapitalHeight { get; }

    /// <summary>Where a font is damaged, another one speaks in its place.</summary>
    public static Typeface Of(FontFace face) => Faces[(int)face] ??= new Typeface(
        Files[(int)face] ?? Array.Find(Files, file => file is not null) ?? throw new FormatException("None of the files in art/fonts can be read."),
        spare: Files[(int)FontFace.Display]);

    private static byte[]? Read(string name)
    {
        var file = Path.Combine(App.ContentFolder, "art", "fonts", name);
        try
        {
            var font = File.ReadAllBytes(file);
            if (IsWhole(font))
                return font;
            Log.Error($"{file} is damaged; another font takes its place.");
        }
        catch (Exception problem) when (problem is IOException or UnauthorizedAccessException)
        {
            Log.Error($"{file} can't be read; another font takes its place. {problem.Message}");
        }
        return null;
    }

    /// <summary>From the start of a letter to that of the next one, for a size of 1.</summary>
    public float Advance(char letter, char next)
    {
        var pair = letter << 16 | next;
        if (!_advances.TryGetValue(pair, out var advance))
            _advances[pair] = advance = Measure(letter, next);
        return advance;
    }

    /// <summary>Has the renderer draw one letter with its line's upper left corner at (0, 0), in pixels, y down.</summary>
    public void Draw(IFontStashRenderer2 renderer, string text, int index, float pixels) =>
        _letters.GetFont(pixels * _fullHeight).DrawText(renderer, new StringSegment(text, index, 1), Vector2.Zero, Color.White);

    /// <summary>The first letter of a face makes the page for all of them, which takes as long as half a frame.</summary>
    public static void MakeRoom()
    {
        foreach (var face in Enum.GetValues<FontFace>())
            Of(face).Draw(new TextBlock(), "H", 0, 24);
    }

    private float Measure(char letter, char next)
    {
        var alone = _measuring.GetGlyphs(letter.ToString(), Vector2.Zero);
        if (alone.Count == 0)
            return 0;
        float advance = alone[0].XAdvance;
        if (next > ' ' && !char.IsSurrogate(next))
        {
            var pair = _measuring.GetGlyphs($"{letter}{next}", Vector2.Zero);
            var second = _measuring.GetGlyphs(next.ToString(), Vector2.Zero);
            if (pair.Count == 2 && second.Count == 1)
                advance = pair[1].Bounds.X - second[0].Bounds.X;
        }
        return advance / MeasuringSize;
    }

    /// <summary>Does every table lie within the file? The library looks for them without asking.</summary>
    private static bool IsWhole(byte[] font)
    {
        if (font.Length < FirstTable || font.Length < FirstTable + Number(font, 4) * TableEntry || !Table(font, "head"u8, out _) || !Table(font, "hhea"u8, out _))
            return false;
        for (var entry = FirstTable; entry < FirstTable + Number(font, 4) * TableEntry; entry += TableEntry)
            if ((long)Place(font, entry + 8) + Place(font, entry + 12) > font.Length)
                return false;
        return true;
    }

    /// <summary>From the file's tables: ascent and descent over the design's square.</summary>
    private static float ReadFullHeight(byte[] font)
    {
        Table(font, "head"u8, out var head);
        Table(font, "hhea"u8, out var heights);
        float ascent = Number(font, heights + 4), descent = Number(font, heights + 6);
        return (ascent - descent) / Number(font, head + 18);
    }

    private static bool Table(byte[] font, ReadOnlySpan<byte> name, out int place)
    {
        for (var entry = FirstTable; entry < FirstTable + Number(font, 4) * TableEntry; entry += TableEntry)
        {
            place = (int)Place(font, entry + 8);
            if (font.AsSpan(entry, 4).SequenceEqual(name))
                return true;
        }
        place = 0;
        return false;
    }

    private static short Number(byte[] font, int place) => BinaryPrimitives.ReadInt16BigEndian(font.AsSpan(place));
    private static uint Place(byte[] font, int place) => BinaryPrimitives.ReadUInt32BigEndian(font.AsSpan(place));
}
