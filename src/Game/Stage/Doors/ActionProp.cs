namespace Duskfable.Game;

/// <summary>What the hero uses in a stage: while he stands in its reach, the attack button sends it "ActiveNow".</summary>
public abstract class ActionProp : Component
{
    public MainEventsLog Stage { get; internal set; }
    /// <summary>He stands before it, and it waits for him.</summary>
    internal bool activeed;

    /// <summary>It takes notice of him.</summary>
    protected virtual bool Answers => true;

    protected override void Started() => Stage = MainEventsLog.Instance;

    protected override void TriggerEnter(Collider other)
    {
        if (activeed || !Answers || !IsHero(other))
            return;
        activeed = true;
        OpenRequest();
    }

    protected override void TriggerExit(Collider other)
    {
        if (activeed && Answers && IsHero(other))
            Release();
    }

    protected virtual void Release()
    {
        activeed = false;
        Stage.ActiveOut();
    }

    public virtual void OpenRequest() => Stage.ActiveIn(Entity);

    protected static bool IsHero(Collider other) => other.Tag == GameTags.Player;
}
