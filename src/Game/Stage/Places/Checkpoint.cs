namespace Duskfable.Game;

/// <summary>A lantern shrine: the hero comes back to life here.</summary>
public class Checkpoint : Component
{
    public Animator anim;
    public bool action;

    protected override void TriggerEnter(Collider other)
    {
        if (action || other.Tag != GameTags.Player)
            return;
        action = true;
        other.GetUp<NinjaMovementScript>()?.EnterCheckPoint(Transform.Position);
        Need<Collider>().Running = false;
        anim.Alive()?.Set("Hit");
        MainEventsLog.Instance.EnterCheckPoint();
    }

    public void AbilitySelect() => AbilityManagerUI.instance.EnableSlotAbility();
}
