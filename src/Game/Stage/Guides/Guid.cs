namespace Duskfable.Game;

/// <summary>The panel of a guide.</summary>
public class Guid : Component
{
    public MainEventsLog? Stage;
    public Entity guid;

    public void OnPress_IE()
    {
        (Stage.Alive() ?? MainEventsLog.Instance).pausing = false;
        guid.Destroy();
    }
}
