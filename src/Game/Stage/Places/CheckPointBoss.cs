namespace Duskfable.Game;

/// <summary>The way into a boss's arena.</summary>
public class CheckPointBoss : Component
{
    public Entity bossPlatform, mauBoss;
    public bool action;

    protected override void TriggerEnter(Collider other)
    {
        if (action || other.Tag != GameTags.Player)
            return;
        action = true;
        if (bossPlatform != null) bossPlatform.Active = true;
        if (mauBoss != null) mauBoss.Active = true;
    }
}
