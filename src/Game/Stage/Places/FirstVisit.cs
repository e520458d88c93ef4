namespace Duskfable.Game;

/// <summary>Something that happens when the hero walks in for the first time.</summary>
public abstract class FirstVisit : HeroTrigger
{
    internal bool action;

    protected sealed override void Entered()
    {
        if (action)
            return;
        action = true;
        Visited();
    }

    protected abstract void Visited();
}
