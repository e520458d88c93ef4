namespace Duskfable.Engine.Timing;

/// <summary>
/// What has just come wants to be seen before it is pressed. Whoever hammers on meanwhile hasn't looked yet and gets more time, but not for ever:
/// in the end he has seen it. Whoever only presses once more, because nothing has happened, is heard.
/// </summary>
public struct TimeToLook
{
    /// <summary>Between two quick presses lie less than so many seconds.</summary>
    public const float QuickPress = 0.4f;
    /// <summary>Whoever presses twice, however slowly, does it within so many seconds.</summary>
    private const float DoublePress = 0.65f;
    private const float Most = 2.15f;

    private float _from, _until;

    /// <summary>Also in the frame in which it has begun: a press in that frame was meant for something else.</summary>
    public readonly bool Runs => Time.SeenNow <= _until;

    public void Begin(float seconds = DoublePress) => (_from, _until) = (Time.SeenNow, Time.SeenNow + seconds);

    /// <summary>He presses already, so it lasts for at least so many seconds from now.</summary>
    public void Prolong(float seconds = QuickPress) => _until = Math.Max(_until, Math.Min(Time.SeenNow + seconds, _from + Most));
}
