namespace Duskfable.Content;

/// <summary>A small lantern that somebody has left behind: it goes along with the hero who picks it up.</summary>
public sealed class LostLantern : HeroTrigger
{
    protected override void Entered()
    {
        SwitchOff();
        Need<PetCompanion>().hero = Hero.MySpriteOBJ;
        Need<AudioSource>().Play();
    }
}
