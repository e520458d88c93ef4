namespace Duskfable.Game;

/// <summary>Deals the cards and applies the one that is picked.</summary>
[Shell]
[Order(StartOrder.Cards)]
public partial class AbilityManagerUI : Component
{
    public static AbilityManagerUI instance;
    public void EnableSlotAbility() { }
}
