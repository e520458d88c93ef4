namespace Duskfable.Game;

/// <summary>
/// As long as this is open, the stage waits: nobody is shot while he reads. Whatever else gives time or controls back meanwhile, the
/// hero stays where he is; when the last such sheet closes, time goes on.
/// </summary>
public class StandsStill : Component
{
    /// <summary>Gives the play controls back, too. Off where somebody else does.</summary>
    public bool holdsHero = true;

    protected override void Enabled()
    {
        StageTime.Hold(this);
        HoldHero();
    }

    protected override void Frame() => HoldHero();

    protected override void Disabled()
    {
        StageTime.Release(this);
        if (holdsHero && !StageTime.StandsStill)
            HeroControl.GiveBack();
    }

    private static void HoldHero()
    {
        if (MainEventsLog.Instance is { HasControl: true })
            HeroControl.Take();
    }
}
