namespace Duskfable.Game;

/// <summary>The forge, which takes the hero's place: three pieces that are the same become one of the next rarity.</summary>
public partial class InventoryUI
{
    private const int Together = 3;

    public Entity wornPage, forgePage;
    /// <summary>The cross that leaves the page.</summary>
    public Entity closeButton;
    /// <summary>The mark on the way to the forge, and the buttons that forge everything and the three picks.</summary>
    public Entity forgeNotiIcon, forgeButtonAll, forgeButton;
    public ForgeHitFx forgeHit;

    // By position, the first pick in the middle: its frame and its picture.
    public Image[] colorSlotForged = [], iconSlotForged = [];
    public Entity resultFrame;
    public Image resultRose, resultIcon;
    public Sprite[] roses = [];
    public Label forgeName, forgeText;

    public bool isForgeMode, isForgeAllAvailable;
    /// <summary>What was picked, by position; null where nothing lies.</summary>
    public readonly Item?[] forgeListSelected = new Item?[Together];

    /// <summary>The first pick, which all others must equal.</summary>
    public Item? forgedSampleItem => forgeListSelected[0];
    public int totalForgeFilled => forgeListSelected.Count(item => item is not null);

    /// <summary>The marks have found something to forge, or nothing.</summary>
    public void ShowForgeable(bool available)
    {
        isForgeAllAvailable = available;
        forgeNotiIcon.Active = available;
        forgeButtonAll.Active = available;
    }

    public void ForgeButton()
    {
        Play(VFX_Music_UI.OpenFuse);
        SetForgeMode(true);
    }

    public void CloseForgePage() => SetForgeMode(false);

    /// <summary>Strikes the three picks together.</summary>
    public void ConfirmForge()
    {
        if (totalForgeFilled < Together || forgeHit.IsPlaying)
            return;
        // Until the blow has fallen, somebody may take them back.
        var picked = forgeListSelected.OfType<Item>().ToArray();
        forgeHit.Play(() => ForgePicked(picked));
    }

    public void ForgeAll()
    {
        if (isForgeAllAvailable && !forgeHit.IsPlaying)
            forgeHit.Play(ForgeEverything);
    }

    /// <summary>Takes a pick back. Without the first one the others mean nothing.</summary>
    public void ChooseItemUpgradeButton(int position)
    {
        if (forgeListSelected[position] is null)
            return;
        Play(VFX_Music_UI.ButtonClick);
        Unpick(position);
        ShowPicks();
    }

    /// <summary>What would come out of the forge.</summary>
    public void UpgradeSlotItemPreview()
    {
        if (forgedSampleItem is not { } sample)
            return;
        Play(VFX_Music_UI.ButtonClick);
        DisplayEquipment.Instance.FillDisplayPopUp(new Item(sample.type, sample.rare + 1, sample.itemStyle), false);
        DisplayEquipment.Instance.TurnOffElementUIForUpgradePreview();
    }

    private bool CanBePicked(Item item) => item.rare != ITEM_RARITY.Unique
        && (forgeListSelected.Contains(item) || totalForgeFilled < Together && forgedSampleItem?.IsSameAs(item) != false);

    private void PickForForge(ItemSlot cell, Item item)
    {
        if (!CanBePicked(item))
        {
            Play(VFX_Music_UI.ClickFail);
            return;
        }
        Play(VFX_Music_UI.ButtonClick);
        var position = Array.IndexOf(forgeListSelected, item);
        if (position >= 0)
            Unpick(position);
        else
            Pick(cell, item);
        ShowPicks();
        if (position < 0)
            LeadKeys(cell);
    }

    /// <summary>The keys go on to the next piece that fits, and with three to the blow.</summary>
    private void LeadKeys(ItemSlot picked)
    {
        var next = totalForgeFilled == Together ? forgeButton : grid.Entity.GetAllDown<ItemSlot>()
            .Where(cell => cell.itemIcon.Entity.Active && !cell.isLockedForged && !cell.pickedTick.Active).MinBy(cell => cell.itemIndex)?.Entity;
        if (next is not null)
            grid.GetUp<MenuKeys>()?.GoOn(picked.Need<Button>(), next.Need<Button>());
    }

