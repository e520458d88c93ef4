namespace Duskfable.Game;

/// <summary>The shop screen.</summary>
[Shell]
public partial class ShopManager : Component
{
    public static ShopManager Instance;

    public ShopTreasureManager shopTreasureManager;

    public void RewardFreeGoldAds() { }
    public void RewardFreeEnergy() { }
    public void RewardFreeDailyRarePackage() { }
    public void RefreshNoAdsDayCount() { }
}
