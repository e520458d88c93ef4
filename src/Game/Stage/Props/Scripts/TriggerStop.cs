namespace Duskfable.Game;

/// <summary>Makes the hero stand still.</summary>
public class TriggerStop : HeroTrigger
{
    protected override void Entered()
    {
        SwitchOff();
        Hero.StopMove();
    }
}
