namespace Duskfable.Content;

/// <summary>Things to press, and things that show how much there is of something.</summary>
public static partial class Kit
{
    /// <summary>A button of paper on its stack. What is added to it, such as a <see cref="Price"/>, moves along when it is added to its contents.</summary>
    public static Entity Button(
        string name, string text, Accent colour = Accent.Quiet, float width = 400, float height = 104, Entity? price = null, float textSize = 44)
    {
        var kind = "screens/button-" + colour.ToString().ToLowerInvariant();
        var ink = colour switch { Accent.Quiet => Palette.Cream, Accent.Red => Palette.Moon, _ => Palette.Ink };
        var words = Heading(text, ink);
        words.Need<Label>().FontSize = textSize;

        var contents = Box("contents").Filling(top: 9, bottom: 9);
        // High paper stands on a thick stack; on low paper the sag of its upper edge weighs as much.
        if (price is null)
            contents.Holding(words.At(Spot.Middle, 0, height > 80 ? 5 : -1));
        else
            contents.Holding(words.At(Spot.Left, 32, 5), price.At(Spot.Right, 24, 4));
        var button = PaperButton(name, kind, width, height, contents);
        return price is null ? button : button.TakingThought();
    }

    /// <summary>A button with nothing but a price in money. The figures of headings look like letters, so it has those of numbers.</summary>
    public static Entity BuyButton(string name, string price, float width, float height, float textSize = 34, Accent colour = Accent.Gold)
    {
        var button = Button(name, price, colour, width, height, textSize: textSize);
        button.GetDown<Label>()!.Font = FontFace.ReadingBold;
        return button.TakingThought();
    }

    /// <summary>Something is paid or given up for what this button does: no careless press of the keyboard does it.</summary>
    public static Entity TakingThought(this Entity button)
    {
        button.Need<PaperButton>().takesThought = true;
        return button;
    }

    /// <summary>A small square button with a sign.</summary>
    public static Entity SignButton(string name, string glyph, float size = 96)
    {
        var contents = Box("contents").Filling().Holding(Picture("glyphs/" + glyph, size * 0.52f).At(Spot.Middle));
        var button = PaperButton(name, "screens/square", size, size, contents);
        button.Need<PaperButton>().disabled = Sprite("screens/square-pressed");
        return button;
    }

    /// <summary>What something costs: a dark window with an icon and a number.</summary>
    public static Entity Price(string icon, string number)
    {
        var price = Row(8, Picture("icons/" + icon, 40), Number(number)).With(new Image { Sprite = Sprite("screens/price") });
        price.Need<Layout>().Padding = (12, 7, 14, 7);
        return price;
    }

    private static Entity PaperButton(string name, string piece, float width, float height, Entity contents)
    {
        var face = new Image { Sprite = Sprite(piece) };
        var paper = new PaperButton
        {
            face = face,
            contents = contents.Rect(),
            normal = Sprite(piece),
            pressed = Sprite(piece + "-pressed"),
            disabled = Sprite("screens/button-disabled"),
        };
        return Box(name, width, height, Box("face").Filling().With(face), contents).With(new Button(), paper).OnClick(paper, nameof(paper.Sound));
    }

    /// <summary>A round play control with its sign; set <see cref="RoundControl.Rest"/> while its ability cools down.</summary>
    public static Entity Control(string name, string glyph, float diameter, float signSize = 1)
    {
        var face = new Image { Sprite = Sprite("screens/control") };
        var fan = new Image { Sprite = Sprite("screens/control-fan"), FillMode = FillMode.Clockwise, Fill = 0 };
        var sign = Picture("glyphs/" + glyph, diameter * 0.55f * signSize);
        return Box(name, diameter, diameter, Box("face").Filling().With(face), Box("fan").Filling().With(fan), sign.At(Spot.Middle)).With(
            new Button { TouchMargin = Math.Max(0, (88 - diameter) / 2) },
            new RoundControl
            {
                face = face,
                fan = fan,
                sign = sign.Need<Image>(),
                ready = Sprite("screens/control"),
                pressed = Sprite("screens/control-pressed"),
                cooling = Sprite("screens/control-cooling"),
            });
    }

