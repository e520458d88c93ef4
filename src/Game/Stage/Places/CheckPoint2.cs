namespace Duskfable.Game;

/// <summary>A checkpoint that does not count.</summary>
public class CheckPoint2 : FirstVisit
{
    protected override void Visited()
    {
        SwitchOff();
        Hero.EnterCheckPoint2(Transform.Position);
        Get<Tween>()?.Play();
    }
}
