namespace Duskfable.Content;

/// <summary>Every piece of the kit at work on one screen: the place to try a new one, and to see that none has suffered.</summary>
public static class WidgetsScene
{
    public const string Name = "widgets";

    public static void Build()
    {
        var show = new WidgetsShow();
        var things = Kit.Box("things").Filling().Holding(Hero(show), Satchel(show), Sheet(show));
        var cards = Kit.Box("cards").Filling().Holding(Cards(show));
        var play = Kit.Box("play").Filling().Holding(Play(show));
        var lists = Kit.Box("lists").Filling().Holding(Lists(show));
        Scene.Add(Kit.Screen("Widgets", ScreenLayer.Wall,
            Kit.Box("wall").Filling().With(new Gradient { top = Palette.Hex(0x3A2560), bottom = Palette.Hex(0x271946) }),
            things, cards, play, lists, Top(show), Bottom(things, cards, play, lists)).With(show).WithKeys());
        Scene.Add(Question(show));
        Scene.Add(Forge(play));
    }

    private static Entity Top(WidgetsShow show)
    {
        var gold = Kit.Chip("gold", "gold", 12_480, 262);
        show.gold = gold.Need<RollingNumber>();
        return Kit.Box("top", 1920, 96).At(Spot.Top).Holding(
            Kit.Picture("screens/strip-top").At(Spot.Top),
            Kit.NameText("Widgets").At(Spot.TopLeft, 48, 14),
            Kit.Chip("energy", "energy", 42, 220).At(Spot.TopRight, 626, 16),
            gold.At(Spot.TopRight, 344, 16),
            Kit.Chip("gem", "gem", 365, 220).At(Spot.TopRight, 108, 16),
            Kit.Picture("icons/settings", 60).At(Spot.TopRight, 32, 16));
    }

    /// <summary>Bars, a slider and play controls on night paper.</summary>
    private static Entity Hero(WidgetsShow show)
    {
        var health = Kit.Bar("health", "health", 452);
        var controls = Kit.Row(24,
            Kit.Control("left", "left", 120), Kit.Control("dash", "dash", 120), Kit.Control("throw", "throw", 120), Kit.Control("slash", "slash", 156));
        show.health = health.Need<PaperBar>();
        show.dash = controls.Child(1).Need<RoundControl>();
        var volume = Kit.Slider("volume", 452);
        show.volume = volume.Need<Slider>();
        return Kit.Panel("hero-panel", 640, 800).At(Spot.TopLeft, 48, 128).Holding(
            Kit.Heading("Bars and controls").At(Spot.TopLeft, 40, 40),
            Kit.Row(12, Lives(2, 3)).At(Spot.TopLeft, 40, 116),
            health.At(Spot.TopLeft, 40, 212).Holding(Kit.Number("154<size=24><color=#FFD3C4>/220</color></size>", Palette.Moon).At(Spot.Left, 18)),
            Kit.Bar("energy", "energy", 452, 30).At(Spot.TopLeft, 40, 276),
            Kit.Words("Volume", Palette.Mist).At(Spot.TopLeft, 40, 336),
            volume.At(Spot.TopLeft, 40, 388),
            controls.At(Spot.TopLeft, 40, 470),
            Kit.Words("Text breaks its lines where its box ends, and <color=#FFC861>some words</color> may have a colour of their own: Ruộng Bậc Thang.", Palette.Mist)
                .Sized(560, 120).Aligned(TextAlign.Left, VerticalAlign.Top).At(Spot.BottomLeft, 40, 36));
    }

    private static Entity[] Lives(int left, int all)
    {
        var lives = new Entity[all];
        for (var i = 0; i < all; i++)
            lives[i] = Kit.Picture(i < left ? "screens/life" : "screens/life-lost");
        return lives;
    }

