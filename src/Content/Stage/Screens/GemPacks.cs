namespace Duskfable.Content;

/// <summary>Beside the offer of a revive: packs of the gems that it costs, and the store's sheet, which asks before it sells one.</summary>
internal static class GemPacks
{
    /// <summary>A gem costs as much as in the shop.</summary>
    private static readonly string[] Prices = ["$4.99", "$10.99", "$26.99", "$64.99"];

    /// <param name="opens">The button that leads here.</param>
    public static Entity Build(MainEventsLog stage, Entity opens)
    {
        var offers = MainEventsLog.GemPacks.Zip(Prices, (pack, price) =>
            Kit.Button($"{pack.Gems}", $"{pack.Gems} gems", Accent.Gold, 640, price: Kit.ShopPrice(out _, price))
                .OnClick(stage, nameof(stage.IapDiamondBuyClick), pack.Pack));
        var back = Kit.Answer(stage, nameof(stage.BackToRebornBoard), "Back");
        var sheet = Kit.Board("Gems", 860, 820, Accent.Jade, [.. offers, back]);
        stage.PurchaseCanvas = Kit.Popup("Gem packs", ScreenLayer.Popups, sheet, escape: back.Name, first: back.Name);
        var board = sheet.Need<PaperPanel>();
        opens.OnClick(board, nameof(PaperPanel.Open));
        back.OnClick(board, nameof(PaperPanel.Close));
        return stage.PurchaseCanvas.Hidden();
    }

    public static Entity Store() =>
        StoreSheet.Build(OlderStore.Wares.ToDictionary(ware => ware.Product + "a", ware => $"{ware.Silver} gems")).HeardInPlay();
}
