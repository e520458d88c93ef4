using System.Runtime.InteropServices;
using FontStashSharp.Interfaces;
using Microsoft.Xna.Framework.Graphics;
using Matrix3x2 = System.Numerics.Matrix3x2;

namespace Duskfable.Engine.Drawing;

/// <summary>
/// A text set in lines. It can be measured without a window, and its geometry is made again only when the text, its style or the
/// window's size has changed. Its own space begins on the first baseline (at the left, middle or right end, as it is aligned), y up.
/// </summary>
internal sealed class TextBlock : IFontStashRenderer2
{
    /// <summary>Small letters are painted this much larger and drawn smaller: their spacing may then be finer than a pixel.</summary>
    private const float Finer = 2;
    private const float LargePixels = 56;

    private readonly List<Letter> _letters = [];
    private readonly List<Quad> _quads = [];
    /// <summary>The text that was set, and what is read.</summary>
    private string _given = "", _text = "";
    private TextStyle _style;
    private float _pixelsPerUnit;
    private bool _painted;
    /// <summary>A paragraph of several lines ends in one with a single word.</summary>
    private bool _leavesWord;
    private Letter _current;
    private float _scale;

    /// <summary>The longest line and the height of all lines together.</summary>
    public Vector2 Size { get; private set; }
    public int Lines { get; private set; }

    GraphicsDevice IFontStashRenderer2.GraphicsDevice => Display.Device!;

    public void Set(string text, in TextStyle style)
    {
        if (text == _given && style == _style)
            return;
        _given = text;
        _text = Wording.Of(text);
        _style = style;
        _painted = false;
        SetLetters(style.Width);
        if (style.Width > 0 && Lines > 1 && (style.Align == TextAlign.Centre || _leavesWord))
            Balance();
    }

    /// <summary>Draws the text; parts without a colour tag take the given one. Both colours are premultiplied by their alpha.</summary>
    public void Draw(DrawList list, in Matrix3x2 pose, Color colour)
    {
        if (_letters.Count == 0)
            return;
        if (!_painted || _pixelsPerUnit != list.PixelsPerUnit)
            Paint(list.PixelsPerUnit);

        foreach (ref var quad in CollectionsMarshal.AsSpan(_quads))
        {
            var tint = quad.Colour is { } own ? own * (colour.A / 255f) : colour;
            var (min, max) = (quad.Min, quad.Max);
            var corners = list.Quad(quad.Page);
            corners[0] = new(new Vector2(min.X, max.Y).Through(pose), quad.TexelMin, tint);
            corners[1] = new(max.Through(pose), new(quad.TexelMax.X, quad.TexelMin.Y), tint);
            corners[2] = new(min.Through(pose), new(quad.TexelMin.X, quad.TexelMax.Y), tint);
            corners[3] = new(new Vector2(max.X, min.Y).Through(pose), quad.TexelMax, tint);
        }
    }

    // ---- lines ----

    /// <summary>All lines get about the same length. Centred ones always do, others when a single word would be left for a last one.</summary>
    private void Balance()
    {
        var lines = Lines;
        float tooNarrow = Size.X / 2, enough = Size.X;
        for (var i = 0; i < 6; i++)
        {
            var width = (tooNarrow + enough) / 2;
            SetLetters(width);
            if (Lines > lines || Size.X > width + 0.01f)
                tooNarrow = width;
            else
                enough = width;
        }
        SetLetters(enough);
    }

