namespace Duskfable.Game;

/// <summary>Is under way in its window when that opens, leaves it on the right, and after a while comes by again.</summary>
public class Stroll : Component
{
    private const float Speed = 92;
    private const float Pause = 500;

    /// <summary>The width of the window.</summary>
    public float way;

    private float _opened;

    protected override void Enabled() => _opened = Time.RealNow;

    protected override void Frame()
    {
        var rect = (RectTransform)Transform;
        var begin = way * 0.36f + rect.Size.X;
        rect.AnchoredPosition = new Vector2((begin + (Time.RealNow - _opened) * Speed) % (way + rect.Size.X + Pause) - rect.Size.X, rect.AnchoredPosition.Y);
    }
}
