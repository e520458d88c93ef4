namespace Duskfable.Game;

/// <summary>
/// Says on the screen that the disk takes nothing, because it is full or closed to the game, and goes on asking it. Then nobody plays for an
/// evening that is gone the next day.
/// </summary>
public class SaveWarning : Component
{
    private const float SecondsBetweenTries = 5;

    public static SaveWarning Instance { get => field.Alive()!; private set; }

    public Entity words;

    private float _nextTry;

    protected override void Created() => Instance = this.StaysUnless(Instance);

    protected override void Frame()
    {
        words.Active = Preferences.Refused;
        if (!Preferences.Refused || Time.RealNow < _nextTry)
            return;
        _nextTry = Time.RealNow + SecondsBetweenTries;
        Preferences.FlushLater();
    }
}
