namespace Duskfable.Content;

/// <summary>A sign on the screen that stays over somebody in the world.</summary>
internal sealed class OverHead : Component
{
    /// <summary>From the edge of the screen, where it waits while he is out of sight.</summary>
    private const float Edge = 70;

    public Transform owner = null!;
    public Vector2 above = new(0, 0.5f);
    public bool staysInSight;

    protected override void Enabled() => Follow();
    protected override void LateFrame() => Follow();

    private void Follow()
    {
        var place = Entity.Rect();
        place.AnchorMin = place.AnchorMax = Vector2.Zero;
        var spot = Canvas.Over(owner, above);
        if (staysInSight)
            spot.X = Math.Clamp(spot.X, Edge, Canvas.ScreenSize.X - Edge);
        place.AnchoredPosition = spot;
    }
}
