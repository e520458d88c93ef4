namespace Duskfable.Game;

/// <summary>Nobody waits long to come back from a fall: until he can move, time runs faster.</summary>
public class QuickReturn : Component
{
    private const float Pace = 2.7f;

    public NinjaMovementScript Hero;

    private int _seenFalls;
    private bool _hurries;

    protected override void Frame()
    {
        if (Hero.falls > _seenFalls)
        {
            Rest();
            _seenFalls = Hero.falls;
            // The last fall is followed by a board, which has its own time.
            _hurries = MainEventsLog.Instance.Life > 0;
            if (_hurries)
                StageTime.Hold(this, Pace);
        }
        if (_hurries && !Hero.isDieing && MainEventsLog.Instance.HasControl)
            Rest();
    }

    protected override void Disabled() => Rest();

    private void Rest()
    {
        if (_hurries)
            StageTime.Release(this);
        _hurries = false;
    }
}
