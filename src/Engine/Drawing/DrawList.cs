using System.Numerics;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using Rectangle = Microsoft.Xna.Framework.Rectangle;

namespace Duskfable.Engine.Drawing;

/// <summary>
/// One frame's picture. What is handed in is drawn in that order; each run of the same page becomes one call to the graphics card.
/// Renderers get it in <see cref="Renderer.Draw"/>, already sorted by layer, order, depth and creation; canvases follow above all.
/// </summary>
internal sealed class DrawList : IDisposable
{
    private const int MostVertices = 65_536;

    private readonly GraphicsDevice _device;
    private readonly PaperEffect _effect;
    private readonly RasterizerState _clipped = new() { CullMode = CullMode.None, ScissorTestEnable = true };
    private readonly DrawVertex[] _vertices = new DrawVertex[MostVertices];
    private readonly short[] _triangles = new short[MostVertices * 3]; // read as unsigned by the graphics card
    private int _vertexCount;
    private int _cornerCount;
    private Texture2D _page;
    private PaperKind _kind;

    public DrawList(GraphicsDevice device)
    {
        _device = device;
        _effect = new PaperEffect(device);
        White = new Texture2D(device, 1, 1);
        White.SetData([Color.White]);
        _page = White;
    }

    /// <summary>The page for plain colours.</summary>
    public Texture2D White { get; }

    /// <summary>What can be seen, in the units of the present space. What lies outside need not be handed in.</summary>
    public Bounds View { get; private set; }

    /// <summary>Pixels of the window in one unit of the present space.</summary>
    public float PixelsPerUnit { get; private set; }

    /// <summary>From now on places are in a space of which the window shows this part, y up.</summary>
    public void Look(Bounds view)
    {
        Flush();
        View = view;
        PixelsPerUnit = _device.Viewport.Height / view.Size.Y;
        _effect.View = Matrix.CreateOrthographicOffCenter(view.Min.X, view.Max.X, view.Min.Y, view.Max.Y, -1, 1);
    }

    /// <summary>From now on only this part of the present space is drawn on; null ends that.</summary>
    public void Clip(Bounds? area)
    {
        Flush();
        var window = _device.Viewport.Bounds;
        if (area is { } part)
        {
            var corner = (new Vector2(part.Min.X, View.Max.Y) - new Vector2(View.Min.X, part.Max.Y)) * PixelsPerUnit;
            var size = part.Size * PixelsPerUnit;
            window = Rectangle.Intersect(window, new Rectangle(
                window.X + (int)MathF.Round(corner.X), window.Y + (int)MathF.Round(corner.Y), (int)MathF.Round(size.X), (int)MathF.Round(size.Y)));
        }
        _device.ScissorRectangle = window;
    }

    /// <summary>
    /// Room for a quad, to be filled by the caller: upper left, upper right, lower left, lower right.
    /// Only one that is not plain shows its <see cref="DrawVertex.Glow"/>.
    /// </summary>
    public Span<DrawVertex> Quad(Texture2D page, PaperKind kind = PaperKind.Plain)
    {
        var first = Reserve(page, 4, 6, kind);
        var triangles = _triangles.AsSpan(_cornerCount, 6);
        triangles[0] = (short)first;
        triangles[1] = (short)(first + 1);
        triangles[2] = (short)(first + 2);
        triangles[3] = (short)(first + 1);
        triangles[4] = (short)(first + 3);
        triangles[5] = (short)(first + 2);
        _cornerCount += 6;
        return _vertices.AsSpan(first, 4);
    }

    /// <summary>
    /// Room for so many vertices, to be filled by the caller, joined by the given triangles (three numbers each, from 0).
    /// </summary>
    public Span<DrawVertex> Mesh(Texture2D page, int vertices, ReadOnlySpan<ushort> triangles, PaperKind kind = PaperKind.Plain)
    {
        var first = Reserve(page, vertices, triangles.Length, kind);
        var target = _triangles.AsSpan(_cornerCount, triangles.Length);
        for (var i = 0; i < triangles.Length; i++)
            target[i] = (short)(first + triangles[i]);
        _cornerCount += triangles.Length;
        return _vertices.AsSpan(first, vertices);
    }

