using Duskfable.Engine.Drawing;

namespace Duskfable.Engine.Maps;

/// <summary>
/// Sheets of scenery as high as the view that go by slower than the ground, or faster in front of it. They stay at the view's
/// lower edge and repeat sideways. Only the parts with something on them are drawn: most of a sheet is clear.
/// </summary>
public sealed class SceneryRenderer : Renderer
{
    private SceneryLayer[] _layers = [];
    private Sprite?[] _pieces = [];
    private Bounds _seen;

    public string Art { get; init; } = "";
    public SceneryLayer[] Layers
    {
        get => _layers;
        init
        {
            _layers = value;
            _pieces = [.. value.Select(layer => Pictures.Find($"{Art}/{layer.Piece}"))];
        }
    }

    /// <summary>It is wherever the camera looks.</summary>
    public override Bounds Bounds => _seen;

    internal override void Draw(DrawList list)
    {
        _seen = list.View;
        for (int i = 0; i < _layers.Length; i++)
        {
            if (_pieces[i] is { Page: not null } piece) Draw(list, piece, _layers[i].Scroll);
        }
    }

    private void Draw(DrawList list, Sprite piece, float scroll)
    {
        var view = list.View;
        float width = piece.Size.X * view.Size.Y / piece.Size.Y;
        float gone = view.Min.X * scroll % width;
        if (gone < 0) gone += width;
        for (float left = view.Min.X - gone; left < view.Max.X; left += width)
            Draw(list, piece, new Vector2(left, view.Max.Y), width / piece.Source.Width);
    }

    private void Draw(DrawList list, Sprite piece, Vector2 corner, float pixel)
    {
        var page = piece.Page!;
        foreach (var part in piece.Filled)
        {
            float left = corner.X + part.X * pixel, right = corner.X + part.Right * pixel;
            if (right <= list.View.Min.X || left >= list.View.Max.X) continue;

            float top = corner.Y - part.Y * pixel, bottom = corner.Y - part.Bottom * pixel;
            float u0 = (float)(piece.Source.X + part.X) / page.Width, u1 = (float)(piece.Source.X + part.Right) / page.Width;
            float v0 = (float)(piece.Source.Y + part.Y) / page.Height, v1 = (float)(piece.Source.Y + part.Bottom) / page.Height;
            var quad = list.Quad(page);
            quad[0] = new DrawVertex(new Vector2(left, top), new Vector2(u0, v0), Colour);
            quad[1] = new DrawVertex(new Vector2(right, top), new Vector2(u1, v0), Colour);
            quad[2] = new DrawVertex(new Vector2(left, bottom), new Vector2(u0, v1), Colour);
            quad[3] = new DrawVertex(new Vector2(right, bottom), new Vector2(u1, v1), Colour);
        }
    }
}
