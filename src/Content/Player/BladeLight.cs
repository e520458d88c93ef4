namespace Duskfable.Content;

/// <summary>The light that a slash leaves in the air, a moment long. It turns with the hero's figure.</summary>
internal sealed class BladeLight : Component
{
    /// <summary>Nearly as long as the slash cuts.</summary>
    private const float Seconds = 0.26f;
    private const float SweepPart = 0.22f;
    /// <summary>How far back it begins, in degrees.</summary>
    private const float Sweep = 16;

    /// <summary>The strokes by the step of the combo: the middle over the hero's feet, where the bulge points, and whether the stroke runs upward.</summary>
    private static readonly (Vector2 Place, float Angle, Vector2 Size, bool Rises)[] Strokes =
    [
        (new(1, 1.3f), -62, new(3.2f, 1.9f), false),
        (new(1, 1.25f), -82, new(3.2f, 1.9f), true),
        (new(1.35f, 1.25f), -4, new(3.2f, 0.5f), false),
        (new(1.05f, 1.45f), -48, new(3.2f, 1.85f), true),
    ];

    private readonly SpriteRenderer _light = new() { Sprite = ThingKit.Sprite("slash", "effects"), Running = false };
    private int _stroke;
    private float _age = Seconds;

    public Entity figure = null!;
    public int Order { set => _light.Order = value; }

    protected override void Created() => figure.Holding(new Entity("blade light").With(_light));

    /// <summary>Called by the clips in the frame in which the blade comes down.</summary>
    public void Cut(int stroke)
    {
        _stroke = stroke;
        _age = 0;
        _light.Running = true;
        Show();
    }

    protected override void Frame()
    {
        if (!_light.Running)
            return;
        _age += Time.Delta;
        _light.Running = _age < Seconds;
        Show();
    }

    private void Show()
    {
        var (place, angle, size, rises) = Strokes[_stroke];
        var part = Math.Clamp(_age / Seconds, 0, 1);
        var swept = MathF.Min(part / SweepPart, 1);
        var rest = (1 - swept) * (size.Y < 1 ? 0 : Sweep);
        _light.Size = size * (0.9f + 0.1f * swept);
        _light.MirrorX = rises;
        _light.Colour = new Color(StageColours.Cream, 1 - part * part);
        _light.Transform.LocalPosition = place.Deep();
        _light.Transform.LocalAngles = new Vector3(0, 0, angle + (rises ? -rest : rest));
    }
}
