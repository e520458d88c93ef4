namespace Duskfable.Game;

/// <summary>A screen of the menu that covers the tabs. Its canvas stays awake; only the page on it is shown and hidden.</summary>
public class Room : Component
{
    public Entity page;
    public EventList Closed = new();

    public void Open() => page.Active = true;

    public void Close()
    {
        if (!page.Active)
            return;
        page.Active = false;
        Closed.Raise();
    }
}
