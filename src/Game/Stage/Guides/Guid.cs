namespace Duskfable.Game;

/// <summary>The panel of a guide.</summary>
public class Guid : Component
{
    public MainEventsLog? mainEventLogScript;
    public Entity guid;

    public void OnPress_IE()
    {
        (mainEventLogScript.Alive() ?? MainEventsLog.Instance).pausing = false;
        guid.Destroy();
    }
}
