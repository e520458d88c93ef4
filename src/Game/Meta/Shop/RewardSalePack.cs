namespace Duskfable.Game;

/// <summary>One thing in a pack.</summary>
public struct RewardSalePack(ItemUniversalID kind, int amount)
{
    /// <summary>An <see cref="ItemUniversalID"/>.</summary>
    public int itemID = (int)kind;
    public int amount = amount;
    /// <summary>Of a piece of equipment; the rarity is an <see cref="ITEM_RARITY"/>.</summary>
    public int itemStyle, rare;
}
