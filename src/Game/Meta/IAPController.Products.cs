/*
 * Lists the product ids, what each one grants and how the shop's buttons reach them. A button only
 * starts a purchase through MakePurchase. The paid order comes back through
 * OnPurchasePendingHandler and waits until CanDeliver allows it; then Grant runs the action in
 * Grants. Products hands the same keys to the store, so an entry in Grants is both offered for
 * sale and recognised when paid. The actions look up their managers when they run, which is why
 * delivery waits for the menu.
 */
namespace Duskfable.Game;

/// <summary>What is sold for money, and who hands it over.</summary>
public partial class IAPController
{
    /// <summary>
    /// The store and Grants go by the full id with this prefix; for artifacts it is cut off to get
    /// the save id.
    /// </summary>
    public const string ProductIdPrefix = "com.mirel.duskfable.";

    /// <summary>
    /// The number in a gem id is only part of its name: Grants passes on the pack's position, 0 to
    /// 4.
    /// </summary>
    public const string PRODUCT_GEM_200 = ProductIdPrefix + "gem200";
    public const string PRODUCT_GEM_1000 = ProductIdPrefix + "gem1000";
    public const string PRODUCT_GEM_2000 = ProductIdPrefix + "gem2000";
    public const string PRODUCT_GEM_4000 = ProductIdPrefix + "gem4000";
    public const string PRODUCT_GEM_10000 = ProductIdPrefix + "gem10000";
    public const string PRODUCT_DAILY_ONE = ProductIdPrefix + "dailyone";
    public const string PRODUCT_DAILY_TWO = ProductIdPrefix + "dailytwo";
    public const string PRODUCT_DAILY_THREE = ProductIdPrefix + "dailythree";
    public const string PRODUCT_DAILY_FOUR = ProductIdPrefix + "dailyfour";
    public const string PRODUCT_DAILY_FIVE = ProductIdPrefix + "dailyfive";
    public const string PRODUCT_NO_ADS_30D = ProductIdPrefix + "noads30d";
    public const string PRODUCT_FIRST_PURCHASE = ProductIdPrefix + "firstpurchase";
    public const string PRODUCT_SECOND_PURCHASE = ProductIdPrefix + "secondpurchase";
    /// <summary>
    /// DeliverNext holds this and the golden pass back until there is a BattlePass that is not
    /// over, and lets other orders go ahead meanwhile. It names the two in a pattern, which needs
    /// constants.
    /// </summary>
    public const string PRODUCT_BATTLE_PASS = ProductIdPrefix + "battlepass";
    /// <summary>The third track of the pass, and the two further ones of the player's level.</summary>
    public const string PRODUCT_GOLDEN_PASS = ProductIdPrefix + "goldenpass";
    /// <inheritdoc cref="PRODUCT_GOLDEN_PASS"/>
    public const string PRODUCT_WARRIOR_LEVELS = ProductIdPrefix + "warriorlevels";
    /// <inheritdoc cref="PRODUCT_GOLDEN_PASS"/>
    public const string PRODUCT_LORD_LEVELS = ProductIdPrefix + "lordlevels";
    public const string PRODUCT_BLUE_EQUIPMENT_PACKAGE = ProductIdPrefix + "blueequipment";
    public const string PRODUCT_EPIC_EQUIPMENT_PACKAGE = ProductIdPrefix + "epicequipment";
    public const string PRODUCT_EXTRA_EQUIPMENT_PACKAGE = ProductIdPrefix + "extraequipment";
    /// <summary>
    /// The ids count chapters from 1, but ChapterProducts and Grants count from 0, so chapter1 is
    /// index 0 in both.
    /// </summary>
    public const string PRODUCT_CHAPTER_ONE_PACKAGE = ProductIdPrefix + "chapter1";
    public const string PRODUCT_CHAPTER_TWO_PACKAGE = ProductIdPrefix + "chapter2";
    public const string PRODUCT_CHAPTER_THREE_PACKAGE = ProductIdPrefix + "chapter3";
    public const string PRODUCT_CHAPTER_FOUR_PACKAGE = ProductIdPrefix + "chapter4";

    /// <summary>
    /// The position is the packIndex of BuyGemProduct and has to match the pack numbers in Grants:
    /// index 2 is gem2000, which grants pack 2.
    /// </summary>
    public static readonly string[] GemProducts = [PRODUCT_GEM_200, PRODUCT_GEM_1000, PRODUCT_GEM_2000, PRODUCT_GEM_4000, PRODUCT_GEM_10000];
    /// <summary>
    /// Index 0 is dailyone, whose grant is dailyPackageOne; moving an entry would make the same
    /// packIndex buy another pack.
    /// </summary>
    public static readonly string[] DailyProducts = [PRODUCT_DAILY_ONE, PRODUCT_DAILY_TWO, PRODUCT_DAILY_THREE, PRODUCT_DAILY_FOUR, PRODUCT_DAILY_FIVE];
    public static readonly string[] EquipmentProducts =
        [PRODUCT_BLUE_EQUIPMENT_PACKAGE, PRODUCT_EPIC_EQUIPMENT_PACKAGE, PRODUCT_EXTRA_EQUIPMENT_PACKAGE];
    public static readonly string[] ChapterProducts =
        [PRODUCT_CHAPTER_ONE_PACKAGE, PRODUCT_CHAPTER_TWO_PACKAGE, PRODUCT_CHAPTER_THREE_PACKAGE, PRODUCT_CHAPTER_FOUR_PACKAGE];

