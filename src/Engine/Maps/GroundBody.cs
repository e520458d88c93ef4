namespace Duskfable.Engine.Maps;

/// <summary>Fills outlines with the soil's picture, which repeats both ways and darkens towards the bottom of the stage.</summary>
internal sealed class GroundBody(Sprite piece, Color depth)
{
    /// <summary>Below this height the soil begins to darken.</summary>
    private const float DarkFrom = 3.6f;
    /// <summary>Where the lowest row of pictures begins.</summary>
    private const float FirstRow = -0.5f;

    private readonly PieceMap _map = new(piece);
    private readonly List<float> _cuts = [];
    private readonly List<(float Left, float Right)> _crossings = [];
    private readonly List<Vector2> _shape = [], _clipped = [];

    /// <summary>What it hides, in upright pieces.</summary>
    public List<Bounds> Solid { get; } = [];

    public void Add(TerrainMesh mesh, Vector2[] outline)
    {
        FindCuts(outline);
        for (var i = 1; i < _cuts.Count; i++)
        {
            float left = _cuts[i - 1], right = _cuts[i];
            if (right - left < 0.001f)
                continue;

            // Between two cuts the sides don't meet: from the bottom up they bound ground, air, ground ...
            FindCrossings(outline, left, right);
            for (var k = 0; k + 1 < _crossings.Count; k += 2)
            {
                var (low, high) = (_crossings[k], _crossings[k + 1]);
                AddColumn(mesh, left, right, low, high);
                Solid.Add(new(new(left, MathF.Max(low.Left, low.Right)), new(right, MathF.Min(high.Left, high.Right))));
            }
        }
    }

    /// <summary>At every corner and where the picture begins anew.</summary>
    private void FindCuts(Vector2[] outline)
    {
        _cuts.Clear();
        foreach (var corner in outline)
            _cuts.Add(corner.X);
        float first = outline.Min(corner => corner.X), last = outline.Max(corner => corner.X);
        for (var x = MathF.Ceiling(first / piece.Size.X) * piece.Size.X; x < last; x += piece.Size.X)
            _cuts.Add(x);
        _cuts.Sort();
    }

    private void FindCrossings(Vector2[] outline, float left, float right)
    {
        _crossings.Clear();
        var middle = (left + right) / 2;
        for (var i = 0; i < outline.Length; i++)
        {
            Vector2 a = outline[i], b = outline[(i + 1) % outline.Length];
            if ((a.X < middle) == (b.X < middle))
                continue;
            var slope = (b.Y - a.Y) / (b.X - a.X);
            _crossings.Add((a.Y + (left - a.X) * slope, a.Y + (right - a.X) * slope));
        }
        _crossings.Sort((p, q) => (p.Left + p.Right).CompareTo(q.Left + q.Right));
    }

    private void AddColumn(TerrainMesh mesh, float left, float right, (float Left, float Right) low, (float Left, float Right) high)
    {
        float top = MathF.Max(high.Left, high.Right), from = MathF.Min(low.Left, low.Right);
        while (from < top)
        {
            var row = FirstRow + MathF.Floor((from - FirstRow) / piece.Size.Y + 0.0001f) * piece.Size.Y;
            var to = row + piece.Size.Y;
            if (from < 0)
                to = MathF.Min(to, 0);
            else if (from < DarkFrom)
                to = MathF.Min(to, DarkFrom);

            _shape.Clear();
            _shape.Add(new Vector2(left, low.Left));
            _shape.Add(new Vector2(left, high.Left));
            _shape.Add(new Vector2(right, high.Right));
            _shape.Add(new Vector2(right, low.Right));
            Clip(from, above: true);
            Clip(to, above: false);
            if (_shape.Count > 2)
                AddShape(mesh, row + piece.Size.Y);
            from = to;
        }
    }

    /// <summary>Keeps what lies above (or below) a height.</summary>
    private void Clip(float height, bool above)
    {
        _clipped.Clear();
        for (var i = 0; i < _shape.Count; i++)
        {
            Vector2 a = _shape[i], b = _shape[(i + 1) % _shape.Count];
            bool keepA = above ? a.Y >= height : a.Y <= height, keepB = above ? b.Y >= height : b.Y <= height;
            if (keepA)
                _clipped.Add(a);
            if (keepA != keepB)
                _clipped.Add(Vector2.Lerp(a, b, (height - a.Y) / (b.Y - a.Y)));
        }
        _shape.Clear();
        _shape.AddRange(_clipped);
    }

    private void AddShape(TerrainMesh mesh, float rowTop)
    {
        var middle = _shape.Average(corner => corner.X);
        var column = MathF.Floor(middle / piece.Size.X) * piece.Size.X;
        Span<DrawVertex> corners = stackalloc DrawVertex[_shape.Count];
        for (var i = 0; i < corners.Length; i++)
        {
            var place = _shape[i];
            var colour = Color.Lerp(Color.White, depth, Math.Clamp(1 - place.Y / DarkFrom, 0, 1));
            corners[i] = new DrawVertex(place, _map[place.X - column, rowTop - place.Y], colour);
        }
        mesh.Add(corners);
    }
}
