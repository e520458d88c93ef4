namespace Duskfable.Game.Older;

/// <summary>Something long that slides sideways to its place.</summary>
public class SlidingContent : Component
{
    private const float Seconds = 1;

    private Glide _slide;

    private RectTransform Rect => (RectTransform)Transform;

    public void SlideTo(float x) => Slide(Rect.AnchoredPosition.X, x);

    public void Slide(float from, float to)
    {
        _slide.Jump(from);
        _slide.To(to, Seconds, Ease.Out);
    }

    protected override void Frame()
    {
        if (_slide.Advance())
            Rect.AnchoredPosition = new Vector2(_slide.Value, Rect.AnchoredPosition.Y);
    }
}
