namespace Duskfable.Content;

/// <summary>A sign on the screen that stays over somebody in the world.</summary>
internal sealed class OverHead : Component
{
    private static readonly Vector2 Above = new(0, 0.5f);

    public Transform owner = null!;

    protected override void Enabled() => Follow();
    protected override void LateFrame() => Follow();

    private void Follow()
    {
        var place = Entity.Rect();
        place.AnchorMin = place.AnchorMax = Vector2.Zero;
        place.AnchoredPosition = Canvas.Over(owner, Above);
    }
}
