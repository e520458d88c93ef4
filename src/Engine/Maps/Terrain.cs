using System.Numerics;
using Duskfable.Engine.Drawing;
using Microsoft.Xna.Framework.Graphics;

namespace Duskfable.Engine.Maps;

/// <summary>The ground of a whole stage as it looks: soil, the strip of moss on its floors, and the corners where it ends.</summary>
public sealed class Terrain : Renderer
{
    /// <summary>A floor between two walls that is shorter than this is a pit: it stays bare.</summary>
    private const float WidestPit = 6.5f;

    private readonly List<List<GroundEdge>> _pieces = [];
    private readonly List<(Sprite Piece, Matrix3x2 Pose)> _details = [];
    private TerrainMesh _body = new(), _top = new();
    private Sprite? _bodyPiece, _topPiece;
    private (Texture2D? Body, Texture2D? Top) _pages;

    public StageTheme? Theme { get; set; }
    public Bounds Area { get; set; }
    public override Bounds Bounds => Area;

    /// <summary>Adds a piece of ground by the edges of its outline, clockwise.</summary>
    public void Add(List<GroundEdge> edges) => _pieces.Add(edges);

    protected internal override void Started()
    {
        _bodyPiece = Theme?.Piece("ground-body");
        _topPiece = Theme?.Piece("ground-top");
    }

    internal override void Draw(DrawList list)
    {
        if (_pages != (_bodyPiece?.Page, _topPiece?.Page)) Build();
        if (_bodyPiece is not null) _body.Draw(list, _bodyPiece);
        if (_topPiece is not null) _top.Draw(list, _topPiece);
        foreach (var (piece, pose) in _details)
        {
            float x = pose.M31;
            if (x > list.View.Min.X - piece.Size.X && x < list.View.Max.X + piece.Size.X) list.Sprite(piece, pose, Color.White);
        }
    }

    /// <summary>Once the pieces are painted, and again when a window of another size has brought them to other pages.</summary>
    private void Build()
    {
        if (_bodyPiece is null || _topPiece is null) return;
        _pages = (_bodyPiece.Page, _topPiece.Page);
        (_body, _top) = (new(), new());
        _details.Clear();

        var body = new GroundBody(_bodyPiece, Theme!.Depth);
        var top = new GroundTop(_topPiece);
        foreach (var edges in _pieces)
        {
            var outline = GroundOutline.Whole(edges);
            body.Add(_body, outline);
            for (int i = 0; i < edges.Count; i++)
            {
                if (edges[i].Face != Face.Floor) continue;
                Dress(top, outline, edges[(i + edges.Count - 1) % edges.Count].Points, edges[i].Points, edges[(i + 1) % edges.Count].Points);
            }
        }
    }

    private void Dress(GroundTop top, Vector2[] outline, Vector2[] before, Vector2[] floor, Vector2[] after)
    {
        Vector2 left = floor[0], right = floor[^1];
        bool wallAtLeft = before[^2].Y > left.Y, wallAtRight = after[1].Y > right.Y;
        if (wallAtLeft && wallAtRight && floor.Length == 2 && right.X - left.X < WidestPit && Theme!.Piece("pit-floor") is { } pit)
        {
            _details.Add((pit, Matrix3x2.CreateScale((right.X - left.X) / pit.Size.X, 1) * Matrix3x2.CreateTranslation(left.X, left.Y)));
            return;
        }

        top.Add(_top, floor, wallAtLeft, wallAtRight, place => Thickness(outline, place));
        if (!wallAtLeft && left.X > Area.Min.X + 0.1f) AddCorner("ground-corner-left", left, floor[1] - left);
        if (!wallAtRight && right.X < Area.Max.X - 0.1f) AddCorner("ground-corner-right", right, right - floor[^2]);
    }

    private void AddCorner(string name, Vector2 corner, Vector2 along)
    {
        if (Theme!.Piece(name) is not { } piece) return;
        _details.Add((piece, Matrix3x2.CreateRotation(MathF.Atan2(along.Y, along.X)) * Matrix3x2.CreateTranslation(corner.X, corner.Y)));
    }

    /// <summary>How far the ground reaches straight down from a place on its floor.</summary>
    private static float Thickness(Vector2[] outline, Vector2 place)
    {
        float nearest = float.PositiveInfinity;
        for (int i = 0; i < outline.Length; i++)
        {
            Vector2 a = outline[i], b = outline[(i + 1) % outline.Length];
            if ((a.X < place.X) == (b.X < place.X)) continue;
            float down = place.Y - (a.Y + (place.X - a.X) * (b.Y - a.Y) / (b.X - a.X));
            if (down > 0.02f) nearest = MathF.Min(nearest, down);
        }
        return nearest;
    }
}
