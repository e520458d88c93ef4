namespace Duskfable.Content;

/// <summary>A small lantern that somebody has left behind: it goes along with the hero who picks it up.</summary>
public sealed class LostLantern : HeroTrigger
{
    protected override void Entered()
    {
        SwitchOff();
        Need<PetCompanion>().player = Hero.MySpriteOBJ;
        Need<AudioSource>().Play();
    }
}
