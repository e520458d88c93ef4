using System.Numerics;
using System.Runtime.InteropServices;

namespace Duskfable.Engine.Widgets;

/// <summary>
/// A graphic that makes its own triangles. <see cref="Build"/> is asked for them before the next drawing after
/// <see cref="MarkDirty"/>, and they stay until then.
/// </summary>
public abstract class MeshGraphic : Graphic
{
    private readonly List<DrawVertex> _vertices = [];
    private readonly List<ushort> _corners = [];
    private Vector2 _size;
    private bool _dirty = true;

    /// <summary>The picture that texture corners refer to; none = white.</summary>
    public Sprite? Sprite { get; set; }

    /// <summary>Asks for new triangles.</summary>
    public void MarkDirty() => _dirty = true;

    /// <summary>Adds vertices and triangles. They are gone from the last time.</summary>
    protected abstract void Build();

    /// <summary>
    /// A vertex by its place from the pivot (y up), its colour and its place in the picture, (0, 0) its lower left corner. Gives its
    /// number.
    /// </summary>
    protected int AddVertex(Vector2 place, Color colour, Vector2 corner = default)
    {
        _vertices.Add(new DrawVertex(place, corner, colour));
        return _vertices.Count - 1;
    }

    protected void AddTriangle(int a, int b, int c)
    {
        _corners.Add((ushort)a);
        _corners.Add((ushort)b);
        _corners.Add((ushort)c);
    }

    internal override void Draw(DrawList list, in Matrix3x2 pose, Vector2 size, float alpha)
    {
        if (_dirty || size != _size)
            Rebuild(size);
        if (_corners.Count == 0 || Sprite is { Page: null })
            return;

        var page = Sprite?.Page ?? list.White;
        var source = Sprite?.Source ?? new Microsoft.Xna.Framework.Rectangle(0, 0, 1, 1);
        var pivot = Rect.Pivot * size;
        var target = list.Mesh(page, _vertices.Count, CollectionsMarshal.AsSpan(_corners));
        for (var i = 0; i < target.Length; i++)
        {
            var vertex = _vertices[i];
            target[i] = new DrawVertex(
                (vertex.Place + pivot).Through(pose),
                new Vector2((source.X + vertex.Texel.X * source.Width) / page.Width, (source.Bottom - vertex.Texel.Y * source.Height) / page.Height),
                Ink.Premultiply(vertex.Colour) * alpha);
        }
    }

    private void Rebuild(Vector2 size)
    {
        _vertices.Clear();
        _corners.Clear();
        _size = size;
        _dirty = false;
        try
        {
            Build();
        }
        catch (Exception e)
        {
            Log.Fault(e, this);
        }
    }
}
