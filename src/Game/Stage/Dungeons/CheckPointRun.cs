namespace Duskfable.Game;

/// <summary>A checkpoint of the endless run.</summary>
public class CheckPointRun : Component
{
    public Animator anim;
    public bool isCheckPoint;

    protected override void TriggerEnter(Collider other)
    {
        if (isCheckPoint || other.Tag != GameTags.Player)
            return;
        isCheckPoint = true;
        InfiniteRunManager.instance.currentCheckPoint++;
        other.GetUp<NinjaMovementScript>()?.EnterCheckPoint2(Transform.Position);
        Need<Collider>().Running = false;
        anim.Alive()?.Set("Hit");
        MainEventsLog.Instance.EnterCheckPoint();
    }
}
