namespace Duskfable.Content;

/// <summary>The road over the terraces, from which a stage is chosen. All boards of the stages lead back here.</summary>
public static class SelectScene
{
    public const string Name = "Select";

    /// <summary>Where the road passes by, from the middle of the screen.</summary>
    private static readonly (float X, float Y)[] Places =
        [(-505, -363), (-360, -344), (-212, -337), (-67, -298), (-160, -228), (-258, -191), (-160, -150), (-25, -144), (125, -127)];

    /// <summary>The names of the chapter's stages, as far as the road shows them.</summary>
    private static readonly string[] Titles =
        [
            "The Bamboo Road", "The Sawmill", "Heron Steps", "The Dry Well", "Lantern Hill",
            "The Weavers' Bridge", "Night Market", "The Broken Kite", "The First Gate",
        ];

    public static void Build()
    {
        Scene.Add(new Entity("Camera") { Transform = { Position = new Vector3(0, 8.5f, -10) } }.With(new Camera()));
        Scene.Add(new Entity("Terraces") { Transform = { Position = new Vector3(0, 8.5f, 50) } }
            .With(new SpriteRenderer { Sprite = Pictures.Find("map/terraces") }));
        Scene.Add(Scenery.Figure("hero", -10, size: 1.9f)).Transform.Position = new Vector3(-10, 2.1f, 5);
        Scene.Add(Scenery.Petals());
        Scene.Add(SoundBoards.Interface("menu"));
        KeptManagers.PlaceForMenus();
        Scene.Add(new Entity("Rewards").With(new ReceiveItemManager()));
        var letters = Scene.Add(Letters.Box());
        Scene.Add(Road(letters));
    }

    private static Entity Road(Entity letters)
    {
        var select = new StageSelect
        {
            titles = Titles, openMark = Kit.Sprite("screens/stage-open"), closedMark = Kit.Sprite("screens/stage-closed"),
            found = Kit.Sprite("screens/scroll-found"), missing = Kit.Sprite("screens/scroll-missing-lit"),
        };
        var road = Kit.Box("road").Filling();
        select.marks = [.. Places.Select((place, stage) => Mark(select, place, stage, road))];
        var lantern = Kit.Box("lantern", 1, 1).At(Spot.Middle).Holding(
            Kit.Box("light", 300, 300).At(Spot.Middle, 0, 56).With(new Image { Sprite = Kit.Sprite("effects/glow"), Colour = new Color(Palette.Gold, 0.7f) }),
            Kit.Picture("screens/life", 76, 85).At(Spot.Middle, 0, 66));
        select.lantern = lantern.Rect();

        return Kit.Screen("SelectCanvas", ScreenLayer.Pages,
            road.Holding(lantern),
            Side("drape-left", Spot.Left), Side("drape-right", Spot.Right),
            Strip("strip-top", Spot.Top, 140), Strip("strip-bottom", Spot.Bottom, 146),
            Kit.Overline("Chapter 1").At(Spot.TopLeft, 322, 172), Kit.Title("Bamboo Hills").At(Spot.TopLeft, 318, 196),
            Wallet().At(Spot.TopRight, 48, 14), Letters.Sign(letters).At(Spot.TopRight, 500, 12), Kit.Heading("Duskfable").At(Spot.TopLeft, 48, 18),
            Kit.KeyRow().At(Spot.Bottom, 0, 34),
            Sheet(select)).With(select).WithKeys(first: "Play");
    }

    private static Image Mark(StageSelect select, (float X, float Y) place, int stage, Entity road)
    {
        // The road narrows into the distance.
        var size = 1 - stage * 0.055f;
        var mark = Kit.Box($"stage {stage + 1}", 96 * size, 72 * size).At(Spot.Middle, place.X, place.Y);
        var image = new Image { Sprite = select.closedMark };
        road.Holding(mark.With(image, new Button { TouchMargin = 8 }).OnClick(select, nameof(StageSelect.Choose), stage));
        return image;
    }

    private static Entity Sheet(StageSelect select)
    {
        var (number, title) = (Kit.Overline("", Palette.Hex(0xB4502F)), Kit.NameText("", Palette.Ink));
        (select.number, select.title) = (number.Need<Label>(), title.Need<Label>());
        Entity[] stars = [.. Enumerable.Range(0, 3).Select(_ => Kit.Picture("screens/scroll-missing-lit"))];
        select.stars = [.. stars.Select(star => star.Need<Image>())];
        return Kit.LitSheet("stage sheet", 480, 372, Accent.Ember).At(Spot.BottomRight, 128, 170).Holding(
            number.At(Spot.TopLeft, 36, 42), title.At(Spot.TopLeft, 34, 70), Kit.Row(4, stars).At(Spot.TopLeft, 26, 146),
            Kit.Button("Play", "Play", Accent.Ember, 420, 112, textSize: 60).At(Spot.Bottom, 0, 28).OnClick(select, nameof(StageSelect.Play)));
    }

    private static Entity Wallet()
    {
        var profile = CharacterStats.Instance.Alive();
        var (gold, gems) = (Kit.Chip("gold", "gold", profile?.playerGold ?? 0, 220), Kit.Chip("gems", "gem", profile?.playerDiamond ?? 0, 180));
        return Kit.Row(16, gold, gems).With(new Purse { gold = gold.Need<RollingNumber>(), gems = gems.Need<RollingNumber>() });
    }

    private static Entity Side(string drape, Spot side) => Kit.Picture("screens/" + drape).At(side);

    private static Entity Strip(string piece, Spot edge, float height)
    {
        var strip = Kit.Box(piece, 0, height).At(edge).With(new Image { Sprite = Kit.Sprite("screens/" + piece) });
        (strip.Rect().AnchorMin, strip.Rect().AnchorMax) = (strip.Rect().AnchorMin with { X = 0 }, strip.Rect().AnchorMax with { X = 1 });
        return strip;
    }
}
