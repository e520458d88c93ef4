using System.Globalization;

namespace Duskfable.Game;

/// <summary>How each kind of reward looks: its picture, its frame, its amount. Lists of rewards elsewhere look the same.</summary>
public partial class ReceiveItemManager
{
    /// <summary>By <see cref="ItemUniversalID"/>, up to the random pieces.</summary>
    public Sprite?[] itemSprite = [];
    /// <summary>Frames by <see cref="ITEM_RARITY"/>.</summary>
    public Sprite[] itemColorRarity = [];
    /// <summary>By slot: upgrade materials, and the tickets of each rarity.</summary>
    public Sprite[] materialSprite = [], selectItemSpriteLegendary = [], selectItemSpriteEpic = [], selectItemSpriteRare = [];
    public Sprite noAdsReceiveIcon, frameRarityEmpty, frameStamina;
    /// <summary>Random fragments, by <see cref="ArtifactRarity"/>.</summary>
    public Sprite[] artifactRaritySprite = [];

    /// <summary>Fills a cell with a reward of this kind, as lists of what can be earned show it.</summary>
    public void Fill(ReceiveItemSlot cell, ItemUniversalID kind, int amount)
    {
        var (frame, icon) = LookOf(kind);
        cell.itemRarity.Sprite = frame;
        cell.SetOtherIcon(icon);
        cell.SetItemUniversalID(kind);
        cell.SetActiveText(!IsTicket(kind));
        cell.amountText.Text = kind switch
        {
            ItemUniversalID.ADS => $"{amount}d",
            ItemUniversalID.GOLD => NumberShortener.FormatNumberSmall(amount),
            _ => amount.ToString(CultureInfo.InvariantCulture),
        };
    }

    /// <summary>The same, with the amount as a plain number.</summary>
    public void FillInFull(ReceiveItemSlot cell, ItemUniversalID kind, int amount)
    {
        Fill(cell, kind, amount);
        cell.amountText.Text = amount.ToString(CultureInfo.InvariantCulture);
    }

    public void FillPiece(ReceiveItemSlot cell, int slot, int rarity, int style)
    {
        cell.itemRarity.Sprite = itemColorRarity[rarity];
        cell.SetItemIcon(InventoryManager.Instance.GetItemIcon(slot, style));
        cell.SetItemInformation(slot, rarity, style);
        cell.SetActiveText(false);
    }

    /// <summary>The picture of a kind; of equipment that of its slot's first style.</summary>
    public Sprite? IconOf(ItemUniversalID kind) => kind is >= ItemUniversalID.WEAPON and <= ItemUniversalID.HEADGEAR
        ? InventoryManager.Instance.GetItemIcon(kind - ItemUniversalID.WEAPON, 0)
        : LookOf(kind).Icon;

    private (Sprite Frame, Sprite? Icon) LookOf(ItemUniversalID kind)
    {
        if (IsTicket(kind))
        {
            var (rank, slot) = Math.DivRem(kind - ItemUniversalID.Select_Weapon_Legendary, CharacterStats.Slots);
            Sprite[][] tickets = [selectItemSpriteLegendary, selectItemSpriteEpic, selectItemSpriteRare];
            return (itemColorRarity[(int)ITEM_RARITY.Legendary - rank], tickets[rank][slot]);
        }
        return kind switch
        {
            ItemUniversalID.ADS => (itemColorRarity[4], noAdsReceiveIcon),
            ItemUniversalID.ENERGY => (frameStamina, itemSprite[(int)kind]),
            ItemUniversalID.GEM or ItemUniversalID.KEY_RARE => (itemColorRarity[3], itemSprite[(int)kind]),
            ItemUniversalID.KEY => (itemColorRarity[2], itemSprite[(int)kind]),
            >= ItemUniversalID.ITEM_COMMON and <= ItemUniversalID.ITEM_UNIQUE =>
                (itemColorRarity[kind - ItemUniversalID.ITEM_COMMON], itemSprite[(int)kind]),
            >= ItemUniversalID.MATERIAL_Weapon and <= ItemUniversalID.MATERIAL_Headgear =>
                (frameRarityEmpty, materialSprite[kind - ItemUniversalID.MATERIAL_Weapon]),
            >= ItemUniversalID.ARTIFACT_FRAGMENT_EPIC and <= ItemUniversalID.ARTIFACT_FRAGMENT_UNIQUE =>
                (itemColorRarity[3 + (kind - ItemUniversalID.ARTIFACT_FRAGMENT_EPIC)], artifactRaritySprite[kind - ItemUniversalID.ARTIFACT_FRAGMENT_EPIC]),
            _ => (frameRarityEmpty, (int)kind < itemSprite.Length ? itemSprite[(int)kind] : null),
        };
    }

