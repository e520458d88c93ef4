using System.Globalization;

namespace Duskfable.Game;

/// <summary>The gear page: the satchel at the right, what is worn at the left, and the forge in its place.</summary>
[Order(StartOrder.MenuScreens)]
public partial class InventoryUI : Component
{
    private const int Columns = 8;
    private const int VisibleRows = 4;
    private const int All = -1;

    public static InventoryUI Instance { get => field.Alive()!; private set; }

    // ---- the satchel ----

    public InventoryScroll grid;
    public Label countText;
    public Label emptyText;
    /// <summary>Frames by <see cref="ITEM_RARITY"/>, and that of an empty place.</summary>
    public Sprite[] iconRaritySprArr = [];
    public Sprite emptyRarityItem;
    /// <summary>Pictures of the tickets, by <see cref="ITEM_TYPE"/>.</summary>
    public Sprite?[] itemIconSlots = [];

    /// <summary>What the grid shows, in its order.</summary>
    private readonly List<Item> _shown = [];
    private int _filter = All;
    private Item? _chosen;
    /// <summary>The ticket for which a piece is being chosen, whatever is put into the satchel meanwhile.</summary>
    private Item? _ticket;

    /// <summary>The place of the chosen item in the list. An item stays chosen when the list is sorted anew.</summary>
    public int currentItemSelect
    {
        get => _chosen is null ? 0 : Math.Max(0, itemList.IndexOf(_chosen));
        set => _chosen = itemList[value];
    }

    public List<Item> itemList => Store.itemList;
    public int RowCount => Math.Max(VisibleRows, (_shown.Count + Columns - 1) / Columns);

    private static InventoryManager Store => InventoryManager.Instance;
    private static CharacterStats Hero => CharacterStats.Instance;

    protected override void Created() => Instance = this;

    protected override void Started()
    {
        Store.SortFastAfterAddItem();
        Store.InitItemListInventoryUI();
        Store.SortItemRarity();
        RefreshStatsUI();
        InitLevelText();
        CheckUpgradeItemAvailableAll();
        ShowList();
    }

    /// <summary>Items were added: sorts, marks and saves the list.</summary>
    public void RefreshInventory()
    {
        Store.isInventoryChanged = true;
        Store.SortFastAfterAddItem();
        Store.UpdateItemList();
        InventorySort();
        // An open sheet has the button to wear what it shows.
        if (!DisplayEquipment.Instance.panel.IsOpen)
            _chosen = null;
        ShowList();
        CloudSaving.SaveInventory();
    }

    public void InventorySort()
    {
        if (isForgeMode)
            Store.SortUpgradeItemRarity();
        else
            Store.SortItemRarity();
    }

    /// <summary>A ticket was turned into a piece. The keyboard goes on to what can be done with that, and not to what lies in the ticket's place.</summary>
    public void RemoveItemSelectChest()
    {
        itemList.Remove(_ticket!);
        grid.GetUp<MenuKeys>()?.Focus(null);
    }

    /// <summary>The shelf with the artifacts.</summary>
    public void OpenArtifacts() => MenuUIManager.Instance.Open("Artifacts");

    public void CloseInventoryButton() => MenuUIManager.Instance.MainMenuButton(MenuUIManager.Home);

    /// <summary>Shows the pieces of one slot, or all.</summary>
    public void Filter(int slot)
    {
        _filter = slot - 1;
        ShowList();
        grid.ToTop();
    }

    /// <summary>A tap on a cell opens the sheet of its piece. A ticket is redeemed, and the forge takes what is tapped.</summary>
    public void ItemSlotFunction(ItemSlot cell)
    {
        var item = itemList[cell.itemIndex];
        if (isForgeMode)
        {
            PickForForge(cell, item);
            return;
        }
        Play(VFX_Music_UI.ButtonClick);
        _chosen = item;
        if (item.IsTicket)
            OpenChooser(item);
        else
            Look();
        ShowChosen();
        grid.UpdateVisible();
    }

