namespace Duskfable.Game;

/// <summary>A checkpoint that does not count.</summary>
public class CheckPoint2 : HeroTrigger
{
    public bool action;

    protected override void Entered()
    {
        if (action)
            return;
        action = true;
        SwitchOff();
        Hero.EnterCheckPoint2(Transform.Position);
        Get<Tween>()?.Play();
    }
}
