namespace Duskfable.Game;

/// <summary>A piece or ticket that was received.</summary>
/// <param name="id">Its <see cref="ItemUniversalID"/>.</param>
/// <param name="amount">Of a piece its style.</param>
/// <param name="itemRare">The <see cref="ITEM_RARITY"/> of a piece.</param>
public readonly record struct ItemReceive(int id, int amount, int itemRare);
