namespace Duskfable.Game;

/// <summary>On the pause panel: it has unfolded.</summary>
public class PauseAnim : Component
{
    public MainEventsLog mainEventLogScript;

    public void ps() => mainEventLogScript.pausing = true;
}