    /// <summary>False when something of this size around the pose's place is surely out of sight.</summary>
    public bool Sees(in Matrix3x2 pose, Vector2 size)
    {
        var reachX = size.X * MathF.Abs(pose.M11) + size.Y * MathF.Abs(pose.M21);
        var reachY = size.X * MathF.Abs(pose.M12) + size.Y * MathF.Abs(pose.M22);
        return pose.M31 + reachX >= View.Min.X && pose.M31 - reachX <= View.Max.X
            && pose.M32 + reachY >= View.Min.Y && pose.M32 - reachY <= View.Max.Y;
    }

    /// <summary>A sprite by its pivot, in its own size; the pose places and turns it.</summary>
    public void Sprite(Sprite sprite, in Matrix3x2 pose, Color colour, Color glow = default)
    {
        if (sprite.Page is not { } page)
            return;
        ref readonly var box = ref sprite.Box;
        float leftX = box.Left * pose.M11 + pose.M31, leftY = box.Left * pose.M12 + pose.M32;
        float rightX = box.Right * pose.M11 + pose.M31, rightY = box.Right * pose.M12 + pose.M32;
        float bottomX = box.Bottom * pose.M21, bottomY = box.Bottom * pose.M22, topX = box.Top * pose.M21, topY = box.Top * pose.M22;
        Vector2 upper = box.UpperLeft, lower = box.LowerRight;

        var quad = Quad(page, Ink.KindOf(glow));
        quad[3] = new(new(rightX + bottomX, rightY + bottomY), lower, colour, glow);
        quad[0] = new(new(leftX + topX, leftY + topY), upper, colour, glow);
        quad[1] = new(new(rightX + topX, rightY + topY), new(lower.X, upper.Y), colour, glow);
        quad[2] = new(new(leftX + bottomX, leftY + bottomY), new(upper.X, lower.Y), colour, glow);
    }

    /// <summary>The lower left part of a sprite, as a share of its width and height, with its corner at the pose's place.</summary>
    public void Part(Sprite sprite, in Matrix3x2 pose, Vector2 share, Color colour, Color glow = default)
    {
        if (sprite.Page is not { } page)
            return;
        var source = sprite.Source;
        Vector2 size = sprite.Size * share, texel = new(1f / page.Width, 1f / page.Height);
        var lower = new Vector2(source.X, source.Bottom) * texel;
        var upper = lower + new Vector2(source.Width * share.X, -source.Height * share.Y) * texel;

        var quad = Quad(page, Ink.KindOf(glow));
        quad[0] = new(new Vector2(0, size.Y).Through(pose), new(lower.X, upper.Y), colour, glow);
        quad[1] = new(size.Through(pose), upper, colour, glow);
        quad[2] = new(pose.Translation, lower, colour, glow);
        quad[3] = new(new Vector2(size.X, 0).Through(pose), new(upper.X, lower.Y), colour, glow);
    }

    public void Begin()
    {
        _device.BlendState = BlendState.AlphaBlend;
        _device.DepthStencilState = DepthStencilState.None;
        _device.RasterizerState = _clipped;
        _device.SamplerStates[0] = SamplerState.LinearClamp;
        _device.ScissorRectangle = _device.Viewport.Bounds;
    }

    /// <summary>Sends what was gathered.</summary>
    public void Flush()
    {
        if (_cornerCount > 0)
        {
            _effect.Apply(_page == White && _kind == PaperKind.Plain ? PaperKind.Bare : _kind);
            _device.Textures[0] = _page;
            _device.DrawUserIndexedPrimitives(
                PrimitiveType.TriangleList, _vertices, 0, _vertexCount, _triangles, 0, _cornerCount / 3, DrawVertex.Declaration);
        }
        _vertexCount = _cornerCount = 0;
    }

    public void Dispose()
    {
        _effect.Dispose();
        _clipped.Dispose();
        White.Dispose();
    }

    private int Reserve(Texture2D page, int vertices, int corners, PaperKind kind)
    {
        if (page != _page || kind != _kind || _vertexCount + vertices > MostVertices || _cornerCount + corners > _triangles.Length)
        {
            Flush();
            (_page, _kind) = (page, kind);
        }
        var first = _vertexCount;
        _vertexCount += vertices;
        return first;
    }
}
