namespace Duskfable.Game;

/// <summary>What is missing for something that the player wants.</summary>
public enum NotifyMissingType { Gold, Gem, Stamina, Material, Dungeon, LoadAds, MaxChapterShop, ComingSoon }
