namespace Duskfable.Content;

/// <summary>One card of the table: the paper with its two sides, the cord that it hangs on, and its lights.</summary>
internal static class TableCard
{
    public const float Width = 372;
    public const float Height = 588;
    private const float CordLength = 46;
    private const float WindowSize = 280;
    private const float WindowTop = 56;

    /// <summary>Builds a card by the place of its upper left corner.</summary>
    public static CardView Build(string name, float left, float top)
    {
        var frame = Sheet("card-common");
        var view = new CardView
        {
            button = new Button(),
            frontFrame = frame,
            // The paper has its rarity's colour already.
            frameBaseColor = Color.White,
            frameRarityTint = 0,
        };
        var tag = new AbilityTag { card = view };
        view.front = Front(view, tag).With(frame);
        view.back = Back();
        // Paper without a word on it; white would be the brightest thing on a dark screen.
        view.flash = Sheet("card-common");
        view.glow = new Image { Sprite = Kit.Sprite("effects/glow") };
        LightUp(view);

        var turning = Kit.Box("turning").Filling().Holding(view.front, view.back, Kit.Box("flash").Filling().With(view.flash));
        view.flipRoot = turning.Rect();
        var card = Kit.Box(name, Width, Height).At(Spot.TopLeft, left, top)
            .With(new Group(), view.button, view, new AbilityPaper { icon = view.icon, frame = frame, kind = "card" }, tag)
            .Holding(
                Kit.Box("glow", Width * 2.1f, Height * 1.7f).At(Spot.Middle).With(view.glow),
                turning,
                Kit.Cord(),
                // Round the window, clear of the words.
                Sparks(view.idleSparkle, (Height - WindowSize) / 2 - WindowTop),
                Sparks(view.revealBurst),
                Sparks(view.selectBurst));
        // The card grows and swings from the rope.
        card.Rect().AnchoredPosition += new Vector2(Width / 2, CordLength);
        card.Rect().Pivot = new Vector2(0.5f, 1 + CordLength / Height);
        return view;
    }

    /// <summary>The same on all cards.</summary>
    public static Entity Back() =>
        Kit.Box("back").Filling().With(Sheet("card-back")).Holding(Kit.Picture("screens/crest").At(Spot.Middle, 0, -4));

    public static Entity Sparks(UIParticles particles, float up = 0) =>
        Kit.Box("sparks", 1, 1).At(Spot.Middle, 0, up).With(particles);

    private static Entity Front(CardView view, AbilityTag ability)
    {
        var window = AbilityPaper.Window(WindowSize, out view.icon);
        var tag = Kit.Tag(ITEM_RARITY.Common);
        var name = Kit.Heading("", Palette.Ink).Sized(312, 56).Aligned(TextAlign.Centre);
        var text = Kit.Words("", Palette.Dusk).Sized(316, 84).Aligned(TextAlign.Centre);
        var pips = Kit.Pips(0, 8, Palette.Ink, lit: true);
        var shine = Kit.Shine();

        view.nameText = name.Need<Label>();
        view.descriptionText = text.Need<Label>();
        view.shine = shine.Need<Image>();
        view.nameText.Wrap = false;
        view.nameText.Shrinks = true;
        view.nameText.FontSize = 40;
        ability.tag = tag.Need<Image>();
        ability.word = tag.GetDown<Label>()!;
        ability.pips = pips.GetAllDown<Image>();
        return Kit.Box("front").Filling().Holding(
            window.At(Spot.Top, 0, WindowTop),
            tag.At(Spot.Top, 0, 326),
            name.At(Spot.Top, 0, 376),
            text.At(Spot.Top, 0, 434),
            pips.At(Spot.Top, 0, 532),
            shine);
    }

    /// <summary>What flies off a card when it turns up, when it is taken, and while it waits.</summary>
    private static void LightUp(CardView card)
    {
        card.revealBurst = new UIParticles { texture = Kit.Sprite("effects/sparkle"), burstCount = 26 };
        card.selectBurst = new UIParticles
        {
            texture = Kit.Sprite("effects/petal"), burstCount = 46, size = (16, 38), lifetime = (0.6f, 1.1f), speed = (320, 760),
        };
        card.idleSparkle = new UIParticles
        {
            texture = Kit.Sprite("effects/sparkle"), burstCount = 3, loop = true, ratePerSecond = 5,
            size = (10, 22), lifetime = (0.9f, 1.6f), speed = (8, 30),
            shapeSize = new Vector2(WindowSize / 2, 1), constantVelocity = new Vector2(0, 26),
        };
    }

    private static Image Sheet(string piece) => new() { Sprite = Kit.Sprite("screens/" + piece) };
}
