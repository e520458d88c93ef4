namespace Duskfable.Game;

/// <summary>
/// A paper bubble that tells what something is. It stands above the thing, inside the screen, and goes with the next touch or step of
/// the focus. Put it on a parent that fills the screen.
/// </summary>
public class Bubble : Component
{
    private const float Gap = 15;
    private const float Edge = 24;

    private static Bubble? _shown;

    public RectTransform tail;

    private int _since;

    /// <summary>Hides the one that is open; false when none is.</summary>
    public static bool HideShown()
    {
        // The touch that has opened it doesn't close it.
        if (_shown.Alive() is not { Entity.ActiveInScene: true } shown || shown._since == Time.FrameIndex)
            return false;
        shown.Hide();
        return true;
    }

    public void ShowOver(RectTransform thing)
    {
        _shown = this;
        _since = Time.FrameIndex;
        Entity.Active = true;
        Need<Layout>().Now();
        var rect = (RectTransform)Transform;
        float half = rect.Size.X / 2, x = thing.CentreInWorld.X;
        var place = MathHelper.Clamp(x, half + Edge, Canvas.ScreenSize.X - half - Edge);
        rect.AnchoredPosition = new Vector2(place, thing.CentreInWorld.Y + thing.Size.Y / 2 + tail.Size.Y + Gap);
        tail.AnchoredPosition = new Vector2(x - place, tail.AnchoredPosition.Y);
    }

    public void Hide() => Entity.Active = false;
}
