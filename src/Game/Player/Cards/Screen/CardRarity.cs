namespace Duskfable.Game;

/// <summary>How rare a card looks.</summary>
public enum CardRarity { Common, Rare, Epic, Legendary }
