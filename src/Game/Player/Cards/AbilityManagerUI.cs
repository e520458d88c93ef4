namespace Duskfable.Game;

/// <summary>Deals the cards and applies the one that is picked.</summary>
[Shell]
[Order(StartOrder.Cards)]
public partial class AbilityManagerUI : Component
{
    public static AbilityManagerUI instance;

    /// <summary>What each attack card adds to the attack, as a share.</summary>
    public float atackSmallRate = 0.15f, attackBigRate = 0.3f;
    /// <summary>Cards received in this stage.</summary>
    public int totalAbility;

    protected override void Created() => instance = this;

    public void EnableSlotAbility() => MainEventsLog.Instance.GetControl();
    /// <summary>An orb has given this element's sword: its card leaves the pool.</summary>
    public void RemoveSkillSword(Elemental element) { }
    public void CheckAbilityUpgradeAdded() { }
}
