namespace Duskfable.Content;

/// <summary>The cards of every stage, and how rare each one looks.</summary>
public static class CardDeck
{
    private const int OrdinaryWeight = 10;

    private static readonly Dictionary<Sprite, Ability> ByIcon = [];

    /// <summary>What a stage deals.</summary>
    public static AbilityObjects Cards => Assets.Get<AbilityObjects>("cards")!;
    /// <summary>What an element's owner may find later, by <see cref="AbilityUpgrade"/>.</summary>
    public static AbilityObjects Upgrades => Assets.Get<AbilityObjects>("upgrade-cards")!;
    /// <summary>All cards in the order of their kinds.</summary>
    public static IEnumerable<Ability> All => Cards.abilityList.Concat(Upgrades.abilityList);

    public static void Register()
    {
        foreach (var deck in new[] { "cards", "upgrade-cards" })
            Assets.Register(deck, () => Read(deck));
    }

    public static Ability Of(AbilitySupport kind) =>
        All.FirstOrDefault(card => card.abilityName == kind) ?? throw new InvalidOperationException($"data/cards.json has no card \"{kind}\".");

    /// <summary>The card whose icon this is.</summary>
    public static Ability? Find(Sprite? icon) => icon is null ? null : ByIcon.GetValueOrDefault(icon);

    /// <summary>The paper of a card: the more seldom it comes, the richer.</summary>
    public static ITEM_RARITY PaperOf(Ability? card) =>
        card is null ? ITEM_RARITY.Common :
        Upgrades.abilityList.Contains(card) ? ITEM_RARITY.Epic :
        card.rareAbilities ? ITEM_RARITY.Legendary :
        card.weight < OrdinaryWeight ? ITEM_RARITY.Rare : ITEM_RARITY.Common;

    private static AbilityObjects Read(string deck)
    {
        var cards = DataFiles.Read<AbilityObjects>(deck);
        foreach (var card in cards.abilityList)
            ByIcon[card.abilityIcon] = card;
        return cards;
    }
}
