namespace Duskfable.Game;

/// <summary>A lantern shrine: the hero comes back to life here.</summary>
public class Checkpoint : HeroTrigger
{
    public Animator anim;
    public bool action;

    protected override void Entered()
    {
        if (action)
            return;
        action = true;
        SwitchOff();
        Hero.EnterCheckPoint(Transform.Position);
        anim.Alive()?.Set("Hit");
        MainEventsLog.Instance.EnterCheckPoint();
    }

    public void AbilitySelect() => AbilityManagerUI.instance.EnableSlotAbility();
}
