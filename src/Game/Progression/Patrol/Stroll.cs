namespace Duskfable.Game;

/// <summary>Walks through its window from left to right, and after a while comes by again.</summary>
public class Stroll : Component
{
    private const float Speed = 92;
    private const float Pause = 500;

    /// <summary>The width of the window.</summary>
    public float way;

    protected override void Frame()
    {
        var rect = (RectTransform)Transform;
        var begin = way * 0.36f + rect.Size.X;
        rect.AnchoredPosition = new Vector2((begin + Time.RealNow * Speed) % (way + rect.Size.X + Pause) - rect.Size.X, rect.AnchoredPosition.Y);
    }
}
