namespace Duskfable.Game;

/// <summary>A screen of the menu that covers the tabs. Its canvas stays awake; only the page on it is shown and hidden.</summary>
public class Room : Overlay
{
    public Entity page;

    public override void Open()
    {
        if (page.Active)
            return;
        page.Active = true;
        Opened.Raise();
    }

    public override void Close()
    {
        if (!page.Active)
            return;
        page.Active = false;
        Closed.Raise();
    }
}
