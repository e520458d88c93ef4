namespace Duskfable.Game;

/// <summary>The orders in which the list is shown and worked through. Equal items keep their places.</summary>
public partial class InventoryManager
{
    /// <summary>The satchel: tickets first, then what should be worn, the rarest first; what is worn comes last.</summary>
    public void SortItemRarity() => Sort(item => item.IsTicket
        ? (0, 0, 0, 0, (int)ITEM_TYPE.Select_Headgear_Legendary - (int)item.type, 0, 0)
        : (1, Rank(item.isEquiped), Rank(!item.isMustWear), Rank(!item.isWearable), -(int)item.rare, (int)item.type, item.itemStyle));

    /// <summary>The forge page: what can be forged first.</summary>
    public void SortUpgradeItemRarity() => Sort(item =>
        (Rank(item.rare == ITEM_RARITY.Unique), Rank(!item.isForged), -(int)item.rare, -(int)item.type, -item.itemStyle, 0, 0));

    /// <summary>What is the same lies side by side, for the marks.</summary>
    public void SortFastAfterAddItem() => Sort(item => (-(int)item.rare, -(int)item.type, -item.itemStyle, 0, 0, 0, 0));

    /// <summary>What can be forged comes last, the rarest at the end.</summary>
    public void SortForgeAll() => Sort(item => (Rank(item.isForged), (int)item.rare, (int)item.type, item.itemStyle, 0, 0, 0));

    /// <summary>Behind the first pick of the forge page: first those that are the same, then what is picked.</summary>
    public void SortItemForgedUp(Item sample) =>
        Sort(item => (item.isUpgraded ? 1 : item.IsSameAs(sample) ? 0 : 2, 0, 0, 0, 0, 0, 0));

    private void Sort(Func<Item, (int, int, int, int, int, int, int)> key) => itemList = [.. itemList.OrderBy(key)];

    private static int Rank(bool later) => later ? 1 : 0;
}
