using Duskfable.Game.Older;

namespace Duskfable.Content;

/// <summary>The older house's sixty stages on the cords of four chapters.</summary>
internal static class OlderRoad
{
    private static readonly string[] Names = ["Bamboo", "Snow", "Sky", "Ember"];

    public static Entity Build(Entity loading)
    {
        var enter = new EnterBtn { loading = loading };
        var land = new StoryCanvas { stagesInChapter = CampaignSize.StagesInChapter, maps = [.. Enumerable.Range(1, CampaignSize.Chapters).Select(chapter =>
            Kit.Box("land").Filling().With(new Image { Sprite = Kit.Sprite($"map/chapter-{chapter}") }))] };
        var pages = Kit.Pages(out var chapters, 250, Names).At(Spot.Top, 0, 130);
        land.chapters = chapters;
        chapters.Changed.Bind(land, nameof(StoryCanvas.Show));
        chapters.pages = [.. Enumerable.Range(0, CampaignSize.Chapters).Select(chapter => Chapter(chapter, enter))];
        return Kit.Box("road").Filling().With(land).Holding(land.maps).Holding([.. chapters.pages!]).Holding(
            pages,
            Kit.Button("Enter", "Enter", Accent.Ember, 400, 112, Kit.EnergyPrice(CampaignManager.COST_CAMPAIGN_ENERGY), textSize: 56)
                .At(Spot.Bottom, 0, 170).With(enter).OnClick(enter, nameof(EnterBtn.Enter)));
    }

    private static Entity Chapter(int chapter, EnterBtn enter)
    {
        var map = new MapManager
        {
            lvMin = chapter * CampaignSize.StagesInChapter + 1, lvMax = (chapter + 1) * CampaignSize.StagesInChapter, enter = enter,
            target = OlderScenes.Places(),
            starSprites = OlderScenes.Stars(),
        };
        var stages = Enumerable.Range(0, CampaignSize.StagesInChapter).Select(place => Stage(map, place)).ToArray();
        return Kit.Box($"chapter {chapter + 1}").Filling().With(map).Holding(OlderScenes.Cord(out map.content, stages).At(Spot.TopLeft, 0, 280));
    }

    private static Entity Stage(MapManager map, int place)
    {
        var number = map.lvMin + place;
        var stage = new LevelBtn { LevelName = $"{number}", isBoss = place == CampaignSize.StagesInChapter - 1, map = map };
        map.stages = [.. map.stages, stage];
        var paper = Kit.Picture("screens/wish").Holding(
            Kit.Number("", Palette.Moon, 44).Into(out stage.number).At(Spot.Top, 0, 36),
            Kit.Picture("glyphs/dungeon", 64).At(Spot.Top, 0, 34).Shown(stage.isBoss),
            Kit.Picture("screens/stars-0").Into(out stage.stars).At(Spot.Bottom, 0, 14),
            OlderScenes.Shut(out stage.locked),
            Kit.Picture("icons/chest", 52).Into(out stage.notFound).At(Spot.TopRight, -18, -10),
            Kit.Picture("screens/seal-taken", 52).Into(out stage.found).At(Spot.TopRight, -18, -10),
            OlderScenes.Chosen(out stage.highlight));
        return OlderScenes.Hanging($"stage {number}", paper, place).With(stage).OnClick(stage, nameof(LevelBtn.Click));
    }
}
