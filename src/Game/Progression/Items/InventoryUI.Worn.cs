/*
 * Keeps the worn side of the gear page in step with the hero: pictures, levels, upgrade marks and
 * the two sums. Putting on and taking off run alike: the sums are read first, then the hero and
 * the slot's place change, and ListChanged closes the sheet, rolls the changed sum, sorts and
 * refills the satchel and saves. Arrays here are indexed by slot, which is the number of a piece's
 * type. Opening a sheet from a worn place leaves the slot and a flag behind, by which UnequipItem
 * later finds what to take off.
 */
using System.Globalization;

namespace Duskfable.Game;

/// <summary>What the hero wears: eight places with their levels, and what they add up to.</summary>
public partial class InventoryUI
{
    private const float CountSeconds = 0.3f;

    // By slot: the frame, the picture, what an empty place shows, the shine of the rarest, the level, the mark for an upgrade.
    public Image[] iconEquipmentRarity = [], iconEquipmentChild = [], notiUpgadeItem = [];
    public Entity[] iconEquipmentDefaultEmpty = [], shineIconEquip = [];
    public Label[] levelEquipmentText = [];
    public Label attackStatsUInfo, hpStatsInfo;
    public Cheer cheer;

    /// <summary>The slot whose sheet was opened last.</summary>
    public int currentEquipmentChoose;
    /// <summary>The open sheet is that of a worn piece.</summary>
    public bool isOpenDisplayFromEquipement;

    public void RefreshStatsUI()
    {
        attackStatsUInfo.Text = Hero.GetPlayerDMGFullStats().ToString(CultureInfo.InvariantCulture);
        hpStatsInfo.Text = Hero.GetHPFullStats().ToString(CultureInfo.InvariantCulture);
    }

    public void InitLevelText()
    {
        for (var slot = 0; slot < levelEquipmentText.Length; slot++)
            ShowLevel(slot);
    }

    /// <summary>
    /// The index is a place in itemList and not a slot; the slot comes from the type of the item
    /// found there.
    /// </summary>
    public void InitEquipItem(int index) => RefreshEquipmentSlot(itemList[index]);

    /// <summary>The place of a worn piece shows it.</summary>
    public void RefreshEquipmentSlot(Item item)
    {
        var slot = (int)item.type;
        iconEquipmentChild[slot].Sprite = Store.StyleOf(item).itemInfo.icon;
        iconEquipmentRarity[slot].Sprite = iconRaritySprArr[(int)item.rare];
        ShowWorn(slot, true);
    }

    // ---- upgrades that the player could pay now ----

    public void CheckUpgradeItemAvailableAll()
    {
        var any = false;
        // The compound assignment does not stop at the first hit, so each worn slot gets its own
        // mark redrawn. Empty slots are skipped, as ShowWorn clears their mark.
        for (var slot = 0; slot < CharacterStats.Slots; slot++)
            any |= Hero.playerItems[slot] is not null && CheckUpgradeItemAvailable(slot);
        MenuNotifyManager.Show(NotifyPlace.InventoryUpgrade, any);
    }

    public bool CheckUpgradeItemAvailable(int slot)
    {
        var available = Store.isAvailableUpgrade(Store.itemLevel[slot], slot);
        notiUpgadeItem[slot].Colour = new Color(Color.White, available ? 1f : 0);
        // One slot may only light the menu's mark. Its own "no" says nothing about the other
        // slots, so putting the mark out is left to the check of them all.
        if (available)
            MenuNotifyManager.Show(NotifyPlace.InventoryUpgrade, true);
        return available;
    }

    public void SetOffItemAvailable(int slot) => notiUpgadeItem[slot].Colour = new Color(Color.White, 0f);

    // ---- putting on and taking off ----

    public void EquipmentSlotButton(int slot)
    {
        if (Hero.playerItems[slot] is not { } piece)
        {
            Play(VFX_Music_UI.ClickFail);
            return;
        }
        Play(VFX_Music_UI.ButtonClick);
        currentEquipmentChoose = slot;
        isOpenDisplayFromEquipement = true;
        DisplayEquipment.Instance.FillDisplayPopUp(piece, true);
        DisplayEquipment.Instance.OpenEquipmentSlot();
    }

