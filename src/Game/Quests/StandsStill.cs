namespace Duskfable.Game;

/// <summary>
/// As long as this is open, the stage waits: nobody is shot while he reads. Whatever else gives time or controls back meanwhile, the
/// hero stays where he is; when the last such sheet closes, time goes on.
/// </summary>
public class StandsStill : Component
{
    private static int _open;

    /// <summary>Gives the play controls back, too. Off where somebody else does.</summary>
    public bool holdsHero = true;

    static StandsStill() => App.OnStart(() => _open = 0);

    protected override void Enabled()
    {
        _open++;
        Hold();
    }

    protected override void Frame() => Hold();

    protected override void Disabled()
    {
        _open--;
        if (_open > 0)
            return;
        Time.Scale = 1;
        if (holdsHero)
            HeroControl.GiveBack();
    }

    private static void Hold()
    {
        Time.Scale = 0;
        if (MainEventsLog.Instance.Alive() is { HasControl: true })
            HeroControl.Take();
    }
}