    /// <summary>A row of tabs, each with a sign and a word, over the bottom edge of the screen or of a panel.</summary>
    public static Entity Tabs(string name, float tabWidth, float chosenWidth, params ReadOnlySpan<(string Name, string Glyph, string Word)> tabs)
    {
        var strip = new TabStrip { tabs = new PaperTab[tabs.Length] };
        var box = Box(name, tabWidth * (tabs.Length - 1) + chosenWidth + strip.gap * (tabs.Length - 1), 112);
        for (var i = 0; i < tabs.Length; i++)
        {
            var (tabName, glyph, word) = tabs[i];
            var face = new Image { Sprite = Sprite("screens/tab") };
            var waiting = Box("waiting").Filling()
                .Holding(Picture("glyphs/" + glyph, 48).At(Spot.Top, 0, 20), Number(word, Palette.Mist, 24).At(Spot.Bottom, 0, 8));
            var chosen = Box("chosen").Filling()
                .Holding(Picture("glyphs/ink/" + glyph, 60).At(Spot.Top, 0, 20), Heading(word, Palette.Ink).At(Spot.Bottom, 0, 11));
            chosen.GetDown<Label>(withInactive: true)!.FontSize = 36;
            strip.tabs[i] = new PaperTab
            {
                face = face, waiting = waiting, chosen = chosen,
                normal = Sprite("screens/tab"), lit = Sprite("screens/tab-active"),
                width = tabWidth, chosenWidth = chosenWidth, height = 112,
            };
            // The sheet goes on below the edge, where nobody sees it end.
            box.Holding(Box(tabName).At(Spot.BottomLeft).Holding(Box("face").Filling(bottom: -28).With(face), waiting, chosen)
                .With(new Button(), strip.tabs[i]).OnClick(strip, nameof(TabStrip.Select), i));
        }
        return box.With(strip);
    }

    /// <summary>A bar with a blade-cut end; its <see cref="PaperBar"/> lets a loss stay behind in cream. Kinds: health, energy, jade.</summary>
    public static Entity Bar(string name, string kind, float width, float height = 42)
    {
        var lost = new Image { Sprite = Sprite("screens/bar-lost"), FillMode = FillMode.FromLeft, Fill = 0 };
        var filled = new Image { Sprite = Sprite("screens/bar-fill-" + kind), FillMode = FillMode.FromLeft };
        return Box(name, width, height,
            Box("lost").Filling(5, 5, 8, 5).With(lost),
            Box("filled").Filling(5, 5, 8, 5).With(filled))
            .With(new Image { Sprite = Sprite("screens/bar-back") }, new PaperBar { filled = filled, lost = lost });
    }

    /// <summary>A value between two ends on a bar, with a lantern-gold handle.</summary>
    public static Entity Slider(string name, float width)
    {
        var filled = new Image { Sprite = Sprite("screens/bar-fill-energy"), FillMode = FillMode.FromLeft };
        var handle = Picture("screens/level", 34, 56).At(Spot.Left);
        handle.Rect().Pivot = new Vector2(0.5f, 0.5f);
        return Box(name, width, 56,
            Box("back").Filling(0, 13, 0, 13).With(new Image { Sprite = Sprite("screens/bar-back") }),
            Box("track").Filling(5, 18, 8, 18).Holding(Box("filled").Filling().With(filled), handle))
            .With(new Slider { Filled = filled, Handle = handle.Rect(), Value = 0.5f });
    }

    /// <summary>
    /// A window on content that may be higher than it. Frames and badges reach a little beyond their boxes, so the content keeps off its
    /// edges.
    /// </summary>
    public static Entity Scroll(string name, float width, float height, Entity content)
    {
        const float reach = 16;
        if (content.Get<Layout>() is { } layout)
            layout.Padding = (reach, reach, reach, reach);
        var viewport = Box("viewport").Filling().Holding(content.At(Spot.Top));
        return Box(name, width, height, viewport).Scrolling(viewport, content);
    }

    /// <summary>Makes this the window of a list. Its right edge is left free for the mark of what part is seen.</summary>
    /// <param name="air">From the buttons of a row to the next row: so the keys bring whole rows into sight.</param>
    public static Entity Scrolling(this Entity window, Entity viewport, Entity content, float air = 0)
    {
        var list = new ScrollView { Viewport = viewport.Rect(), Content = content.Rect(), Air = air };
        var mark = Box("seen").With(new Image { Colour = Palette.Disabled }).Hidden();
        return window.Holding(mark).With(list, new SeenPart { list = list, mark = mark.Rect() });
    }
}
