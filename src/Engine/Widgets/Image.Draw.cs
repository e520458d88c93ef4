using System.Numerics;
using Microsoft.Xna.Framework.Graphics;

namespace Duskfable.Engine.Widgets;

public partial class Image
{
    private static readonly ushort[] NineParts = Lattice.Between(3, 3);
    private static readonly ushort[] Pie = [0, 1, 2, 0, 2, 3, 0, 3, 4, 0, 4, 5, 0, 5, 6];

    private const int ShineRows = 8;
    private static readonly ushort[] ShineParts = Lattice.Between(2, ShineRows);

    internal override void Draw(DrawList list, in Matrix3x2 pose, Vector2 size, float alpha)
    {
        var fill = FillMode == FillMode.None ? 1 : _fill;
        if (fill <= 0)
            return;
        var ink = Ink.Of(Colour, Material);
        ink = new Ink(ink.Colour * alpha, Light > 0 ? Brighter(ink.Glow) : ink.Glow);
        if (ink.Colour.PackedValue == 0)
            return;

        var box = new Patch(Vector2.Zero, size, new Vector2(0.5f), new Vector2(0.5f));
        if (Sprite is not { } sprite)
            DrawWhole(list, pose, list.White, box, fill, ink);
        else if (sprite.Page is not { } page)
            return;
        else if (sprite.Slices != default)
            DrawStretched(list, pose, page, sprite, box.Cut(FillMode, fill), ink);
        else
        {
            var height = new Vector2(pose.M21, pose.M22).Length() * size.Y * list.PixelsPerUnit;
            var sharp = Pictures.Sharp(sprite, height * sprite.Size.Y / (sprite.Size.Y - 2 * sprite.Outset));
            DrawWhole(list, pose, sharp.Page ?? page, Place(sharp, sharp.Page ?? page, KeepAspect ? Fitted(sprite, size) : box), fill, ink);
        }
    }

    private void DrawWhole(DrawList list, in Matrix3x2 pose, Texture2D page, in Patch whole, float fill, in Ink ink)
    {
        if (Material is { Shine: { } place })
        {
            DrawShine(list, pose, page, whole, place, ink);
            return;
        }
        if (FillMode == FillMode.Clockwise && fill < 1)
        {
            DrawPie(list, pose, page, whole, fill, ink);
            return;
        }
        var part = whole.Cut(FillMode, fill);
        var quad = list.Quad(page, ink.Kind);
        quad[0] = part.Vertex(0, 1, pose, ink);
        quad[1] = part.Vertex(1, 1, pose, ink);
        quad[2] = part.Vertex(0, 0, pose, ink);
        quad[3] = part.Vertex(1, 0, pose, ink);
    }

    /// <summary>A slice that grows clockwise from the top: its middle, its start, the corners that it has passed, its end.</summary>
    private static void DrawPie(DrawList list, in Matrix3x2 pose, Texture2D page, in Patch whole, float fill, in Ink ink)
    {
        var corners = (int)(fill * 4 + 0.5f);
        var vertices = list.Mesh(page, corners + 3, Pie.AsSpan(0, (corners + 1) * 3), ink.Kind);
        vertices[0] = whole.Vertex(0.5f, 0.5f, pose, ink);
        for (var i = 0; i <= corners + 1; i++)
        {
            var turn = i == 0 ? 0 : i <= corners ? (i - 0.5f) / 4 : fill;
            var (x, y) = MathF.SinCos(turn * MathF.Tau);
            var toEdge = 0.5f / MathF.Max(MathF.Abs(x), MathF.Abs(y));
            vertices[i + 1] = whole.Vertex(0.5f + x * toEdge, 0.5f + y * toEdge, pose, ink);
        }
    }

