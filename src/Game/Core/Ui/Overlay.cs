namespace Duskfable.Game;

/// <summary>Something that lies over the rest while it is open. Whatever can change meanwhile is written when it has <see cref="Opened"/>.</summary>
public abstract class Overlay : Component
{
    /// <summary>Raised when it is shown, and when it is gone again.</summary>
    public EventList Opened = new(), Closed = new();

    public abstract void Open();
    public abstract void Close();
}
