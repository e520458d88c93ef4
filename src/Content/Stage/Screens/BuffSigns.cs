namespace Duskfable.Content;

/// <summary>What a stage's enemies resist, fear and dodge: a sign before play begins, and short lines on the pause board.</summary>
internal static class BuffSigns
{
    public static Entity Build(MainEventsLog stage, MapBuffManager buffs, AbilityManagerUI deal)
    {
        var resists = Line("icons/shield");
        var fears = Line("icons/crit");
        buffs.immuPanel = resists;
        buffs.ImmuText = resists.GetDown<Label>()!;
        buffs.buffPanel = fears;
        buffs.BuffText = fears.GetDown<Label>()!;
        var dodges = Line("icons/eye").Shown(stage.mapEvasion > 0);
        dodges.GetDown<Label>(withInactive: true)!.Text = $"Enemies have <color=#FFD54A>{stage.mapEvasion}%</color> evasion";
        const string goOn = nameof(stage.TapToContinue);
        stage.buffPanel = Kit.Popup("Omens", ScreenLayer.Popups, Kit.Panel("omens board", 900, stage.mapEvasion > 0 ? 656 : 560).At(Spot.Middle).Holding(
            Kit.Heading("Know your enemies").At(Spot.Top, 0, 60),
            Kit.Column(24, resists, fears, dodges).At(Spot.Top, 0, 160),
            Kit.Button(goOn, "Good to know", Accent.Ember, 560).At(Spot.Bottom, 0, 64).OnClick(stage, goOn)), escape: goOn).Hidden();

        // Two of them stand below the columns of the keys.
        buffs.ImmuTextPause = PauseLine(stage, Spot.TopLeft, 187);
        buffs.BuffTextPause = PauseLine(stage, Spot.TopLeft, 521);
        buffs.ImmuTextPause2 = PauseLine(stage, Spot.Top, 0);
        buffs.BuffTextPause2 = PauseLine(stage, Spot.Top, 0);
        deal.ImmuTextPause = buffs.ImmuTextPause;
        deal.BuffTextPause = buffs.BuffTextPause;
        deal.ImmuTextPause2 = buffs.ImmuTextPause2;
        deal.BuffTextPause2 = buffs.BuffTextPause2;
        return stage.buffPanel;
    }

    private static Entity Line(string icon) => Kit.Box("omen", 760, 72).Holding(
        Kit.Picture(icon, 64).At(Spot.Left), Kit.Words("").Sized(664, 72).Aligned(TextAlign.Left).At(Spot.Left, 92));

    /// <summary>A line on the pause board, between the keys and the buttons.</summary>
    private static Label PauseLine(MainEventsLog stage, Spot spot, float x)
    {
        var line = Kit.Number("").Hidden();
        stage.PauseCanvas.Find("board")!.Holding(line.At(spot, x, 356));
        return line.Need<Label>();
    }
}
