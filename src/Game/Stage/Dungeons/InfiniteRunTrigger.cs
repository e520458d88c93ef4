namespace Duskfable.Game;

/// <summary>Remembers that the hero came by.</summary>
public class InfiniteRunTrigger : HeroTrigger
{
    internal bool isTrigger;

    protected override void Entered() => isTrigger = true;
}
