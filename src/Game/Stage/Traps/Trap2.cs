namespace Duskfable.Game;

/// <summary>Releases another trap when the hero comes by.</summary>
public class Trap2 : HeroTrigger
{
    private const float GoneSeconds = 5;

    public Transform mainTrap;

    protected override void Entered()
    {
        Optional.Show(mainTrap.Alive()?.Entity);
        Entity.Destroy(GoneSeconds);
    }
}
