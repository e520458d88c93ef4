namespace Duskfable.Game;

/// <summary>A gate ("cổng") out of the stage: 0 wins it, 1 only leads out, anything else is a portal.</summary>
public class CongChao : Component
{
    public AudioSource AudioFinish;
    public int kieu;
    public Entity portal;
    public bool sended;

    protected override void TriggerEnter(Collider other)
    {
        if (sended || other.Tag != GameTags.Player)
            return;
        sended = true;
        if (kieu is not 0 and not 1 && portal != null)
            portal.Active = true;
        other.Entity.Send(kieu switch { 0 => "CongFinish", 1 => "CongBai1", _ => "CongPortal" }, Entity);
        AudioFinish.Alive()?.Play();
    }
}
