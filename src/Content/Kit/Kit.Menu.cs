namespace Duskfable.Content;

/// <summary>What all screens of the menu share.</summary>
public static partial class Kit
{
    /// <summary>
    /// A tab's screen. Give its manager to the canvas, which is always awake; only the page below it is shown and hidden. The keyboard
    /// begins at the button of the given name, and Escape presses the cross of its <see cref="Valance(string, Component, string)"/>.
    /// </summary>
    public static Entity Page(string name, string first, params ReadOnlySpan<Entity> children) =>
        Screen(name, ScreenLayer.Pages, Box("page").Filling().Holding(children).WithKeys(escape: "ClosePage", first: first).Hidden());

    /// <summary>
    /// A screen that covers the tabs. Whoever opens it binds <see cref="Duskfable.Game.Room.Open"/>; the cross and Escape close it. The
    /// strip below tells what the given keys do.
    /// </summary>
    public static Entity Room(string name, string first, (string Key, string Does)[] keyHints, params ReadOnlySpan<Entity> children)
    {
        var room = new Room { shown = new Group(), way = new Glimpse() };
        var close = SignButton("Close", "close").At(Spot.TopRight, 48, 126).OnClick(room, nameof(Duskfable.Game.Room.Close));
        var keys = Picture("screens/strip-bottom").At(Spot.Bottom, 0, -42).Holding(
            Row(52, [.. keyHints.Select(hint => KeyHint(hint.Key, hint.Does)), KeyHint("Esc", "back")]).At(Spot.Bottom, 0, 62));
        room.page = Box("page").Filling().Holding(Wall()).Holding(children).Holding(keys, close)
            .WithKeys(escape: "Close", first: first).With(room.shown).Hidden();
        return Screen(name, ScreenLayer.Rooms, room.page, Box("way").Filling().With(room.way)).With(room);
    }

    /// <summary>
    /// A sheet over the menu, with a cross and the dark around it to close it. Its canvas stays awake; <see cref="PaperPanel.Open"/> and
    /// <see cref="PaperPanel.Close"/> show and hide the sheet.
    /// </summary>
    /// <param name="closes">Who closes it, and how; without one it simply closes.</param>
    public static Entity MenuPopup(
        string name, Entity panel, string first = "", ScreenLayer layer = ScreenLayer.Popups, (Component Who, string How)? closes = null)
    {
        var dark = new Backdrop();
        var paper = new PaperPanel();
        var around = Box("around").Filling().With(new Image { Colour = Color.Transparent, CatchesTouches = true }, dark, new Button());
        panel.Holding(SignButton("Close", "close").At(Spot.TopRight, -56, -36)).With(paper);
        var page = Box("page").Filling().Holding(around, panel).WithKeys(escape: "Close", first: first).Hidden();
        paper.screen = page;
        paper.backdrop = dark;
        var (who, how) = closes ?? (paper, nameof(PaperPanel.Close));
        around.OnClick(who, how);
        panel.Find("Close")!.OnClick(who, how);
        return Screen(name, layer, page);
    }

    /// <summary>A sheet that belongs to a room and lies over it.</summary>
    public static Entity RoomPopup(string first, out PaperPanel paper, Entity panel)
    {
        var popup = MenuPopup(panel.Name, panel, first).Into(out paper);
        popup.Need<Canvas>().OverridesOrder = true;
        return popup;
    }

    /// <summary>Night paper behind a whole screen, for those without a scene of their own.</summary>
    public static Entity Wall() => Box("wall").Filling().With(new Image { Sprite = Sprite("screens/scenes/wall"), CatchesTouches = true });

    /// <summary>The strip at the top, with the screen's name.</summary>
    public static Entity Valance(string title) => Picture("screens/strip-top").At(Spot.Top).Holding(NameText(title).At(Spot.TopLeft, 48, 21));

    /// <summary>The same for a tab, with a cross: whose it is, and how it closes.</summary>
    public static Entity Valance(string title, Component page, string closes) => Picture("screens/strip-top").At(Spot.Top).Holding(
        SignButton("ClosePage", "close", 72).At(Spot.TopLeft, 40, 10).OnClick(page, closes),
        NameText(title).At(Spot.TopLeft, 136, 21));

    /// <summary>What the player owns: energy, gold and gems. It follows the profile by itself.</summary>
    public static Entity Wallet(out Purse purse)
    {
        purse = new Purse();
        var wallet = Row(16,
            Chip("energy", "energy", 0, 262).Into(out purse.energy),
            Chip("gold", "gold", 0, 262).Into(out purse.gold),
            Chip("gem", "gem", 0, 262).Into(out purse.gems)).With(purse);
        purse.energy.after = $"<size=24><color=#C6B3D9>/{CharacterStats.MAX_ENERGY}</color></size>";
        purse.gold.isShort = true;
        return wallet;
    }

    /// <summary>A plus on a part of the wallet, of which the whole can be pressed then.</summary>
    public static void Buys(this RollingNumber owned, Component menu, string operation) =>
        owned.Entity.With(new Button { TouchMargin = 12 }).OnClick(menu, operation)
            .Holding(Picture("screens/plus-sheet").At(Spot.Right, 10).Holding(Picture("glyphs/plus", 22).At(Spot.Middle)));

