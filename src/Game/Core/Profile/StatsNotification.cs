namespace Duskfable.Game;

/// <summary>Counts a stat from its old value to its new one and shows the change beside it.</summary>
public class StatsNotification : Component
{
    public Label statsText;

    public void StartCount(int start, int end, float duration) => Run(Count(start, end, duration));

    private IEnumerator<Wait> Count(int start, int end, float duration)
    {
        var range = end - start;
        var change = range < 0 ? $"(<color=red>{range}</color>)" : $"(<color=green>+{range}</color>)";
        for (var elapsed = 0f; elapsed < duration;)
        {
            elapsed += Time.RealDelta;
            var share = Math.Clamp(elapsed / duration, 0, 1);
            statsText.Text = (int)Math.Round(start + (double)share * range) + change;
            yield return Wait.Frame;
        }
    }
}
