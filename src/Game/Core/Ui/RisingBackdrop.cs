namespace Duskfable.Game;

/// <summary>A painted land that is lifted away, as in a theatre, when another one takes its place.</summary>
public class RisingBackdrop : Component
{
    private const float LiftSeconds = 0.5f;

    /// <summary>What is shown, and the old one before it on its way up.</summary>
    public Image land, lifted;

    private Glide _lift;

    /// <summary>Shows a land at once.</summary>
    public void Show(Sprite picture)
    {
        land.Sprite = picture;
        lifted.Entity.Active = false;
        _lift.Jump(0);
    }

    public void Change(Sprite picture)
    {
        lifted.Sprite = land.Sprite;
        lifted.Colour = land.Colour;
        land.Sprite = picture;
        lifted.Entity.Active = true;
        _lift.Jump(0);
        _lift.To(Canvas.ScreenSize.Y, LiftSeconds, Ease.InCubic);
        lifted.Rect.AnchoredPosition = Vector2.Zero;
    }

    protected override void Frame()
    {
        if (!_lift.Advance())
            return;
        lifted.Rect.AnchoredPosition = new Vector2(0, _lift.Value);
        lifted.Entity.Active = _lift.Moves;
    }
}
