namespace Duskfable.Game;

/// <summary>As long as this is open, the stage waits: nobody is shot while he reads.</summary>
public class StandsStill : Component
{
    /// <summary>Takes the play controls, too, and gives them back. Off where somebody else does.</summary>
    public bool holdsHero = true;

    protected override void Enabled()
    {
        Time.Scale = 0;
        if (holdsHero)
            MainEventsLog.Instance.StopPlayer();
    }

    protected override void Disabled()
    {
        Time.Scale = 1;
        if (holdsHero)
            MainEventsLog.Instance.Alive()?.GetControl();
    }
}
