namespace Duskfable.Engine.Maps;

/// <summary>
/// Parallax: sheets of scenery as high as the view go by slower than the ground, or faster in front of it. They stay at the view's
/// lower edge and repeat sideways. Only what can be seen of them is drawn. On the way through the stage the hour changes: what stands
/// still, the sky, rises or takes its moon to the other side, and the light turns. A sheet that has a later one, "sky" and "sky-late",
/// gives way to it.
/// </summary>
public sealed class SceneryRenderer : Renderer
{
    /// <summary>The sky is so much larger than the view, and rises by the difference.</summary>
    private const float SkySize = 1.18f;
    /// <summary>So much of the view's width the moon goes on the way through the stage.</summary>
    private const float MoonWay = 0.3f;
    /// <summary>One that stands further right in its sky goes to the left: the lives of the hero hang there, so those in the middle don't.</summary>
    private const float MoonsTurn = 0.57f;

    private SceneryLayer[] _layers = [];
    private Sprite?[] _pieces = [], _laterPieces = [];
    /// <summary>What hides each layer from below.</summary>
    private Skyline[] _skylines = [];
    private Terrain? _ground;
    /// <summary>The road, in all its pieces.</summary>
    private Terrain[] _road = [];
    private Clearing[] _clearings = [];
    /// <summary>How much of each layer is left at the clearings, 0 to 1.</summary>
    private float[] _left = [];
    private Bounds _seen;
    /// <summary>How much of the stage lies behind the player, 0 to 1.</summary>
    private float _late;
    private Color _light;
    /// <summary>How far the lower half of the sheets has sunk out of the way, in units.</summary>
    private float _sunk;

    /// <summary>The whole stage; without one the hour stays.</summary>
    public Bounds Stage { get; init; }
    /// <summary>The light at the end of the stage.</summary>
    public Color Late { get; init; } = Color.White;
    /// <summary>They don't repeat: whoever looks at the place where this stands sees their middle.</summary>
    public bool IsLandmark { get; init; }
    /// <summary>They hang before the road: what grows from below sinks away where it would hide a floor or an abyss.</summary>
    public bool KeepsRoadClear { get; init; }

    public string Art { get; init; } = "";
    public SceneryLayer[] Layers
    {
        get => _layers;
        init
        {
            _layers = value;
            _pieces = [.. value.Select(layer => layer.Find(Art))];
            _laterPieces = [.. value.Select(layer => (layer with { Piece = layer.Piece + "-late" }).Find(Art))];
            _skylines = [.. value.Select(_ => new Skyline())];
            _left = new float[value.Length];
        }
    }

    /// <summary>It is wherever the camera looks.</summary>
    public override Bounds Bounds => _seen;

    protected internal override void Started()
    {
        _ground = Scene.First<Terrain>();
        _road = KeepsRoadClear ? Scene.All<Terrain>(withInactive: true) : [];
        _clearings = KeepsRoadClear ? [] : Scene.All<Clearing>();
    }

    internal override void Draw(DrawList list)
    {
        _seen = list.View;
        _late = Maps.Stage.HourAt(Stage, _seen.Centre.X);
        _sunk = KeepsRoadClear ? MathF.Max(0, _seen.Min.Y + HeightOfGrowth() - LowestFloor()) : 0;
        FadeAtClearings();
        FindSkylines();
        for (var i = 0; i < _layers.Length; i++)
        {
            var later = _laterPieces[i];
            if (later is null)
                Draw(list, i, _pieces[i], Color.Lerp(Colour, Late, _late));
            else if (_late < 1)
                Draw(list, i, _pieces[i], Colour);
            Draw(list, i, later, Colour * _late);
        }
    }

    private void Draw(DrawList list, int layer, Sprite? piece, Color light)
    {
        _light = light * _left[layer];
        if (_light.A == 0 || piece is not { Page: not null })
            return;
        if (_layers[layer].Scroll == 0)
            DrawSky(list, piece, _skylines[layer]);
        else
            Draw(list, piece, _layers[layer].Scroll, _skylines[layer]);
    }

