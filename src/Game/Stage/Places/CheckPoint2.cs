namespace Duskfable.Game;

/// <summary>A checkpoint that does not count.</summary>
public class CheckPoint2 : Component
{
    public bool action;

    protected override void TriggerEnter(Collider other)
    {
        if (action || other.Tag != GameTags.Player)
            return;
        action = true;
        other.GetUp<NinjaMovementScript>()?.EnterCheckPoint2(Transform.Position);
        Need<Collider>().Running = false;
        Get<Tween>()?.Play();
    }
}
