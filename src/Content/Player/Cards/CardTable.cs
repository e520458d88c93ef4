namespace Duskfable.Content;

/// <summary>Three cards on a rope. Who deals fills them and hears which one was taken.</summary>
internal static class CardTable
{
    private const float Margin = 96;
    private const float Step = TableCard.Width + 40;

    /// <summary>Where the cards hang on the sagging rope.</summary>
    private static readonly float[] Tops = [302, 314, 296];

    /// <param name="column">Where the icons of several picks fly to; whoever asks for it hangs it up.</param>
    public static CardSelectScreen Build(ScreenLayer layer, Entity reroll, PickedSkillsColumn column)
    {
        var title = Kit.Box("title", 900, 160).At(Spot.TopLeft, Margin, 56).With(new Group()).Holding(
            Kit.Title("Choose an ability").At(Spot.TopLeft),
            Kit.Words("Pick one. It stays with you until the end of the stage.", Palette.Mist).At(Spot.TopLeft, 4, 98));
        // The cards lie on top, so that a picked one grows over all else.
        var content = Kit.Box("content").Filling().With(new Group()).Hidden().Holding(
            Kit.Box("dark").Filling().With(new Image { Colour = new Color(Palette.Backdrop, 0.92f), CatchesTouches = true }),
            Light("lamp", Palette.Ember, 0.3f, 1500).At(Spot.TopLeft, -570, -690),
            Light("warmth", Palette.Gold, 0.16f, 1100).At(Spot.TopLeft, 560, 30),
            Kit.Box("petals", 1, 1).At(Spot.Middle).With(new FallingPetals()),
            title,
            Kit.Picture("screens/rope").At(Spot.TopLeft, -20, 191),
            reroll.At(Spot.TopLeft, Margin + Step - 14, 926));
        var cards = new CardView[Tops.Length];
        for (var i = 0; i < cards.Length; i++)
        {
            cards[i] = TableCard.Build($"card {i + 1}", Margin + i * Step, Tops[i]);
            content.Holding(cards[i].Entity);
        }
        content.WithKeys(first: cards[0].Name, inPlay: true).AfterThought();

        var screen = new CardSelectScreen
        {
            canvas = new Canvas { Order = (int)layer },
            content = content,
            contentGroup = content.Need<Group>(),
            titleGroup = title.Need<Group>(),
            cards = cards,
            pickedColumn = column,
            sfx = new TarvoAudio
            {
                cardEnter = AudioClip.Get("card-deal"),
                cardFlip = AudioClip.Get("card-flip"),
                rerollSpin = AudioClip.Get("card-deal"),
                select = AudioClip.Get("card-pick"),
                dismiss = AudioClip.Get("unequip"),
                reveal = AudioClip.Get("tab"),
            },
        };
        new Entity("Cards", RectTransform.Filling()).With(screen.canvas, screen.sfx, screen).Holding(content);
        return screen;
    }

    /// <summary>A new hand; the sign says what it costs.</summary>
    public static Entity Reroll(string sign = "reroll") =>
        Kit.Button("Reroll", "Other abilities", Accent.Quiet, 400, price: Kit.Row(0, Kit.Picture("glyphs/" + sign, 52)));

    /// <summary>The slots for several picks in a row.</summary>
    public static PickedSkillsColumn Column()
    {
        var slot = Kit.EmptySlot(96);
        var glow = Light("glow", Palette.Gold, 0, 190).At(Spot.Middle);
        var icon = Kit.Picture("icons/heart", 62).At(Spot.Middle);
        var template = new PickedSkillSlot
        {
            frame = slot.Need<Image>(),
            icon = icon.Need<Image>(),
            glow = glow.Need<Image>(),
            landingBurst = new UIParticles
            {
                texture = Kit.Sprite("effects/sparkle"), burstCount = 22, shapeSize = new Vector2(40, 1), speed = (120, 320),
            },
            emptyColor = Color.White,
            filledBaseColor = Color.White,
        };
        slot.With(template).Holding(glow, icon, TableCard.Sparks(template.landingBurst)).Hidden();
        var column = new PickedSkillsColumn { slotTemplate = template };
        Kit.Box("column", 96, 96).Holding(slot).With(column).Hidden();
        return column;
    }

    private static Entity Light(string name, Color colour, float strength, float size) =>
        Kit.Box(name, size, size).With(new Image { Sprite = Kit.Sprite("effects/glow"), Colour = new Color(colour, strength) });
}
