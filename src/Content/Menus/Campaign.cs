namespace Duskfable.Content;

/// <summary>The map of the campaign: fifteen places on one road, the same land under four skies, and the sheet of the chosen stage.</summary>
internal static class Campaign
{
    /// <summary>Where the places lie on the land, from the upper left.</summary>
    private static readonly (float X, float Y)[] Places =
    [
        (403, 898), (574, 883), (742, 880), (907, 877), (1070, 870), (1227, 847), (1143, 804), (989, 800),
        (838, 796), (690, 783), (564, 732), (699, 697), (839, 693), (975, 684), (1108, 662),
    ];

    /// <summary>Stages that a story can precede, counted from 0.</summary>
    private static readonly int[] Stories = [0, 15, 30, 45];

    /// <summary>Who looks through the curtain while a stage is set up.</summary>
    private static readonly string[] Onlookers = ["hien", "mai", "gensai", "otoki", "suzu", "ren", "tam", "phuc"];

    public static Entity Build()
    {
        var map = new CampaignManager
        {
            campaign = Names(),
            storyLevel = Array.FindAll(Stories, stage => SceneLoader.Has($"Cot{stage + 1}")),
            backdrop = new RisingBackdrop(),
            chapterBackGroundSprite = [.. Enumerable.Range(1, CampaignManager.MAX_CHAPTER).Select(chapter => Kit.Sprite($"map/chapter-{chapter}"))],
            stageSlots = new StageSlot[Places.Length],
            scrollFound = Kit.Sprite("screens/scroll-found"), scrollMissing = Kit.Sprite("screens/scroll-missing-lit"),
            openSign = Kit.Sprite("glyphs/campaign"), lockedSign = Kit.Sprite("screens/seal-locked"),
        };
        var appears = new Appearance();
        appears.Shown.Bind(map, nameof(CampaignManager.ShowReached));
        var screen = Kit.Page("Campaign", first: "PlayStage",
            Kit.Box("land").Filling().With(new Image()).Into(out map.backdrop.land),
            Road(map),
            Kit.Box("lifted").Filling().With(new Image()).Into(out map.backdrop.lifted).Hidden(),
            Kit.Picture("screens/drape-left").At(Spot.Left), Kit.Picture("screens/drape-right").At(Spot.Right),
            Kit.Box("hero", 300, 258).At(Spot.BottomLeft, 130, 134).With(new PuppetGraphic("hero"), new Animator()),
            Heading(map),
            Kit.SignButton("Previous", "left").At(Spot.TopLeft, 196, 206).OnClick(map, nameof(CampaignManager.PreviousChapter)).Into(out map.previousChapterObj),
            Kit.SignButton("Next", "right").At(Spot.TopLeft, 1500, 206).OnClick(map, nameof(CampaignManager.NextChapter)),
            Sheet(map), NothingChosen(map),
            Kit.Valance("Campaign", map, nameof(CampaignManager.CloseCampaign))).With(map, map.backdrop);
        map.page = screen.Find("page")!.With(appears);
        return screen.Holding(Leaving(map));
    }

    /// <summary>What chapters and stages are called.</summary>
    public static CampaignInfo Names()
    {
        var names = DataFiles.Read<CampaignInfo>("campaign");
        DataFiles.Expect("campaign", "chapters", names.chapters, CampaignManager.MAX_CHAPTER);
        DataFiles.Expect("campaign", "stages", names.stages, CampaignManager.MAX_CHAPTER * CampaignManager.LEVEL_PER_CHAP);
        return names;
    }

    // ---- the road ----

    private static Entity Road(CampaignManager map)
    {
        // The lantern stands behind all stones, so it hides none.
        var road = Kit.Box("road").Filling().Holding(Lantern().Into(out map.currentStageObj).Hidden());
        // What lies farther away is drawn first.
        for (var i = Places.Length - 1; i >= 0; i--)
            road.Holding(Place(map, i));
        return road;
    }

    private static Entity Place(CampaignManager map, int i)
    {
        // The road narrows into the distance.
        var size = 1.09f - i * 0.018f;
        var slot = map.stageSlots[i] = new StageSlot { starComplete = new Entity[3] };
        var (width, height) = (96 * size, 72 * size);
        return Kit.Box($"stage {i + 1}", width, height,
            Kit.Box("light", 220, 220).At(Spot.Middle).With(new Image { Sprite = Kit.Sprite("effects/glow"), Colour = new Color(Palette.Gold, 0.8f) }).Into(out slot.slotSelect).Hidden(),
            Kit.Picture("screens/stage-open", width, height).At(Spot.Middle),
            Kit.Number("", Palette.Hex(0x5A2A38), 24).Into(out slot.stageName).At(Spot.Middle),
            Kit.Picture("screens/stage-closed", width, height).At(Spot.Middle).Into(out slot.slotLock)
                .Holding(Kit.Picture("glyphs/lock", 22).Tinted(Palette.Mist).At(Spot.Middle)),
            Scrolls(slot).At(Spot.Bottom, 0, -12))
            .At(Spot.Middle, Places[i].X - 960, 540 - Places[i].Y).With(new Button { TouchMargin = 6 }, slot).Into(out slot.slotButton);
    }

