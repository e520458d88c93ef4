namespace Duskfable.Game;

/// <summary>
/// As long as this is open, the stage waits: nobody is shot while he reads. Whatever else gives time or controls back meanwhile, the
/// hero stays where he is; when the last such sheet closes, time goes on.
/// </summary>
public class StandsStill : Component
{
    /// <summary>Gives the play controls back that it took. Off where somebody else does.</summary>
    public bool holdsHero = true;

    private bool _tookControls;

    protected override void Enabled()
    {
        StageTime.Hold(this);
        HoldHero();
    }

    protected override void Frame() => HoldHero();

    protected override void Disabled()
    {
        StageTime.Release(this);
        // A rest warms nobody.
        if (holdsHero && _tookControls && !StageTime.StandsStill)
            MainEventsLog.Instance?.ShowControls();
        _tookControls = false;
    }

    private void HoldHero()
    {
        if (MainEventsLog.Instance is not { HasControl: true })
            return;
        HeroControl.Take();
        _tookControls = true;
    }
}
