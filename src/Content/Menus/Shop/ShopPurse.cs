namespace Duskfable.Content;

/// <summary>What fills the purse: gems for money, gold and rice for gems, and some gold for nothing.</summary>
internal static class ShopPurse
{
    public static Entity Gems(ShopManager shop, ShopGoods goods)
    {
        var cards = new Entity[goods.gems.Length + 1];
        for (var i = 0; i < goods.gems.Length; i++)
            cards[i] = Shop.Card(goods.gems[i].name, "", $"gems-{i}").Holding(
                Amount("gem", ShopManager.GemPacks[i]),
                Kit.BuyButton($"BuyGems{i}", goods.gems[i].Price, 210, 88).At(Spot.BottomRight, 18, 16)
                    .OnClick(shop, nameof(ShopManager.BuyGemIAP), i));
        cards[^1] = Shop.Card(goods.noAds.name, goods.noAds.line, "quiet").Holding(
            Kit.Row(14, Kit.Picture("glyphs/short-play", 48), Kit.Number("30 days", size: 34)).At(Spot.TopLeft, 224, 106),
            Kit.Number("", Palette.Gold, 22).Into(out shop.textCountAds).At(Spot.TopRight, 26, 20)
                .With(new Group(), new ShownWhile { holds = () => AdsController.Instance is { noAdsTotalDay: > 0 } }),
            Kit.BuyButton("BuyQuiet", goods.noAds.Price, 210, 88).At(Spot.BottomRight, 18, 16)
                .OnClick(shop, nameof(ShopManager.BuyNoAdsPack)));
        return Shop.Cards(cards);
    }

    public static Entity GoldAndRice(ShopManager shop, ShopGoods goods)
    {
        var cards = new Entity[goods.gold.Length + 2];
        cards[0] = Shop.Card("Under the Counter", "Nobody's going to miss it.", "gold-0", lit: true).Holding(
            Amount("gold", ShopManager.FreeGold, Palette.Ink),
            Kit.Button("TakeGold", "Claim", Accent.Ember, 260, 92, textSize: 40).Into(out shop.buttonFreeGold).At(Spot.BottomRight, 18, 16)
                .Holding(Kit.Picture("screens/badge").At(Spot.TopRight, -8, -8)).OnClick(shop, nameof(ShopManager.RewardFreeGoldAds)),
            Kit.ShortPlayButton("WatchGold", "Get", 3, out shop.buttonFreeGoldDailyButton, 320, 92).At(Spot.BottomRight, 18, 16)
                .OnClick(shop, nameof(ShopManager.WatchAdsFreeGold)));
        cards[1] = Shop.Card("Stamina", "Rice balls, still warm.", "energy").Holding(
            Amount("energy", Hungry.RiceBalls),
            Kit.Button("Rice", "Eat", Accent.Quiet, 220, 88, textSize: 38).At(Spot.BottomRight, 18, 16).OnClick(shop, nameof(ShopManager.OpenCloseEnergyPopUp)));
        for (var i = 0; i < goods.gold.Length; i++)
        {
            var (gems, gold) = ShopManager.GoldPacks[i];
            cards[i + 2] = Shop.Card(goods.gold[i].name, "", $"gold-{i}").Holding(
                Amount("gold", gold),
                Kit.Button($"BuyGold{i}", "Buy", Accent.Ember, 300, 88, Kit.GemPrice(gems), textSize: 38).At(Spot.BottomRight, 18, 16)
                    .OnClick(shop, nameof(ShopManager.BuyGoldPackage), i));
        }
        return Shop.Cards(cards);
    }

    private static Entity Amount(string icon, int amount, Color? colour = null) =>
        Kit.Row(14, Kit.Picture("icons/" + icon, 60), Kit.Number($"{amount}", colour, 44)).At(Spot.TopLeft, 224, 104);
}
