namespace Duskfable.Game;

/// <summary>On the pause panel: it has unfolded.</summary>
public class PauseAnim : Component
{
    public MainEventsLog Stage;

    public void ps() => Stage.pausing = true;
}
