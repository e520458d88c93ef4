namespace Duskfable.Content;

/// <summary>The offer of rice, which a stage costs: on a leaf, for gems or for a short play.</summary>
internal static class Hungry
{
    /// <summary>What the price of one helping buys.</summary>
    public const int RiceBalls = 20;

    public static Entity Build()
    {
        var rice = new EnergyPurchaseManager();
        var sheet = Kit.LitSheet("energy", 800, 740, Accent.Ember).At(Spot.Middle).Holding(
            Kit.Picture("screens/packs/energy", 420, 320).At(Spot.Top, 0, 40),
            Kit.NameText("", Palette.Ink).Into(out rice.title).At(Spot.Top, 0, 376),
            Kit.Words($"Rice balls, still warm: {RiceBalls} Stamina.", Palette.Dusk).At(Spot.Top, 0, 446),
            Kit.Button("Eat", "Eat", Accent.Ember, 400, 116, Kit.GemPrice(EnergyPurchaseManager.EnergyPrice), textSize: 52).At(Spot.TopLeft, 40, 520)
                .OnClick(rice, nameof(EnergyPurchaseManager.BuyEnergyPackage), RiceBalls),
            Kit.ShortPlayButton("WatchRice", "+5", 3, out rice.buttonWatchAdsEnergy, 308, 116).At(Spot.TopLeft, 454, 520)
                .OnClick(rice, nameof(EnergyPurchaseManager.WatchFreeEnergy)),
            Kit.Row(10, Kit.Picture("icons/energy", 40), Kit.Number("", Palette.Dusk, 26).Into(out rice.energyText),
                Kit.Words($"One comes back each minute, up to {CharacterStats.MAX_ENERGY}.", Palette.Dusk, 26)).At(Spot.BottomLeft, 46, 44));
        var screen = Kit.MenuPopup("Hungry", sheet, first: "Close", ScreenLayer.Hunger, (rice, nameof(EnergyPurchaseManager.ClosePopUp)));
        rice.popUpPanel = sheet.Need<PaperPanel>();
        return screen.With(rice);
    }
}
