using Duskfable.Game.Older;

namespace Duskfable.Content;

/// <summary>The older house's eight artifacts in a cupboard; the masks among them can be worn.</summary>
internal static class OlderMasks
{
    public static Entity Build(MainCanvas hub, OlderGoods goods)
    {
        var panel = hub.artifacts = new ArtifactPanel { buyBtn = new(), eqipBtn = new() };
        panel.buyBtn.AtfPanelManager = panel;
        var sheet = Kit.LitSheet("sheet", 520, 720, Accent.Jade).At(Spot.TopRight, 110, 160);
        var shelf = Kit.Grid(4, 260, 30, [.. goods.artifacts.Select((ware, i) => Thing(panel, sheet, ware, i + 1))]).At(Spot.TopLeft, 120, 250);
        sheet.Holding(
            Kit.Words("", Palette.Gain, 26).Into(out panel.lvFoundText).Into(out panel.FoundAtf).At(Spot.Top, 0, 490),
            Kit.Words("Not found yet", Palette.Dusk, 26).Into(out panel.NotFoundAtf).At(Spot.Top, 0, 490),
            Kit.Button("BuyArtifact", "Buy", Accent.Gold, 420, 112, Kit.ShopPrice(out panel.buyBtn.PriceTxt), textSize: 48).At(Spot.Bottom, 0, 44)
                .With(panel.buyBtn).OnClick(panel.buyBtn, nameof(ArtifactPanelPurchaseBtn.BuyItem)),
            Kit.Button("Wear", "", Accent.Jade, 420, 112, textSize: 48).At(Spot.Bottom, 0, 44).Into(out panel.eqipBtn.word)
                .With(panel.eqipBtn).OnClick(panel.eqipBtn, nameof(ArtifactPanelEquipBtn.Press)));
        return Kit.Box("masks").Filling().With(panel).Holding(Kit.Wall(), Kit.Picture("screens/scenes/village").Tinted(OlderScenes.Evening), shelf, sheet);
    }

    private static Entity Thing(ArtifactPanel panel, Entity sheet, ArtifactWare ware, int number)
    {
        var item = new ArtifactPanelItem { AtfPanelManager = panel, AtfName = $"A{number}", Price = ware.price, MaskName = ware.mask };
        panel.AtfList = [.. panel.AtfList, item];
        sheet.Holding(Kit.Box("about", 460, 460,
            Kit.Box("picture", 240, 240).At(Spot.Top).With(new Image { Sprite = Kit.Sprite(ware.picture), KeepAspect = true }).Into(out item.AtfImageInfo),
            Kit.NameText(ware.name, Palette.Ink).At(Spot.Top, 0, 262),
            Kit.Words(ware.line, Palette.Dusk, 26).Wide(420).At(Spot.Top, 0, 334)).At(Spot.Top, 0, 50).Into(out item.InfoPanel).Hidden());
        return Kit.Box(ware.name, 220, 220,
            Kit.Picture("screens/rose-common", 220).At(Spot.Middle),
            Kit.Box("light", 220, 220).At(Spot.Middle).With(new Image { Sprite = Kit.Sprite("screens/rose-legendary") }).Into(out item.highlight).Hidden(),
            // What isn't found yet is black.
            Kit.Box("moon", 230, 230).At(Spot.Middle).With(new Image { Sprite = Kit.Sprite("effects/glow"), Colour = new Color(Palette.Moon, 0.7f) }),
            Kit.Box("thing", 120, 120).At(Spot.Middle).With(new Image { Sprite = Kit.Sprite(ware.picture), KeepAspect = true }).Into(out item.AtfImage))
            .With(new Button(), item).OnClick(item, nameof(ArtifactPanelItem.Sellect));
    }
}
