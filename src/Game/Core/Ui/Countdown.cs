namespace Duskfable.Game;

/// <summary>How long something still takes: "5 h 12 min". Seconds are counted only in the last minute.</summary>
public class Countdown : Component
{
    public Label label;
    /// <summary>What stands before the time.</summary>
    public string before = "";
    /// <summary>The end of the countdown, by the game's own clock.</summary>
    public DateTime until;

    private long _shown = -1;

    public static string Tell(TimeSpan left)
    {
        if (left.TotalMinutes < 1)
            return $"{Math.Max(0, (int)left.TotalSeconds)} s";
        if (left.TotalHours < 1)
            return $"{left.Minutes} min";
        return left.TotalDays < 1 ? $"{left.Hours} h {left.Minutes} min" : $"{(int)left.TotalDays} d {left.Hours} h";
    }

    protected override void Enabled() => _shown = -1;

    protected override void Frame()
    {
        var left = until - GameTime.Now;
        // Minutes begin above all seconds, so that no two texts have the same number.
        var now = left.TotalMinutes < 1 ? Math.Max(0, (long)left.TotalSeconds) : 60 + (long)left.TotalMinutes;
        if (now == _shown)
            return;
        _shown = now;
        label.Text = before + Tell(left);
    }
}
