namespace Duskfable.Game;

/// <summary>A portal that opens with lightning ("sấm sét").</summary>
public class ConPortal : Component
{
    public AudioSource AudioFinish;
    public AudioClip samsetClip;
    public Entity samset, portal;
    public bool sended;

    protected override void TriggerEnter(Collider other)
    {
        if (sended || other.Tag != GameTags.Player)
            return;
        sended = true;
        if (samset != null) samset.Active = true;
        other.Entity.Send("CongPortal", portal.Alive());
        AudioFinish.Alive()?.Play();
        CallLater(nameof(P), 2);
    }

    public void P()
    {
        if (portal != null) portal.Active = true;
        if (AudioFinish == null)
            return;
        AudioFinish.Clip = samsetClip;
        AudioFinish.Play();
    }
}
