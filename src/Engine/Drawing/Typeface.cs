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

    private static readonly Typeface?[] Faces = new Typeface?[Enum.GetValues<FontFace>().Length];

    private readonly FontSystem _letters = new(new FontSystemSettings { TextureWidth = 1024, TextureHeight = 1024 });
    private readonly SpriteFontBase _measuring;
    private readonly Dictionary<int, float> _advances = [];

    /// <summary>The library counts a letter's size from its lowest to its highest point, everybody else by the design's square.</summary>
    private readonly float _fullHeight;

    /// <param name="spare">Lends the signs that the font lacks, such as the arrows of a keyboard.</param>
    private Typeface(string file, string spare)
    {
        var font = File.ReadAllBytes(file);
        _letters.AddFont(font);
        if (spare != file)
            _letters.AddFont(File.ReadAllBytes(spare));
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

    public static Typeface Of(FontFace face) => Faces[(int)face] ??= new Typeface(FileOf(face), spare: FileOf(FontFace.Display));

    private static string FileOf(FontFace face) => Path.Combine(App.ContentFolder, "art", "fonts", face switch
    {
        FontFace.Display => "Alegreya-Black.ttf",
        FontFace.ReadingBold => "BeVietnamPro-Bold.ttf",
        _ => "BeVietnamPro-Medium.ttf",
    });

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

    private float Measure(char letter, char next)
    {
        var alone = _measuring.GetGlyphs(letter.ToString(), Vector2.Zero);
        if (alone.Count == 0)
            return 0;
        float advance = alone[0].XAdvance;
        if (next > ' ')
        {
            var pair = _measuring.GetGlyphs($"{letter}{next}", Vector2.Zero);
            var second = _measuring.GetGlyphs(next.ToString(), Vector2.Zero);
            if (pair.Count == 2 && second.Count == 1)
                advance = pair[1].Bounds.X - second[0].Bounds.X;
        }
        return advance / MeasuringSize;
    }

    /// <summary>From the file's tables: ascent and descent over the design's square.</summary>
    private static float ReadFullHeight(byte[] font)
    {
        int head = Table("head"u8), heights = Table("hhea"u8);
        float ascent = Number(heights + 4), descent = Number(heights + 6);
        return (ascent - descent) / Number(head + 18);

        int Table(ReadOnlySpan<byte> name)
        {
            const int firstEntry = 12, entrySize = 16;
            for (var entry = firstEntry; entry < firstEntry + Number(4) * entrySize; entry += entrySize)
                if (font.AsSpan(entry, 4).SequenceEqual(name))
                    return BinaryPrimitives.ReadInt32BigEndian(font.AsSpan(entry + 8));
            throw new InvalidDataException("The font lacks a table that it must have.");
        }

        short Number(int place) => BinaryPrimitives.ReadInt16BigEndian(font.AsSpan(place));
    }
}
