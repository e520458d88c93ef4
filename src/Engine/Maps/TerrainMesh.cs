using System.Runtime.InteropServices;
using Microsoft.Xna.Framework.Graphics;

namespace Duskfable.Engine.Maps;

/// <summary>Triangles that never change, in slices of the stage's length, so that only those in view are handed in.</summary>
internal sealed class TerrainMesh
{
    /// <summary>Width of a slice in units.</summary>
    private const float SliceWidth = 15;
    /// <summary>How far a triangle may stick out of the slice that its middle lies in.</summary>
    private const float Overhang = 2;

    private readonly SortedList<int, Slice> _slices = [];

    /// <summary>Adds a convex shape, corner after corner.</summary>
    public void Add(ReadOnlySpan<DrawVertex> corners)
    {
        float middle = 0;
        foreach (var corner in corners)
            middle += corner.Place.X / corners.Length;
        var key = (int)MathF.Floor(middle / SliceWidth);
        if (!_slices.TryGetValue(key, out var slice))
            _slices.Add(key, slice = new Slice());

        var first = slice.Vertices.Count;
        foreach (var corner in corners)
            slice.Vertices.Add(corner);
        for (var i = 2; i < corners.Length; i++)
        {
            slice.Triangles.Add((ushort)first);
            slice.Triangles.Add((ushort)(first + i - 1));
            slice.Triangles.Add((ushort)(first + i));
        }
    }

    /// <summary>Hands in what is in view, moved to where the ground stands.</summary>
    public void Draw(DrawList list, Texture2D? page, Vector2 by)
    {
        if (page is null)
            return;
        var last = (int)MathF.Floor((list.View.Max.X - by.X + Overhang) / SliceWidth);
        for (var key = (int)MathF.Floor((list.View.Min.X - by.X - Overhang) / SliceWidth); key <= last; key++)
        {
            if (!_slices.TryGetValue(key, out var slice))
                continue;
            var vertices = CollectionsMarshal.AsSpan(slice.Vertices);
            var triangles = CollectionsMarshal.AsSpan(slice.Triangles);
            var drawn = list.Mesh(page, vertices.Length, triangles);
            vertices.CopyTo(drawn);
            if (by == Vector2.Zero)
                continue;
            foreach (ref var vertex in drawn)
                vertex.Place += by;
        }
    }

    private sealed class Slice
    {
        public readonly List<DrawVertex> Vertices = [];
        public readonly List<ushort> Triangles = [];
    }
}
