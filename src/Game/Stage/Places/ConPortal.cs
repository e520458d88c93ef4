namespace Duskfable.Game;

/// <summary>A portal that opens with lightning ("sấm sét").</summary>
public class ConPortal : HeroTrigger
{
    private const float StrikeSeconds = 2;

    public AudioSource AudioFinish;
    public AudioClip samsetClip;
    public Entity samset, portal;
    internal bool sended;

    protected override void Entered()
    {
        if (sended)
            return;
        sended = true;
        Optional.Show(samset);
        Hero.CongPortal(portal);
        AudioFinish.Alive()?.Play();
        CallLater(nameof(P), StrikeSeconds);
    }

    public void P()
    {
        Optional.Show(portal);
        if (AudioFinish == null)
            return;
        AudioFinish.Clip = samsetClip;
        AudioFinish.Play();
    }
}