    /// <summary>What something costs. The number is red while the player has too little; the button answers all the same.</summary>
    public static Entity Price(string icon, out Label number, Func<bool> isPayable)
    {
        var price = Price(icon, "").Into(out number);
        return price.With(new PriceTag { number = number, isPayable = isPayable });
    }

    /// <summary>The same for a price that never changes.</summary>
    public static Entity Price(string icon, int amount, Func<bool> isPayable)
    {
        var price = Price(icon, out var number, isPayable);
        number.Text = $"{amount}";
        return price;
    }

    /// <summary>What a try at a stage costs. It is free where nobody counts energy, as in scenes that are started alone.</summary>
    public static Entity EnergyPrice(int amount) =>
        Price("energy", amount, () => CharacterStats.Instance is not { } profile || profile.playerEnergy >= amount);

    public static Entity GemPrice(int amount) => Price("gem", amount, () => CharacterStats.Instance.playerDiamond >= amount);

    /// <summary>It looks switched off while the player can't pay its price.</summary>
    public static Entity DullWhileTooDear(this Entity button)
    {
        button.GetDown<PriceTag>(withInactive: true)!.button = button.Need<PaperButton>();
        return button;
    }

    /// <summary>What the shop asks for something, in the player's own money.</summary>
    public static Entity ShopPrice(out Label price, string text = "")
    {
        var window = Row(8, Picture("glyphs/shop", 40), Number(text).Into(out price)).With(new Image { Sprite = Sprite("screens/price") });
        window.Need<Layout>().Padding = (12, 7, 14, 7);
        return window;
    }

    /// <summary>What a value was and becomes, for lit paper.</summary>
    public static Entity Change(out Label before, out Label after) => Row(22,
        Number("", Palette.Ink, 36).Into(out before),
        Picture("screens/arrow", 24).Tinted(Palette.Gain),
        Number("", Palette.Gain, 36).Into(out after));

    /// <summary>Light and sparks for whatever has grown on this screen.</summary>
    public static Entity Cheer(out Cheer cheer)
    {
        cheer = new Cheer
        {
            sparks = new UISparkBurst { sprite = Sprite("effects/spark"), count = 26, size = new Vector2(30, 10), angle = (0, 360), speed = (300, 1000), gravity = -1200 },
        };
        return Box("cheer", 1, 1,
            Box("ring").At(Spot.Middle).With(new Image { Sprite = Sprite("effects/ring"), Colour = Palette.Gold }).Into(out cheer.ring),
            Box("sparks", 1, 1).At(Spot.Middle).With(cheer.sparks)).At(Spot.Middle).With(cheer).Hidden();
    }

    /// <summary>A bubble that tells what a thing is: its name, a sentence and a number.</summary>
    public static Entity Bubble(out Bubble bubble, out Label title, out Label text, out Label number) => Bubble(out bubble,
        Heading("", Palette.Ink).Into(out title), Words("", Palette.Dusk).Into(out text), Number("", Palette.Gain, 32).Into(out number));

    /// <summary>A bubble with anything in it.</summary>
    public static Entity Bubble(out Bubble bubble, params ReadOnlySpan<Entity> contents)
    {
        bubble = new Bubble();
        var tail = Picture("screens/bubble-tail").At(Spot.Bottom, 0, -42).Into(out bubble.tail);
        tail.Rect().Floats = true;
        var paper = Column(4, contents).Holding(tail);
        paper.Need<Layout>().Padding = (36, 18, 36, 22);
        paper.Rect().AnchorMin = paper.Rect().AnchorMax = Vector2.Zero;
        paper.Rect().Pivot = new Vector2(0.5f, 0);
        return paper.With(new Image { Sprite = Sprite("screens/bubble") }, new Group { BlocksTouches = false }, bubble).Hidden();
    }

    /// <summary>Room for pictures that fly over everything.</summary>
    public static Entity Flights()
    {
        var flights = new Flights { pictures = new Image[24] };
        var screen = Screen("Flights", ScreenLayer.Toasts).With(flights);
        for (var i = 0; i < flights.pictures.Length; i++)
        {
            var picture = Box("flight").With(new Image { KeepAspect = true }).Into(out flights.pictures[i]).Hidden();
            picture.Rect().AnchorMin = picture.Rect().AnchorMax = Vector2.Zero;
            screen.Holding(picture);
        }
        return screen;
    }

    /// <summary>Short messages, so far below the top.</summary>
    public static Entity Toasts(float top)
    {
        var toasts = new NotifyMaterialManager
        {
            toast = Box("toast", 560, 84, Number("", Palette.Moon, 32).Into(out Label text).At(Spot.Middle)).At(Spot.Top, 0, top)
                .With(new Image { Sprite = Sprite("screens/price") }, new NotifyPopup { notifyText = text }),
            attackCounter = Counter("sword", 306),
            hpCounter = Counter("heart", 640),
        };
        var screen = Screen("Toasts", ScreenLayer.Toasts).With(toasts);
        toasts.Canvas = screen.Transform;
        return screen;
    }

    /// <summary>A number of the hero that counts to its new value, beside the purse, where it hides nothing that grows.</summary>
    private static Entity Counter(string icon, float left) =>
        Box("counter", 320, 76, Picture("icons/" + icon, 52).At(Spot.Left, 24), Number("", Palette.Moon, 32).Into(out Label number).At(Spot.Left, 92))
            .At(Spot.TopLeft, left, 10).With(new Image { Sprite = Sprite("screens/price") }, new StatsNotification { statsText = number });
}
