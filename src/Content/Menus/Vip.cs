namespace Duskfable.Content;

/// <summary>What the player has bought, and until when it lasts.</summary>
internal static class Vip
{
    private const float Width = 800;
    private const float RowHeight = 84;

    public static Entity Build()
    {
        var goods = DataFiles.Read<ShopGoods>("shop");
        (string Name, string Gives)[] things =
        [
            ("Ad-free days", "All that the ads give you, without the ads."),
            ("The Silk String", "A second gift on every level of the season."),
            ("The Golden String", "A third gift on every level of the season."),
            ("Rewards for warriors", "A second gift for every level of yours."),
            ("Rewards for lords", "A third gift for every level of yours."),
            (goods.first.name, goods.first.line),
            (goods.second.name, goods.second.line),
        ];
        var vip = new VipManager { states = new Label[things.Length] };
        var sheet = Kit.LitSheet("vip", 960, 840, Accent.Gold).At(Spot.Middle).Holding(
            Kit.NameText("What you've bought", Palette.Ink).At(Spot.Top, 0, 52),
            Kit.Column(6, [.. things.Select((thing, i) => Kit.Box(thing.Name, Width, RowHeight,
                Kit.Words(thing.Name, Palette.Ink, 28).At(Spot.TopLeft, 0, 6),
                Kit.Words(thing.Gives, Palette.Dusk, 22).At(Spot.TopLeft, 0, 42),
                Kit.Number("", size: 28).Into(out vip.states[i]).At(Spot.Right),
                Kit.Line(Width, lit: true).At(Spot.Bottom)))]).At(Spot.Top, 0, 140));
        var screen = Kit.MenuPopup("Vip", sheet, first: "Close", closes: (vip, nameof(VipManager.CloseVipPopUp)));
        vip.panel = sheet.Need<PaperPanel>();
        vip.panel.Opened.Bind(vip, nameof(VipManager.Refresh));
        return screen.With(vip);
    }
}
