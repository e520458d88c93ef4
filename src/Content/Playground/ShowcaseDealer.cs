namespace Duskfable.Content;

/// <summary>Hands new cards to the showcase before each roll.</summary>
internal sealed class ShowcaseDealer : Component
{
    public AbilityCardMotion[] cards = [];
    public Button reroll = null!;

    // At the press: the click begins the roll.
    protected override void Started() => reroll.Pressed.Add(Deal);

    private void Deal()
    {
        var pool = CardDeck.Cards.abilityList;
        var first = Rng.Int(0, pool.Count);
        for (var i = 0; i < cards.Length; i++)
        {
            var card = pool[(first + i) % pool.Count];
            cards[i].SetContentForRoll(card.Name, card.abilityIcon, card.Description);
        }
    }
}
