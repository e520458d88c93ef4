namespace Duskfable.Game;

/// <summary>What the hero opens in a stage, with the action button or with his foot.</summary>
public abstract class StageDoor : Component
{
    public MainEventsLog mainEvent;
    /// <summary>It is open, or the hero has begun to open it.</summary>
    public bool opened;
    /// <summary>He stands before it, and it waits for him.</summary>
    public bool activeed;

    protected override void Started() => mainEvent = MainEventsLog.Instance;

    protected static bool IsHero(Collider other) => other.Tag == GameTags.Player;

    protected void Release()
    {
        activeed = false;
        mainEvent.ActiveOut();
    }
}
