namespace Duskfable.Content;

/// <summary>What did I get?</summary>
internal static class Rewards
{
    private static readonly string[] Icons = ["gem", "gold", "energy", "scroll", "whetstone", "key", "rare-key"];

    public static Entity Build()
    {
        var popup = new ReceivePopup { icons = [.. Icons.Select(icon => Kit.Sprite("icons/" + icon))], slot = Slot(), cells = Kit.Row(30) };
        var sheet = Kit.LitSheet("rewards", 760, 470, Accent.Gold).At(Spot.Middle).Holding(
            Kit.Heading("Thank you", Palette.Ink).At(Spot.Top, 0, 48), popup.cells.At(Spot.Top, 0, 140),
            Kit.Button("Take", "Take it", Accent.Gold, 360).At(Spot.Bottom, 0, 50));
        var screen = Kit.Popup("Rewards", ScreenLayer.Rewards, sheet, escape: "Take").With(new StandsStill { holdsHero = false }).Hidden();
        popup.panel = sheet.Need<PaperPanel>();
        sheet.Find("Take")!.OnClick(popup.panel, nameof(PaperPanel.Close));
        return new Entity("ReceivePopup").With(popup).Holding(screen, popup.slot.Entity);
    }

    private static ReceiveItemSlot Slot()
    {
        var slot = new ReceiveItemSlot();
        Kit.Item(ITEM_RARITY.Common, "icons/gold", size: 140).Hidden().With(slot).Holding(Kit.Count("0").Into(out slot.amountText).At(Spot.BottomRight, 5, 5));
        slot.itemIcon = slot.Entity.Child(0).Need<Image>();
        return slot;
    }
}
