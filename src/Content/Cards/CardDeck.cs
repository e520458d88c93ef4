namespace Duskfable.Content.Cards;

/// <summary>The cards of every stage, and how rare each one looks.</summary>
public static class CardDeck
{
    private const int OrdinaryWeight = 10;

    private static readonly Dictionary<Sprite, ITEM_RARITY> Papers = [];

    /// <summary>What a stage deals.</summary>
    public static AbilityObjects Cards => Assets.Get<AbilityObjects>("cards")!;
    /// <summary>What an element's owner may find later, by <see cref="AbilityUpgrade"/>.</summary>
    public static AbilityObjects Upgrades => Assets.Get<AbilityObjects>("upgrade-cards")!;

    public static void Register()
    {
        foreach (var deck in new[] { "cards", "upgrade-cards" })
            Assets.Register(deck, () => Read(deck));
    }

    /// <summary>The paper of the card with this icon: the more seldom it comes, the richer.</summary>
    public static ITEM_RARITY PaperOf(Sprite? icon) => icon is not null && Papers.TryGetValue(icon, out var paper) ? paper : ITEM_RARITY.Common;

    private static AbilityObjects Read(string deck)
    {
        var cards = DataFiles.Read<AbilityObjects>(deck);
        foreach (var card in cards.abilityList)
            Papers[card.abilityIcon] = PaperOf(card);
        return cards;
    }

    private static ITEM_RARITY PaperOf(Ability card) =>
        card.abilityName >= AbilitySupport.Upgrade_Fire ? ITEM_RARITY.Epic :
        card.rareAbilities ? ITEM_RARITY.Legendary :
        card.weight < OrdinaryWeight ? ITEM_RARITY.Rare : ITEM_RARITY.Common;
}
