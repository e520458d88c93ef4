namespace Duskfable.Game;

/// <summary>
/// A screen of the menu that covers the tabs. Its canvas stays awake; only the page on it is shown and hidden. It rises over what was there and
/// sinks again; meanwhile it answers already, or no longer.
/// </summary>
public class Room : Overlay
{
    private const float Seconds = 0.16f;

    public Entity page;
    /// <summary>Hides the page in its place while it is on its way.</summary>
    public Group shown;
    public Glimpse way;

    private Glide _height;

    public override void Open()
    {
        if (page.Active)
            return;
        page.Active = true;
        Move(0);
        Opened.Raise();
    }

    public override void Close()
    {
        if (!page.Active)
            return;
        page.Active = false;
        Move(-Canvas.ScreenSize.Y);
        Closed.Raise();
    }

    protected override void Created() => _height.Jump(-Canvas.ScreenSize.Y);

    protected override void Frame()
    {
        if (!_height.Advance())
            return;
        way.Away = new Vector2(0, _height.Value);
        if (!_height.Moves)
            Show(null);
    }

    private void Move(float height)
    {
        _height.To(height, Seconds, Ease.Out);
        way.Away = new Vector2(0, _height.Value);
        Show(page);
    }

    private void Show(Entity? onItsWay)
    {
        way.Of = onItsWay;
        shown.Alpha = onItsWay is null ? 1 : 0;
    }
}
