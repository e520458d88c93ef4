namespace Duskfable.Content;

/// <summary>The album of everybody with a quest; the chosen one's life, and how it ended, beside it.</summary>
internal static class Faces
{
    private const int Columns = 5;
    private const float CellWidth = 222;
    private const float CellHeight = 352;
    private const float StoryWidth = 520;

    private static readonly Color Wall = Palette.Hex(0x7B4F86), Note = Palette.Hex(0xF6DFC0), Rust = Palette.Hex(0xB4502F);

    public static Entity Build()
    {
        var album = new NPCProfileCollectionUI
        {
            database = Assets.Get<NPCProfileDatabase>(QuestFiles.Faces)!,
            lockedPortrait = Kit.Sprite("screens/people/unknown"),
            entryTemplate = Entry(),
        };
        album.contentRoot = Kit.Grid(Columns, CellWidth, 16);
        album.contentRoot.Need<Layout>().Cell = new Vector2(CellWidth, CellHeight);
        var room = Kit.Room("Faces", first: "face", [("Enter", "look closer")],
            Kit.Row(20, Kit.Heading("People you have met"), Kit.Number("", Palette.Mist).Into(out album.progressText)).At(Spot.TopLeft, 48, 134),
            Kit.Scroll("album", 1216, 766, album.contentRoot).At(Spot.TopLeft, 32, 196),
            Kit.Words("You haven't met anybody yet. Do talk to people.", Palette.Mist).At(Spot.Middle, -300).Hidden().Into(out album.emptyStateObject),
            album.entryTemplate.Entity,
            Kit.LitSheet("life", 608, 836, Accent.Jade).At(Spot.TopLeft, 1264, 128).Holding(Life(album), Stranger(album)),
            Kit.Valance("Faces"));
        album.collectionPanel = room.Need<Room>().page;
        room.Need<Room>().Opened.Bind(album, nameof(NPCProfileCollectionUI.Open));
        return room.With(album);
    }

    private static NPCProfileEntryUI Entry()
    {
        var entry = new NPCProfileEntryUI { button = new Button() };
        Kit.Box("face", CellWidth, CellHeight).Hidden().With(entry.button, entry).Holding(
            Back("panel", chosen: false).Into(out entry.unlockedBackgroundObject),
            Back("panel-inner", chosen: false).Into(out entry.lockedBackgroundObject),
            Back("panel", chosen: true).Into(out entry.unlockedSelectedObject),
            Back("panel-inner", chosen: true).Into(out entry.lockedSelectedObject),
            Window(194, 238, 206, out entry.portraitImage).At(Spot.Top, 0, 22),
            Kit.Heading("").FontSize(34).OneLine(CellWidth - 16, 44).Aligned(TextAlign.Centre).Into(out entry.nameText).At(Spot.Top, 0, 264),
            Kit.Words("", Palette.Mist, 22).OneLine(CellWidth - 16, 30).Aligned(TextAlign.Centre).Into(out entry.storyTitleText).At(Spot.Top, 0, 308),
            Kit.Picture("screens/seal-locked", 36).At(Spot.Top, 0, 306).Into(out entry.lockedObject),
            Kit.Badge().At(Spot.TopRight, -6, -6).Into(out entry.unreadObject));
        return entry;
    }

    private static Entity Back(string paper, bool chosen)
    {
        var back = Kit.Box("paper").Filling().With(new Image { Sprite = Kit.Sprite("screens/" + paper), CatchesTouches = true });
        return chosen ? back.Holding(Kit.Box("chosen").Filling().With(new Image { Sprite = Kit.Sprite("screens/select"), Colour = Palette.Gold })) : back;
    }

    /// <summary>A bust, cut off by its window.</summary>
    private static Entity Window(float width, float height, float face, out Image portrait)
    {
        var view = Kit.Box("view").Filling(4, 4, 4, 4).With(new Image { Colour = Wall })
            .Holding(Kit.Picture("screens/people/unknown", face, face * 534 / 480).Into(out portrait).At(Spot.Bottom));
        view.Rect().Clips = true;
        return Kit.Recess("window", width, height).Holding(view);
    }

    private static Entity Life(NPCProfileCollectionUI album)
    {
        var story = Kit.Column(14,
            Lines(Kit.Words("", Palette.Dusk, 26), StoryWidth).Into(out album.titleText),
            Lines(Kit.Words("", Palette.Ink), StoryWidth).Into(out album.biographyText),
            Ending(album));
        return Kit.Box("known").Filling().Into(out album.unlockedDetailObject).Holding(
            Window(424, 226, 196, out album.portraitImage).At(Spot.TopLeft, 36, 44),
            Kit.NameText("", Palette.Ink).Into(out album.nameText).At(Spot.TopLeft, 44, 280),
            Kit.Scroll("story", StoryWidth + 32, 464, story).Into(out album.storyScrollRect).At(Spot.Top, 0, 338));
    }

    private static Entity Ending(NPCProfileCollectionUI album)
    {
        const float width = StoryWidth - 52;
        var ending = Kit.Column(6,
            Lines(Kit.Overline("How it ended", Rust), width),
            Lines(Kit.Number("", Palette.Ink), width).Into(out album.endingTitleText),
            Lines(Kit.Words("", Palette.Ink), width).Into(out album.endingText),
            Kit.Picture("screens/people/unknown", width, width * 0.6f).Into(out album.endingImage).Into(out album.endingImageRoot));
        album.endingImage.KeepAspect = true;
        ending.Need<Layout>().Padding = (26, 18, 26, 22);
        return ending.With(new Image { Colour = Note }).Into(out album.endingRoot);
    }

    private static Entity Lines(Entity text, float width) => text.Wide(width).Aligned(TextAlign.Left, VerticalAlign.Top);

    private static Entity Stranger(NPCProfileCollectionUI album) => Kit.Box("stranger").Filling().Into(out album.lockedDetailObject).Holding(
        Window(424, 226, 196, out _).At(Spot.TopLeft, 36, 44),
        Kit.NameText("???", Palette.Ink).At(Spot.TopLeft, 44, 280),
        Kit.Words("You two haven't met yet.", Palette.Dusk).At(Spot.TopLeft, 44, 354));
}
