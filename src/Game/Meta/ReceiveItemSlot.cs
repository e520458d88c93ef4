namespace Duskfable.Game;

/// <summary>A cell with a reward: its picture in the frame of its rarity, and how much of it. Pressed, it tells what it is.</summary>
public partial class ReceiveItemSlot : Component
{
    /// <summary>Missing where it only shows something.</summary>
    public Button? button;
    /// <summary>The picture of a piece of equipment, and that of everything else.</summary>
    public Image itemIcon, currencyMaterialIcon;
    public Label amountText;
    /// <summary>The frame.</summary>
    public Image itemRarity;

    /// <summary>It shows a piece of equipment, of which slot, rarity and style are kept.</summary>
    public bool isItemPreview;
    public int itemType, itemRare, itemStyle;
    public ItemUniversalID itemUniversalID;

    protected override void Created() => button = Get<Button>();
    protected override void Started() => button?.Clicked.Add(OpenItemPreview);

    public void SetItemIcon(Sprite? icon) => ShowIcon(itemIcon, currencyMaterialIcon, icon);
    public void SetOtherIcon(Sprite? icon) => ShowIcon(currencyMaterialIcon, itemIcon, icon);
    /// <summary>The number stands in a window of its own.</summary>
    public void SetActiveText(bool shown) => amountText.Entity.Parent!.Active = shown;
    /// <summary>A cell is used again for something else.</summary>
    public void SetItemUniversalID(ItemUniversalID kind) => (itemUniversalID, isItemPreview) = (kind, false);

    public void SetItemInformation(int slotType, int rarity, int style)
    {
        itemType = slotType;
        itemRare = rarity;
        itemStyle = style;
        isItemPreview = true;
    }

    public void OpenItemPreview()
    {
        AudioManager.Instance?.PlayVFXMusicUI(VFX_Music_UI.ButtonClick);
        if (isItemPreview)
            DisplayEquipment.Instance?.SetInfoItemPreview(itemType, itemRare, itemStyle);
        else if (itemUniversalID is >= ItemUniversalID.Select_Weapon_Legendary and <= ItemUniversalID.Select_Headgear_Rare)
            ShowChoice();
        else if (Explained(itemUniversalID) is { } board)
            ItemDescriberManager.Instance?.SetBoard(itemIcon.Transform, board);
    }

    private static void ShowIcon(Image shown, Image hidden, Sprite? icon)
    {
        shown.Sprite = icon;
        shown.Entity.Active = true;
        hidden.Entity.Active = false;
    }

    private void ShowChoice()
    {
        if (ItemSelectionManager.Instance is not { } chooser)
            return;
        var (rank, slot) = Math.DivRem(itemUniversalID - ItemUniversalID.Select_Weapon_Legendary, CharacterStats.Slots);
        switch (rank)
        {
            case 0: chooser.SetLegendFrameItem(slot, true); break;
            case 1: chooser.SetEpicFrameItem(slot, true); break;
            default: chooser.SetRareFrameItem(slot, true); break;
        }
    }

    private static BoardItemType? Explained(ItemUniversalID kind) => kind switch
    {
        ItemUniversalID.GEM => BoardItemType.Diamond,
        ItemUniversalID.GOLD => BoardItemType.Gold,
        ItemUniversalID.ENERGY => BoardItemType.Stamina,
        ItemUniversalID.MATERIAL => BoardItemType.Material,
        >= ItemUniversalID.MATERIAL_Weapon and <= ItemUniversalID.MATERIAL_Headgear => BoardItemType.Material_Weapon + (kind - ItemUniversalID.MATERIAL_Weapon),
        ItemUniversalID.KEY => BoardItemType.Key,
        ItemUniversalID.KEY_RARE => BoardItemType.Key_Rare,
        _ => null,
    };
}