    /// <summary>Fills a cell of the grid.</summary>
    public void SetSlotScroll(ItemSlot cell, int index)
    {
        var button = cell.Need<Button>();
        button.Usable = index < _shown.Count;
        if (index == 0)
            grid.GetUp<MenuKeys>()?.firstButton = BeginsInGrid ? button : null;
        if (index >= _shown.Count)
        {
            cell.SetEmpty();
            return;
        }
        var item = _shown[index];
        cell.itemIndex = itemList.IndexOf(item);
        cell.itemIcon.Entity.Active = true;
        cell.itemIcon.Sprite = item.IsTicket ? itemIconSlots[(int)item.type] : Store.StyleOf(item).itemInfo.icon;
        cell.itemRarity.Sprite = iconRaritySprArr[(int)RarityOf(item)];
        cell.isLockedForged = isForgeMode && !CanBePicked(item);
        cell.lockedTick.Alpha = cell.isLockedForged && !item.isUpgraded ? 0.3f : 1;
        cell.pickedTick.Active = isForgeMode ? item.isUpgraded : item == _chosen;
        cell.equipedTick.Active = item.isEquiped;
        cell.canWearIcon.Active = !isForgeMode && item.isWearable;
        cell.canForgeIcon.Active = isForgeMode && forgedSampleItem is null && item.isForged;
        cell.notiTick.Active = item.IsTicket || !isForgeMode && item.isMustWear;
    }

    /// <summary>
    /// In the forge the keyboard begins with what can be forged, and with nothing to put on with a ticket, and not with the way out. Both lie
    /// in front.
    /// </summary>
    private bool BeginsInGrid => _shown is [var front, ..] && (isForgeMode ? front.isForged : front.IsTicket && _chosen is null or { IsTicket: true });

    /// <summary>A ticket has the frame of what it offers.</summary>
    private static ITEM_RARITY RarityOf(Item item) =>
        item.IsTicket ? ITEM_RARITY.Rare + ((int)item.type - (int)ITEM_TYPE.Select_Weapon_Rare) / CharacterStats.Slots : item.rare;

    private void OpenChooser(Item ticket)
    {
        _ticket = ticket;
        var (rank, slot) = Math.DivRem(ticket.type - ITEM_TYPE.Select_Weapon_Rare, CharacterStats.Slots);
        var chooser = ItemSelectionManager.Instance;
        switch (rank)
        {
            case 0: chooser.SetRareFrameItem(slot, false); break;
            case 1: chooser.SetEpicFrameItem(slot, false); break;
            default: chooser.SetLegendFrameItem(slot, false); break;
        }
        chooser.OpenSelectItem();
    }

    /// <summary>
    /// Worn pieces are shown at the left, so the satchel leaves them out; the forge takes them, too. By itself only a better piece is
    /// chosen: whoever presses twice must not take off again what he has just put on.
    /// </summary>
    private void ShowList()
    {
        _shown.Clear();
        foreach (var item in itemList)
            if ((isForgeMode || !item.isEquiped) && (_filter == All || (int)item.type % CharacterStats.Slots == _filter))
                _shown.Add(item);
        if (_chosen is null || !_shown.Contains(_chosen))
            _chosen = _shown.Find(item => item.isMustWear || item.isWearable);
        countText.Text = _shown.Count.ToString(CultureInfo.InvariantCulture);
        emptyText.Entity.Active = _shown.Count == 0;
        emptyText.Text = _filter == All ? "Your satchel's empty. The road isn't."
            : Hero.playerItems[_filter] is null ? "You haven't found one of these yet." : "The only one you have, you're wearing.";
        grid.UpdateData();
        ShowChosen();
    }

    private static void Play(VFX_Music_UI sound) => AudioManager.Instance?.PlayVFXMusicUI(sound);
}
