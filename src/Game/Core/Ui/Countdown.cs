namespace Duskfable.Game;

/// <summary>How long something still takes: "5H 12M 3S".</summary>
public class Countdown : Component
{
    public Label label;
    /// <summary>What stands before the time.</summary>
    public string before = "";
    /// <summary>The end of the countdown, by the game's own clock.</summary>
    public DateTime until;

    private long _shown = -1;

    public static string Tell(TimeSpan left) => $"{(left.Days > 0 ? $"{left.Days}D " : "")}{left.Hours}H {left.Minutes}M {left.Seconds}S";

    protected override void Enabled() => _shown = -1;

    protected override void Frame()
    {
        var left = Math.Max(0, (long)(until - GameTime.Now).TotalSeconds);
        if (left == _shown)
            return;
        _shown = left;
        label.Text = before + Tell(TimeSpan.FromSeconds(left));
    }
}
