using Duskfable.Content.Screens;

namespace Duskfable.Content.Cards;

/// <summary>Three cards on a rope. Who deals fills them and hears which one was taken.</summary>
internal static class CardTable
{
    private const float CardWidth = 372, CardHeight = 588, Gap = 40, Margin = 96;
    private const float CordLength = 46, WindowSize = 280, WindowTop = 56;

    /// <summary>Where the cards hang on the sagging rope.</summary>
    private static readonly float[] Tops = [302, 314, 296];

    /// <param name="column">Where the icons of several picks fly to; whoever asks for it hangs it up.</param>
    public static CardSelectScreen Build(int order, Entity reroll, PickedSkillsColumn column)
    {
        var title = Kit.Box("title", 900, 160).At(Spot.TopLeft, Margin, 56).With(new Group()).Holding(
            Kit.Title("Choose a Charm").At(Spot.TopLeft), Kit.Words("One of them joins you to the end of the stage.", Palette.Mist).At(Spot.TopLeft, 4, 98));
        var cards = new CardView[3];
        var content = Kit.Box("content").Filling().With(new Group()).Hidden().Holding(
            Kit.Box("dark").Filling().With(new Image { Colour = new Color(Palette.Backdrop, 0.92f), CatchesTouches = true }),
            Light("lamp", Palette.Ember, 0.3f, 1500).At(Spot.TopLeft, -570, -690), Light("warmth", Palette.Gold, 0.16f, 1100).At(Spot.TopLeft, 560, 30),
            Kit.Box("petals", 1, 1).At(Spot.Middle).With(new FallingPetals()), title, Kit.Picture("screens/rope").At(Spot.TopLeft, -20, 191));
        // Below the cards, so that a picked one grows over it.
        content.Holding(reroll.At(Spot.TopLeft, Margin + CardWidth + Gap - 14, 926));
        for (var i = 0; i < cards.Length; i++)
        {
            cards[i] = Card(i);
            content.Holding(cards[i].Entity);
        }
        content.WithKeys(first: cards[0].Name);

        var screen = new CardSelectScreen
        {
            canvas = new Canvas { Order = order },
            content = content,
            contentGroup = content.Need<Group>(),
            titleGroup = title.Need<Group>(),
            cards = cards,
            pickedColumn = column,
            sfx = new TarvoAudio
            {
                cardEnter = AudioClip.Get("card-deal"), cardFlip = AudioClip.Get("card-flip"), rerollSpin = AudioClip.Get("card-deal"),
                select = AudioClip.Get("card-pick"), dismiss = AudioClip.Get("unequip"), reveal = AudioClip.Get("tab"),
            },
        };
        new Entity("Cards", RectTransform.Filling()).With(screen.canvas, screen.sfx, screen).Holding(content);
        return screen;
    }

    /// <summary>A new hand; the sign says what it costs.</summary>
    public static Entity Reroll(string sign = "reroll") => Kit.Button("Reroll", "Reroll", Accent.Quiet, 400, price: Kit.Row(0, Kit.Picture("glyphs/" + sign, 52)));

    private static Entity Light(string name, Color colour, float strength, float size) =>
        Kit.Box(name, size, size).With(new Image { Sprite = Kit.Sprite("effects/glow"), Colour = new Color(colour, strength) });

