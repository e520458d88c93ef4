namespace Duskfable.Game;

/// <summary>Offers energy to a player who has none left.</summary>
[Shell]
public partial class EnergyPurchaseManager : Component
{
    public static EnergyPurchaseManager Instance;

    /// <summary>Until energy can be bought it is a gift, so that nobody is stuck.</summary>
    public void OpenPopUpEnergy() => CharacterStats.Instance.IncreaseEnergy(5);
}
