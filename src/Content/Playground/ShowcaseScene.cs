namespace Duskfable.Content;

/// <summary>Cards with a motion of their own: they lift, turn over, land with a burst of light, and one may be chosen.</summary>
public static class ShowcaseScene
{
    public const string Name = "showcase";

    private const int Count = 4;
    private const float Step = 420;

    public static void Build()
    {
        var sounds = new AbilityCardSfx
        {
            flipClip = AudioClip.Get("card-flip"), landClip = AudioClip.Get("card-deal"), selectClip = AudioClip.Get("card-pick"),
        };
        var cards = new AbilityCardMotion[Count];
        var row = Kit.Box("row", Count * Step, TableCard.Height).At(Spot.Middle, 0, 50);
        for (var i = 0; i < Count; i++)
        {
            cards[i] = new AbilityCardMotion { soundIndex = i, soundEffects = sounds };
            row.Holding(Card(cards[i], CardDeck.Cards.abilityList[i]).At(Spot.Left, (Step - TableCard.Width) / 2 + i * Step));
        }

        var reroll = Kit.Button("Reroll", "", Accent.Quiet, 620);
        var show = new AbilityCardShowcase
        {
            cards = cards, cardRow = row.Rect(), rerollAllButton = reroll.Need<Button>(), rerollButtonText = reroll.GetDown<Label>(),
        };
        Scene.Add(Kit.Screen("Showcase", ScreenLayer.Wall, CardsScene.Wall(), row, reroll.At(Spot.Bottom, 0, 60))
            .With(sounds, show, new ShowcaseDealer { cards = cards, reroll = show.rerollAllButton }));
    }

    private static Entity Card(AbilityCardMotion card, Ability ability)
    {
        var frame = new Image { Sprite = Kit.Sprite("screens/card-common") };
        card.frontFace = Front(card, ability).With(frame);
        card.backFace = TableCard.Back();
        card.glowImage = new Image { Sprite = Kit.Sprite("effects/glow"), Colour = Palette.Gold };
        var turning = Kit.Box("turning").Filling().Holding(card.frontFace, card.backFace);
        var burst = new AbilityCardBurstGraphic { Colour = Palette.Gold };
        var light = Kit.Box("light").Filling().With(burst);
        var moving = Kit.Box("moving", TableCard.Width, TableCard.Height).At(Spot.Middle).Holding(
            Kit.Box("glow", TableCard.Width * 2, TableCard.Height * 1.7f).At(Spot.Middle).With(card.glowImage), light, turning);

        card.flipRoot = turning.Rect();
        card.motionRoot = moving.Rect();
        card.canvasGroup = new Group();
        card.impactVfx = new AbilityCardImpactVFX { contactRoot = light, perimeterBurst = burst };
        var paper = new CharmPaper { icon = card.artworkImage, frame = frame, kind = "card" };
        return Kit.Box("card", TableCard.Width, TableCard.Height).Holding(moving)
            .With(card.canvasGroup, new Button(), card.impactVfx, card, paper);
    }

    private static Entity Front(AbilityCardMotion card, Ability ability)
    {
        var window = CharmPaper.Window(280, out card.artworkImage);
        var name = Kit.Heading(ability.Name, Palette.Ink).Sized(316, 60).Aligned(TextAlign.Centre);
        var text = Kit.Words(ability.Description, Palette.Dusk).Sized(312, 112).Aligned(TextAlign.Centre);
        card.artworkImage.Sprite = ability.abilityIcon;
        card.abilityNameText = name.Need<Label>();
        card.abilityDescriptionText = text.Need<Label>();
        card.abilityNameText.Wrap = false;
        card.abilityNameText.Shrinks = true;
        return Kit.Box("front").Filling().Holding(window.At(Spot.Top, 0, 56), name.At(Spot.Top, 0, 356), text.At(Spot.Top, 0, 424));
    }
}
