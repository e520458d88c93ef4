namespace Duskfable.Game;

/// <summary>Remembers that the hero came by.</summary>
public class InfiniteRunTrigger : Component
{
    public bool isTrigger;

    protected override void TriggerEnter(Collider other) => isTrigger |= other.Tag == GameTags.Player;
}