    private void FadeAtClearings()
    {
        Array.Fill(_left, 1);
        foreach (var clearing in _clearings)
        {
            var left = clearing.LeftAt(_seen.Centre.X);
            for (var i = 0; i < _layers.Length; i++)
                if (_layers[i].Scroll > clearing.slowest)
                    _left[i] = MathF.Min(_left[i], left);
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
                if (_left[near] < 1 || _pieces[near] is not { Page: not null, Sheet: { } sheet } piece)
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

    private float LowestFloor()
    {
        var lowest = _seen.Max.Y;
        foreach (var piece in _road)
        {
            if (piece.Alive() is { Entity.ActiveInScene: true })
                lowest = MathF.Min(lowest, piece.LowestFloor(_seen));
        }
        return lowest;
    }

    /// <summary>Of what grows from the lower edge, in units.</summary>
    private float HeightOfGrowth()
    {
        float highest = 0;
        foreach (var piece in _pieces)
        {
            if (piece is not { Page: not null, Sheet: { } sheet })
                continue;
            foreach (var part in sheet.Filled)
            {
                if (part.Y > piece.Source.Height / 2)
                    highest = MathF.Max(highest, 1 - (float)part.Y / piece.Source.Height);
            }
        }
        return highest * _seen.Size.Y;
    }

    /// <summary>Beside itself the sky is mirrored, so it goes on without a seam.</summary>
    private void DrawSky(DrawList list, Sprite piece, Skyline skyline)
    {
        var width = WidthOf(piece) * SkySize;
        var (aside, up) = piece.Moon is { } moon ? (WayOfMoon(moon, width), 0f) : (0f, _seen.Size.Y * (SkySize - 1));
        var first = _seen.Centre.X - width / 2 + aside * _late;
        for (var i = (int)MathF.Floor((_seen.Min.X - first) / width); first + i * width < _seen.Max.X; i++)
            Draw(list, piece, new Vector2(first + i * width, _seen.Max.Y + up * _late), width / piece.Source.Width, skyline, isMirrored: i % 2 != 0);
    }

    /// <summary>Towards the other side, and no further than it stands from the sky's edge: its mirror image would come into the view.</summary>
    private float WayOfMoon(float moon, float width) =>
        moon < MoonsTurn ? MathF.Min(MoonWay * _seen.Size.X, moon * width) : -MathF.Min(MoonWay * _seen.Size.X, (1 - moon) * width);

    private void Draw(DrawList list, Sprite piece, float scroll, Skyline skyline)
    {
        var width = WidthOf(piece);
        if (IsLandmark)
        {
            var middle = _seen.Centre.X + (Transform.Position.X - _seen.Centre.X) * scroll;
            Draw(list, piece, new Vector2(middle - width / 2, _seen.Max.Y), width / piece.Source.Width, skyline);
            return;
        }
        for (var left = _seen.Min.X - Gone(piece, scroll); left < _seen.Max.X; left += width)
            Draw(list, piece, new Vector2(left, _seen.Max.Y), width / piece.Source.Width, skyline);
    }

    private void Draw(DrawList list, Sprite piece, Vector2 corner, float pixel, Skyline skyline, bool isMirrored = false)
    {
        var page = piece.Page!;
        var middle = piece.Source.Height / 2;
        foreach (var part in piece.Sheet!.Filled)
        {
            // Where one strip ends the next one begins, to the last digit: else the dark behind them would be seen.
            var (from, to) = isMirrored ? (piece.Source.Width - part.Right, piece.Source.Width - part.X) : (part.X, part.Right);
            float left = corner.X + from * pixel, right = corner.X + to * pixel;
            if (right <= _seen.Min.X || left >= _seen.Max.X)
                continue;

            var sunk = part.Y > middle ? _sunk : 0;
            float top = corner.Y - part.Y * pixel - sunk, bottom = MathF.Max(corner.Y - part.Bottom * pixel - sunk, skyline.Between(left, right));
            if (bottom >= top)
                continue;

            float u0 = (float)(piece.Source.X + part.X) / page.Width, u1 = (float)(piece.Source.X + part.Right) / page.Width;
            float v0 = (float)(piece.Source.Y + part.Y) / page.Height, v1 = (piece.Source.Y + (corner.Y - sunk - bottom) / pixel) / page.Height;
            if (isMirrored)
                (u0, u1) = (u1, u0);
            var quad = list.Quad(page);
            quad[0] = new DrawVertex(new Vector2(left, top), new Vector2(u0, v0), _light);
            quad[1] = new DrawVertex(new Vector2(right, top), new Vector2(u1, v0), _light);
            quad[2] = new DrawVertex(new Vector2(left, bottom), new Vector2(u0, v1), _light);
            quad[3] = new DrawVertex(new Vector2(right, bottom), new Vector2(u1, v1), _light);
        }
    }
}
