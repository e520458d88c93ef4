namespace Duskfable.Game;

/// <summary>Lets a flying dragon out.</summary>
public class HPFly : HeroTrigger
{
    public Entity Dragon;

    protected override void Entered()
    {
        SwitchOff();
        Dragon.Active = true;
    }
}