    private static bool IsTicket(ItemUniversalID kind) => kind is >= ItemUniversalID.Select_Weapon_Legendary and <= ItemUniversalID.Select_Headgear_Rare;

    // ---- the pop-up's cells, in their order ----

    private void ShowAll(ReceivePopup sheet)
    {
        ShowAmount(sheet, ItemUniversalID.ADS, totalAdsReceive, "Ad-free days");
        foreach (var entry in artifactFragmentQueue)
            ShowArtifact(sheet, entry);
        ShowAmount(sheet, ItemUniversalID.GOLD, totalGoldReceive, "Gold");
        ShowAmount(sheet, ItemUniversalID.GEM, totalGemReceive, "Gems");
        ShowAmount(sheet, ItemUniversalID.ENERGY, totalEnergyReceive, "Stamina");
        ShowAmount(sheet, ItemUniversalID.KEY, totalKeyReceive, "Key");
        ShowAmount(sheet, ItemUniversalID.KEY_RARE, totalKeyRareReceive, "Rare key");
        foreach (var item in queueItemPopUp)
            ShowItem(sheet, item);
        for (var slot = 0; slot < SlotMaterials; slot++)
            ShowAmount(sheet, ItemUniversalID.MATERIAL_Weapon + slot, randomMaterial[slot], materialSprite[slot].Name.Split('/')[^1]);
    }

    private void ShowAmount(ReceivePopup sheet, ItemUniversalID kind, int amount, string name)
    {
        if (amount <= 0)
            return;
        var cell = sheet.Next(char.ToUpperInvariant(name[0]) + name[1..]);
        Fill(cell, kind, amount);
        if (kind >= ItemUniversalID.MATERIAL_Weapon && kind <= ItemUniversalID.MATERIAL_Headgear)
            cell.SetItemUniversalID(ItemUniversalID.MATERIAL);
    }

    private void ShowArtifact(ReceivePopup sheet, ArtifactFragmentReceive entry)
    {
        var info = entry.artifactData.artifactInfo!;
        var cell = sheet.Next(info.name);
        cell.itemRarity.Sprite = itemColorRarity[(int)ITEM_RARITY.Epic + (int)info.rarity];
        cell.SetOtherIcon(entry.isFullArtifact ? info.artifactSprite : info.fragmentSprite ?? info.artifactSprite);
        cell.SetItemUniversalID(ItemUniversalID.ARTIFACT_FRAGMENT);
        cell.SetActiveText(!entry.isFullArtifact);
        cell.amountText.Text = $"{entry.amount}";
    }

    private void ShowItem(ReceivePopup sheet, ItemReceive item)
    {
        if (IsTicket((ItemUniversalID)item.id))
        {
            isSelectItem = true;
            Fill(sheet.Next("Choose one"), (ItemUniversalID)item.id, item.amount);
            return;
        }
        var slot = item.id - (int)ItemUniversalID.WEAPON;
        FillPiece(sheet.Next(InventoryManager.Instance.GetItemData(slot)[item.amount].itemInfo.name), slot, item.itemRare, item.amount);
    }
}
