namespace Duskfable.Game;

/// <summary>A skill that rests, as the gauge on its button shows it.</summary>
internal sealed class CoolDown
{
    public bool Runs { get; private set; }
    public float Seconds { get; private set; }
    /// <summary>The game time at which the cool-down ends.</summary>
    public float End { get; private set; }
    /// <summary>The part that is left, from 1 to 0.</summary>
    public float Left { get; private set; }

    public void Begin(float seconds)
    {
        Runs = true;
        Seconds = seconds;
        End = Time.Now + seconds;
    }

    /// <summary>True while it runs, and once more when it has ended.</summary>
    public bool Frame()
    {
        if (!Runs)
            return false;
        Left = Seconds > 0 ? Math.Max(0, (End - Time.Now) / Seconds) : 0;
        Runs = Left > 0;
        return true;
    }

    public void Stop()
    {
        Runs = false;
        Left = 0;
    }
}
