namespace Duskfable.Content;

/// <summary>Keeps the pieces of the theatre's panel in motion.</summary>
public sealed class TheatreShow : Component
{
    private const float Beat = 1.2f;

    public PaperBar health = null!;
    public RollingNumber gold = null!;
    public RoundControl dash = null!;
    public Slider volume = null!;

    private int _beat;

    protected override void Started() => CallEvery(nameof(Move), Beat, Beat);

    protected override void Frame() => dash.Rest = MathF.Max(0, 1 - Time.RealNow % 4 / 3);

    public void Again() => gold.Value += 1000;

    private void Move()
    {
        _beat++;
        health.Value = 1 - _beat % 5 * 0.2f;
        gold.Value += 37;
        volume.Value = 0.5f + 0.4f * MathF.Sin(_beat);
    }
}
