namespace Duskfable.Content;

/// <summary>The sheet about one piece of equipment: what it does, and what its next level brings.</summary>
internal static class Piece
{
    private const int Gifts = 4;
    private const float Left = 500;
    private const float Width = 612;

    public static Entity Build()
    {
        var piece = new DisplayEquipment
        {
            attackIconSprite = Kit.Sprite("icons/sword"), defendIconSprite = Kit.Sprite("icons/heart"),
            lockBuff = Kit.Sprite("screens/seal-locked"), unlockBuff = Kit.Sprite("screens/mark-worn"),
            textBuff = new Label[Gifts], lockBuffIcons = new Image[Gifts],
        };
        var sheet = Kit.LitSheet("piece", 1160, 800, Accent.Jade).At(Spot.Middle, 0, 10).Holding(
            Kit.About(out piece.sheet, 420, 330).At(Spot.TopLeft, 40, 54),
            Kit.Number("", Palette.Ink).Into(out piece.levelText).At(Spot.BottomLeft, 150, 130),
            Kit.Gauge(out piece.levelBar, 300, 22, Palette.Jade).Tinted(Palette.OnLit).At(Spot.BottomLeft, 100, 96),
            Kit.Words("A new piece keeps this level.", Palette.Dusk, 22).At(Spot.BottomLeft, 94, 54),
            Kit.Row(20, Kit.Picture("icons/sword", 48).Into(out piece.mainStatIcon), Kit.Number("", Palette.Ink, 40).Into(out piece.mainStatText),
                Kit.Row(20, Kit.Picture("screens/arrow", 24).Tinted(Palette.Gain), Kit.Number("", Palette.Gain, 40).Into(out piece.nextStatText))).At(Spot.TopLeft, Left, 62),
            Kit.Row(10, Kit.Picture("glyphs/ink/clock", 34), Kit.Number("", Palette.Dusk, 30).Into(out piece.speedText), Kit.Words("attack speed", Palette.Dusk, 24)).At(Spot.TopRight, 60, 144),
            Kit.Line(Width, lit: true).At(Spot.TopLeft, Left, 128),
            Kit.Overline("Its gifts", Palette.Hex(0xB4502F)).At(Spot.TopLeft, Left, 152),
            Kit.Column(12, [.. Enumerable.Range(0, Gifts).Select(row => Gift(piece, row))]).At(Spot.TopLeft, Left, 196),
            Kit.Row(18, Kit.Words("Costs", Palette.Dusk, 24), Cost("icons/gold", out piece.goldText), Cost("icons/materials/steel", out piece.materialText))
                .Into(out piece.prices).At(Spot.BottomLeft, Left, 158),
            Buttons(piece).At(Spot.BottomLeft, Left, 38),
            Kit.Cheer(out piece.cheer));
        // What can't be paid is red here: the price, and the button below it.
        var upgrade = piece.upgradeButton.Need<PaperButton>();
        (upgrade.disabled, upgrade.disabledInk) = (Kit.Sprite("screens/button-red-pressed"), Palette.Moon);
        // The window of the price is a picture, too.
        piece.materialImage = piece.prices.Child(2).Child(0).Need<Image>();
        var screen = Kit.MenuPopup("Piece", sheet, first: "Upgrade", ScreenLayer.PieceSheet, (piece, nameof(DisplayEquipment.CloseDisplayEquipment)));
        piece.panel = sheet.Need<PaperPanel>();
        // For a piece that isn't worn yet.
        sheet.GetUp<MenuKeys>()!.firstButton = piece.equipButton.Need<Button>();
        return screen.With(piece).Holding(Refund(piece));
    }

