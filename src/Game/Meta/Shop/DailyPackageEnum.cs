namespace Duskfable.Game;

/// <summary>The five packs of the day.</summary>
public enum DailyPackageEnum { Package_One, Package_Two, Package_Three, Package_Four, Package_Five }