    /// <summary>A grid of things that scrolls.</summary>
    private static Entity Satchel(WidgetsShow show)
    {
        string[] pictures = ["sword", "shuriken", "heart", "shield", "fire", "ice", "poison", "lightning", "crit", "bounce", "clone", "dark"];
        var things = new Entity[28];
        for (var i = 0; i < things.Length; i++)
        {
            things[i] = i < 24
                ? Kit.Item((ITEM_RARITY)((i * 7 + 4) % 6), "icons/" + pictures[i % pictures.Length], i % 9 + 1)
                : Kit.EmptySlot();
        }
        things[1].Holding(Kit.Badge().At(Spot.TopRight, -6, -10));

        var list = Kit.Scroll("satchel", 592, 560, Kit.Grid(4, 120, 24, things));
        show.list = list.Need<ScrollView>();
        return Kit.Box("satchel-side", 592, 800).At(Spot.TopLeft, 740, 128).Holding(
            Kit.Heading("Satchel").At(Spot.TopLeft, 16, 12),
            Kit.Number("24/40", Palette.Mist, 24).At(Spot.TopLeft, 190, 30),
            list.At(Spot.TopLeft, 0, 84),
            Kit.Button("Ask", "Open a panel", Accent.Quiet, 400).At(Spot.Bottom, 0, 24).OnClick(show, nameof(WidgetsShow.Ask)));
    }

    /// <summary>The lit sheet: what the player decides on now.</summary>
    private static Entity Sheet(WidgetsShow show)
    {
        return Kit.LitSheet("detail", 488, 800, Accent.Jade).At(Spot.TopLeft, 1384, 128).Holding(
            Kit.Rose(ITEM_RARITY.Epic, "icons/sword").At(Spot.Top, 0, 34),
            Kit.Tag(ITEM_RARITY.Epic).At(Spot.Top, 0, 300),
            Kit.NameText("Heron's Edge", Palette.Ink).At(Spot.Top, 0, 352),
            Row("Attack", "128", "141", 430), Kit.Line(400, lit: true).At(Spot.Top, 0, 478),
            Row("Critical", "12%", "14%", 480), Kit.Line(400, lit: true).At(Spot.Top, 0, 528),
            Row("Reach", "1.4", "", 530),
            Kit.Button("Upgrade", "Upgrade", Accent.Jade, 416, 112, Kit.Price("gold", "1,200")).At(Spot.Top, 0, 606).OnClick(show, nameof(WidgetsShow.Pay)),
            Kit.Pips(2, 3, Palette.Deep(ITEM_RARITY.Epic), lit: true).At(Spot.Bottom, 0, 40));

        static Entity Row(string word, string now, string next, float y) => Kit.Box(word, 400, 48).At(Spot.Top, 0, y).Holding(
            Kit.Words(word, Palette.Dusk).At(Spot.Left), Kit.Number(now, Palette.Ink).At(Spot.Right, 136),
            next == "" ? Kit.Box("none", 0, 0) : Kit.Gain(next).At(Spot.Right));
    }

    /// <summary>Abilities on a rope.</summary>
    private static Entity[] Cards(WidgetsShow show)
    {
        var shine = Kit.Shine();
        show.shine = shine.Need<Image>().Material!;
        return
        [
            Kit.Overline("Level 12").At(Spot.TopLeft, 100, 130),
            Kit.Picture("screens/rope").At(Spot.TopLeft, 0, 196),
            Kit.Card("rice", ITEM_RARITY.Common, "icons/heart", "Rice Strength", "Heal 30% now;\n+20 HP to the end.", 1)
                .At(Spot.TopLeft, 96, 290).Holding(Kit.Cord()),
            Kit.Card("feathers", ITEM_RARITY.Rare, "icons/triple-shot", "Three Feathers", "Throw three knives in a fan.", 1)
                .At(Spot.TopLeft, 508, 300).Holding(Kit.Cord()),
            Kit.Card("drum", ITEM_RARITY.Legendary, "icons/lightning", "Drum of Storms", "Every fifth hit calls lightning on all foes.", 2)
                .At(Spot.TopLeft, 920, 282).Holding(Kit.Cord(), shine),
            Kit.Panel("picked", 424, 800).At(Spot.TopLeft, 1440, 128).Holding(
                Kit.Heading("Picked").At(Spot.TopLeft, 36, 36),
                Kit.Column(30,
                    Picked(ITEM_RARITY.Epic, "clone", "Shadow Twin", 2), Picked(ITEM_RARITY.Rare, "ice", "First Frost", 3),
                    Picked(ITEM_RARITY.Uncommon, "poison", "Toad Oil", 1),
                    Picked(ITEM_RARITY.Common, "crit", "Keen Eye", 1)).At(Spot.Top, 0, 116)),
        ];
    }

