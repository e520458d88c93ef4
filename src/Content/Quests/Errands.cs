namespace Duskfable.Content;

/// <summary>The list of errands in a stage: a sheet at the right, in the order in which the quests are listed.</summary>
internal static class Errands
{
    private const float EntryWidth = 688;
    private const float FaceRoom = 162;
    private const float TextWidth = 500;

    public static Entity Build(MainEventsLog stage)
    {
        var journal = new QuestJournalUI();
        journal.openButton = Kit.SignButton("Errands", "quest").At(Spot.TopRight, 46, 146).With(new ButtonKey { key = Keys.J })
            .OnClick(journal, nameof(QuestJournalUI.Open))
            .Holding(Kit.Count("").Into(out journal.openCountText).At(Spot.TopRight, -10, -8), Kit.KeyCap("J").At(Spot.Bottom, 0, -34));
        journal.journalPanel = Kit.Box("journal").Filling().Holding(
            Kit.Box("dark").Filling().With(new Image { Colour = new Color(Palette.Backdrop, 0.5f), CatchesTouches = true }),
            Sheet(journal),
            Kit.Picture("screens/strip-bottom").At(Spot.Bottom).Holding(
                Kit.Row(56, Kit.KeyHint("↑  ↓", "read on"), Kit.KeyHint("J", "close"), Kit.KeyHint("Esc", "close")).At(Spot.Bottom, 0, 20)))
            .WithKeys(escape: "Close", inPlay: true).With(new StandsStill());
        journal.journalCanvasRoot = Kit.Box("root").Filling().Holding(journal.journalPanel);
        // It comes and goes with the other controls.
        stage.PlayCanvas.Holding(journal.openButton);
        return Kit.Screen("Journal", ScreenLayer.Journal, journal.journalCanvasRoot).With(journal);
    }

    private static Entity Sheet(QuestJournalUI journal)
    {
        journal.entryTemplate = Entry();
        journal.contentRoot = Kit.Column(22);
        return Kit.Panel("errands", 752, 936).At(Spot.TopRight, 48, 56).With(new SlidesIn()).Holding(
            Kit.Row(20, Kit.Heading("Errands"), Kit.Number("", Palette.Mist).Into(out journal.activeCountText)).At(Spot.TopLeft, 44, 48),
            Kit.SignButton("Close", "close").At(Spot.TopRight, 28, 34).With(new ButtonKey { key = Keys.J, inMenus = true })
                .OnClick(journal, nameof(QuestJournalUI.Close)),
            Kit.Scroll("list", 720, 770, journal.contentRoot).At(Spot.Top, 0, 130),
            Kit.Words("Nobody's waiting for you just now.", Palette.Mist).At(Spot.Middle).Hidden().Into(out journal.emptyStateObject),
            journal.entryTemplate.Entity);
    }

    /// <summary>An entry that grows with its words.</summary>
    private static QuestJournalEntryUI Entry()
    {
        var entry = new QuestJournalEntryUI
        {
            normalPaper = Kit.Sprite("screens/row"), normalTitleColor = Palette.Cream,
            readyPaper = Kit.Sprite("screens/row-lit"), readyColor = Color.White, readyTitleColor = Palette.Ink,
        };
        entry.background = new Image { Sprite = entry.normalPaper };
        var face = Kit.Recess("window", 116, 140).At(Spot.TopLeft, 20, 22)
            .Holding(Kit.Picture("screens/people/unknown", 116, 129).Into(out entry.portrait).At(Spot.Bottom));
        face.Rect().Floats = true;
        Kit.Box("errand", EntryWidth, 0).Hidden().With(entry.background, entry, new Layout
        {
            Kind = LayoutKind.Column, Gap = 4, FitContent = true, Padding = (FaceRoom, 18, EntryWidth - FaceRoom - TextWidth, 30),
        }).Holding(
            face,
            Line(Kit.Heading("")).Into(out entry.titleText),
            Line(Kit.Number("", Palette.Mist, 24)).Into(out entry.acceptedLevelText),
            Line(Kit.Words("")).Into(out entry.objectiveText));
        return entry;

        static Entity Line(Entity text) => text.Wide(TextWidth).Aligned(TextAlign.Left, VerticalAlign.Top);
    }
}
