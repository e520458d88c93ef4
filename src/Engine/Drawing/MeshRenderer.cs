namespace Duskfable.Engine.Drawing;

/// <summary>Coloured triangles that code may rewrite every frame. Places are the entity's own.</summary>
public class MeshRenderer : Renderer
{
    private Vector2[] _places = [];
    private Color[] _colours = [];
    private ushort[] _corners = [];

    public void Resize(int vertices, int triangles)
    {
        Array.Resize(ref _places, vertices);
        Array.Resize(ref _colours, vertices);
        Array.Resize(ref _corners, triangles * 3);
    }

    public void SetVertex(int index, Vector2 place, Color colour)
    {
        _places[index] = place;
        _colours[index] = colour;
    }

    public void SetTriangle(int index, int a, int b, int c)
    {
        _corners[index * 3] = (ushort)a;
        _corners[index * 3 + 1] = (ushort)b;
        _corners[index * 3 + 2] = (ushort)c;
    }

    public override Bounds Bounds
    {
        get
        {
            var pose = Transform.Flat;
            Vector2 min = new(float.MaxValue), max = new(float.MinValue);
            foreach (var place in _places)
            {
                var world = place.Through(pose);
                min = Vector2.Min(min, world);
                max = Vector2.Max(max, world);
            }
            return _places.Length > 0 ? new(min, max) : Around(pose, default, default);
        }
    }

    internal override void Draw(DrawList list)
    {
        if (_corners.Length == 0 || Colour.A == 0)
            return;
        var pose = Transform.Flat;
        var ink = Ink.Of(Colour, Material);
        var plain = Colour == Color.White;
        var vertices = list.Mesh(list.White, _places.Length, _corners, ink.Kind);
        for (var i = 0; i < vertices.Length; i++)
        {
            var colour = Ink.Premultiply(_colours[i]);
            vertices[i] = new DrawVertex(_places[i].Through(pose), default, plain ? colour : Ink.Multiply(colour, ink.Colour), ink.Glow);
        }
    }
}
