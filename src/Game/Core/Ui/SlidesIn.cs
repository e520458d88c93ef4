namespace Duskfable.Game;

/// <summary>A sheet that comes in from the right whenever it is shown, in real time.</summary>
public class SlidesIn : Component
{
    private const float Seconds = 0.18f;
    private const float Way = 220;

    private Glide _way;
    private Vector2 _place;

    private RectTransform Rect => (RectTransform)Transform;

    protected override void Created() => _place = Rect.AnchoredPosition;

    protected override void Enabled()
    {
        _way.Jump(Way);
        _way.To(0, Seconds);
        Move();
    }

    protected override void Frame()
    {
        if (_way.Advance())
            Move();
    }

    private void Move() => Rect.AnchoredPosition = _place + new Vector2(_way.Value, 0);
}
