namespace Duskfable.Content;

/// <summary>Cards in a row that lift, turn over and land with a burst of light; one may be chosen.</summary>
internal static class CardRow
{
    private const float Step = 420;

    /// <summary>The row itself; its driver goes on the screen, and turns the cards over as soon as that is shown.</summary>
    public static Entity Build(out AbilityCardShowcase show, params ReadOnlySpan<(string Name, Sprite? Picture, string Text)> contents)
    {
        var sounds = new AbilityCardSfx
        {
            flipClip = AudioClip.Get("card-flip"), landClip = AudioClip.Get("card-deal"), selectClip = AudioClip.Get("card-pick"),
        };
        var cards = new AbilityCardMotion[contents.Length];
        var row = Kit.Box("row", contents.Length * Step, TableCard.Height).With(sounds);
        for (var i = 0; i < cards.Length; i++)
        {
            cards[i] = new AbilityCardMotion { soundIndex = i, soundEffects = sounds };
            row.Holding(Card($"laid {i + 1}", cards[i], contents[i]).At(Spot.Left, (Step - TableCard.Width) / 2 + i * Step));
        }
        show = new AbilityCardShowcase { cards = cards };
        return row;
    }

    private static Entity Card(string name, AbilityCardMotion card, (string Name, Sprite? Picture, string Text) content)
    {
        var frame = new Image { Sprite = Kit.Sprite("screens/card-common") };
        card.frontFace = Front(card, content).With(frame);
        card.backFace = TableCard.Back();
        card.glowImage = new Image { Sprite = Kit.Sprite("effects/glow"), Colour = Palette.Gold };
        var turning = Kit.Box("turning").Filling().Holding(card.frontFace, card.backFace);
        var burst = new AbilityCardBurstGraphic { Colour = Palette.Gold };
        var dust = Kit.Box("dust", TableCard.Width * 1.2f, 110).At(Spot.Bottom, 0, -46).With(new AbilityCardDustGraphic { Colour = new Color(Palette.Mist, 150) });
        var light = Kit.Box("light").Filling().With(burst).Holding(dust);
        var moving = Kit.Box("moving", TableCard.Width, TableCard.Height).At(Spot.Middle).Holding(
            Kit.Box("glow", TableCard.Width * 2, TableCard.Height * 1.7f).At(Spot.Middle).With(card.glowImage), light, turning);

        card.flipRoot = turning.Rect();
        card.motionRoot = moving.Rect();
        card.canvasGroup = new Group();
        card.impactVfx = new AbilityCardImpactVFX { contactRoot = light, perimeterBurst = burst };
        var paper = new AbilityPaper { icon = card.artworkImage, frame = frame, kind = "card" };
        return Kit.Box(name, TableCard.Width, TableCard.Height).Holding(moving)
            .With(card.canvasGroup, new Button(), card.impactVfx, card, paper);
    }

    private static Entity Front(AbilityCardMotion card, (string Name, Sprite? Picture, string Text) content)
    {
        var window = AbilityPaper.Window(280, out card.artworkImage);
        var name = Kit.Heading(content.Name, Palette.Ink).Sized(316, 60).Aligned(TextAlign.Centre);
        var text = Kit.Words(content.Text, Palette.Dusk).Sized(312, 112).Aligned(TextAlign.Centre);
        card.artworkImage.Sprite = content.Picture;
        card.abilityNameText = name.Need<Label>();
        card.abilityDescriptionText = text.Need<Label>();
        card.abilityNameText.Wrap = false;
        card.abilityNameText.Shrinks = true;
        return Kit.Box("front").Filling().Holding(window.At(Spot.Top, 0, 56), name.At(Spot.Top, 0, 356), text.At(Spot.Top, 0, 424));
    }
}
