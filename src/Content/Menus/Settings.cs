namespace Duskfable.Content;

/// <summary>The settings: volume, music and numbers, what the keys do, and beside them the gift codes.</summary>
internal static class Settings
{
    private const float Width = 900;
    private const float RowTop = 168;
    private const float RowStep = 112;

    public static Entity Build()
    {
        var online = OnlineSettings.Read();
        var settings = new SettingManager { policyPage = online.privacyPage };
        var codes = new Redeem { apiUrl = online.giftCodeUrl, offline = new RedeemCodeManager { shipped = DataFiles.Read<List<RedeemCode>>("secret-words") } };
        // Where nobody takes a code, there is no box.
        var listens = codes.apiUrl.Length > 0 || codes.offline.Known.Count > 0;
        var board = Kit.Box("board", listens ? 1480 : Width, 848).At(Spot.Top, 0, 116).Holding(Sheet(settings), Codes(codes).Shown(listens));
        var screen = Kit.MenuPopup("Settings", board, first: "Volume", closes: (settings, nameof(SettingManager.CloseSettingPanel)));
        settings.settingPanel = board.Need<PaperPanel>();
        return screen.With(settings, codes, codes.offline);
    }

    private static Entity Sheet(SettingManager settings) => Kit.Panel("settings sheet", Width, HasPages(settings) ? 848 : 720).At(Spot.TopLeft).With(new SettingPanel()).Holding(
        Kit.NameText("Settings").At(Spot.TopLeft, 48, 44),
        Row(0, "sound", "Volume", "For the neighbours", Kit.Slider("slider", 350).Into(out settings.volumeSlider)).With(new Button()),
        Kit.Line(Width - 96).At(Spot.TopLeft, 48, RowTop + RowStep - 28),
        Row(1, "music", "Music", "Three drums and a flute", Kit.Switch("Music", out settings.musicSwitch, 220).OnClick(settings, nameof(SettingManager.MusicButton))),
        Kit.Line(Width - 96).At(Spot.TopLeft, 48, RowTop + 2 * RowStep - 28),
        Row(2, "slash", "Damage numbers", "How much it hurt them", Kit.Switch("Numbers", out settings.DMGSwitch, 220).OnClick(settings, nameof(SettingManager.DMGButton))),
        Kit.Overline("What the keys do").At(Spot.TopLeft, 50, 512),
        Kit.KeyTable(3, 266).At(Spot.TopLeft, 50, 560),
        Kit.Button("RateUs", "Rate us", Accent.Quiet, 392, 88, textSize: 36).At(Spot.TopLeft, 48, 724)
            .OnClick(settings, nameof(SettingManager.RateUsButton)).Shown(SettingManager.HasStorePage),
        Kit.Button("Privacy", "Privacy", Accent.Quiet, 392, 88, textSize: 36).At(Spot.TopRight, 48, 724)
            .OnClick(settings, nameof(SettingManager.PrivacyPolicyButton)).Shown(settings.policyPage.Length > 0));

    private static bool HasPages(SettingManager settings) => SettingManager.HasStorePage || settings.policyPage.Length > 0;

    private static Entity Row(int place, string sign, string word, string line, Entity control) =>
        Kit.Box(word, Width - 96, 84).At(Spot.TopLeft, 48, RowTop + place * RowStep - 12).Holding(
            Kit.Picture("glyphs/" + sign, 44).At(Spot.Left, 14),
            Kit.Number(word, size: 30).At(Spot.TopLeft, 88, 4), Kit.Words(line, Palette.Mist, 24).At(Spot.TopLeft, 88, 44),
            control.At(Spot.Right, 4));

    private static Entity Codes(Redeem codes)
    {
        codes.codeInput = new TextField();
        codes.offline.inputRedeemCode = codes.codeInput;
        return Kit.LitSheet("codes", 520, 720, Accent.Gold).At(Spot.TopRight).Into(out codes.redeemPanel).Into(out codes.offline.redeemPanel).Holding(
            Kit.Picture("screens/packs/first", 184, 140).At(Spot.Top, 0, 50),
            Kit.NameText("Got a code?", Palette.Ink).FontSize(46).At(Spot.Top, 0, 214),
            Kit.Words("Type it, and the sack opens.", Palette.Dusk, 26).At(Spot.Top, 0, 274),
            Field(codes.codeInput).At(Spot.Top, 0, 320),
            Kit.Button("Redeem", "Redeem", Accent.Gold, 440, 92, textSize: 44).At(Spot.Top, 0, 406).Into(out codes.redeemButton).Into(out codes.codeInput.says)
                .OnClick(codes, nameof(Redeem.OnClickRedeem)),
            Kit.Column(6,
                Kit.Words("", Palette.Dusk, 24).Wide(440).Into(out codes.messageText).Into(out codes.offline.notiTestText),
                Kit.Number("", Palette.Gain, 22).Wide(440).Into(out codes.claimPreviewText)).At(Spot.Top, 0, 510));
    }

    private static Entity Field(TextField field)
    {
        var word = Kit.Row(6, Kit.Number("", Palette.Ink, 32).Into(out field.label), Kit.Box("cursor", 4, 36).With(new Image { Colour = Palette.Ember }).Into(out field.cursor));
        return Kit.Box("field", 440, 72, word.At(Spot.Left, 26), Kit.Words("Just type", Palette.Hex(0xB08F86), 26).At(Spot.Left, 44).Into(out field.hint))
            .With(new Image { Sprite = Kit.Sprite("screens/bar-window"), Colour = Palette.Hex(0xFFFAEC) }, field);
    }
}
