namespace Duskfable.Game;

/// <summary>The way into a boss's arena.</summary>
public class CheckPointBoss : HeroTrigger
{
    /// <summary>The arena's floor, and the boss's health bar ("máu", blood).</summary>
    public Entity bossPlatform, mauBoss;
    public bool action;

    protected override void Entered()
    {
        if (action)
            return;
        action = true;
        Optional.Show(bossPlatform, mauBoss);
    }
}