    private static Entity Scrolls(StageSlot slot)
    {
        var row = Kit.Row(3).Into(out slot.stars);
        for (var i = 0; i < slot.starComplete.Length; i++)
            row.Holding(Kit.Picture("screens/pip", 14).Tinted(Palette.UnderSheet)
                .Holding(Kit.Picture("screens/pip", 14).Tinted(Palette.Moon).At(Spot.Middle).Into(out slot.starComplete[i])));
        return row;
    }

    private static Entity Lantern() => Kit.Box("lantern", 1, 1).At(Spot.Middle).With(new Wanderer()).Holding(
        Kit.Box("light", 200, 200).At(Spot.Middle, -35, 31).With(new Image { Sprite = Kit.Sprite("effects/glow"), Colour = new Color(Palette.Gold, 0.7f) }),
        Kit.Picture("stage/lantern", 46, 83).At(Spot.Middle, -24, 21));

    private static Entity Heading(CampaignManager map)
    {
        map.chapterMarks = new Image[CampaignManager.MAX_CHAPTER];
        var marks = Kit.Row(16);
        for (var i = 0; i < map.chapterMarks.Length; i++)
            marks.Holding(Kit.Picture("screens/pip", 24).Into(out map.chapterMarks[i]));
        return Kit.Box("heading").At(Spot.TopLeft, 318, 160).Holding(
            Kit.Overline("").Into(out map.actName).At(Spot.TopLeft, 4, 2),
            Kit.Title("").Into(out map.chapterName).At(Spot.TopLeft, 0, 26),
            Kit.Row(36, marks, Kit.Row(10, Kit.Picture("icons/scroll", 40), Kit.Number("", Palette.Moon).Into(out map.starCount))).At(Spot.TopLeft, 4, 124));
    }

    // ---- the sheet ----

    private static Entity Sheet(CampaignManager map)
    {
        map.stageScrolls = new Image[3];
        return Kit.LitSheet("stage sheet", 420, 446, Accent.Ember).At(Spot.BottomRight, 128, 164).Into(out map.playButton).Holding(
            Kit.Overline("", Palette.Hex(0xB4502F)).Into(out map.stageNumber).At(Spot.TopLeft, 36, 40),
            Kit.Words("One hit costs a life", Palette.Hex(0xB4502F), 20).At(Spot.TopRight, 36, 40)
                .With(new Group(), new ShownWhile { holds = () => map.isHardModeTriggerOn }),
            Kit.NameText("", Palette.Ink).OneLine(352, 66).Into(out map.stageTitle).At(Spot.TopLeft, 34, 70),
            Kit.Row(4,
                Kit.Picture("screens/scroll-missing-lit").Into(out map.stageScrolls[0]),
                Kit.Picture("screens/scroll-missing-lit").Into(out map.stageScrolls[1]),
                Kit.Picture("screens/scroll-missing-lit").Into(out map.stageScrolls[2])).At(Spot.TopLeft, 26, 146),
            SwitchRow(map, "Story first", "book", nameof(CampaignManager.StoryTriggerButton), out map.storySwitch).Into(out map.settingStoryButton),
            SwitchRow(map, "Hard", "slash", nameof(CampaignManager.HardModeTriggerButton), out map.hardModeSwitch).Into(out map.hardModeTriggerButton),
            Kit.Button("PlayStage", "Play", Accent.Ember, 360, 112, Kit.EnergyPrice(CampaignManager.COST_CAMPAIGN_ENERGY), textSize: 60)
                .At(Spot.Bottom, 0, 28).OnClick(map, nameof(CampaignManager.PlayButton)));
    }

    private static Entity SwitchRow(CampaignManager map, string word, string sign, string operation, out PaperSwitch state) =>
        Kit.Switch(word, out state, 352, lit: true).At(Spot.Bottom, 0, 158).OnClick(map, operation).Holding(
            Kit.Row(10, Kit.Picture("glyphs/ink/" + sign, 34), Kit.Words(word, Palette.Dusk, 24)).At(Spot.Left));

    private static Entity NothingChosen(CampaignManager map) => Kit.Panel("nothing chosen", 420, 326).At(Spot.BottomRight, 128, 164).Into(out map.nothingChosen).Holding(
        Kit.Picture("screens/seal-locked", 96).Into(out map.nothingSign).At(Spot.Top, 0, 40),
        Kit.Heading("").Into(out map.nothingTitle).At(Spot.Top, 0, 148),
        Kit.Words("", Palette.Mist).Wide(340).Into(out map.nothingText).At(Spot.Top, 0, 212));

    // ---- while the stage is set up ----

    private static Entity Leaving(CampaignManager map)
    {
        map.loadingScreens = [.. Onlookers.Select(who => Kit.Sprite("screens/people/" + who))];
        // Whoever looks in stands behind the lower edge of the screen.
        var leaving = Kit.Screen("Leaving", ScreenLayer.Leaving,
            Curtain.Cloth().With(new Image { Colour = Color.Transparent, CatchesTouches = true }),
            Kit.Box("onlooker", 720, 801).At(Spot.Bottom).With(new Image()).Into(out map.LoadingScreen),
            Kit.Strip(Kit.Words("", Palette.Moon, 32).Into(out map.loadingText)).At(Spot.Bottom, 0, 96),
            Kit.Gauge(out map.loadingSlider, 1920, 16).At(Spot.Bottom)).Into(out map.loadingScreenPanel).Hidden();
        // It belongs to the page, but covers the tabs and the purse, too.
        leaving.Need<Canvas>().OverridesOrder = true;
        return leaving;
    }
}