    private static Entity Picked(ITEM_RARITY rarity, string icon, string name, int level) => Kit.Box(name, 352, 104).Holding(
        Kit.Item(rarity, "icons/" + icon, size: 104).At(Spot.Left),
        Kit.Number(name).At(Spot.TopLeft, 128, 14),
        Kit.Pips(level, 3, Palette.Gold).At(Spot.TopLeft, 128, 64));

    /// <summary>What the player sees while he plays.</summary>
    private static Entity[] Play(WidgetsShow show)
    {
        var health = Kit.Bar("life", "health", 452);
        var portrait = Kit.Portrait("hero", "12");
        show.life = health.Need<PaperBar>();
        show.experience = portrait.Find("experience")!.Need<Ring>();
        return
        [
            portrait.At(Spot.TopLeft, 49, 143),
            health.At(Spot.TopLeft, 216, 162).Holding(Kit.Number("154<size=24><color=#FFD3C4>/220</color></size>", Palette.Moon).At(Spot.Left, 18)),
            Kit.Row(-8, Lives(2, 3)).At(Spot.TopLeft, 206, 214),
            Kit.Picture("screens/sign").At(Spot.Top, 0, 100).Holding(
                Kit.Row(10, Kit.Picture("screens/scroll-found"), Kit.Picture("screens/scroll-found"),
                    Kit.Picture("screens/scroll-missing"), Kit.Picture("icons/key", 50)).At(Spot.Middle)),
            Kit.Row(48, Kit.Control("walk-left", "left", 156), Kit.Control("walk-right", "right", 156)).At(Spot.BottomLeft, 54, 160),
            Kit.Control("cut", "slash", 200).At(Spot.BottomRight, 60, 160),
            Kit.Control("jump", "jump", 148).At(Spot.BottomRight, 294, 140),
            Kit.Control("shoot", "throw", 118, 1.08f).At(Spot.BottomRight, 186, 400).Holding(Kit.Count("8").At(Spot.BottomRight, -4, 2)),
            Kit.SignButton("gift", "gift").At(Spot.Left, 32, 40).Holding(Kit.Badge(3).At(Spot.TopRight, -14, -12)),
            Kit.SignButton("mail", "mail").At(Spot.Left, 32, -80),
        ];
    }

