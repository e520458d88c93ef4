namespace Duskfable.Content;

/// <summary>Two small sheets that lie over everything: nobody answers, and a question that the law wants asked.</summary>
internal static class Asking
{
    public static Entity Offline()
    {
        var net = new InternetManager { testUrl = OnlineSettings.Read().testUrl };
        var sheet = Kit.LitSheet("offline", 720, 470, Accent.Ember).At(Spot.Middle).Holding(
            Kit.NameText("Nobody answers", Palette.Ink).At(Spot.TopLeft, 48, 52),
            Kit.Picture("glyphs/ink/clock", 58).With(new AutoRotator { RotationSpeed = -200 }).At(Spot.TopRight, 64, 56).Into(out net.loadingIcon).Hidden(),
            Kit.Words("", Palette.Dusk).Sized(620, 84).Aligned(TextAlign.Left, VerticalAlign.Top).Into(out net.popupText).At(Spot.TopLeft, 50, 130),
            Kit.Words("All you've found is safe on this device.", Palette.Dusk).At(Spot.TopLeft, 50, 230),
            Kit.Button("Retry", "Try again", Accent.Ember, 620, 112, textSize: 46).At(Spot.Bottom, 0, 48).Into(out net.retryButton));
        var screen = Kit.MenuPopup("Offline", sheet, first: "Retry", ScreenLayer.Consent);
        net.popupPanel = sheet.Need<PaperPanel>();
        return screen.With(net);
    }

    /// <summary>
    /// Only where films come from a network is there anybody to learn something; and a newcomer sees none, so he isn't asked before he has won
    /// the first stage.
    /// </summary>
    public static Entity Consent()
    {
        var online = OnlineSettings.Read();
        var consent = new GDPRController
        {
            NeedToCheck = online.advertisementKey.Length > 0 && Preferences.GetInt(CloudSaving.FirstStageWon) != 0,
            policyPage = online.privacyPage,
        };
        var sheet = Kit.LitSheet("consent", 760, 470, Accent.Ember).At(Spot.Middle).Holding(
            Kit.NameText("Ads to your taste?", Palette.Ink).At(Spot.TopLeft, 48, 52),
            Kit.Words("May the people who show them know what you like?", Palette.Dusk).Sized(660, 84).Aligned(TextAlign.Left, VerticalAlign.Top).At(Spot.TopLeft, 50, 130),
            Kit.Number("What they learn", Palette.Hex(0xB4502F)).At(Spot.TopLeft, 50, 226).With(new Button { TouchMargin = 12 })
                .OnClick(consent, nameof(GDPRController.OnUserClickPrivacyPolicy)).Shown(consent.policyPage.Length > 0),
            Kit.Button("ConsentYes", "Yes", Accent.Ember, 330, 112, textSize: 46).At(Spot.BottomLeft, 48, 48).OnClick(consent, nameof(GDPRController.OnUserClickAccept)).TakingThought(),
            Kit.Button("ConsentNo", "No, leave the game", Accent.Quiet, 320, 112, textSize: 30).At(Spot.BottomRight, 48, 48).OnClick(consent, nameof(GDPRController.OnUserClickCancel)).TakingThought());
        var screen = Kit.Popup("ConsentSheet", ScreenLayer.Consent, sheet).Hidden();
        consent.GDPR_Popup = sheet.Need<PaperPanel>();
        return new Entity("Consent").With(consent).Holding(screen);
    }
}
