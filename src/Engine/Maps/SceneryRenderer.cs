namespace Duskfable.Engine.Maps;

/// <summary>
/// Sheets of scenery as high as the view that go by slower than the ground, or faster in front of it. They stay at the view's
/// lower edge and repeat sideways. Only what can be seen of them is drawn.
/// </summary>
public sealed class SceneryRenderer : Renderer
{
    private SceneryLayer[] _layers = [];
    private Sprite?[] _pieces = [];
    /// <summary>What hides each layer from below.</summary>
    private Skyline[] _skylines = [];
    private Terrain? _ground;
    private Bounds _seen;

    public string Art { get; init; } = "";
    public SceneryLayer[] Layers
    {
        get => _layers;
        init
        {
            _layers = value;
            _pieces = [.. value.Select(layer => Pictures.Find(layer.Piece.Contains('/') ? layer.Piece : $"{Art}/{layer.Piece}"))];
            _skylines = [.. value.Select(_ => new Skyline())];
        }
    }

    /// <summary>It is wherever the camera looks.</summary>
    public override Bounds Bounds => _seen;

    protected internal override void Started() => _ground = Scene.First<Terrain>();

    internal override void Draw(DrawList list)
    {
        _seen = list.View;
        FindSkylines();
        for (var i = 0; i < _layers.Length; i++)
        {
            if (_pieces[i] is { Page: not null } piece)
                Draw(list, piece, _layers[i].Scroll, _skylines[i]);
        }
    }

    /// <summary>From the nearest layer to the farthest: each is hidden by the ground and by those before it.</summary>
    private void FindSkylines()
    {
        for (var i = 0; i < _layers.Length; i++)
        {
            var skyline = _skylines[i];
            skyline.Clear(_seen);
            if (_ground.Alive() is { Running: true } ground && ground.Order > Order)
                ground.Hide(skyline);
            for (var near = i + 1; near < _layers.Length; near++)
            {
                if (_pieces[near] is not { Page: not null, Sheet: { } sheet } piece)
                    continue;
                var pixel = _seen.Size.Y / piece.Source.Height;
                skyline.Hide(sheet, Gone(piece, _layers[near].Scroll), pixel);
            }
        }
    }

    /// <summary>How much of the piece at the view's left edge has gone by already, in units.</summary>
    private float Gone(Sprite piece, float scroll)
    {
        float width = WidthOf(piece), gone = _seen.Min.X * scroll % width;
        return gone < 0 ? gone + width : gone;
    }

    private float WidthOf(Sprite piece) => piece.Size.X * _seen.Size.Y / piece.Size.Y;

    private void Draw(DrawList list, Sprite piece, float scroll, Skyline skyline)
    {
        var width = WidthOf(piece);
        for (var left = _seen.Min.X - Gone(piece, scroll); left < _seen.Max.X; left += width)
            Draw(list, piece, new Vector2(left, _seen.Max.Y), width / piece.Source.Width, skyline);
    }

    private void Draw(DrawList list, Sprite piece, Vector2 corner, float pixel, Skyline skyline)
    {
        var page = piece.Page!;
        foreach (var part in piece.Sheet!.Filled)
        {
            float left = corner.X + part.X * pixel, right = corner.X + part.Right * pixel;
            if (right <= _seen.Min.X || left >= _seen.Max.X)
                continue;

            float top = corner.Y - part.Y * pixel, bottom = MathF.Max(corner.Y - part.Bottom * pixel, skyline.Between(left, right));
            if (bottom >= top)
                continue;

            float u0 = (float)(piece.Source.X + part.X) / page.Width, u1 = (float)(piece.Source.X + part.Right) / page.Width;
            float v0 = (float)(piece.Source.Y + part.Y) / page.Height, v1 = (piece.Source.Y + (corner.Y - bottom) / pixel) / page.Height;
            var quad = list.Quad(page);
            quad[0] = new DrawVertex(new Vector2(left, top), new Vector2(u0, v0), Colour);
            quad[1] = new DrawVertex(new Vector2(right, top), new Vector2(u1, v0), Colour);
            quad[2] = new DrawVertex(new Vector2(left, bottom), new Vector2(u0, v1), Colour);
            quad[3] = new DrawVertex(new Vector2(right, bottom), new Vector2(u1, v1), Colour);
        }
    }
}
