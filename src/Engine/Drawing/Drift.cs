using System.Numerics;

namespace Duskfable.Engine.Drawing;

/// <summary>
/// Petals, leaves, snow or ash in the air of the whole view. It is the same handful of pieces that come round again: near ones are
/// larger and pass faster. Their places follow from the time alone, so that they cost next to nothing.
/// </summary>
public class Drift : Renderer
{
    /// <summary>How far outside the view a piece turns up again, in units.</summary>
    private const float Margin = 1;

    private readonly Piece[] _pieces = [];
    private Sprite?[] _sprites = [];
    private IRoom[] _rooms = [];
    private Bounds _seen;

    public string[] Shapes { get; init; } = [];
    public Color[] Tints { get; init; } = [Color.White];
    public int Count { get => _pieces.Length; init => _pieces = Scatter(value); }
    /// <summary>Height of a piece in units: from the far ones to the near ones.</summary>
    public Range Size { get; init; } = (0.12f, 0.3f);
    /// <summary>How fast they go by beside the ground, from the far ones to the near ones.</summary>
    public Range Scroll { get; init; } = (0.5f, 1.15f);
    /// <summary>Units a second of a piece in the middle.</summary>
    public Vector2 Wind { get; init; } = new(-1.6f, -0.5f);
    /// <summary>Units from side to side and up and down.</summary>
    public float Sway { get; init; } = 0.4f;
    /// <summary>Turns a second about the long side.</summary>
    public float Tumble { get; init; } = 0.35f;
    /// <summary>How far a piece leans to either side as it sways, in radians; 0 for rain, which keeps its way.</summary>
    public float Rock { get; init; } = 0.5f;

    /// <summary>The share of the pieces that is in the air where the view is; without it all are.</summary>
    public Func<float, float>? ShareAt { get; set; }

    public override Bounds Bounds => _seen;

    protected internal override void Enabled()
    {
        base.Enabled();
        _sprites = [.. Shapes.Select(Pictures.Find)];
    }

    protected internal override void Started() => _rooms = Scene.All<IRoom>();

    internal override void Draw(DrawList list)
    {
        _seen = list.View;
        if (_sprites.Length == 0)
            return;
        var count = ShareAt is null ? _pieces.Length : (int)(_pieces.Length * ShareAt(_seen.Centre.X));
        float width = list.View.Size.X + 2 * Margin, height = list.View.Size.Y + 2 * Margin, time = Time.Now;
        for (var i = 0; i < count; i++)
        {
            ref var piece = ref _pieces[i];
            if (_sprites[i % _sprites.Length] is not { } sprite)
                continue;

            float scroll = Scroll.At(piece.Near), turn = piece.Phase + time * MathF.Tau * 0.13f;
            var x = piece.X * width + Wind.X * (0.6f + 0.8f * piece.Near) * time + MathF.Sin(turn) * Sway - list.View.Min.X * scroll;
            var y = piece.Y * height + Wind.Y * (0.6f + 0.8f * piece.Near) * time + MathF.Cos(turn * 1.7f) * Sway * 0.5f - list.View.Min.Y * scroll;
            var place = new Vector2(list.View.Min.X - Margin + Wrap(x, width), list.View.Min.Y - Margin + Wrap(y, height));

            if (IsUnderRoof(place))
                continue;

            float scale = Size.At(piece.Near) / sprite.Size.Y, face = Tumble == 0 ? 1 : MathF.Cos(piece.Phase + time * Tumble * MathF.Tau);
            var (sin, cos) = MathF.SinCos(Rock * MathF.Sin(turn * 1.3f));
            var pose = new Matrix3x2(cos * scale, sin * scale, -sin * scale * face, cos * scale * face, place.X, place.Y);
            list.Sprite(sprite, pose, Tints[i % Tints.Length]);
        }
    }

    private bool IsUnderRoof(Vector2 place)
    {
        foreach (var room in _rooms)
        {
            var roof = room.Covered;
            if (place.X > roof.Min.X && place.X < roof.Max.X && place.Y < roof.Max.Y)
                return true;
        }
        return false;
    }

    private static float Wrap(float value, float length) => value - MathF.Floor(value / length) * length;

    /// <summary>
    /// Spread evenly without a pattern that the eye could find. Nearness grows with the square: were it as regular as the places,
    /// what passes at its own speed would fall into rows now and then.
    /// </summary>
    private static Piece[] Scatter(int count)
    {
        var pieces = new Piece[count];
        for (var i = 0; i < count; i++)
        {
            pieces[i] = new Piece(Wrap(i * 0.7548777f, 1), Wrap(i * 0.5698403f, 1), Wrap(i * i * 0.6180340f, 1), i * 2.39996f);
        }
        return pieces;
    }

    private readonly record struct Piece(float X, float Y, float Near, float Phase);
}
