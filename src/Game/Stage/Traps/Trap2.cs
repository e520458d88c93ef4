namespace Duskfable.Game;

/// <summary>Releases another trap when the hero comes by.</summary>
public class Trap2 : Component
{
    private const float GoneSeconds = 5;

    public Transform mainTrap;

    protected override void TriggerEnter(Collider other)
    {
        if (other.Tag != GameTags.Player)
            return;
        if (mainTrap != null)
            mainTrap.Entity.Active = true;
        Entity.Destroy(GoneSeconds);
    }
}