    private static CardView Card(int place)
    {
        var window = CharmPaper.Window(WindowSize, out var icon);
        var tag = Kit.Tag(ITEM_RARITY.Common);
        var (name, text) = (Kit.Heading("", Palette.Ink).Sized(312, 56).Aligned(TextAlign.Centre), Kit.Words("", Palette.Dusk).Sized(316, 84).Aligned(TextAlign.Centre));
        var pips = Kit.Pips(0, 8, Palette.Ink, lit: true);
        (name.Need<Label>().Wrap, name.Need<Label>().Shrinks, name.Need<Label>().FontSize) = (false, true, 40);
        Image Sheet(string piece, float light = 0) => new() { Sprite = Kit.Sprite("screens/" + piece), Light = light };

        var frame = Sheet("card-common");
        var shine = Kit.Shine();
        var front = Kit.Box("front").Filling().With(frame).Holding(
            window.At(Spot.Top, 0, WindowTop), tag.At(Spot.Top, 0, 326), name.At(Spot.Top, 0, 376), text.At(Spot.Top, 0, 434), pips.At(Spot.Top, 0, 532), shine);
        var back = Kit.Box("back").Filling().With(Sheet("card-back")).Holding(Kit.Picture("screens/crest").At(Spot.Middle, 0, -4));
        var flash = Kit.Box("flash").Filling().With(Sheet("card-common", light: 1));
        var turning = Kit.Box("turning").Filling().Holding(front, back, flash);
        var glow = Kit.Box("glow", CardWidth * 2.1f, CardHeight * 1.7f).At(Spot.Middle).With(new Image { Sprite = Kit.Sprite("effects/glow") });

        var view = new CardView
        {
            button = new Button(), flipRoot = turning.Rect(), front = front, back = back, frontFrame = frame, icon = icon,
            nameText = name.Need<Label>(), descriptionText = text.Need<Label>(), glow = glow.Need<Image>(), flash = flash.Need<Image>(), shine = shine.Need<Image>(),
            // The paper has its rarity's colour already.
            frameBaseColor = Color.White, frameRarityTint = 0,
        };
        LightUp(view);
        Kit.Box($"card {place + 1}", CardWidth, CardHeight).At(Spot.TopLeft, Margin + place * (CardWidth + Gap), Tops[place])
            .With(new Group(), view.button, view, new CharmPaper { icon = icon, frame = frame, kind = "card" },
                new CharmTag { card = view, tag = tag.Need<Image>(), word = tag.GetDown<Label>()!, pips = pips.GetAllDown<Image>() })
            .Holding(glow, turning, Kit.Cord(), Sparks(view.idleSparkle, (CardHeight - WindowSize) / 2 - WindowTop), Sparks(view.revealBurst), Sparks(view.selectBurst));
        // Cards grow and swing from the rope that they hang on.
        var rect = view.Entity.Rect();
        rect.AnchoredPosition += new Vector2(CardWidth / 2, CordLength);
        rect.Pivot = new Vector2(0.5f, 1 + CordLength / CardHeight);
        return view;
    }

    /// <summary>What flies off a card when it turns up, while it waits, and when it is taken.</summary>
    private static void LightUp(CardView card)
    {
        card.revealBurst = new UIParticles { texture = Kit.Sprite("effects/sparkle"), burstCount = 26 };
        card.selectBurst = new UIParticles { texture = Kit.Sprite("effects/petal"), burstCount = 46, size = (16, 38), lifetime = (0.6f, 1.1f), speed = (320, 760) };
        card.idleSparkle = new UIParticles
        {
            texture = Kit.Sprite("effects/sparkle"), burstCount = 3, loop = true, ratePerSecond = 5, size = (10, 22), speed = (8, 30), lifetime = (0.9f, 1.6f),
            // Round the window, clear of the words.
            shapeSize = new Vector2(WindowSize / 2, 1), constantVelocity = new Vector2(0, 26),
        };
    }

    private static Entity Sparks(UIParticles particles, float up = 0) => Kit.Box("sparks", 1, 1).At(Spot.Middle, 0, up).With(particles);

    /// <summary>The slots for several picks in a row.</summary>
    public static PickedSkillsColumn Column()
    {
        var slot = Kit.EmptySlot(96);
        var glow = Light("glow", Palette.Gold, 0, 190).At(Spot.Middle);
        var icon = Kit.Picture("icons/heart", 62).At(Spot.Middle);
        var burst = new UIParticles { texture = Kit.Sprite("effects/sparkle"), burstCount = 22, shapeSize = new Vector2(40, 1), speed = (120, 320) };
        var template = new PickedSkillSlot { frame = slot.Need<Image>(), icon = icon.Need<Image>(), glow = glow.Need<Image>(), landingBurst = burst, emptyColor = Color.White, filledBaseColor = Color.White };
        slot.With(template).Holding(glow, icon, Sparks(burst)).Hidden();
        var column = new PickedSkillsColumn { slotTemplate = template };
        Kit.Box("column", 96, 96).Holding(slot).With(column).Hidden();
        return column;
    }
}
