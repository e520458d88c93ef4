namespace Duskfable.Content;

/// <summary>Canvases and sheets of paper.</summary>
public static partial class Kit
{
    /// <summary>A canvas that covers the screen. Later layers lie above earlier ones.</summary>
    public static Entity Screen(string name, ScreenLayer layer, params ReadOnlySpan<Entity> children) =>
        new Entity(name, RectTransform.Filling()).With(new Canvas { Order = (int)layer }).Holding(children);

    /// <summary>
    /// A canvas with one panel over a dark backdrop. It unfolds whenever the canvas is shown; <see cref="PaperPanel.Close"/> folds it
    /// up and hides the canvas again. The keyboard works its buttons, also with the keys of play; Escape presses the one of the given name.
    /// </summary>
    public static Entity Popup(string name, ScreenLayer layer, Entity panel, string escape = "", string first = "")
    {
        var dark = new Backdrop();
        var screen = Screen(name, layer, Box("backdrop").Filling().With(new Image { Colour = Color.Transparent, CatchesTouches = true }, dark), panel);
        panel.With(new PaperPanel { screen = screen, backdrop = dark });
        return screen.WithKeys(escape, first, inPlay: true);
    }

    /// <summary>Lets the keyboard use the buttons of a screen, from its first one or the one of the given name.</summary>
    /// <param name="inPlay">See <see cref="HeardInPlay"/>.</param>
    public static Entity WithKeys(this Entity screen, string escape = "", string first = "", bool inPlay = false)
    {
        // Above all other canvases, since it can also stand round what lies beside the screen.
        var above = new Canvas { OverridesOrder = true, Order = (int)ScreenLayer.Focus };
        var brackets = Box("focus").With(new Image { Sprite = Sprite("screens/focus"), Colour = Palette.Focus }, above).Hidden();
        brackets.Rect().Floats = true;
        screen.Holding(brackets).With(new MenuKeys { brackets = brackets.Rect(), escape = escape, first = first });
        return inPlay ? screen.HeardInPlay() : screen;
    }

    /// <summary>The keys of play press its buttons as well, and the one with the focus says so. For sheets of the menu that a stage opens, too.</summary>
    public static Entity HeardInPlay(this Entity screen)
    {
        var keys = screen.GetDown<MenuKeys>(withInactive: true)!;
        keys.inPlay = true;
        // Beside the button, whose words may begin at its edge.
        keys.brackets.Entity.Holding(KeyCap("A").At(Spot.Left, -44));
        return screen;
    }

    /// <summary>Night paper, which holds things.</summary>
    public static Entity Panel(string name, float width, float height) => Sheet(name, "panel", width, height);

    /// <summary>The lit sheet: one a screen, for what the player decides on now. Its lower sheet has the screen's accent.</summary>
    public static Entity LitSheet(string name, float width, float height, Accent accent = Accent.Red) => Sheet(name, accent switch
    {
        Accent.Ember => "panel-lit-ember",
        Accent.Gold => "panel-lit-gold",
        Accent.Jade => "panel-lit-jade",
        _ => "panel-lit",
    }, width, height);

    /// <summary>A window cut out of night paper.</summary>
    public static Entity Recess(string name, float width, float height) => Sheet(name, "panel-inner", width, height);

    /// <summary>Dark paper under a line of words, or the landscape would run through them.</summary>
    public static Entity Strip(Entity words)
    {
        var strip = Row(0, words).With(new Image { Sprite = Sprite("screens/price") });
        strip.Need<Layout>().Padding = (18, 7, 16, 8);
        return strip;
    }

    /// <summary>A thin line between rows.</summary>
    public static Entity Line(float width, bool lit = false) =>
        Box("line", width, 2).With(new Image { Colour = lit ? Palette.Hex(0xE9D2B4) : Palette.Hex(0x5B3F7A) });

    private static Entity Sheet(string name, string piece, float width, float height) =>
        Box(name, width, height).With(new Image { Sprite = Sprite("screens/" + piece), CatchesTouches = true });
}
