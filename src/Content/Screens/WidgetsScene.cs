namespace Duskfable.Content.Screens;

/// <summary>Every piece of the kit at work on one screen: the place to try a new one, and to see that none has suffered.</summary>
internal static class WidgetsScene
{
    public static void Build()
    {
        var show = new WidgetsShow();
        Scene.Add(Kit.Screen("Widgets", 0,
            Kit.Box("wall").Filling().With(new Gradient { top = Palette.Hex(0x3A2560), bottom = Palette.Hex(0x271946) }),
            Hero(show), Satchel(show), Sheet(show), Top(show), Bottom()).With(show));
        Scene.Add(Question(show));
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
        for (int i = 0; i < all; i++) lives[i] = Kit.Picture(i < left ? "screens/life" : "screens/life-lost");
        return lives;
    }

    /// <summary>A grid of things that scrolls.</summary>
    private static Entity Satchel(WidgetsShow show)
    {
        string[] pictures = ["sword", "shuriken", "heart", "shield", "fire", "ice", "poison", "lightning", "crit", "bounce", "clone", "dark"];
        var things = new Entity[28];
        for (int i = 0; i < things.Length; i++)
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
            Kit.Pips(2, 3, Palette.Of(ITEM_RARITY.Epic), lit: true).At(Spot.Bottom, 0, 40));

        static Entity Row(string word, string now, string next, float y) => Kit.Box(word, 400, 48).At(Spot.Top, 0, y).Holding(
            Kit.Words(word, Palette.Dusk).At(Spot.Left), Kit.Number(now, Palette.Ink).At(Spot.Right, 136),
            next == "" ? Kit.Box("none", 0, 0) : Kit.Gain(next).At(Spot.Right));
    }

    private static Entity Bottom() => Kit.Box("bottom", 1920, 112).At(Spot.Bottom).Holding(
        Kit.Picture("screens/strip-bottom").At(Spot.Bottom),
        Kit.Tabs("tabs", 290, 382, ("Shop", "shop", "Shop"), ("Gear", "gear", "Gear"), ("Talents", "talents", "Talents"),
            ("Campaign", "campaign", "Campaign"), ("Events", "events", "Events"), ("Quests", "quest", "Quests")).At(Spot.Bottom));

    private static Entity Question(WidgetsShow show)
    {
        var popup = Kit.Popup("Question", 10, Kit.Panel("question-panel", 720, 480).At(Spot.Middle).Holding(
            Kit.Heading("Leave the stage?").At(Spot.Top, 0, 56),
            Kit.Words("What you found since the last lantern stays here.", Palette.Mist).Sized(560, 100).Aligned(TextAlign.Centre).At(Spot.Top, 0, 140),
            Kit.Button("Stay", "Stay", Accent.Ember, 280).At(Spot.BottomLeft, 56, 56).OnClick(show, nameof(WidgetsShow.Close)),
            Kit.Button("Leave", "Leave", Accent.Quiet, 280).At(Spot.BottomRight, 56, 56).OnClick(show, nameof(WidgetsShow.Close))), escape: "Stay").Hidden();
        show.question = popup.GetDown<PaperPanel>(withInactive: true)!;
        return popup;
    }
}
