/*
 * Counts each checkpoint once, at the hero's first entry, towards the material of the run.
 */
namespace Duskfable.Game;

/// <summary>A checkpoint of the endless run.</summary>
public class CheckPointRun : HeroTrigger
{
    public Animator anim;
    internal bool isCheckPoint;

    protected override void Entered()
    {
        if (isCheckPoint)
            return;
        isCheckPoint = true;
        SwitchOff();
        // The count starts at 1, so the first checkpoint makes it 2.
        InfiniteRunManager.Instance.CheckPoint();
        Hero.EnterCheckPoint2(Transform.Position);
        anim.Alive()?.Set("Hit");
        MainEventsLog.Instance.EnterCheckPoint();
    }
}
