namespace Duskfable.Content;

/// <summary>Cards with a motion of their own: they lift, turn over, land with a burst of light, and one may be chosen.</summary>
public static class ShowcaseScene
{
    public const string Name = "showcase";

    private const int Count = 4;

    public static void Build()
    {
        var contents = CardDeck.Cards.abilityList.Take(Count).Select(card => (card.Name, (Sprite?)card.abilityIcon, card.Description));
        var row = CardRow.Build(out var show, [.. contents]);
        var reroll = Kit.Button("Reroll", "", Accent.Quiet, 620);
        show.rerollAllButton = reroll.Need<Button>();
        show.rerollButtonText = reroll.GetDown<Label>();
        Scene.Add(Kit.Screen("Showcase", ScreenLayer.Wall, CardsScene.Wall(), row.At(Spot.Middle, 0, 50), reroll.At(Spot.Bottom, 0, 60))
            .With(show, new ShowcaseDealer { cards = show.cards, reroll = show.rerollAllButton }));
    }
}
