namespace Duskfable.Game;

/// <summary>Whoever falls in here is lost.</summary>
public class KillZone : Component
{
    public Renderer? MyMeshrenderer;

    protected override void Started()
    {
        if (MyMeshrenderer != null)
            MyMeshrenderer.Running = false;
    }

    protected override void ContactBegin(Contact contact) => Take(contact.Collider);
    protected override void TriggerEnter(Collider other) => Take(other);

    private static void Take(Collider other)
    {
        if (other.Tag == GameTags.Player)
            other.GetUp<NinjaMovementScript>()?.NinjaDiesKillZone();
    }
}
