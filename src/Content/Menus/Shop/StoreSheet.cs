namespace Duskfable.Content;

/// <summary>The pretend store's sheet, which asks before it sells.</summary>
internal static class StoreSheet
{
    public static Entity Build(ShopGoods goods) => Build(Names(goods));

    /// <param name="names">What products are called, by their ids.</param>
    public static Entity Build(Dictionary<string, string> names)
    {
        var purchase = new PretendPurchase { names = names };
        var sheet = Kit.LitSheet("purchase", 900, 400, Accent.Gold).At(Spot.Middle).Holding(
            Kit.NameText("", Palette.Ink).Wide(800).Into(out purchase.title).At(Spot.Top, 0, 60),
            Kit.Words("This is only pretend. No money is taken.", Palette.Dusk).At(Spot.Top, 0, 150),
            Kit.Row(24,
                Kit.Button("Decline", "Leave it", Accent.Quiet, 340).OnClick(purchase, nameof(PretendPurchase.Decline)),
                Kit.Button("Accept", "Buy", Accent.Gold, 340).OnClick(purchase, nameof(PretendPurchase.Accept))).At(Spot.Bottom, 0, 48));
        var screen = Kit.MenuPopup("Store", sheet, first: "Decline", ScreenLayer.Choice, (purchase, nameof(PretendPurchase.Decline)));
        purchase.panel = sheet.Need<PaperPanel>();
        return screen.With(purchase);
    }

    private static Dictionary<string, string> Names(ShopGoods goods)
    {
        var names = new Dictionary<string, string>
        {
            [IAPController.PRODUCT_NO_ADS_30D] = goods.noAds.name,
            [IAPController.PRODUCT_FIRST_PURCHASE] = goods.first.name,
            [IAPController.PRODUCT_SECOND_PURCHASE] = goods.second.name,
            [IAPController.PRODUCT_BATTLE_PASS] = "The Silk String",
            [IAPController.PRODUCT_GOLDEN_PASS] = "The Golden String",
            [IAPController.PRODUCT_WARRIOR_LEVELS] = "The row for warriors",
            [IAPController.PRODUCT_LORD_LEVELS] = "The row for lords",
        };
        Add(IAPController.GemProducts, goods.gems);
        Add(IAPController.DailyProducts, goods.daily);
        Add(IAPController.ChapterProducts, goods.chapterPackageBuyInfo);
        foreach (var product in IAPController.EquipmentProducts)
            names[product] = "The pack of the day";
        foreach (var artifact in Assets.All<ArtifactData>())
            names[IAPController.ProductIdPrefix + artifact.SaveId] = artifact.artifactInfo!.name;
        return names;

        void Add(string[] products, Ware[] wares)
        {
            for (var i = 0; i < products.Length; i++)
                names[products[i]] = wares[i].name;
        }
    }
}
