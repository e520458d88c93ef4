using nkast.Aether.Physics2D.Collision.Shapes;
using nkast.Aether.Physics2D.Common;
using nkast.Aether.Physics2D.Common.Decomposition;
using Matrix3x2 = System.Numerics.Matrix3x2;

namespace Duskfable.Engine.Bodies;

/// <summary>
/// Where a collider draws its outline. Points come in its own units; they are turned and scaled in space and then seen from the front.
/// </summary>
internal sealed class Sketch
{
    private const int ArcPieces = 6;
    private const float SmallestArea = 1e-7f;

    private readonly List<Vector2> _arc = [];
    private Matrix3x2 _layout;
    private float _scale;

    public List<Shape> Shapes { get; } = [];

    /// <summary>Around all that was drawn.</summary>
    public Bounds? Bounds
    {
        get
        {
            Bounds? all = null;
            foreach (var shape in Shapes)
            {
                var bounds = Piece.BoundsOf(shape, nkast.Aether.Physics2D.Common.Transform.Identity);
                all = all?.With(bounds) ?? bounds;
            }
            return all;
        }
    }

    public void Start(in Matrix3x2 layout, float scale)
    {
        Shapes.Clear();
        _layout = layout;
        _scale = scale;
    }

    /// <summary>A filled outline without hollows.</summary>
    public void Convex(params ReadOnlySpan<Vector2> corners)
    {
        var outline = Place(corners);
        if (HasArea(outline))
            Shapes.Add(new PolygonShape(outline, 1));
    }

    /// <summary>A filled outline of any form, cut into pieces without hollows.</summary>
    public void Filled(ReadOnlySpan<Vector2> corners, Vector2 offset)
    {
        var outline = Place(corners, offset);
        if (!HasArea(outline))
            return;
        outline.ForceCounterClockWise();
        if (outline.IsConvex())
            Shapes.Add(new PolygonShape(outline, 1));
        else
            foreach (var piece in Triangulate.ConvexPartition(outline, TriangulationAlgorithm.Bayazit))
                Shapes.Add(new PolygonShape(piece, 1));
    }

    public void Circle(Vector2 centre, float radius) => Shapes.Add(new CircleShape(Long(radius), 1) { Position = At(centre) });

    /// <summary>Two half circles and what lies between them.</summary>
    public void Capsule(Vector2 from, Vector2 to, float radius)
    {
        var along = from == to ? Vector2.UnitY : Vector2.Normalize(to - from);
        var across = new Vector2(along.Y, -along.X);
        _arc.Clear();
        for (var half = 0; half < 2; half++)
        {
            var centre = half == 0 ? to : from;
            for (var i = 0; i <= ArcPieces; i++)
            {
                var (sine, cosine) = MathF.SinCos(MathF.PI * i / ArcPieces);
                var way = across * cosine + along * sine;
                _arc.Add(centre + (half == 0 ? way : -way) * radius);
            }
        }
        Convex(System.Runtime.InteropServices.CollectionsMarshal.AsSpan(_arc));
    }

    /// <summary>A line of ground: each piece knows its neighbours, so that nothing catches where they meet.</summary>
    public void Line(ReadOnlySpan<Vector2> points, Vector2 offset, bool closed)
    {
        if (points.Length < 2)
            return;
        var line = Place(points, offset);
        var count = line.Count;
        if (closed && count > 2 && line[0] == line[^1])
            count--;
        var pieces = closed ? count : count - 1;
        for (var i = 0; i < pieces; i++)
        {
            var edge = new EdgeShape(line[i], line[(i + 1) % count]);
            if (closed || i > 0)
            {
                edge.HasVertex0 = true;
                edge.Vertex0 = line[(i - 1 + count) % count];
            }
            if (closed || i + 2 < count)
            {
                edge.HasVertex3 = true;
                edge.Vertex3 = line[(i + 2) % count];
            }
            Shapes.Add(edge);
        }
    }

    /// <summary>Seen from the side a form is only a line, and nothing can touch it.</summary>
    private static bool HasArea(Vertices outline) => MathF.Abs(outline.GetSignedArea()) > SmallestArea;

    private Vector2 At(Vector2 point) => System.Numerics.Vector2.Transform(point.ToNumerics(), _layout);
    private float Long(float length) => MathF.Max(length * _scale, 0.0001f);

    private Vertices Place(ReadOnlySpan<Vector2> points, Vector2 offset = default)
    {
        var placed = new Vertices(points.Length);
        foreach (var point in points)
            placed.Add(At(point + offset));
        return placed;
    }
}
