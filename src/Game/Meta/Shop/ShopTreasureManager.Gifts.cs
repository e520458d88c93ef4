namespace Duskfable.Game;

/// <summary>What the shop gives away: a package three times a day, and one golden chest.</summary>
public partial class ShopTreasureManager
{
    private const int PackageGold = 1000;
    private const int PackageGems = 50;

    private static readonly DailyCount PackagesToday = new(CloudSaving.TOTAL_FREE_SILVER_CHEST, CloudSaving.DAILY_SHOP_TREASURE_RESET, 3);

    /// <summary>The first package of a day is free; for the others there is a short play.</summary>
    public Entity freeDailyChestBtn;
    public DailyUses watchAdDailyChestBtn;
    public Entity watchWeeklyChestBtn;
    /// <summary>The free golden chest was opened.</summary>
    public bool isChestWeeklyOpen;

    public int chestDailyCount => PackagesToday.Left;

    /// <summary>Nothing was taken of today's packages.</summary>
    public bool IsPackageFree => chestDailyCount == PackagesToday.Full;

    /// <summary>The button of what costs not even a short play; null when all of it was taken.</summary>
    public Entity? Gift => IsPackageFree ? freeDailyChestBtn : isChestWeeklyOpen ? null : watchWeeklyChestBtn;

    public void WatchAdsRareKeyPackage() => AdsController.Watch(QuangCaoType.Free_DM, OpenDailyChestFreeBTN);

    public void OpenDailyChestFreeBTN()
    {
        PackagesToday.Use();
        OpenRareKeyPackage();
        ShowGifts();
    }

    public void OpenRareKeyPackage()
    {
        Funnel.AddPopUpItemQueue(ItemUniversalID.GOLD, PackageGold);
        Funnel.AddPopUpItemQueue(ItemUniversalID.GEM, PackageGems);
        Funnel.AddPopUpItemQueue(ItemUniversalID.KEY, 1);
        Funnel.OpenItemReceivePopUp();
    }

    public void OpenWeeklyChestFreeBTN()
    {
        if (isChestWeeklyOpen)
            return;
        isChestWeeklyOpen = true;
        CloudSaving.SetBool(CloudSaving.TOTAL_FREE_GOLDEN_CHEST, true);
        OpenChestGolden();
        AddOpenChestMission(1);
        ShowGifts();
    }

    private void InitGifts()
    {
        PackagesToday.Renew();
        CloudSaving.SetBool(CloudSaving.FIRST_TIME_FREE_CHEST_CHECK, true);
        isChestWeeklyOpen = CloudSaving.GetBool(CloudSaving.TOTAL_FREE_GOLDEN_CHEST);
        ShowGifts();
    }

    private void ShowGifts()
    {
        freeDailyChestBtn.Active = IsPackageFree;
        watchAdDailyChestBtn.Entity.Active = !freeDailyChestBtn.Active;
        watchAdDailyChestBtn.Left = chestDailyCount;
        watchWeeklyChestBtn.Active = !isChestWeeklyOpen;
        ShopManager.Instance.RefreshDots();
    }
}
