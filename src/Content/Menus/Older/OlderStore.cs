using Duskfable.Game.Older;

namespace Duskfable.Content;

/// <summary>The older house's store: silver in four sizes, and quiet.</summary>
internal static class OlderStore
{
    /// <summary>In a stage the same packs bring gems.</summary>
    public static readonly (string Product, string Name, string Silver, string Price, string Picture, string Buy)[] Wares =
    [
        ("d1", "A Handful", "1000", "$0.99", "silver-0", nameof(ShopPanel.BuyDiamond_1)),
        ("d2", "A Purse", "2500", "$1.99", "silver-1", nameof(ShopPanel.BuyDiamond_2)),
        ("d5", "A Rice Bowl", "7500", "$4.99", "silver-2", nameof(ShopPanel.BuyDiamond_5)),
        ("d10", "A Bucket", "20000", "$9.99", "silver-3", nameof(ShopPanel.BuyDiamond_10)),
    ];

    public static Entity Build(MainCanvas hub)
    {
        var panel = new ShopPanel();
        var cards = Wares.Select(ware => Shop.Card(ware.Name, "", ware.Picture).Holding(
            Kit.Row(14, Kit.Picture("icons/silver", 60), Kit.Number(ware.Silver, size: 44)).At(Spot.TopLeft, 224, 104),
            Kit.BuyButton("Buy " + ware.Name, ware.Price, 210, 88).At(Spot.BottomRight, 18, 16).OnClick(panel, ware.Buy)));
        var quiet = Shop.Card("No Ads", "None that you didn't ask for.", "quiet").Holding(
            Kit.BuyButton("Buy Quiet", "$2.99", 210, 88).At(Spot.BottomRight, 18, 16).Into(out hub.adsOffered)
                .OnClick(panel, nameof(ShopPanel.BuyRemoveAd)),
            Kit.Picture("screens/seal-taken").At(Spot.BottomRight, 30, 16).Into(out hub.adsRemoved));
        return Kit.Box("store").Filling().With(panel).Holding(
            Kit.Wall(), Kit.Picture("screens/scenes/village").Tinted(OlderScenes.Evening), Shop.Cards([.. cards, quiet]).At(Spot.Top, 0, 220));
    }

    /// <summary>What the store calls its products when it asks.</summary>
    public static Dictionary<string, string> Names(OlderGoods goods)
    {
        var names = Wares.ToDictionary(ware => ware.Product, ware => ware.Name);
        names["noads"] = "No Ads";
        for (var i = 0; i < goods.artifacts.Length; i++)
            names[$"a{i + 1}"] = goods.artifacts[i].name;
        return names;
    }
}
