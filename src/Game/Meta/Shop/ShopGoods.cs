namespace Duskfable.Game;

/// <summary>What the shop has, as designers list it.</summary>
public class ShopGoods
{
    public ChapterItemInfo[] chapterPackageBuyInfo = [];
    public PackInfo[] daily = [];
    /// <summary>By <see cref="EquipmentPackKind"/>; "{0}" is the slot of the day.</summary>
    public Ware[] equipment = [];
    /// <summary>Offers that are made once.</summary>
    public PackInfo first = new(), second = new();
    public Ware[] gems = [], gold = [];
    public Ware noAds = new();
}