    private void SetLetters(float room)
    {
        _letters.Clear();
        Color? colour = null;
        float? size = null;
        float x = 0, y = 0, longest = 0, lineHeight = _style.Size * _style.LineHeight;
        int lineStart = 0, wordStart = 0;
        float wordX = 0;
        var goesOn = false;
        _leavesWord = false;
        Lines = 1;

        for (var i = 0; i < _text.Length;)
        {
            if (TextTags.TryRead(_text, i, out var end, ref colour, ref size))
            {
                i = end;
                continue;
            }
            var letter = _text[i];
            if (letter == '\n')
            {
                EndParagraph();
                (lineStart, wordStart, x, wordX) = (_letters.Count, _letters.Count, 0, 0);
            }
            else if (letter >= ' ' && !char.IsSurrogate(letter)) // no font has picture signs
            {
                if (letter == ' ')
                    (wordStart, wordX) = (_letters.Count + 1, -1);
                else if (wordX < 0)
                    wordX = x;

                var letterSize = size ?? _style.Size;
                var advance = Typeface.Of(_style.Face).Advance(letter, i + 1 < _text.Length ? _text[i + 1] : ' ') * letterSize + _style.LetterSpacing;
                if (room > 0 && letter != ' ' && x + advance > room + 0.01f && wordStart > lineStart)
                {
                    EndLine(wordStart, wordX);
                    for (var k = wordStart; k < _letters.Count; k++)
                        _letters[k] = _letters[k] with { X = _letters[k].X - wordX, Y = y };
                    (lineStart, x, wordX) = (wordStart, x - wordX, 0);
                    goesOn = true;
                }
                _letters.Add(new Letter(i, x, y, letterSize, colour));
                x += advance;
            }
            i++;
        }
        EndParagraph();
        Lines--;
        Size = new Vector2(longest, Lines * lineHeight);

        void EndParagraph()
        {
            _leavesWord |= goesOn && wordStart == lineStart;
            goesOn = false;
            EndLine(_letters.Count, x);
        }

        void EndLine(int endLetter, float endX)
        {
            // Spaces at the end take no room.
            var last = endLetter;
            while (last > lineStart && _text[_letters[last - 1].Index] == ' ')
                last--;
            var width = last == endLetter ? endX - (last > lineStart ? _style.LetterSpacing : 0) : _letters[last].X;
            longest = Math.Max(longest, width);

            var shift = _style.Align switch { TextAlign.Centre => -width / 2, TextAlign.Right => -width, _ => 0 };
            for (var k = lineStart; shift != 0 && k < endLetter; k++)
                _letters[k] = _letters[k] with { X = _letters[k].X + shift };
            y -= lineHeight;
            Lines++;
        }
    }

    // ---- quads ----

    private void Paint(float pixelsPerUnit)
    {
        _quads.Clear();
        _pixelsPerUnit = pixelsPerUnit;
        _painted = true;
        var face = Typeface.Of(_style.Face);
        foreach (var letter in _letters)
        {
            if (_text[letter.Index] == ' ')
                continue;
            var pixels = letter.Size * pixelsPerUnit;
            if (pixels < LargePixels)
                pixels *= Finer;
            pixels = MathF.Max(1, MathF.Round(pixels));
            _current = letter;
            _scale = letter.Size / pixels;
            face.Draw(this, _text, letter.Index, pixels);
        }
    }

    /// <summary>The library hands in a letter in its own pixels, y down from the top of its line.</summary>
    void IFontStashRenderer2.DrawQuad(Texture2D texture, ref VertexPositionColorTexture topLeft, ref VertexPositionColorTexture topRight,
        ref VertexPositionColorTexture bottomLeft, ref VertexPositionColorTexture bottomRight)
    {
        var top = _current.Y + Typeface.Of(_style.Face).Baseline * _current.Size;
        _quads.Add(new Quad(texture,
            new Vector2(_current.X + topLeft.Position.X * _scale, top - bottomRight.Position.Y * _scale),
            new Vector2(_current.X + bottomRight.Position.X * _scale, top - topLeft.Position.Y * _scale),
            topLeft.TextureCoordinate, bottomRight.TextureCoordinate, _current.Colour));
    }

    /// <summary>A letter's place in the text and on the baseline.</summary>
    private readonly record struct Letter(int Index, float X, float Y, float Size, Color? Colour);

    private readonly record struct Quad(Texture2D Page, Vector2 Min, Vector2 Max, Vector2 TexelMin, Vector2 TexelMax, Color? Colour);
}