    /// <summary>What the rooms of the menu are made of: pages, rows to take and to wait for, a track, cells, clocks and locks.</summary>
    private static Entity[] Lists(WidgetsShow show)
    {
        TrackStop[] stops = new TrackStop[5];
        var track = Kit.Track(out show.track, 1100,
            [.. Enumerable.Range(0, stops.Length).Select(i => Kit.Stop($"{(i + 1) * 20}").Into(out stops[i]))]);
        stops[0].Show(isReached: true, isTaken: true);
        stops[1].Show(isReached: true, isTaken: false);
        var cells = Kit.Row(17);
        for (var i = 0; i < 4; i++)
        {
            cells.Holding(Kit.Cell(out var cell));
            cell.itemRarity.Sprite = Kit.Sprite("screens/item-" + ((ITEM_RARITY)(i + 2)).ToString().ToLowerInvariant());
            cell.SetOtherIcon(Kit.Sprite(i % 2 == 0 ? "icons/gold" : "icons/gem"));
            cell.amountText.Text = $"{i * 7 + 1}";
        }
        return
        [
            Kit.Pages(out _, 250, "Today", "This week", "For ever").At(Spot.TopLeft, 48, 128),
            Kit.Timer(out show.timer, "new ones in ", size: 26).At(Spot.TopRight, 48, 156),
            track.At(Spot.TopLeft, 48, 262),
            Kit.Column(20, Strip(StripState.Lit, "Beat fifty enemies", "They will not mind. They are paper.", 50),
                Strip(StripState.Running, "Play two stages", "The audience has paid.", 20),
                Strip(StripState.Done, "Sharpen three pieces", "Done before breakfast.", 50)).At(Spot.TopLeft, 48, 380),
            cells.At(Spot.TopLeft, 990, 400),
            Kit.ShortPlayButton("Hurry", "Hurry", 3, out show.daily).At(Spot.TopLeft, 1010, 560).OnClick(show, nameof(WidgetsShow.Watch)),
            Kit.Locked("Win level 15").At(Spot.TopLeft, 1010, 700),
            Kit.Nothing("No letters today.").At(Spot.TopLeft, 1010, 780),
            Kit.LitSheet("about", 330, 660, Accent.Gold).At(Spot.TopRight, 48, 240).Holding(Kit.About(out show.sheet, 290, 180).At(Spot.Top, 0, 24)),
            Kit.Picture("icons/chest", 90).At(Spot.TopLeft, 1430, 570).Holding(Kit.Dot(out show.dot).At(Spot.TopRight, -10, -8)),
        ];
    }

    private static Entity Strip(StripState state, string title, string text, int progress)
    {
        var strip = Kit.Strip(out var row, 900, Kit.Claim("Claim", out var claim, text: "+15"));
        claim.button.OnClick(claim, nameof(Claim.Stamp));
        row.picture.Sprite = Kit.Sprite("icons/sword");
        row.title.Text = title;
        row.text.Text = text;
        row.Progress(progress, 50);
        row.Show(state);
        return strip;
    }

    private static Entity Bottom(params Entity[] pages)
    {
        var tabs = Kit.Tabs("tabs", 290, 382, ("Things", "gear", "Things"), ("Cards", "talents", "Cards"), ("Play", "campaign", "Play"), ("Lists", "sort", "Lists"));
        tabs.Need<TabStrip>().pages = pages;
        return Kit.Box("bottom", 1920, 112).At(Spot.Bottom).Holding(Kit.Picture("screens/strip-bottom").At(Spot.Bottom), tabs.At(Spot.Bottom));
    }

    /// <summary>The blow of the forge, as often as one likes.</summary>
    private static Entity Forge(Entity page)
    {
        var demo = new ForgeHitDemo();
        page.Holding(Kit.Column(10,
            Kit.Button("Craft", "Strike", Accent.Ember, 260, 92).Into(out demo.craftButton),
            Kit.Number("").Into(out demo.resultLabel), Kit.Words("", Palette.Mist, 22).Into(out demo.statusLabel)).At(Spot.Middle, 0, 60));
        return Kit.Screen("Forge", ScreenLayer.Popups, Anvil.Build(out demo.effect)).With(demo);
    }

    private static Entity Question(WidgetsShow show)
    {
        var popup = Kit.Popup("Question", ScreenLayer.Popups, Kit.Panel("question-panel", 720, 480).At(Spot.Middle).Holding(
            Kit.Heading("Leave the stage?").At(Spot.Top, 0, 56),
            Kit.Words("What you found since the last lantern stays here.", Palette.Mist).Sized(560, 100).Aligned(TextAlign.Centre).At(Spot.Top, 0, 140),
            Kit.Button("Stay", "Stay", Accent.Ember, 280).At(Spot.BottomLeft, 56, 56).OnClick(show, nameof(WidgetsShow.Close)),
            Kit.Button("Leave", "Leave", Accent.Quiet, 280).At(Spot.BottomRight, 56, 56).OnClick(show, nameof(WidgetsShow.Close))), escape: "Stay").Hidden();
        show.question = popup.GetDown<PaperPanel>(withInactive: true)!;
        return popup;
    }
}
