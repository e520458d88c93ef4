namespace Duskfable.Game;

/// <summary>A falling part: at the bottom it falls on through the ground and is gone.</summary>
public class Trap2Childrent : Component
{
    private const float GoneSeconds = 1;

    public AudioSource trap2Sound;

    protected override void ContactBegin(Contact contact)
    {
        if (contact.Entity.Tag != GameTags.KillZone)
            return;
        Need<Collider>().Trigger = true;
        trap2Sound.Alive()?.Stop();
        Entity.Destroy(GoneSeconds);
    }
}
