namespace Duskfable.Content;

/// <summary>What the player has bought, and until when it lasts.</summary>
internal static class Vip
{
    private const float Width = 680;
    private const float RowHeight = 66;

    public static Entity Build()
    {
        var goods = DataFiles.Read<ShopGoods>("shop");
        string[] things =
            ["Ad-free days", "The Silk String", "The Golden String", "Rewards for warriors", "Rewards for lords", goods.first.name, goods.second.name];
        var vip = new VipManager { states = new Label[things.Length] };
        var sheet = Kit.LitSheet("vip", 840, 740, Accent.Gold).At(Spot.Middle).Holding(
            Kit.NameText("What you've bought", Palette.Ink).At(Spot.Top, 0, 52),
            Kit.Column(6, [.. things.Select((thing, i) => Kit.Box(thing, Width, RowHeight,
                Kit.Words(thing, Palette.Ink, 28).At(Spot.Left),
                Kit.Number("", size: 28).Into(out vip.states[i]).At(Spot.Right),
                Kit.Line(Width, lit: true).At(Spot.Bottom)))]).At(Spot.Top, 0, 150));
        var screen = Kit.MenuPopup("Vip", sheet, first: "Close", closes: (vip, nameof(VipManager.CloseVipPopUp)));
        vip.panel = sheet.Need<PaperPanel>();
        vip.panel.Opened.Bind(vip, nameof(VipManager.Refresh));
        return screen.With(vip);
    }
}