    public void EquipItem()
    {
        var piece = itemList[currentItemSelect];
        if (piece.IsTicket || piece.isEquiped)
            return;
        // Must be read before the hero changes, or the roll would start at its own end.
        var before = Sums();
        Hero.EquipSwitchItem(piece);
        RefreshEquipmentSlot(piece);
        var place = iconEquipmentChild[(int)piece.type].Rect;
        // Sent before ListChanged, which chooses anew and may refill or hide the strip where the
        // flight starts.
        Flights.Instance?.Send(Store.StyleOf(piece).itemInfo.icon, chosenIcon.Rect, place, 80, arrived: () => cheer.For((RectTransform)place.Parent!));
        ListChanged(piece, before);
        // The level belongs to the slot and not to the piece, so a newly filled place needs its
        // mark worked out again.
        CheckUpgradeItemAvailable((int)piece.type);
        Play(VFX_Music_UI.EquipItem);
    }

    public void UnequipItem()
    {
        if (DisplayEquipment.Instance.upgradeCouroutine)
            return;
        // From the satchel, the selected item only names the slot; what comes off is whatever is
        // worn there.
        var slot = isOpenDisplayFromEquipement ? currentEquipmentChoose : (int)itemList[currentItemSelect].type;
        if (Hero.playerItems[slot] is not { } piece)
            return;
        var before = Sums();
        Hero.RemoveSwitchItem(slot);
        ShowWorn(slot, false);
        ListChanged(piece, before);
        Play(VFX_Music_UI.UnEquipItem);
    }

    /// <summary>Lets attack or health roll to its new value, and tells the change.</summary>
    public void CountIntergerAction(int start, int end, bool isAttack) =>
        Run(CountIntegers(start, end, CountSeconds, isAttack ? attackStatsUInfo : hpStatsInfo));

    public IEnumerator<Wait> CountIntegers(int start, int end, float duration, Label text)
    {
        // Equal ends skip the loop. From 100 to 200, halfway through the duration, the label reads
        // 150; a falling sum works the same way.
        for (var elapsed = Time.Delta; start != end && elapsed < duration; elapsed += Time.Delta)
        {
            var value = start + (int)Math.Round((double)elapsed / duration * (end - start), MidpointRounding.ToEven);
            text.Text = value.ToString(CultureInfo.InvariantCulture);
            yield return Wait.Frame;
        }
        // The loop stops short of the end value, so the true sums are written here.
        RefreshStatsUI();
    }

    /// <summary>Attack and health, as the page shows them.</summary>
    public static (int Attack, int Health) Sums() => (Hero.GetPlayerDMGFullStats(), Hero.GetHPFullStats());

    /// <summary>Counts from what the sums were to what they are, for the one that the piece changes.</summary>
    public void TellChange(Item piece, (int Attack, int Health) before)
    {
        var now = Sums();
        if (piece.GivesAttack)
        {
            CountIntergerAction(before.Attack, now.Attack, true);
            NotifyMaterialManager.Instance?.SpawnNotiStatsEquipmentAttack(before.Attack, now.Attack);
        }
        else
        {
            CountIntergerAction(before.Health, now.Health, false);
            NotifyMaterialManager.Instance?.SpawnNotiStatsEquipmentDefense(before.Health, now.Health);
        }
    }

    private void ListChanged(Item piece, (int Attack, int Health) before)
    {
        DisplayEquipment.Instance.CloseDisplayEquipment();
        TellChange(piece, before);
        Store.UpdateListAfterChange();
        InventorySort();
        // With the choice dropped, ShowList picks the first piece marked as wearable, or none.
        _chosen = null;
        ShowList();
        CloudSaving.SaveInventory();
    }

    private void ShowWorn(int slot, bool worn)
    {
        iconEquipmentChild[slot].Entity.Active = worn;
        iconEquipmentDefaultEmpty[slot].Active = !worn;
        levelEquipmentText[slot].Entity.Parent!.Active = worn;
        if (worn)
            return;
        // Only emptying resets the frame; when a piece is put on, RefreshEquipmentSlot has set it
        // already.
        iconEquipmentRarity[slot].Sprite = emptyRarityItem;
        shineIconEquip[slot].Active = false;
        SetOffItemAvailable(slot);
    }

    /// <summary>
    /// Levels are stored from zero, so a stored 0 reads "Lv.1".
    /// </summary>
    private void ShowLevel(int slot) => levelEquipmentText[slot].Text = $"Lv.{Store.itemLevel[slot] + 1}";
}
