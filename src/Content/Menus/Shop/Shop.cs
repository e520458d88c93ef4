namespace Duskfable.Content;

/// <summary>The shop: one long page under an awning, in five sections.</summary>
internal static class Shop
{
    public static readonly string[] Sections = ["Packs", "Chests", "Chapters", "Gems", "Gold, Stamina"];

    /// <summary>Frames and marks reach a little beyond their cards.</summary>
    private const float Reach = 16;
    private const float Width = 1824 + 2 * Reach;
    private const float Height = 600 + 2 * Reach;

    // Which dot stands on which tab.
    private const int ChestTab = 1;
    private const int ChestDot = 2;
    private const int GoldTab = 4;
    private const int GoldDot = 4;

    public static Entity Build()
    {
        var goods = DataFiles.Read<ShopGoods>("shop");
        var shop = new ShopManager { notifyTabShop = new Entity?[Sections.Length], shopTabTransform = new RectTransform[Sections.Length] };
        var artifacts = new ArtifactTreasureManager();
        Entity[] sections =
        [
            ShopPacks.Section(shop, goods, out var packs), ShopChests.Section(shop, artifacts), ShopChapters.Section(shop, goods),
            ShopPurse.Gems(shop, goods), ShopPurse.GoldAndRice(shop, goods),
        ];
        var content = Kit.Box("goods", Width * sections.Length, Height).At(Spot.TopLeft);
        for (var i = 0; i < sections.Length; i++)
            content.Holding(Kit.Box(Sections[i], Width, Height, sections[i].At(Spot.TopLeft, Reach, Reach)).At(Spot.TopLeft, i * Width).With(new Group())
                .Into(out shop.shopTabTransform[i]));
        var window = Kit.Box("viewport").Filling().Holding(content);
        shop.shopScroll = new ShopScroll { shop = shop, Viewport = window.Rect(), Content = content.Rect(), Horizontal = true, Vertical = false };
        shop.scrollContent = content.Rect();

        var page = Kit.Page("Shop", first: Sections[0],
            Kit.Wall(),
            Kit.Picture("screens/awning").At(Spot.TopLeft, 0, 96),
            Tabs(shop),
            Kit.Timer(out var tomorrow, "Remaining: ").At(Spot.TopRight, 48, 240),
            Kit.Box("window", Width, Height, window).At(Spot.TopLeft, 48 - Reach, 328 - Reach).With(shop.shopScroll),
            Kit.Valance("Shop", shop, nameof(ShopManager.CloseShopButton)),
            Kit.Button("AllOffers", "All offers", Accent.Quiet, 200, 64, textSize: 28).At(Spot.TopLeft, 284, 14).Into(out var allOffers));
        shop.midnight = tomorrow;
        var list = Sheet(ShopOffers.Build(goods, out var offers));
        allOffers.OnClick(offers, nameof(PackOfferManager.OpenPackOffer));
        // All who sell are awake while the page is hidden: the store may call back at any time.
        OpeningChest[] chests =
            [shop.shopTreasureManager.skeletonGraphicBlueChest, shop.shopTreasureManager.skeletonGraphicEpicChest, artifacts.skeletonGraphicGoldcChest];
        page.With(shop, artifacts, shop.shopTreasureManager, shop.salePackManager, shop.equipmentPackageManager, new DailyPackageContainer
        {
            dailyPackageOne = packs[0], dailyPackageTwo = packs[1], dailyPackageThree = packs[2], dailyPackageFour = packs[3], dailyPackageFive = packs[4],
        }).With(packs).With(chests);
        shop.salePackManager.loopTieng = page.Source("chimes", loop: true);
        return page.Holding(
            Sheet(ShopChapters.Offer(shop.salePackManager.firstPurchase, goods.first, "first", shop.salePackManager,
                nameof(SalePackManager.CloseFirstPurchaseButton), nameof(SalePackManager.BuyFirstPurchase))),
            Sheet(ShopChapters.Offer(shop.salePackManager.secondPurchase, goods.second, "second", shop.salePackManager,
                nameof(SalePackManager.CloseSecondPurchaseButton), nameof(SalePackManager.BuySecondPurchase))),
            list,
            Sheet(StoreSheet.Build(goods)),
            ShopChests.Blocker(chests));
    }

    /// <summary>A card on which something is sold.</summary>
    public static Entity Card(string name, string line, string picture, bool lit = false)
    {
        var (ink, dusk) = lit ? (Palette.Ink, Palette.Dusk) : (Palette.Cream, Palette.Mist);
        return Kit.Box(name, 600, 290,
            Kit.Picture("screens/packs/" + picture, 200, 152).At(Spot.BottomLeft, 8, 22),
            Kit.Heading(name, ink).FontSize(34).At(Spot.TopLeft, 26, 14),
            Kit.Words(line, dusk, 22).At(Spot.TopLeft, 27, 58)).With(new Image { Sprite = Kit.Sprite(lit ? "screens/row-lit" : "screens/row") });
    }

    /// <summary>Six cards in two rows.</summary>
    public static Entity Cards(params ReadOnlySpan<Entity> cards)
    {
        var box = Kit.Box("cards", Width - 2 * Reach, 600);
        for (var i = 0; i < cards.Length; i++)
            box.Holding(cards[i].At(Spot.TopLeft, i % 3 * 612, i / 3 * 306));
        return box;
    }

    /// <summary>Stands where the button was.</summary>
    public static Entity Gone(string word) =>
        Kit.Row(14, Kit.Words(word, Palette.Mist, 24), Kit.Picture("screens/seal-taken", 64)).At(Spot.BottomRight, 24, 20).Hidden();

    private static Entity Tabs(ShopManager shop)
    {
        var tabs = Kit.Pages(out shop.shopTabs, 256, Sections).At(Spot.TopLeft, 48, 212);
        shop.shopTabs.Changed.Bind(shop, nameof(ShopManager.ShopTabButton));
        shop.shopTabs.tabs[ChestTab].Entity.Holding(Mark(ChestDot));
        shop.shopTabs.tabs[GoldTab].Entity.Holding(Mark(GoldDot));
        return tabs;

        Entity Mark(int dot) => shop.notifyTabShop[dot] = Kit.Dot(out _).At(Spot.TopRight, -8, -8);
    }

    /// <summary>A sheet of its own layer, though it belongs to this screen.</summary>
    private static Entity Sheet(Entity screen)
    {
        screen.Need<Canvas>().OverridesOrder = true;
        return screen;
    }
}
