using System.Runtime.InteropServices;

namespace Duskfable.Engine.Drawing;

/// <summary>A line through points of the world: plain, waving, a beam between two places, or the trail of its entity.</summary>
public class LineRenderer : Renderer
{
    /// <summary>Length of one swing of a wave, and of the pieces that bent lines are made of.</summary>
    private const float WaveLength = 2.4f, WavePiece = 0.15f, BeamPiece = 0.45f;
    /// <summary>How often a beam takes another way, and how far it leaves the straight one, as a share of its length.</summary>
    private const float BeamsASecond = 24, BeamSpread = 0.09f;
    private const int MostPieces = 400;

    /// <summary>The line that is being drawn; shared, since one is drawn after the other.</summary>
    private static readonly List<Vector2> Path = [];

    private readonly List<(Vector2 Place, float Time)> _trail = [];

    public LineMode Mode { get; set; }
    public List<Vector3> Points { get; } = [];
    /// <summary>Set, the line runs from one to the other instead of through <see cref="Points"/>, and stays with them.</summary>
    public Transform? From { get; set; }
    public Transform? To { get; set; }
    public float Width { get; set; } = 0.1f;
    /// <summary>Below 0 the line ends as wide as it begins; a trail then ends in a point.</summary>
    public float EndWidth { get; set; } = -1;
    /// <summary>Multiplies <see cref="Renderer.Colour"/> toward the end of the line.</summary>
    public Color EndColour { get; set; } = Color.White;
    /// <summary>How far a wave swings to each side, in world units.</summary>
    public float Amplitude { get; set; }
    /// <summary>How fast a wave walks along the line.</summary>
    public float WaveSpeed { get; set; }
    /// <summary>How long a piece of a trail stays, in seconds.</summary>
    public float TrailSeconds { get; set; } = 0.3f;

    /// <summary>Forgets the trail so far, so that an entity placed elsewhere leaves no streak.</summary>
    public void Clear() => _trail.Clear();

    public override Bounds Bounds
    {
        get
        {
            TakePath();
            Vector2 min = Path[0], max = Path[0];
            foreach (var place in Path)
            {
                min = Vector2.Min(min, place);
                max = Vector2.Max(max, place);
            }
            var edge = new Vector2(Width / 2 + MathF.Abs(Amplitude));
            return new(min - edge, max + edge);
        }
    }

    protected internal override void Enabled()
    {
        Clear();
        base.Enabled();
    }

    internal override void Draw(DrawList list)
    {
        if (Mode == LineMode.Trail)
            Follow();
        TakePath();
        if (Path.Count < 2 || Colour.A == 0)
            return;
        if (Mode == LineMode.Wave)
            Wave();

        var ink = Ink.Of(Colour, Material);
        var end = Ink.Multiply(ink.Colour, Ink.Premultiply(EndColour));
        var endWidth = EndWidth >= 0 ? EndWidth : Mode == LineMode.Trail ? 0 : Width;
        if (Mode == LineMode.Beam)
        {
            Jump();
            // Light around a bright core.
            var light = ink.Colour * 0.6f;
            light.A = 0;
            Stroke.Draw(list, CollectionsMarshal.AsSpan(Path), Width * 8, endWidth * 8, light, light, soft: true);
        }
        Stroke.Draw(list, CollectionsMarshal.AsSpan(Path), Width, endWidth, ink.Colour, end);
    }

    // ---- the way of the line ----

    private void TakePath()
    {
        Path.Clear();
        if (Mode == LineMode.Trail)
        {
            for (var i = _trail.Count - 1; i >= 0; i--)
                Path.Add(_trail[i].Place);
        }
        else if (From.Alive() is { } from && To.Alive() is { } to)
        {
            Path.Add(from.Flat.Translation);
            Path.Add(to.Flat.Translation);
        }
        else
        {
            foreach (var point in Points)
                Path.Add(point.Flat());
        }
        if (Path.Count == 0)
            Path.Add(Transform.Position.Flat());
    }

    /// <summary>Adds where the entity is now and drops what is too old.</summary>
    private void Follow()
    {
        var now = Time.Now;
        var old = 0;
        while (old < _trail.Count && _trail[old].Time < now - TrailSeconds)
            old++;
        _trail.RemoveRange(0, old);

        Vector2 place = Transform.Flat.Translation;
        if (_trail.Count == 0 || _trail[^1].Place != place)
            _trail.Add((place, now));
    }

    private void Wave()
    {
        var (start, end) = (Path[0], Path[^1]);
        var way = end - start;
        var length = way.Length();
        if (length == 0)
            return;
        var across = new Vector2(-way.Y, way.X) / length;
        var pieces = PiecesOf(length, WavePiece);
        Path.Clear();
        for (var i = 0; i <= pieces; i++)
        {
            float part = (float)i / pieces, held = MathF.Min(1, 4 * part * (1 - part) * 1.5f);
            var swing = MathF.Sin(part * length / WaveLength * MathF.Tau - Time.Now * WaveSpeed) * Amplitude * held;
            Path.Add(start + way * part + across * swing);
        }
    }

    private void Jump()
    {
        var (start, end) = (Path[0], Path[^1]);
        var way = end - start;
        var length = way.Length();
        if (length == 0)
            return;
        var across = new Vector2(-way.Y, way.X) * BeamSpread;
        var pieces = PiecesOf(length, BeamPiece);
        var turn = MathF.Floor(Time.Now * BeamsASecond) * 7.3f + Sequence % 100;
        Path.Clear();
        for (var i = 0; i <= pieces; i++)
        {
            float part = (float)i / pieces, held = MathF.Min(1, 6 * part * (1 - part));
            Path.Add(start + way * part + across * ((Rng.Noise(i * 0.9f, turn) * 2 - 1) * held));
        }
    }

    private static int PiecesOf(float length, float piece) => Math.Clamp((int)MathF.Ceiling(length / piece), 2, MostPieces);
}
