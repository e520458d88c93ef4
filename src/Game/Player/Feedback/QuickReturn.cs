namespace Duskfable.Game;

/// <summary>Who has seen once how he comes back from a fall need not wait for it again: until he can move, time runs faster.</summary>
public class QuickReturn : Component
{
    private const float Pace = 2.7f;

    public NinjaMovementScript hero;

    private int _seenFalls;
    private bool _hurries;

    protected override void Frame()
    {
        if (hero.falls > _seenFalls)
        {
            _seenFalls = hero.falls;
            // The last fall is followed by a board, which has its own time.
            _hurries = hero.falls > 1 && MainEventsLog.Instance.Life > 0;
        }
        if (!_hurries)
            return;
        var isBack = !hero.isDieing && MainEventsLog.Instance.HasControl;
        // A board that stops time has the last word.
        if (Time.Scale is 1 or Pace)
            Time.Scale = isBack ? 1 : Pace;
        _hurries = !isBack;
    }

    protected override void Disabled()
    {
        if (_hurries && Time.Scale == Pace)
            Time.Scale = 1;
        _hurries = false;
    }
}
