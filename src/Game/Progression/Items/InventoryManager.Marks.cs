namespace Duskfable.Game;

/// <summary>Marks what can be worn and forged, and lights the dot of the screen for it.</summary>
public partial class InventoryManager
{
    private const int ForgedTogether = 3;

    /// <summary>The list has changed since it was last marked.</summary>
    public bool isInventoryChanged;

    public void InitItemList()
    {
        if (itemList.Count <= 1)
            return;
        SortItemRarity();
        isInventoryChanged = true;
    }

    /// <summary>The first marks, when the screen starts. It also shows what is worn.</summary>
    public void InitItemListInventoryUI()
    {
        isInventoryChanged = false;
        var screen = InventoryUI.Instance;
        for (var i = 0; i < itemList.Count; i++)
        {
            var item = itemList[i];
            item.isForged = false;
            if (item.isEquiped)
                screen.InitEquipItem(i);
            MarkWearable(item);
            if (!item.IsTicket && CharacterStats.Instance.playerItems[(int)item.type] is { rare: > ITEM_RARITY.Epic })
                screen.shineIconEquip[(int)item.type].Active = true;
        }
        MarkForgeable();
        if (itemList.Exists(item => !item.IsTicket && CallsForPlayer(item)))
            MenuNotifyManager.Show(NotifyPlace.Inventory, true);
    }

    /// <summary>New marks after the list has changed. They light the dot and never switch it off.</summary>
    public void UpdateItemList()
    {
        if (!isInventoryChanged)
            return;
        isInventoryChanged = false;
        foreach (var item in itemList)
        {
            item.isForged = false;
            MarkWearable(item);
        }
        MarkForgeable();
        if (itemList.Exists(CallsForPlayer))
            MenuNotifyManager.Show(NotifyPlace.Inventory, true);
    }

    /// <summary>Refreshes the list after a piece was put on or taken off. What can be forged stays as it is.</summary>
    public void UpdateListAfterChange()
    {
        foreach (var item in itemList)
            MarkWearable(item);
        MenuNotifyManager.Show(NotifyPlace.Inventory, itemList.Exists(item => item.IsTicket || item.isWearable || item.isMustWear));
    }

    private static bool CallsForPlayer(Item item) => item.IsTicket || item.isWearable || item.isMustWear || item.isForged;

    private static void MarkWearable(Item item)
    {
        item.isWearable = item.isMustWear = false;
        if (item.IsTicket)
            return;
        var worn = CharacterStats.Instance.playerItems[(int)item.type];
        item.isMustWear = worn is null;
        item.isWearable = worn is not null && worn.rare < item.rare;
    }

    /// <summary>Marks every run of three or more pieces that are the same; they must lie side by side.</summary>
    private void MarkForgeable()
    {
        var run = new List<Item>();
        var found = false;
        foreach (var item in itemList)
        {
            if (item.IsTicket || item.rare == ITEM_RARITY.Unique)
                continue;
            if (run.Count > 0 && !run[0].IsSameAs(item))
                Close();
            run.Add(item);
        }
        Close();
        InventoryUI.Instance?.ShowForgeable(found);

        void Close()
        {
            if (run.Count >= ForgedTogether)
            {
                found = true;
                foreach (var item in run)
                    item.isForged = true;
            }
            run.Clear();
        }
    }
}
