namespace Duskfable.Content;

/// <summary>The dungeons: two doors side by side, each with its picture, its entries and the way in.</summary>
internal static class DungeonDoors
{
    private const float Width = 892;
    private const float PictureWidth = 828;
    private const float PictureHeight = 480;

    public static Entity Build()
    {
        var dungeons = new DungeonManager
        {
            runner = new DungeonDoor { scene = Dungeons.RunName, saved = CloudSaving.DAILY_RUNNER_DUNGEON_TOTAL },
            gold = new DungeonDoor { scene = Dungeons.GoldName, saved = CloudSaving.DAILY_GOLD_DUNGEON_TOTAL },
        };
        var leaves = new EventManager();
        return Kit.Page("Dungeons", first: "EnterRun",
            Kit.Wall(),
            Door(dungeons, dungeons.runner, "Run", "The Long Run", "The roofs are never where they were.",
                nameof(DungeonManager.EventRunInfiniteButton), nameof(DungeonManager.EventRunInifiniteButtonWatchAds),
                Window("long-run", Actor("hound", 260, 170, 40, 96), Actor("hero", 260, 224, 330, 128, turn: -10))).At(Spot.TopLeft, 48, 128),
            Door(dungeons, dungeons.gold, "Gold", "The Toad's Vault", "He counts his gold at night. Be quicker.",
                nameof(DungeonManager.GoldDungeonButton), nameof(DungeonManager.EventGoldButtonWatchAds),
                Window("vault", Actor("hero", 230, 198, 30, 18))).At(Spot.TopLeft, 980, 128),
            Kit.Valance("Dungeons", leaves, nameof(EventManager.CloseEventButton))).With(dungeons, leaves);
    }

    private static Entity Door(DungeonManager dungeons, DungeonDoor door, string name, string title, string line, string enter, string watch, Entity window) =>
        Kit.Panel(name, Width, 800).With(door).Holding(
            window.At(Spot.Top, 0, 38),
            Kit.NameText(title).At(Spot.TopLeft, 44, 538), Kit.Dot(out _).Into(out door.notify).At(Spot.TopRight, 10, 24),
            Kit.Words(line, Palette.Mist, 26).At(Spot.TopLeft, 46, 608),
            Kit.Row(18, Entries(door), Kit.Words("", Palette.Mist, 26).Into(out door.entries)).At(Spot.TopLeft, 46, 680),
            Kit.Row(10, Kit.Picture("glyphs/clock", 26), Kit.Number("", Palette.Mist, 24).Into(out door.untilTomorrow)).At(Spot.TopLeft, 46, 726),
            Way("Enter" + name, "Enter", Accent.Ember).TakingThought().OnClick(dungeons, enter).Into(out door.enterNormal),
            Way("Enter" + name, "Enter", Accent.Ember, play: true).OnClick(dungeons, watch).Into(out door.enterAds).Hidden(),
            Way("Enter" + name, "Tomorrow", Accent.Quiet).OnClick(dungeons, enter).Into(out door.shut).Hidden());

    private static Entity Entries(DungeonDoor door)
    {
        door.pips = new Image[2];
        return Kit.Row(8, Kit.Picture("screens/pip").Into(out door.pips[0]), Kit.Picture("screens/pip").Into(out door.pips[1]));
    }

    private static Entity Way(string name, string word, Accent colour, bool play = false)
    {
        var button = Kit.Button(name, word, colour, 400, 112, textSize: 52).At(Spot.TopRight, 40, 664);
        if (play)
            button.Find("contents")!.Holding(Kit.Picture("glyphs/short-play", 48).Tinted(Palette.Ink).At(Spot.Left, 36, 4));
        return button;
    }

    private static Entity Window(string scene, params ReadOnlySpan<Entity> actors)
    {
        var view = Kit.Box("view").Filling(4, 4, 4, 4).Holding(Kit.Picture("screens/scenes/" + scene, PictureWidth, PictureHeight).At(Spot.Middle)).Holding(actors);
        view.Rect().Clips = true;
        return Kit.Recess("window", PictureWidth, PictureHeight).Holding(view);
    }

    private static Entity Actor(string figure, float width, float height, float x, float y, float turn = 0) =>
        Kit.Box(figure, width, height).At(Spot.BottomLeft, x, y).Turned(turn).With(new PuppetGraphic(figure), new Animator());
}
