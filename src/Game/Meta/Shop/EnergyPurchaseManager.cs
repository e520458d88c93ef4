using System.Globalization;

namespace Duskfable.Game;

/// <summary>Rice for a player who is too hungry to fight: some for gems, and a little three times a day for a short play.</summary>
public class EnergyPurchaseManager : Component
{
    public const string ENERGY_FREE_COUNT = "energy_free_count";

    /// <summary>In gems.</summary>
    public const int EnergyPrice = 100;

    private const int FreeEnergy = 5;

    public static EnergyPurchaseManager Instance { get => field.Alive()!; private set; }

    private static readonly DailyCount FreeToday = new(ENERGY_FREE_COUNT, CloudSaving.DAILY_SHOP_ENERGY_RESET, 3);

    public PaperPanel popUpPanel;
    public DailyUses buttonWatchAdsEnergy;
    public Label title, energyText;

    public int currentEnergyFreeCount => FreeToday.Left;

    protected override void Created() => Instance = this;

    protected override void Started() => FreeToday.Renew();

    public void OpenPopUpEnergy()
    {
        // A stage may have begun yesterday.
        FreeToday.Renew();
        buttonWatchAdsEnergy.Left = currentEnergyFreeCount;
        title.Text = CharacterStats.Instance.playerEnergy < CampaignManager.COST_CAMPAIGN_ENERGY ? "Not enough Stamina" : "More Stamina";
        energyText.Text = string.Create(CultureInfo.InvariantCulture, $"{CharacterStats.Instance.playerEnergy} of {CharacterStats.MAX_ENERGY}");
        popUpPanel.Open();
    }

    public void ClosePopUp() => popUpPanel.Close();

    public void Toggle()
    {
        if (popUpPanel.IsOpen)
            ClosePopUp();
        else
            OpenPopUpEnergy();
    }

    public void WatchFreeEnergy() => AdsController.Watch(QuangCaoType.Stamina, RewardFreeEnergy);

    public void RewardFreeEnergy()
    {
        FreeToday.Use();
        Give(FreeEnergy);
    }

    public void BuyEnergyPackage(int amount)
    {
        if (!ShopManager.CanPay(EnergyPrice))
            return;
        CharacterStats.Instance.DecreaseGem(EnergyPrice);
        Give(amount);
        Log.Info("open pop up");
    }

    private void Give(int energy)
    {
        ReceiveItemManager.Instance.AddPopUpItemQueue(ItemUniversalID.ENERGY, energy);
        ReceiveItemManager.Instance.OpenItemReceivePopUp();
        // In a stage nothing else shows what the player got.
        MainEventsLog.Instance?.ShowWallet();
        ClosePopUp();
    }
}
