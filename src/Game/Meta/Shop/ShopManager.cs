namespace Duskfable.Game;

/// <summary>
/// The shop. What costs money is bought in the store, which calls back here when it is paid; gold and rice cost gems; some gold is free
/// every day. Each grant is credited before anything is shown.
/// </summary>
[Order(StartOrder.MenuScreens)]
public partial class ShopManager : Component
{
    public const string GOLD_FREE_COUNT = "gold_free_count";

    public const int FreeGold = 1500;

    private const int NoAdsDays = 30;

    public static ShopManager Instance { get => field.Alive()!; private set; }

    public static readonly int[] GemPacks = [200, 1000, 2000, 4000, 10000];
    public static readonly (int Gems, int Gold)[] GoldPacks = [(100, 5000), (200, 10000), (500, 30000), (2000, 150000)];
    private static readonly DailyCount FreeGoldToday = new(GOLD_FREE_COUNT, CloudSaving.DAILY_SHOP_RESET, 3);

    public ShopTreasureManager shopTreasureManager;
    public SalePackManager salePackManager;
    public EquipmentPackageManager equipmentPackageManager;

    /// <summary>Counts down to the new goods.</summary>
    public Countdown midnight;

    /// <summary>The first gold of a day is free; for the rest of it there is a short play.</summary>
    public Entity buttonFreeGold;
    public DailyUses buttonFreeGoldDailyButton;
    public Label textCountAds;

    public int freeGoldOpenCount => FreeGoldToday.Left;

    private static ReceiveItemManager Funnel => ReceiveItemManager.Instance;
    private static CharacterStats Purse => CharacterStats.Instance;

    protected override void Created() => Instance = this;

    protected override void Started()
    {
        midnight.until = GameTime.Today.AddDays(1);
        Choose(0);
        InitChapterPackages();
        FreeGoldToday.Renew();
        ShowFreeGold();
        RefreshNoAdsDayCount();
    }

    // ---- gems, and what they buy ----

    /// <summary>Grants gems that were paid in the store.</summary>
    public void BuyGemPackage(int index)
    {
        Funnel.AddPopUpItemQueue(ItemUniversalID.GEM, GemPacks[index]);
        Funnel.OpenItemReceivePopUp();
    }

    public void BuyGoldPackage(int index)
    {
        var (gems, gold) = GoldPacks[index];
        if (!CanPay(gems))
            return;
        Funnel.AddPopUpItemQueue(ItemUniversalID.GOLD, gold);
        Purse.DecreaseGem(gems);
        RunUI("GoldPurchase sound", () => PlaySound(VFX_Music_UI.GoldPurchase));
        RunUI("OpenItemReceivePopUp", Funnel.OpenItemReceivePopUp);
    }

    /// <summary>Says so when there are too few.</summary>
    public static bool CanPay(int gems)
    {
        if (Purse.playerDiamond >= gems)
            return true;
        NotifyMaterialManager.Instance?.SpawnNotification(NotifyMissingType.Gem);
        return false;
    }

    // ---- free gold ----

    public void WatchAdsFreeGold() => AdsController.Watch(QuangCaoType.Free_Gold, RewardFreeGoldAds);

    public void RewardFreeGoldAds()
    {
        FreeGoldToday.Use();
        Funnel.AddPopUpItemQueue(ItemUniversalID.GOLD, FreeGold);
        Funnel.OpenItemReceivePopUp();
        ShowFreeGold();
    }

    private void ShowFreeGold()
    {
        buttonFreeGold.Active = freeGoldOpenCount == FreeGoldToday.Full;
        buttonFreeGoldDailyButton.Entity.Active = !buttonFreeGold.Active;
        buttonFreeGoldDailyButton.Left = freeGoldOpenCount;
        RefreshDots();
    }

    // ---- rice: the same rice balls as everywhere ----

    public void BuyEnergyPackage(int amount) => EnergyPurchaseManager.Instance.BuyEnergyPackage(amount);
    public void WatchFreeEnergy() => EnergyPurchaseManager.Instance.WatchFreeEnergy();
    public void OpenCloseEnergyPopUp() => EnergyPurchaseManager.Instance.Toggle();
    public void RewardFreeEnergy() => EnergyPurchaseManager.Instance.RewardFreeEnergy();

    // ---- days without advertisements ----

    public void RewardBuyNoAdsPack()
    {
        Funnel.AddPopUpItemQueue(ItemUniversalID.ADS, NoAdsDays);
        Funnel.OpenItemReceivePopUp();
    }

    public void RefreshNoAdsDayCount()
    {
        if (AdsController.Instance is { } advertisements)
            textCountAds.Text = $"Remaining: {advertisements.noAdsTotalDay} Days";
    }

    public void RewardFreeDailyRarePackage() => shopTreasureManager.OpenDailyChestFreeBTN();

    // ---- what is bought in the store ----

    public void BuyGemIAP(int index) => IAPController.Instance.BuyGemProduct(index);
    public void BuyNoAdsPack() => IAPController.Instance.BuyProductNoAds();
    public void BuyDailyPack(int index) => IAPController.Instance.BuyDailyPackage(index);
    public void BuyBlueEquipmentPack() => IAPController.Instance.BuyBlueEquipmentPackage();
    public void BuyEpicEquipmentPack() => IAPController.Instance.BuyEpicEquipmentPackage();
    public void BuyExtraEquipmentPack() => IAPController.Instance.BuyExtraEquipmentPackage();
    public void BuyChapterPackage() => IAPController.Instance.BuyChapterPackage(indexPackage);

    // ---- for all who sell here ----

    /// <summary>The reward is granted and paid already: whatever fails on the screen must not undo it.</summary>
    public static void RunUI(string name, Action action) => RunUI("Shop", name, action);

    internal static void RunUI(string who, string name, Action action)
    {
        try
        {
            action();
        }
        catch (Exception problem)
        {
            Log.Error($"[{who}] Loi giao dien o {name} (qua va tien da xu ly xong): {problem}");
        }
    }

    private static void PlaySound(VFX_Music_UI sound) => AudioManager.Instance?.PlayVFXMusicUI(sound);
}
