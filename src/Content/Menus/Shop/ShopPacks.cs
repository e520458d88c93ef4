namespace Duskfable.Content;

/// <summary>The packs of the day: five bundles, and one with equipment.</summary>
internal static class ShopPacks
{
    public static Entity Section(ShopManager shop, ShopGoods goods, out DailyPackageManager[] packs)
    {
        DataFiles.Expect("shop", "packs of the day", goods.daily, Enum.GetValues<DailyPackageEnum>().Length);
        packs = new DailyPackageManager[goods.daily.Length];
        var cards = new Entity[packs.Length + 1];
        cards[0] = Equipment(shop, goods);
        for (var i = 0; i < packs.Length; i++)
            cards[i + 1] = Daily(shop, goods.daily[i], i, out packs[i]);
        return Shop.Cards(cards);
    }

    /// <summary>The things in a pack, side by side.</summary>
    public static Entity Contents(int count, out ReceiveItemSlot[] cells, float size = 84)
    {
        var row = Kit.Row(10);
        cells = new ReceiveItemSlot[count];
        for (var i = 0; i < count; i++)
            row.Holding(Kit.Cell(out cells[i], size));
        return row;
    }

    private static Entity Daily(ShopManager shop, PackInfo pack, int index, out DailyPackageManager manager)
    {
        manager = new DailyPackageManager { packageEnum = (DailyPackageEnum)index, packReward = pack.packReward };
        return Shop.Card(pack.name, pack.line, $"daily-{index}").Holding(
            Kit.Number("", Palette.Gold, 22).Into(out manager.countDownTextPack).At(Spot.TopRight, 26, 20),
            Contents(pack.packReward.Length, out manager.cells).At(Spot.TopLeft, 212, 96),
            Kit.BuyButton("Buy " + pack.name, pack.Price, 190, 84).Into(out manager.buyButton).At(Spot.BottomRight, 18, 14)
                .OnClick(shop, nameof(ShopManager.BuyDailyPack), index),
            Shop.Gone("Gone until tomorrow").Into(out manager.soldOutImage));
    }

    private static Entity Equipment(ShopManager shop, ShopGoods goods)
    {
        var pack = shop.equipmentPackageManager = new EquipmentPackageManager { wares = goods.equipment };
        var card = Shop.Card("", "", "equipment").Holding(
            Kit.Timer(out pack.untilTomorrow, "Remaining: ", size: 22).Into(out pack.countDownTextPack).At(Spot.TopRight, 26, 58),
            Contents(4, out pack.cells).At(Spot.TopLeft, 212, 96),
            Kit.BuyButton("BuyEquipment", "", 190, 84).Into(out pack.buyButton).Into(out pack.price).At(Spot.BottomRight, 18, 14)
                .OnClick(pack, nameof(EquipmentPackageManager.Order)),
            Shop.Gone("Gone until tomorrow").Into(out pack.soldOutImage));
        card.Name = "Equipment";
        pack.title = card.Child(1).Need<Label>();
        pack.line = card.Child(2).Need<Label>();
        return card;
    }
}
