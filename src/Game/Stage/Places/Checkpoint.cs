namespace Duskfable.Game;

/// <summary>A lantern shrine: the hero comes back to life here.</summary>
public class Checkpoint : FirstVisit
{
    private const float BeforeCards = 0.8f;

    public Animator anim;
    /// <summary>It also deals cards, once its light is up.</summary>
    public bool dealsCards;

    protected override void Visited()
    {
        SwitchOff();
        Hero.EnterCheckPoint(Transform.Position);
        anim.Alive()?.Set("Hit");
        MainEventsLog.Instance.EnterCheckPoint();
        if (dealsCards)
            CallLater(nameof(AbilitySelect), BeforeCards);
    }

    public void AbilitySelect() => AbilityManagerUI.Instance.EnableSlotAbility();
}