    /// <summary>A slanting band of light, brightest in its middle and cut off at the picture's sides.</summary>
    private static void DrawShine(DrawList list, in Matrix3x2 pose, Texture2D page, in Patch whole, float place, in Ink ink)
    {
        const float halfWidth = 0.22f, slant = 0.3f;
        if (place + slant + halfWidth < 0 || place - slant - halfWidth > 1)
            return;

        var vertices = list.Mesh(page, (ShineRows + 1) * 3, ShineParts, ink.Kind);
        for (var row = 0; row <= ShineRows; row++)
        {
            float y = (float)row / ShineRows, middle = place + (y - 0.5f) * slant;
            for (var column = 0; column < 3; column++)
            {
                var x = Math.Clamp(middle + (column - 1) * halfWidth, 0, 1);
                var light = Math.Max(0, 1 - MathF.Abs(x - middle) / halfWidth);
                vertices[row * 3 + column] = whole.Vertex(x, y, pose, new Ink(ink.Colour * light, ink.Glow));
            }
        }
    }

    /// <summary>
    /// Corners keep their size, edges stretch one way, the middle both; what is too small for its corners gets smaller ones.
    /// </summary>
    internal static void DrawStretched(DrawList list, in Matrix3x2 pose, Texture2D page, Sprite sprite, in Patch box, in Ink ink)
    {
        var whole = sprite.Size * Sprite.Detail;
        var (left, top, right, bottom) = sprite.Slices;
        var patch = Place(sprite, page, box);
        var size = patch.Max - patch.Min;
        var scaleX = Sprite.Detail * Math.Min(1, size.X / ((left + right) * Sprite.Detail));
        var scaleY = Sprite.Detail * Math.Min(1, size.Y / ((top + bottom) * Sprite.Detail));

        ReadOnlySpan<float> x = [0, left * scaleX / size.X, 1 - right * scaleX / size.X, 1];
        ReadOnlySpan<float> y = [0, bottom * scaleY / size.Y, 1 - top * scaleY / size.Y, 1];
        ReadOnlySpan<float> u = [0, left * Sprite.Detail / whole.X, 1 - right * Sprite.Detail / whole.X, 1];
        ReadOnlySpan<float> v = [0, bottom * Sprite.Detail / whole.Y, 1 - top * Sprite.Detail / whole.Y, 1];

        var vertices = list.Mesh(page, 16, NineParts, ink.Kind);
        for (var row = 0; row < 4; row++)
        {
            for (var column = 0; column < 4; column++)
            {
                ref var vertex = ref vertices[row * 4 + column];
                vertex = patch.Vertex(x[column], y[row], pose, ink);
                vertex.Texel = patch.Texel(u[column], v[row]);
            }
        }
    }

    /// <summary>The picture over a box: its shadow reaches beyond, and so does the clear border that keeps turned edges smooth.</summary>
    private static Patch Place(Sprite sprite, Texture2D page, in Patch box)
    {
        var source = sprite.Source;
        Vector2 start = new(source.X, source.Y), extent = new(source.Width, source.Height), border = new(sprite.Margin);
        var outset = new Vector2(sprite.Outset * Sprite.Detail);
        if (sprite.Slices == default)
            outset *= (box.Max - box.Min) / NativeSize(sprite);

        Vector2 min = box.Min - outset, max = box.Max + outset;
        Vector2 pixel = (max - min) / extent, texel = new(1f / page.Width, 1f / page.Height);
        return new Patch(min - border * pixel, max + border * pixel, (start - border) * texel, (start + extent + border) * texel);
    }

    private static Patch Fitted(Sprite sprite, Vector2 size)
    {
        var native = NativeSize(sprite);
        var fitted = native * Math.Min(size.X / native.X, size.Y / native.Y);
        return new Patch((size - fitted) / 2, (size + fitted) / 2, default, default);
    }

    private Color Brighter(Color glow)
    {
        var light = (int)(Math.Min(1, Light) * 255);
        return new Color(Math.Min(255, glow.R + light), Math.Min(255, glow.G + light), Math.Min(255, glow.B + light), glow.A);
    }
}
