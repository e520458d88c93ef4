namespace Duskfable.Content;

/// <summary>Where next? The road over the terraces, from which a stage is chosen.</summary>
internal static class Campaign
{
    /// <summary>Where the road passes by, from the middle of the screen.</summary>
    private static readonly (float X, float Y)[] Places =
        [(-505, -363), (-360, -344), (-212, -337), (-67, -298), (-160, -228), (-258, -191), (-160, -150), (-25, -144), (125, -127)];

    /// <summary>The names of the chapter's stages, as far as the road shows them.</summary>
    private static readonly string[] Titles =
    [
        "The Bamboo Road", "The Sawmill", "Heron Steps", "The Herb Cliff", "Lantern Hill",
        "The Dry Well", "The Loud Camp", "Night Market", "Cake Moon Field",
    ];

    public static Entity Build()
    {
        var select = new StageSelect
        {
            titles = Titles, openMark = Kit.Sprite("screens/stage-open"), closedMark = Kit.Sprite("screens/stage-closed"),
            found = Kit.Sprite("screens/scroll-found"), missing = Kit.Sprite("screens/scroll-missing-lit"),
        };
        var road = Kit.Box("road").Filling();
        select.marks = [.. Places.Select((place, stage) => Mark(select, place, stage, road))];
        road.Holding(Kit.Box("lantern", 1, 1).At(Spot.Middle).Into(out select.lantern).Holding(
            Kit.Box("light", 300, 300).At(Spot.Middle, 0, 56).With(new Image { Sprite = Kit.Sprite("effects/glow"), Colour = new Color(Palette.Gold, 0.7f) }),
            Kit.Picture("screens/life", 76, 85).At(Spot.Middle, 0, 66)));

        return Kit.Page("Campaign", first: "PlayStage",
            Kit.Box("terraces").Filling().With(new Image { Sprite = Kit.Sprite("map/terraces") }),
            road,
            Kit.Picture("screens/drape-left").At(Spot.Left), Kit.Picture("screens/drape-right").At(Spot.Right),
            Kit.Box("hero", 300, 258).At(Spot.BottomLeft, 150, 134).With(new PuppetGraphic("hero"), new Animator()),
            Kit.Overline("Chapter 1").At(Spot.TopLeft, 322, 162), Kit.Title("Bamboo Hills").At(Spot.TopLeft, 318, 186),
            Sheet(select),
            Kit.Valance("Campaign")).With(select);
    }

    private static Image Mark(StageSelect select, (float X, float Y) place, int stage, Entity road)
    {
        // The road narrows into the distance.
        var size = 1 - stage * 0.055f;
        road.Holding(Kit.Box($"stage {stage + 1}", 96 * size, 72 * size).At(Spot.Middle, place.X, place.Y)
            .With(new Image { Sprite = select.closedMark }, new Button { TouchMargin = 8 }).Into(out Image mark)
            .OnClick(select, nameof(StageSelect.Choose), stage));
        return mark;
    }

    private static Entity Sheet(StageSelect select)
    {
        select.stars = new Image[3];
        return Kit.LitSheet("stage sheet", 420, 372, Accent.Ember).At(Spot.TopLeft, 1372, 544).Holding(
            Kit.Overline("", Palette.Hex(0xB4502F)).Into(out select.number).At(Spot.TopLeft, 36, 42),
            Kit.NameText("", Palette.Ink).FontSize(46).Into(out select.title).At(Spot.TopLeft, 34, 72),
            Kit.Row(4,
                Kit.Picture("screens/scroll-missing-lit").Into(out select.stars[0]),
                Kit.Picture("screens/scroll-missing-lit").Into(out select.stars[1]),
                Kit.Picture("screens/scroll-missing-lit").Into(out select.stars[2])).At(Spot.TopLeft, 26, 146),
            Kit.Button("PlayStage", "Play", Accent.Ember, 360, 112, textSize: 60).At(Spot.Bottom, 0, 28).OnClick(select, nameof(StageSelect.Play)));
    }
}
