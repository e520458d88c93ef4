namespace Duskfable.Game;

/// <summary>Offers energy to a player who has none left.</summary>
[Shell]
public partial class EnergyPurchaseManager : Component
{
    public static EnergyPurchaseManager Instance;

    private const int FreeEnergy = 5;

    protected override void Created() => Instance = this;

    /// <summary>Until energy can be bought it is a gift, and the stage begins again.</summary>
    public void OpenPopUpEnergy()
    {
        RewardFreeEnergy();
        MainEventsLog.Instance.Alive()?.Restart();
    }

    public void RewardFreeEnergy() => CharacterStats.Instance.IncreaseEnergy(FreeEnergy);
}
