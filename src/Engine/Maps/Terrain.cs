using System.Numerics;
using Microsoft.Xna.Framework.Graphics;

namespace Duskfable.Engine.Maps;

/// <summary>
/// The ground of a stage, or of a piece of one, as it looks: soil, the strip of moss on its floors, and the corners where it ends.
/// </summary>
public sealed class Terrain : Renderer
{
    /// <summary>A floor between two walls that is shorter than this is a pit: it stays bare.</summary>
    private const float WidestPit = 6.5f;

    private readonly List<List<GroundEdge>> _pieces = [];
    private readonly List<(Sprite Piece, Matrix3x2 Pose)> _details = [], _finds = [], _ropes = [];
    private List<Bounds> _solid = [];
    private TerrainMesh _shade = new(), _body = new(), _top = new(), _boards = new(), _under = new(), _beams = new();
    private Sprite? _bodyPiece, _topPiece, _boardsPiece, _underPiece, _beamsPiece;
    private (Texture2D? Body, Texture2D? Top, Texture2D? Boards) _pages;
    private float[]? _floors;

    public StageTheme? Theme { get; set; }
    public Bounds Area { get; set; }
    public override Bounds Bounds => new(Area.Min + Place, Area.Max + Place);
    private Vector2 Place => Transform.Position.Flat();

    /// <summary>Adds a piece of ground by the edges of its outline, clockwise.</summary>
    public void Add(List<GroundEdge> edges) => _pieces.Add(edges);

    /// <summary>The height of the lowest floor at a place, or 0 where there is none.</summary>
    public float FloorAt(float x)
    {
        _floors ??= FindFloors();
        var column = (int)MathF.Floor(x - Area.Min.X);
        return column >= 0 && column < _floors.Length ? _floors[column] : 0;
    }

    /// <summary>The lowest floor in sight. One that comes into sight soon counts as higher, so that this never leaps.</summary>
    internal float LowestFloor(Bounds view)
    {
        const int ahead = 6;
        view = new Bounds(view.Min - Place, view.Max - Place);
        var lowest = view.Max.Y;
        for (var x = MathF.Max(Area.Min.X, view.Min.X - ahead); x < MathF.Min(Area.Max.X, view.Max.X + ahead); x++)
        {
            var aside = MathF.Max(0, MathF.Abs(x - view.Centre.X) - view.Size.X / 2);
            lowest = MathF.Min(lowest, FloorAt(x) + aside);
        }
        return lowest + Place.Y;
    }

    /// <summary>One a unit, taken in its middle.</summary>
    private float[] FindFloors()
    {
        var floors = new float[(int)MathF.Ceiling(Area.Size.X)];
        foreach (var edge in _pieces.SelectMany(edges => edges).Where(edge => edge.Face == Face.Floor))
        {
            for (var i = 1; i < edge.Points.Length; i++)
            {
                Vector2 left = edge.Points[i - 1], right = edge.Points[i];
                for (var x = MathF.Ceiling(left.X - 0.5f) + 0.5f; x < right.X; x++)
                {
                    var height = MathHelper.Lerp(left.Y, right.Y, (x - left.X) / (right.X - left.X));
                    ref var floor = ref floors[Math.Clamp((int)(x - Area.Min.X), 0, floors.Length - 1)];
                    floor = floor == 0 ? height : MathF.Min(floor, height);
                }
            }
        }
        return floors;
    }

    /// <summary>Tells what of the scenery nobody can see.</summary>
    internal void Hide(Skyline skyline)
    {
        foreach (var part in _solid)
            skyline.Hide(part);
    }

    protected internal override void Started()
    {
        _bodyPiece = Theme?.Piece("ground-body");
        _topPiece = Theme?.Piece("ground-top");
        _underPiece = Theme?.Piece("ground-under");
        if (Theme?.Rooms is { } folder)
            (_boardsPiece, _beamsPiece) = (Assets.Get<Sprite>($"{folder}/ground-top"), Assets.Get<Sprite>($"{folder}/ground-under"));
    }