    /// <summary>What can be bought again and again.</summary>
    private static readonly Dictionary<string, Action> Grants = new()
    {
        [PRODUCT_GEM_200] = () => Shop.BuyGemPackage(0),
        [PRODUCT_GEM_1000] = () => Shop.BuyGemPackage(1),
        [PRODUCT_GEM_2000] = () => Shop.BuyGemPackage(2),
        [PRODUCT_GEM_4000] = () => Shop.BuyGemPackage(3),
        [PRODUCT_GEM_10000] = () => Shop.BuyGemPackage(4),
        [PRODUCT_DAILY_ONE] = () => DailyPackageContainer.Instance.dailyPackageOne.BuyPack(),
        [PRODUCT_DAILY_TWO] = () => DailyPackageContainer.Instance.dailyPackageTwo.BuyPack(),
        [PRODUCT_DAILY_THREE] = () => DailyPackageContainer.Instance.dailyPackageThree.BuyPack(),
        [PRODUCT_DAILY_FOUR] = () => DailyPackageContainer.Instance.dailyPackageFour.BuyPack(),
        [PRODUCT_DAILY_FIVE] = () => DailyPackageContainer.Instance.dailyPackageFive.BuyPack(),
        [PRODUCT_NO_ADS_30D] = () => Shop.RewardBuyNoAdsPack(),
        [PRODUCT_FIRST_PURCHASE] = () => Shop.salePackManager.RewardFirstPurchase(),
        [PRODUCT_SECOND_PURCHASE] = () => Shop.salePackManager.RewardSecondPurchase(),
        [PRODUCT_BATTLE_PASS] = () => BattlePass.Instance.RewardBuyBattlePassPremium(),
        [PRODUCT_GOLDEN_PASS] = () => BattlePass.Instance.BuySuperPremium(),
        [PRODUCT_WARRIOR_LEVELS] = () => LevelRewardManager.Instance.BuyWarriorPack(),
        [PRODUCT_LORD_LEVELS] = () => LevelRewardManager.Instance.BuyPremiumPack(),
        [PRODUCT_BLUE_EQUIPMENT_PACKAGE] = () => Shop.equipmentPackageManager.BuyPack(EquipmentPackKind.Blue),
        [PRODUCT_EPIC_EQUIPMENT_PACKAGE] = () => Shop.equipmentPackageManager.BuyPack(EquipmentPackKind.Epic),
        [PRODUCT_EXTRA_EQUIPMENT_PACKAGE] = () => Shop.equipmentPackageManager.BuyPack(EquipmentPackKind.Extra),
        [PRODUCT_CHAPTER_ONE_PACKAGE] = () => Shop.CallBackBuyChapterPackage(0),
        [PRODUCT_CHAPTER_TWO_PACKAGE] = () => Shop.CallBackBuyChapterPackage(1),
        [PRODUCT_CHAPTER_THREE_PACKAGE] = () => Shop.CallBackBuyChapterPackage(2),
        [PRODUCT_CHAPTER_FOUR_PACKAGE] = () => Shop.CallBackBuyChapterPackage(3),
    };

    /// <summary>
    /// Read afresh at each use, so a grant reaches the shop that is there at that moment.
    /// CanDeliver has checked before that it is not null.
    /// </summary>
    private static ShopManager Shop => ShopManager.Instance;

    /// <summary>
    /// The keys of Grants can be sold again, while an artifact is bought once;
    /// OnPurchasesFetchedHandler finds it again among the confirmed orders. The list is put
    /// together when Connect asks for it, by which time both sources are filled.
    /// </summary>
    private static List<StoreProduct> Products =>
    [
        .. Grants.Keys.Select(id => new StoreProduct(id, Consumable: true)),
        .. ArtifactProducts.Select(id => new StoreProduct(id, Consumable: false)),
    ];

    // ---- what the shop's buttons ask for ----

    public void BuyGemProduct(int packIndex) => MakePurchase(GemProducts, packIndex);
    public void BuyDailyPackage(int packIndex) => MakePurchase(DailyProducts, packIndex);
    public void BuyProductNoAds() => MakePurchase(PRODUCT_NO_ADS_30D);
    public void BuyFirstPurchase() => MakePurchase(PRODUCT_FIRST_PURCHASE);
    public void BuySecondPurchase() => MakePurchase(PRODUCT_SECOND_PURCHASE);
    public void BuyBattlePass() => MakePurchase(PRODUCT_BATTLE_PASS);
    public void BuyBlueEquipmentPackage() => MakePurchase(PRODUCT_BLUE_EQUIPMENT_PACKAGE);
    public void BuyEpicEquipmentPackage() => MakePurchase(PRODUCT_EPIC_EQUIPMENT_PACKAGE);
    public void BuyExtraEquipmentPackage() => MakePurchase(PRODUCT_EXTRA_EQUIPMENT_PACKAGE);
    public void BuyChapterPackage(int index) => MakePurchase(ChapterProducts, index);

    /// <summary>
    /// An index outside the list buys nothing and logs nothing: with the four chapter packs, 0 to 3
    /// go on to the store, while -1 and 4 end here.
    /// </summary>
    private void MakePurchase(string[] products, int index)
    {
        if (index >= 0 && index < products.Length)
            MakePurchase(products[index]);
    }
}
