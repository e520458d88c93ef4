namespace Duskfable.Game;

/// <summary>While the hero stands in it, a tower of skulls calls its own.</summary>
public class DauLauKhongLoSpawnBox : Component
{
    public Entity goiDauLau;

    protected override void TriggerStay(Collider other)
    {
        if (other.Tag == GameTags.Player)
            goiDauLau.Send("Summon");
    }
}
