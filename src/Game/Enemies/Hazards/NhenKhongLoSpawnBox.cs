namespace Duskfable.Game;

/// <summary>While the hero stands in it, a nest lets spiders out.</summary>
public class NhenKhongLoSpawnBox : Component
{
    public Entity nhenKhongLo;

    protected override void TriggerStay(Collider other)
    {
        if (other.Tag == GameTags.Player)
            nhenKhongLo.Send("Spawn");
    }
}
