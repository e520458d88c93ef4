using Duskfable.Content.Screens;

namespace Duskfable.Content.Cards;

/// <summary>Cards with a motion of their own: they lift, turn over, land with a burst of light, and one may be chosen.</summary>
public static class ShowcaseScene
{
    public const string Name = "showcase";

    private const float CardWidth = 372, CardHeight = 588, Step = 420;

    public static void Build()
    {
        var sounds = new AbilityCardSfx { flipClip = AudioClip.Get("card-flip"), landClip = AudioClip.Get("card-deal"), selectClip = AudioClip.Get("card-pick") };
        var cards = new AbilityCardMotion[4];
        var row = Kit.Box("row", 4 * Step, CardHeight).At(Spot.Middle, 0, 50);
        for (var i = 0; i < cards.Length; i++)
            row.Holding(Card(cards[i] = new AbilityCardMotion { soundIndex = i, soundEffects = sounds }, CardDeck.Cards.abilityList[i]).At(Spot.Left, (Step - CardWidth) / 2 + i * Step));

        var reroll = Kit.Button("Reroll", "", Accent.Quiet, 620);
        var show = new AbilityCardShowcase { cards = cards, cardRow = row.Rect(), rerollAllButton = reroll.Need<Button>(), rerollButtonText = reroll.GetDown<Label>() };
        Scene.Add(Kit.Screen("Showcase", 0,
            Kit.Box("wall").Filling().With(new Gradient { top = Palette.Hex(0x5A3A78), bottom = Palette.Hex(0x271946) }),
            row, reroll.At(Spot.Bottom, 0, 60)).With(sounds, show, new ShowcaseDealer { cards = cards, reroll = reroll.Need<Button>() }));
    }

    private static Entity Card(AbilityCardMotion card, Ability ability)
    {
        var window = CharmPaper.Window(280, out card.artworkImage);
        var name = Kit.Heading(ability.Name, Palette.Ink).Sized(316, 60).Aligned(TextAlign.Centre);
        var text = Kit.Words(ability.Description, Palette.Dusk).Sized(312, 112).Aligned(TextAlign.Centre);
        (name.Need<Label>().Wrap, name.Need<Label>().Shrinks) = (false, true);
        var frame = new Image { Sprite = Kit.Sprite("screens/card-common") };
        var front = Kit.Box("front").Filling().With(frame).Holding(window.At(Spot.Top, 0, 56), name.At(Spot.Top, 0, 356), text.At(Spot.Top, 0, 424));
        var back = Kit.Box("back").Filling().With(new Image { Sprite = Kit.Sprite("screens/card-back") }).Holding(Kit.Picture("screens/crest").At(Spot.Middle));
        var turning = Kit.Box("turning").Filling().Holding(front, back);
        var glow = Kit.Box("glow", CardWidth * 2, CardHeight * 1.7f).At(Spot.Middle).With(new Image { Sprite = Kit.Sprite("effects/glow"), Colour = Palette.Gold });
        var burst = new AbilityCardBurstGraphic { Colour = Palette.Gold };
        var light = Kit.Box("light").Filling().With(burst);

        card.artworkImage.Sprite = ability.abilityIcon;
        (card.abilityNameText, card.abilityDescriptionText) = (name.Need<Label>(), text.Need<Label>());
        (card.frontFace, card.backFace, card.flipRoot, card.glowImage) = (front, back, turning.Rect(), glow.Need<Image>());
        card.impactVfx = new AbilityCardImpactVFX { contactRoot = light, perimeterBurst = burst };
        var moving = Kit.Box("moving", CardWidth, CardHeight).At(Spot.Middle).Holding(glow, light, turning);
        (card.motionRoot, card.canvasGroup) = (moving.Rect(), new Group());
        return Kit.Box("card", CardWidth, CardHeight).Holding(moving).With(
            card.canvasGroup, new Button(), card.impactVfx, card, new CharmPaper { icon = card.artworkImage, frame = frame, kind = "card" });
    }
}
