namespace Duskfable.Game;

/// <summary>A mark that walks to where it is sent.</summary>
public class Wanderer : Component
{
    private const float WalkSeconds = 0.28f;

    private Glide _x, _y;

    private RectTransform Rect => (RectTransform)Transform;

    public void WalkTo(Vector2 place)
    {
        if (!Entity.ActiveInScene)
        {
            Rect.AnchoredPosition = place;
            return;
        }
        _x.Jump(Rect.AnchoredPosition.X);
        _y.Jump(Rect.AnchoredPosition.Y);
        _x.To(place.X, WalkSeconds);
        _y.To(place.Y, WalkSeconds);
    }

    protected override void Disabled() => Rect.AnchoredPosition = _x.Moves ? new Vector2(_x.Target, _y.Target) : Rect.AnchoredPosition;

    protected override void Frame()
    {
        if (_x.Advance() | _y.Advance())
            Rect.AnchoredPosition = new Vector2(_x.Value, _y.Value);
    }
}
