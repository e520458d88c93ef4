namespace Duskfable.Content;

/// <summary>What did I promise? A sheet at the right, what can be handed in first.</summary>
internal static class Errands
{
    public static Entity Build()
    {
        var journal = new QuestJournalUI();
        journal.openButton = Kit.SignButton("Errands", "quest").At(Spot.TopRight, 46, 146).With(new ButtonKey { key = Keys.J })
            .OnClick(journal, nameof(QuestJournalUI.Open));
        journal.journalPanel = Kit.Box("journal").Filling().Holding(
            Kit.Box("dark").Filling().With(new Image { Colour = new Color(Palette.Backdrop, 0.5f), CatchesTouches = true }),
            Sheet(journal)).WithKeys(escape: "Close").With(new StandsStill());
        return Kit.Screen("Journal", ScreenLayer.Journal, journal.openButton, journal.journalPanel).With(journal);
    }

    private static Entity Sheet(QuestJournalUI journal)
    {
        journal.entryTemplate = Entry();
        journal.contentRoot = Kit.Column(22);
        return Kit.Panel("errands", 752, 936).At(Spot.TopRight, 48, 56).Holding(
            Kit.Row(20, Kit.Heading("Errands"), Kit.Number("", Palette.Mist).Into(out journal.activeCountText)).At(Spot.TopLeft, 44, 48),
            Kit.SignButton("Close", "close").At(Spot.TopRight, 28, 34).With(new ButtonKey { key = Keys.J, inMenus = true })
                .OnClick(journal, nameof(QuestJournalUI.Close)),
            journal.contentRoot.At(Spot.Top, 0, 146), journal.entryTemplate.Entity);
    }

    private static QuestJournalEntryUI Entry()
    {
        var entry = new QuestJournalEntryUI { normalPaper = Kit.Sprite("screens/row"), readyPaper = Kit.Sprite("screens/row-lit") };
        entry.background = new Image { Sprite = entry.normalPaper };
        Kit.Box("errand", 688, 222).Hidden().With(entry.background, entry).Holding(
            Kit.Recess("window", 116, 140).At(Spot.TopLeft, 20, 22).Holding(Kit.Picture("screens/people/unknown", 116, 129).Into(out entry.portrait).At(Spot.Bottom)),
            Kit.Heading("").Into(out entry.titleText).At(Spot.TopLeft, 162, 18),
            Kit.Number("", Palette.Mist, 24).Into(out entry.acceptedLevelText).At(Spot.TopLeft, 162, 70),
            Kit.Words("").Sized(500, 108).Aligned(TextAlign.Left, VerticalAlign.Top).Into(out entry.objectiveText).At(Spot.TopLeft, 162, 106));
        return entry;
    }
}