    /// <summary>What comes back out of a slot.</summary>
    private static Entity Refund(DisplayEquipment piece)
    {
        var refund = piece.refund = new RefundPanel();
        var sheet = Kit.LitSheet("refund", 760, 600, Accent.Ember).At(Spot.Middle).Holding(
            Kit.NameText("Start over?", Palette.Ink).At(Spot.Top, 0, 48),
            Kit.Words("The level goes back to one. The smith keeps a fifth of the gold.", Palette.Dusk, 24).Wide(560).At(Spot.Top, 0, 120),
            Kit.Row(28,
                Worn(out refund.mainItemRefundRarity, out refund.mainItemRefundIcon, out refund.mainItemRefundLevelText),
                Kit.Picture("screens/arrow", 36).Tinted(Palette.Dusk),
                Worn(out refund.mainItemAfterRefundRarity, out refund.mainItemAfterRefundIcon, out refund.mainItemAfterRefundLevelText)).At(Spot.Top, 0, 204),
            Kit.Row(18, Kit.Words("You get back", Palette.Dusk, 24),
                Cost("icons/gold", out refund.goldAmountRefundText), Cost("icons/materials/steel", out refund.fragmentAmountRefundText).Into(out var material))
                .At(Spot.Top, 0, 352),
            Kit.Button("StartOver", "Start over", Accent.Ember, 380, 104, textSize: 42).At(Spot.Bottom, 0, 48).OnClick(refund, nameof(RefundPanel.ConfirmRefund)));
        // The window of the amount is a picture, too.
        refund.materialRefundIcon = material.Child(0).Need<Image>();
        var screen = Kit.MenuPopup("Refund", sheet, first: "Close", ScreenLayer.PieceSheet);
        screen.Need<Canvas>().OverridesOrder = true;
        refund.panel = sheet.Need<PaperPanel>();
        return screen.With(refund);
    }

    private static Entity Worn(out Image frame, out Image icon, out Label level) => Kit.Box("frame", 120, 120,
        Kit.Box("piece", 80, 80).With(new Image()).Into(out icon).At(Spot.Middle), Kit.Count("").Into(out level).At(Spot.BottomRight, 5, 5))
        .With(new Image()).Into(out frame);

    private static Entity Cost(string icon, out Label number)
    {
        var price = Kit.Row(8, Kit.Picture(icon, 40), Kit.Number("").Into(out number)).With(new Image { Sprite = Kit.Sprite("screens/price") });
        price.Need<Layout>().Padding = (12, 7, 14, 7);
        return price;
    }

    private static Entity Gift(DisplayEquipment piece, int row) => Kit.Box("gift", Width, 70,
        Kit.Box("sign", 42, 42).With(new Image { KeepAspect = true }).Into(out piece.lockBuffIcons[row]).At(Spot.Left, 14),
        Kit.Number("", Palette.Ink, 22).Sized(Width - 90, 70).Aligned(TextAlign.Left).Into(out piece.textBuff[row]).At(Spot.Left, 72))
        .With(new Image { Sprite = Kit.Sprite("screens/bar-window"), Colour = Palette.Hex(0xF6DFC0) });

    private static Entity Buttons(DisplayEquipment piece) => Kit.Row(12,
            Kit.Button("TakeOff", "Take off", Accent.Quiet, 148, 104, textSize: 30).Into(out piece.unequipButton).OnClick(piece, nameof(DisplayEquipment.TakeOff)),
            Kit.Button("Refund", "Refund", Accent.Quiet, 138, 104, textSize: 30).Into(out piece.refundButton).OnClick(piece, nameof(DisplayEquipment.Refund)),
            Kit.Button("PutOn", "Wear", Accent.Jade, 236, 104, textSize: 42).Into(out piece.equipButton).OnClick(piece, nameof(DisplayEquipment.PutOn)),
            Kit.Button("Upgrade", "Upgrade", Accent.Jade, 180, 104, textSize: 36).TakingThought().Into(out piece.upgradeButton).OnClick(piece, nameof(DisplayEquipment.UpgradeButton)),
            Kit.Button("Max", "Max", Accent.Quiet, 104, 104, textSize: 30).TakingThought().Into(out piece.maxUpgradeButton).OnClick(piece, nameof(DisplayEquipment.MaxUpgradeButton)).Hidden());
}
