using Duskfable.Game.Older;

namespace Duskfable.Content;

/// <summary>
/// The older title, the hub behind it, and the first chooser before that. Only the preferences connect them to the rest of the game: stages,
/// purse, skills, and what the hero wears.
/// </summary>
internal static class OlderScenes
{
    /// <summary>Where the older title leads.</summary>
    private const string Story = "CotTruyen";

    /// <summary>The light on the village behind the older house's shelves.</summary>
    public static readonly Color Evening = new(0x7E, 0x6C, 0xA6);

    private const float Pitch = 200;
    private const float Margin = 120;
    private const float CordWidth = 2 * Margin + CampaignSize.StagesInChapter * Pitch;

    public static void Register()
    {
        SceneLoader.Register(OlderTitle.Name, OlderTitle.Build);
        SceneLoader.Register(OlderSelect.Name, OlderSelect.Build);
        SceneLoader.Register(FirstChooser.Name, FirstChooser.Build);
        SceneLoader.Register(Story, FirstStoryScene.Build);
        // The first chooser has names of its own for the stages.
        foreach (var stage in CampaignStage.All)
            SceneLoader.Register(LevelChoiseCanvas.Lands[0] + stage.Number, stage.Build);
    }

    /// <summary>What both hubs stand on: a camera, sounds, pages with their tabs, and a strip with the purse.</summary>
    /// <param name="first">The button where the keyboard begins.</param>
    /// <param name="escape">The button that Escape presses.</param>
    public static Entity Hub(
        string title, string first, string escape, (string Name, string Glyph, Entity Page)[] pages, Label[] gold, Label[] gems, params ReadOnlySpan<Entity> strip)
    {
        const float all = 1860;
        const float chosen = 400;
        const float gap = 8;
        var width = (all - chosen) / (pages.Length - 1) - gap;
        var tabs = Kit.Tabs("tabs", width, chosen, [.. pages.Select(page => (page.Name, page.Glyph, page.Name))]).Into(out TabStrip pageStrip);
        pageStrip.pages = [.. pages.Select(page => page.Page)];
        return Kit.Screen(title, ScreenLayer.Pages).Holding([.. pages.Select(page => page.Page)]).Holding(
            Kit.Valance(title).Holding(strip),
            Kit.Row(28, Purse("copper", out gold[0]), Purse("silver", out gems[0])).At(Spot.TopRight, strip.IsEmpty ? 44 : 232, 16),
            Kit.Picture("screens/strip-bottom").At(Spot.Bottom), tabs.At(Spot.Bottom)).WithKeys(escape, first);
    }

    /// <summary>The button below a chosen thing.</summary>
    public static Entity Action<T>(string name, out T action, float width) where T : ActionButton, new()
    {
        var button = Kit.Button(name, "", Accent.Gold, width, 112, textSize: 48);
        action = new T
        {
            paper = button.Need<PaperButton>(), word = button.GetDown<Label>(withInactive: true)!,
            lit = Kit.Sprite("screens/button-gold"), litPressed = Kit.Sprite("screens/button-gold-pressed"),
            grey = Kit.Sprite("screens/button-quiet"), greyPressed = Kit.Sprite("screens/button-quiet-pressed"),
        };
        return button.With(action);
    }

    /// <summary>Where the money of this house comes from.</summary>
    public static Entity AboutMoney() => Kit.Strip(Kit.Words("Along the road you find as much copper as gold, and as much silver as gems."));

    /// <summary>Covers everything on the way into a stage.</summary>
    public static Entity Loading() => Kit.Screen("Leaving", ScreenLayer.Leaving,
        Curtain.Cloth().With(new Image { Colour = Color.Transparent, CatchesTouches = true }),
        Kit.Strip(Kit.Words("The moon is being wound up.", Palette.Moon, 32)).At(Spot.Bottom, 0, 170)).Hidden();

    /// <summary>A cord that is longer than the screen, with its stages.</summary>
    public static Entity Cord(out SlidingContent slides, Entity[] stages) => Long(CordWidth, 460, out slides,
        [Kit.Box("cord", CordWidth, 5).At(Spot.TopLeft, 0, 50).With(new Image { Colour = Palette.Hex(0xB06A70) }), .. stages]);

    /// <summary>The paper of a stage, which hangs from the cord.</summary>
    public static Entity Hanging(string name, Entity paper, int place)
    {
        var drop = 40 * MathF.Sin(place * 1.3f) + 40;
        return Kit.Box(name, 104, 170,
            Kit.Box("thread", 3, 44 + drop).At(Spot.Top, 0, -8 - drop).With(new Image { Colour = Palette.Red }),
            paper.At(Spot.Bottom)).At(Spot.TopLeft, Margin + place * Pitch + 48, 60 + drop).With(new Button());
    }

    /// <summary>Where the cord must be to bring each of its stages to the middle, as far as it reaches.</summary>
    public static float[] Places() =>
        [.. Enumerable.Range(0, CampaignSize.StagesInChapter).Select(place => Math.Clamp(960 - Margin - (place + 0.5f) * Pitch, 1920 - CordWidth, 0))];

    /// <summary>What a stage shows for no star, one, two and three.</summary>
    public static Sprite[] Stars() => [.. Enumerable.Range(0, Stages.MostStars + 1).Select(stars => Kit.Sprite($"screens/stars-{stars}"))];

    /// <summary>Golden corners round what is chosen.</summary>
    public static Entity Chosen(out Entity mark) =>
        Kit.Box("chosen").Filling(-8, -8, -8, -8).With(new Image { Sprite = Kit.Sprite("screens/select"), Colour = Palette.Gold }).Into(out mark).Hidden();

    /// <summary>The dark paper over a stage that is not open.</summary>
    public static Entity Shut(out Entity locked) => Kit.Picture("screens/wish-dark").Into(out locked).At(Spot.Middle)
        .Holding(Kit.Picture("glyphs/lock", 34).Tinted(Palette.Disabled).At(Spot.Top, 0, 47));

    /// <summary>Something long behind a window, which slides and can be dragged.</summary>
    public static Entity Long(float width, float height, out SlidingContent slides, params ReadOnlySpan<Entity> children)
    {
        slides = new SlidingContent();
        var content = Kit.Box("content", width, height).Holding(children).At(Spot.TopLeft).With(slides);
        var window = Kit.Box("viewport").Filling().Holding(content);
        var scroll = new ScrollView { Viewport = window.Rect(), Content = content.Rect(), Horizontal = true, Vertical = false, Air = 40 };
        return Kit.Box("window", 1920, height, window).With(scroll);
    }

    private static Entity Purse(string icon, out Label number)
    {
        var chip = Kit.Row(10, Kit.Picture("icons/" + icon, 46), Kit.Number("").Into(out number)).With(new Image { Sprite = Kit.Sprite("screens/chip") });
        chip.Need<Layout>().Padding = (12, 8, 22, 8);
        return chip;
    }
}
