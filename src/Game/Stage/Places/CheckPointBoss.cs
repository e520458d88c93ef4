namespace Duskfable.Game;

/// <summary>The way into a boss's arena.</summary>
public class CheckPointBoss : FirstVisit
{
    /// <summary>The arena's floor, and the boss's health bar ("máu", blood).</summary>
    public Entity bossPlatform, mauBoss;

    protected override void Visited() => Optional.Show(bossPlatform, mauBoss);
}
