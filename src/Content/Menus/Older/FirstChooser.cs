using Duskfable.Game.Older;

namespace Duskfable.Content;

/// <summary>The first chooser of all: four lands with scrolls, sixty stamps, and a purse of its own for shapes and skills.</summary>
public static class FirstChooser
{
    public const string Name = "older-first";

    public static void Build()
    {
        var goods = DataFiles.Read<OlderGoods>("older");
        var sounds = new mainlv();
        var loading = OlderScenes.Loading();
        var gold = new Label[1];
        var gems = new Label[1];
        var road = new LevelChoiseCanvas { goldTexts = gold, gemTexts = gems };
        (string, string, Entity)[] pages =
        [
            ("Lands", "campaign", Lands(road, sounds, loading)),
            ("Stamps", "ticket", Stamps(loading, sounds)),
            ("Transform", "transform", FirstShops.Shapes(sounds, gold, gems)),
            ("Skills", "talents", FirstShops.Skills(goods, sounds, gold, gems)),
        ];
        Scene.Add(new Entity("Camera").With(new Camera()));
        Scene.Add(SoundBoards.Interface("menu"));
        Scene.Add(OlderScenes.Hub("The First Road", "Truc1", "", pages, gold, gems).With(sounds));
        Scene.Add(FirstShops.Counter());
        Scene.Add(loading);
    }

    // ---- the lands ----

    private static Entity Lands(LevelChoiseCanvas road, mainlv sounds, Entity loading)
    {
        var found = new ScrollNumb { scrolls = new Image[3], found = Kit.Sprite("screens/scroll-found"), missing = Kit.Sprite("screens/scroll-missing") };
        var play = road.play = new PlayButton { loading = loading, scrolls = found };
        var scrolls = Kit.Row(4).At(Spot.Bottom, 0, 290).With(found);
        for (var i = 0; i < found.scrolls.Length; i++)
            scrolls.Holding(Kit.Picture("screens/scroll-missing").Into(out found.scrolls[i]));
        road.maps = [.. LevelChoiseCanvas.Lands.Select((land, i) => Land(land, i, play, sounds))];
        return Kit.Box("lands").Filling().With(road).Holding(road.maps).Holding(scrolls,
            Kit.Button("PlayLand", "Play", Accent.Ember, 400, 112, textSize: 56).At(Spot.Bottom, 0, 170)
                .With(play).OnClick(play, nameof(PlayButton.PlayLevelSellected)),
            Kit.Button("NoPlays", "No ads", Accent.Quiet, 250, 88, textSize: 36).At(Spot.BottomLeft, 60, 170).Into(out road.removeAds)
                .OnClick(road, nameof(LevelChoiseCanvas.OpenCounter)));
    }

    private static Entity Land(string name, int place, PlayButton play, mainlv sounds)
    {
        var land = new MainSlideLevels
        {
            bigLevelName = name, requiredKey = place == 0 ? "" : LevelChoiseCanvas.Lands[place - 1], requiredValue = 30,
            target = OlderScenes.Places(),
        };
        var stages = Enumerable.Range(0, CampaignSize.StagesInChapter).Select(stage => Stage(land, stage, play, sounds)).ToArray();
        return Kit.Box(name).Filling().With(land).Holding(
            Kit.Box("land").Filling().With(new Image { Sprite = Kit.Sprite($"map/chapter-{place + 1}") }),
            OlderScenes.Cord(out land.content, stages).At(Spot.TopLeft, 0, 240),
            Kit.Row(10, Kit.Picture("icons/scroll", 46), Kit.Number("", size: 30).Into(out land.scrollTotal)).At(Spot.TopLeft, 60, 130),
            Kit.Strip(Kit.Words($"{land.requiredValue} scrolls of the land before open this one.")).At(Spot.Top, 0, 130).Into(out land.requirement));
    }

    private static Entity Stage(MainSlideLevels land, int place, PlayButton play, mainlv sounds)
    {
        var stage = new LevelButton { play = play, sounds = sounds };
        if (place == 0)
            land.firstStage = stage;
        var paper = Kit.Picture("screens/wish").Holding(
            Kit.Number($"{place + 1}", Palette.Moon, 44).At(Spot.Top, 0, 36),
            OlderScenes.Shut(out stage.locked),
            OlderScenes.Chosen(out stage.highlight));
        return OlderScenes.Hanging($"{land.bigLevelName}{place + 1}", paper, place).With(stage).OnClick(stage, nameof(LevelButton.Sellect));
    }

    // ---- the stamps ----

    /// <summary>Two sheets of thirty stamps; one of them is on the screen.</summary>
    private static Entity Stamps(Entity loading, mainlv sounds)
    {
        const int onSheet = 30;
        const float sheetWidth = 1920;
        var sheets = Kit.Box("sheets", 2 * sheetWidth, 720).At(Spot.TopLeft, 0, 200);
        for (var i = 0; i < CampaignSize.Stages; i++)
            sheets.Holding(Stamp(i + 1, loading).At(Spot.TopLeft, i / onSheet * sheetWidth + 200 + i % 10 * 155, i % onSheet / 10 * 200));
        var page = Kit.Box("stamps").Filling().Holding(Kit.Wall(), sheets);
        // Its place counts from the middle of the page that holds it.
        var here = sheets.Transform.LocalPosition;
        return page.Holding(
            Turn("Back", "left", here).At(Spot.Left, 50), Turn("Next", "right", here - new Vector3(sheetWidth, 0, 0)).At(Spot.Right, 50));

        Entity Turn(string name, string sign, Vector3 place)
        {
            var turn = new NextPageButton { bang = sheets.Transform, Vec3 = place, sounds = sounds };
            return Kit.SignButton(name, sign).With(turn).OnClick(turn, nameof(NextPageButton.Press));
        }
    }

    private static Entity Stamp(int stage, Entity loading)
    {
        var stamp = new LevelSelectButton
        {
            level = stage, show = loading, lockSprite = Kit.Sprite("glyphs/lock"),
            starSprites = OlderScenes.Stars(),
        };
        return Kit.Box($"stamp {stage}", 140, 170,
            Kit.Number("", size: 44).Into(out stamp.number).At(Spot.Top, 0, 24),
            Kit.Box("stars", 82, 30).With(new Image { KeepAspect = true }).Into(out stamp.picture).At(Spot.Bottom, 0, 28))
            .With(new Image { Sprite = Kit.Sprite("screens/row") }, new Button(), stamp).OnClick(stamp, nameof(LevelSelectButton.Press));
    }
}
