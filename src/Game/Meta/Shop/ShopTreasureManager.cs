namespace Duskfable.Game;

/// <summary>
/// The chests of the shop, for keys or gems. What was in them is the player's before they open on the screen. The tenth golden chest
/// without an epic piece has one.
/// </summary>
[Order(StartOrder.MenuScreens)]
public partial class ShopTreasureManager : Component
{
    /// <summary>One golden chest in so many surely holds an epic piece.</summary>
    public const int GUARANTEE_EPIC_ITEM = 10;
    /// <summary>After so many golden chests without an epic piece the next one holds it.</summary>
    public const int GUARANTEE_EPIC_ITEM_CHECK = 9;
    public const int SILVER_CHEST_PRICE = 80;
    public const int SILVER_CHEST_PRICE_X10 = 800;
    public const int GOLDEN_CHEST_PRICE = 300;
    public const int GOLDEN_CHEST_PRICE_X10 = 3000;

    private const int Ten = 10;

    // Chances out of a hundred.
    private const int UncommonFrom = 80;
    private const int EpicBelow = 5;
    /// <summary>Of golden chests that are opened together a few more hold an epic piece.</summary>
    private const int EpicBelowTogether = 6;
    private const int RareBelow = 44;

    public OpeningChest skeletonGraphicBlueChest, skeletonGraphicEpicChest;
    public ChestPrice silverOne, silverTen, goldenOne, goldenTen;
    public Label chestEpicCountUnboxText;
    /// <summary>Golden chests since the last epic piece.</summary>
    public int currentEpicItemCountUnbox;

    private static ReceiveItemManager Funnel => ReceiveItemManager.Instance;
    private static CharacterStats Purse => CharacterStats.Instance;

    protected override void Started()
    {
        InitGifts();
        UpdateChestKeyUI();
        currentEpicItemCountUnbox = CloudSaving.GetInt(CloudSaving.CURRENT_EPIC_COUNT_UNBOX_DATA);
        ShowGuarantee();
    }

    // ---- paying ----

    public void OpenChestDailySpendBtn() => Sell(1, Purse.totalDailyChestKey, SILVER_CHEST_PRICE, OpenChestSilver, SpendKeys);
    public void OpenChestDailyX10Btn() => Sell(Ten, Purse.totalDailyChestKey, SILVER_CHEST_PRICE_X10, () => OpenChestSilverX10(Ten), SpendKeys);
    public void OpenChestWeeklySpendBtn() => Sell(1, Purse.totalWeeklyChestKey, GOLDEN_CHEST_PRICE, OpenChestGolden, SpendRareKeys);
    public void OpenChestWeeklyX10Btn() => Sell(Ten, Purse.totalWeeklyChestKey, GOLDEN_CHEST_PRICE_X10, () => OpenChestGoldenX10(Ten), SpendRareKeys);

    /// <summary>Shows keys on the buttons, or gems where there are too few.</summary>
    public void UpdateChestKeyUI()
    {
        silverOne.Show(Purse.totalDailyChestKey, 1);
        silverTen.Show(Purse.totalDailyChestKey, Ten);
        goldenOne.Show(Purse.totalWeeklyChestKey, 1);
        goldenTen.Show(Purse.totalWeeklyChestKey, Ten);
        skeletonGraphicBlueChest.calls = Purse.totalDailyChestKey > 0;
        skeletonGraphicEpicChest.calls = Purse.totalWeeklyChestKey > 0;
    }

    private static void Sell(int chests, int keys, int gems, Action open, Action<int> spendKeys)
    {
        var hasKeys = keys >= chests;
        if (!hasKeys && !ShopManager.CanPay(gems))
            return;
        open();
        if (hasKeys)
            spendKeys(chests);
        else
            Purse.DecreaseGem(gems);
        AddOpenChestMission(chests);
    }

    private static void SpendKeys(int amount) => RunUI("DecreaseKey", () => Purse.DecreaseKey(amount));
    private static void SpendRareKeys(int amount) => RunUI("DecreaseKeyRare", () => Purse.DecreaseKeyRare(amount));

    public static void AddOpenChestMission(int amount) => RunUI("OpenChest mission", () =>
    {
        MissionManager.Instance?.IncreaseDailyEXPData(DailyQuestType.OpenChest, amount);
        MissionManager.Instance?.IncreaseWeeklyEXPData(WeeklyQuestType.OpenChest, amount);
    });

    /// <inheritdoc cref="ShopManager.RunUI(string, Action)"/>
    public static void RunUI(string name, Action action) => ShopManager.RunUI("ShopTreasure", name, action);

    // ---- what is in them ----

    public void OpenChestSilver() => OpenChestSilverX10(1);
    public void OpenChestGolden() => OpenGolden(1, EpicBelow);
    public void OpenChestGoldenX10(int amount) => OpenGolden(amount, EpicBelowTogether);

    public void OpenChestSilverX10(int amount)
    {
        var found = new Item[amount];
        for (var i = 0; i < amount; i++)
            found[i] = new Item(Rng.Int(0, 100) >= UncommonFrom ? ITEM_RARITY.Uncommon : ITEM_RARITY.Common);
        Grant(found);
        RunUI("BlueChestPlayAnim", BlueChestPlayAnim);
    }

    private void OpenGolden(int amount, int epicBelow)
    {
        var found = new Item[amount];
        for (var i = 0; i < amount; i++)
            found[i] = new Item(DrawGolden(epicBelow));
        CloudSaving.SetInt(CloudSaving.CURRENT_EPIC_COUNT_UNBOX_DATA, currentEpicItemCountUnbox);
        Grant(found);
        RunUI("EpicChestPlayAnim", EpicChestPlayAnim);
        RunUI("chestEpicCountUnboxText", ShowGuarantee);
    }

    private ITEM_RARITY DrawGolden(int epicBelow)
    {
        var drawn = Rng.Int(0, 100);
        if (currentEpicItemCountUnbox == GUARANTEE_EPIC_ITEM_CHECK || drawn < epicBelow)
        {
            currentEpicItemCountUnbox = 0;
            return ITEM_RARITY.Epic;
        }
        currentEpicItemCountUnbox++;
        return drawn < RareBelow ? ITEM_RARITY.Rare : ITEM_RARITY.Uncommon;
    }

    private static void Grant(Item[] found)
    {
        InventoryManager.Instance.itemList.AddRange(found);
        CloudSaving.SaveInventory();
        RunUI("AddPopUpWeaponQueue", () => Array.ForEach(found, Funnel.AddPopUpWeaponQueue));
        RunUI("RefreshInventory", () => InventoryUI.Instance?.RefreshInventory());
    }

    // ---- opening them on the screen ----

    public void BlueChestPlayAnim() => skeletonGraphicBlueChest.Play();
    public void EpicChestPlayAnim() => skeletonGraphicEpicChest.Play();
    public void OnBlueChestAnimationComplete() => Funnel.OpenItemReceivePopUp();
    public void OnEpicChestAnimationComplete() => Funnel.OpenItemReceivePopUp();

    private void ShowGuarantee() =>
        chestEpicCountUnboxText.Text = $"Open {GUARANTEE_EPIC_ITEM - currentEpicItemCountUnbox} more to guarantee an Epic item";
}