    internal override void Draw(DrawList list)
    {
        if (_pages != (_bodyPiece?.Page, _topPiece?.Page, _boardsPiece?.Page))
            Build();
        var place = Place;
        Draw(list, _ropes, place);
        _shade.Draw(list, list.White, place);
        _under.Draw(list, _underPiece?.Page, place);
        _beams.Draw(list, _beamsPiece?.Page, place);
        _body.Draw(list, _pages.Body, place);
        Draw(list, _finds, place);
        _top.Draw(list, _pages.Top, place);
        _boards.Draw(list, _pages.Boards, place);
        Draw(list, _details, place);
    }

    private static void Draw(DrawList list, List<(Sprite, Matrix3x2)> pieces, Vector2 place)
    {
        foreach (var (piece, pose) in pieces)
        {
            var x = pose.M31 + place.X;
            if (x > list.View.Min.X - piece.Size.X && x < list.View.Max.X + piece.Size.X)
                list.Sprite(piece, pose * Matrix3x2.CreateTranslation(place.X, place.Y), Color.White);
        }
    }

    /// <summary>Once the pieces are painted, and again when a window of another size has brought them to other pages.</summary>
    private void Build()
    {
        if (_bodyPiece is null || _topPiece is null)
            return;
        _pages = (_bodyPiece.Page, _topPiece.Page, _boardsPiece?.Page);
        (_shade, _body, _top, _boards, _under, _beams) = (new(), new(), new(), new(), new(), new());
        _details.Clear();
        _finds.Clear();
        _ropes.Clear();

        var body = new GroundBody(_bodyPiece, Theme!.Depth);
        var top = new GroundTop(_topPiece);
        var under = _underPiece is null ? null : new GroundTop(_underPiece);
        var boards = _boardsPiece is null ? null : new GroundTop(_boardsPiece);
        var beams = _beamsPiece is null ? null : new GroundTop(_beamsPiece);
        var rooms = boards is null ? [] : Covered(Array.FindAll(Scene.All<IRoom>(), static room => room.HasFloor));
        _solid = body.Solid;
        var outlines = _pieces.ConvertAll(GroundOutline.Whole);
        foreach (var outline in outlines)
        {
            GroundShade.Add(_shade, outline);
            body.Add(_body, outline);
        }
        foreach (var (edges, outline) in _pieces.Zip(outlines))
        {
            for (var i = 0; i < edges.Count; i++)
            {
                var edge = edges[i];
                if (edge.Face == Face.Floor && !IsCovered(edge.Points))
                    Dress(top, boards, rooms, outline, edges[(i + edges.Count - 1) % edges.Count], edge.Points, edges[(i + 1) % edges.Count]);
                else if (edge.Face == Face.Ceiling)
                    Hem(IsInside(edge.Points, rooms) ? (beams, _beams) : (under, _under), edge.Points);
            }
        }
        foreach (var (find, middle) in GroundFinds.Lay(Theme.Buried, _solid, Area))
            _finds.Add((find, Matrix3x2.CreateTranslation(middle.X, middle.Y)));
        if (Theme.Rope is not { } rope)
            return;
        foreach (var tied in GroundRopes.Tie(outlines, Area, Covered(Scene.All<IGroundWall>())))
        {
            for (var y = tied.Y; y < Area.Max.Y; y += rope.Size.Y)
                _ropes.Add((rope, Matrix3x2.CreateTranslation(tied.X, y)));
            if (Theme.Ring is { } ring)
                _ropes.Add((ring, Matrix3x2.CreateTranslation(tied.X, tied.Y)));
        }
    }

    private static void Hem((GroundTop? Strip, TerrainMesh Mesh) below, Vector2[] ceiling) =>
        below.Strip?.Add(below.Mesh, ceiling, false, false, static (_, _) => float.PositiveInfinity);

