namespace Duskfable.Engine.Maps;

/// <summary>
/// Lays a strip along an edge of the ground, bent with it: moss and stones on floors, torn earth below overhangs. On a floor it thins
/// out towards a rising wall.
/// </summary>
internal sealed class GroundTop(Sprite piece)
{
    /// <summary>How deep the strip reaches at a distance from a wall that rises from the floor, both in units.</summary>
    private static readonly (float Distance, float Depth)[] BesideWall =
        [(0, 0.25f), (0.17f, 0.57f), (0.44f, 0.77f), (0.79f, 0.97f), (1.22f, 1.32f), (1.72f, 1.97f)];

    private const float ColumnWidth = 1.5f;

    private readonly PieceMap _map = new(piece);
    /// <summary>The walking line's distance from the piece's upper edge, and from its lower one.</summary>
    private readonly float _above = (1 - piece.Pivot.Y) * piece.Size.Y, _below = piece.Pivot.Y * piece.Size.Y;
    private readonly List<float> _columns = [];

    public void Add(TerrainMesh mesh, Vector2[] floor, bool wallAtLeft, bool wallAtRight, Func<Vector2, Vector2, float> thickness)
    {
        float start = floor[0].X, length = Length(floor);
        FindColumns(floor, start, length, wallAtLeft, wallAtRight);

        Span<DrawVertex> upper = stackalloc DrawVertex[4], lower = stackalloc DrawVertex[4];
        for (var i = 1; i < _columns.Count; i++)
        {
            float from = _columns[i - 1], to = _columns[i];
            if (to - from < 0.001f)
                continue;
            var repeat = MathF.Floor((start + (from + to) / 2) / piece.Size.X) * piece.Size.X - start;
            Column(from, upper, lower, 0);
            Column(to, upper, lower, 1);
            mesh.Add(upper);
            mesh.Add(lower);

            void Column(float along, Span<DrawVertex> upper, Span<DrawVertex> lower, int side)
            {
                var (place, normal) = At(floor, along);
                var inside = At(floor, Math.Clamp(along, 0.03f, length - 0.03f)).Place;
                var depth = MathF.Min(_below, thickness(inside, -normal));
                if (wallAtLeft)
                    depth = MathF.Min(depth, DepthBeside(along));
                if (wallAtRight)
                    depth = MathF.Min(depth, DepthBeside(length - along));

                var right = along - repeat;
                var line = new DrawVertex(place, _map[right, _above], Color.White);
                upper[side == 0 ? 0 : 1] = new DrawVertex(place + normal * _above, _map[right, 0], Color.White);
                upper[side == 0 ? 3 : 2] = line;
                lower[side == 0 ? 0 : 1] = line;
                lower[side == 0 ? 3 : 2] = new DrawVertex(place - normal * depth, _map[right, _above + depth], Color.White);
            }
        }
    }

    /// <summary>Distances along the floor: its corners, the picture's ends, the bend beside walls, and some between.</summary>
    private void FindColumns(Vector2[] floor, float start, float length, bool wallAtLeft, bool wallAtRight)
    {
        _columns.Clear();
        _columns.Add(0);
        _columns.Add(length);
        float along = 0;
        for (var i = 1; i < floor.Length; i++)
            _columns.Add(along += Vector2.Distance(floor[i - 1], floor[i]));
        for (var x = MathF.Ceiling(start / piece.Size.X) * piece.Size.X - start; x < length; x += piece.Size.X)
            _columns.Add(x);
        for (var x = ColumnWidth; x < length; x += ColumnWidth)
            _columns.Add(x);
        foreach (var (distance, _) in BesideWall)
        {
            if (wallAtLeft && distance < length)
                _columns.Add(distance);
            if (wallAtRight && distance < length)
                _columns.Add(length - distance);
        }
        _columns.Sort();
    }

    private static float DepthBeside(float distance)
    {
        for (var i = 1; i < BesideWall.Length; i++)
        {
            var (far, deep) = BesideWall[i];
            var (near, flat) = BesideWall[i - 1];
            if (distance < far)
                return MathHelper.Lerp(flat, deep, (distance - near) / (far - near));
        }
        return float.PositiveInfinity;
    }

    /// <summary>A place along the floor, and which way the strip stands there: at a corner halfway between both sides.</summary>
    private static (Vector2 Place, Vector2 Normal) At(Vector2[] floor, float along)
    {
        for (var i = 1; i < floor.Length; i++)
        {
            var side = floor[i] - floor[i - 1];
            var length = side.Length();
            if (along > length + 0.0005f && i + 1 < floor.Length)
            {
                along -= length;
                continue;
            }

            var normal = Normal(side);
            if (along < 0.0005f && i > 1)
                normal = Between(Normal(floor[i - 1] - floor[i - 2]), normal);
            else if (along > length - 0.0005f && i + 1 < floor.Length)
                normal = Between(normal, Normal(floor[i + 1] - floor[i]));
            return (floor[i - 1] + side * (along / length), normal);
        }
        return (floor[0], Vector2.UnitY);
    }

    private static Vector2 Normal(Vector2 side) => Vector2.Normalize(new Vector2(-side.Y, side.X));

    private static Vector2 Between(Vector2 a, Vector2 b)
    {
        var middle = Vector2.Normalize(a + b);
        return middle / Vector2.Dot(middle, a);
    }

    private static float Length(Vector2[] floor)
    {
        float length = 0;
        for (var i = 1; i < floor.Length; i++)
            length += Vector2.Distance(floor[i - 1], floor[i]);
        return length;
    }
}
