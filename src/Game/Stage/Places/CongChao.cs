namespace Duskfable.Game;

/// <summary>A gate ("cổng") out of the stage: 0 wins it, 1 only leads out, anything else is a portal.</summary>
public class CongChao : HeroTrigger
{
    public AudioSource AudioFinish;
    public int kieu;
    public Entity? portal;
    public bool sended { get; internal set; }

    protected override void Entered()
    {
        if (sended)
            return;
        sended = true;
        switch (kieu)
        {
            case 0: Hero.CongFinish(Entity); break;
            case 1: Hero.CongBai1(Entity); break;
            default:
                Optional.Show(portal);
                Hero.CongPortal(Entity);
                break;
        }
        AudioFinish.Alive()?.Play();
    }
}