    /// <summary>Below the middle of a ceiling.</summary>
    private static bool IsInside(Vector2[] ceiling, Bounds[] rooms)
    {
        const float below = 0.3f;
        var middle = (ceiling[0] + ceiling[^1]) / 2 - new Vector2(0, below);
        return Array.Exists(rooms, room => room.Contains(middle));
    }

    private Bounds[] Covered(IGroundWall[] walls) =>
        Array.ConvertAll(walls, wall => new Bounds(wall.Covered.Min - Place, wall.Covered.Max - Place));

    /// <summary>What hangs from a ceiling goes on in it: nobody stands on its upper edge.</summary>
    private bool IsCovered(Vector2[] floor)
    {
        const float inwards = 0.1f;
        Vector2 left = floor[0] + new Vector2(inwards), right = floor[^1] + new Vector2(-inwards, inwards);
        return IsSolid(left) && IsSolid((left + right) / 2) && IsSolid(right);
    }

    private bool IsSolid(Vector2 place) => _solid.Exists(part => part.Contains(place));

    private void Dress(GroundTop top, GroundTop? boards, Bounds[] rooms, Vector2[] outline, GroundEdge before, Vector2[] floor, GroundEdge after)
    {
        Vector2 left = floor[0], right = floor[^1];
        bool wallAtLeft = before.Points[^2].Y > left.Y, wallAtRight = after.Points[1].Y > right.Y;
        if (wallAtLeft && wallAtRight && floor.Length == 2 && right.X - left.X < WidestPit && Theme!.Piece("pit-floor") is { } pit)
        {
            _details.Add((pit, Matrix3x2.CreateScale((right.X - left.X) / pit.Size.X, 1) * Matrix3x2.CreateTranslation(left.X, left.Y)));
            return;
        }

        bool mossAtLeft = true, mossAtRight = true;
        foreach (var (part, isInside) in FloorParts.Cut(floor, rooms))
        {
            bool isFirst = part[0] == left, isLast = part[^1] == right;
            (isInside ? boards! : top).Add(
                isInside ? _boards : _top, part, wallAtLeft && isFirst, wallAtRight && isLast, (place, into) => Thickness(outline, place, into));
            mossAtLeft &= !isFirst || !isInside;
            mossAtRight &= !isLast || !isInside;
        }
        // Moss hangs over the edge where a wall falls away, not over the thin tip of a slab.
        if (mossAtLeft && before.Face == Face.Wall && !wallAtLeft && left.X > Area.Min.X + 0.1f)
            AddCorner("ground-corner-left", left, floor[1] - left);
        if (mossAtRight && after.Face == Face.Wall && !wallAtRight && right.X < Area.Max.X - 0.1f)
            AddCorner("ground-corner-right", right, right - floor[^2]);
    }

    private void AddCorner(string name, Vector2 corner, Vector2 along)
    {
        if (Theme!.Piece(name) is not { } piece)
            return;
        _details.Add((piece, Matrix3x2.CreateRotation(MathF.Atan2(along.Y, along.X)) * Matrix3x2.CreateTranslation(corner.X, corner.Y)));
    }

    /// <summary>How far the ground reaches from a place on its edge in a direction.</summary>
    private static float Thickness(Vector2[] outline, Vector2 place, Vector2 into)
    {
        var nearest = float.PositiveInfinity;
        for (var i = 0; i < outline.Length; i++)
        {
            Vector2 a = outline[i] - place, b = outline[(i + 1) % outline.Length] - place;
            float sideA = Cross(into, a), sideB = Cross(into, b);
            if ((sideA < 0) == (sideB < 0))
                continue;
            var distance = Vector2.Dot(into, Vector2.Lerp(a, b, sideA / (sideA - sideB)));
            if (distance > 0.02f)
                nearest = MathF.Min(nearest, distance);
        }
        return nearest;
    }

    private static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;
}