    private void Pick(ItemSlot cell, Item item)
    {
        var position = Array.IndexOf(forgeListSelected, null);
        forgeListSelected[position] = item;
        item.isUpgraded = true;
        var icon = iconSlotForged[position];
        icon.Colour = Color.Transparent;
        Flights.Instance?.Send(cell.itemIcon.Sprite, cell.itemIcon.Rect, colorSlotForged[position].Rect, 74, arrived: () =>
        {
            // It may have been taken back meanwhile.
            if (forgeListSelected[position] == item)
                icon.Colour = Color.White;
        });
        if (position > 0)
            return;
        // What goes with it comes to the front.
        Store.SortItemForgedUp(item);
        grid.ToTop();
    }

    private void Unpick(int position)
    {
        for (var i = position; i < (position == 0 ? Together : position + 1); i++)
        {
            forgeListSelected[i]?.isUpgraded = false;
            forgeListSelected[i] = null;
        }
        if (position == 0)
            Store.SortUpgradeItemRarity();
    }

    private void SetForgeMode(bool open)
    {
        isForgeMode = open;
        wornPage.Active = !open;
        forgePage.Active = open;
        closeButton.Active = !open;
        // The same key leaves the forge first, and then the page, whose cross is gone meanwhile.
        if (GetDown<MenuKeys>(withInactive: true) is { } keys)
            keys.escape = open ? "Back" : closeButton.Name;
        if (open)
        {
            Store.isInventoryChanged = true;
            Store.SortFastAfterAddItem();
            Store.UpdateItemList();
        }
        ResetForge();
    }

    /// <summary>Nothing lies on the anvil, whatever was picked before the player last left the menu.</summary>
    private void ResetForge()
    {
        Array.Clear(forgeListSelected);
        foreach (var item in itemList)
            item.isUpgraded = false;
        InventorySort();
        ShowPicks();
        grid.ToTop();
    }

    private void ShowPicks()
    {
        for (var i = 0; i < Together; i++)
        {
            // Where something is still missing, its shadow tells what.
            var item = forgeListSelected[i] ?? forgedSampleItem;
            colorSlotForged[i].Sprite = item is null ? emptyRarityItem : iconRaritySprArr[(int)item.rare];
            iconSlotForged[i].Entity.Active = item is not null;
            iconSlotForged[i].Sprite = item is null ? null : Store.StyleOf(item).itemInfo.icon;
            colorSlotForged[i].Colour = new Color(Color.White, forgeListSelected[i] is null && item is not null ? 0.4f : 1);
            if (forgeListSelected[i] is null)
                iconSlotForged[i].Colour = new Color(Color.White, 0.4f);
        }
        resultFrame.Active = forgedSampleItem is not null;
        if (forgedSampleItem is { } sample)
        {
            var info = Store.StyleOf(sample).itemInfo;
            resultRose.Sprite = roses[(int)sample.rare + 1];
            resultIcon.Sprite = info.icon;
            forgeName.Text = info.name;
            forgeText.Text = $"{DisplayEquipment.NameOf(sample.rare)} becomes {DisplayEquipment.NameOf(sample.rare + 1).ToLowerInvariant()}.";
        }
        else
        {
            forgeName.Text = "";
            forgeText.Text = isForgeAllAvailable ? "Same kind, same colour." : "No three of a kind yet.";
        }
        forgeButton.Active = totalForgeFilled == Together;
        ShowList();
    }

    private void ForgePicked(Item[] picked)
    {
        BeforeForge();
        Store.Forge(picked[0], picked[1], picked[2]);
        AfterForge();
    }

    private void ForgeEverything()
    {
        BeforeForge();
        Store.SortForgeAll();
        Store.ForgeAllInventory();
        AfterForge();
    }

    private void BeforeForge()
    {
        forgeNotiIcon.Active = false;
        MenuNotifyManager.Show(NotifyPlace.Inventory, false);
    }

    private void AfterForge()
    {
        ReceiveItemManager.Instance.OpenItemReceivePopUp();
        RefreshInventory();
        RefreshStatsUI();
        ResetForge();
    }
}
