namespace Duskfable.Game;

/// <summary>How rare an item is.</summary>
public enum ITEM_RARITY { Common, Uncommon, Rare, Epic, Legendary, Unique }
