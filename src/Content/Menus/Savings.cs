namespace Duskfable.Content;

/// <summary>The piggy bank. The pig grows while he plays.</summary>
internal static class Savings
{
    /// <summary>In gems. Whoever plays two stages a day fills it in twelve days.</summary>
    private const int Full = 120;

    public static Entity Build()
    {
        var pig = new PiggyBankManager { maxPiggyBankProgress = Full };
        var sheet = Kit.LitSheet("savings", 800, 700, Accent.Ember).At(Spot.Middle).Holding(
            Kit.Picture("screens/packs/piggy", 400, 305).At(Spot.Top, 0, 36),
            Kit.NameText("Savings", Palette.Ink).At(Spot.Top, 0, 350),
            Kit.Words("", Palette.Dusk).Into(out pig.stateText).At(Spot.Top, 0, 416),
            Kit.Row(18, Kit.Gauge(out pig.piggyBankProgressBar, 420, 30).Tinted(Palette.OnLit), Kit.Picture("icons/gem", 44),
                Kit.Number("", Palette.Ink).Into(out pig.progressText)).At(Spot.Top, 0, 474),
            Kit.Button("OpenPig", "Claim", Accent.Ember, 420, 112, textSize: 48).Into(out pig.buyPiggyButton).At(Spot.Bottom, 0, 40)
                .OnClick(pig, nameof(PiggyBankManager.BuyPiggyBankButton)));
        var screen = Kit.MenuPopup("Savings", sheet, first: "OpenPig", closes: (pig, nameof(PiggyBankManager.ClosePiggyBankManger)));
        pig.panel = sheet.Need<PaperPanel>();
        pig.panel.Opened.Bind(pig, nameof(PiggyBankManager.SetPiggyBankProgress));
        return screen.With(pig);
    }
}
