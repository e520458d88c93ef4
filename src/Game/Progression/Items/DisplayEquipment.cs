using System.Globalization;

namespace Duskfable.Game;

/// <summary>The sheet about one piece of equipment: what it does, and what its slot's next level costs.</summary>
public partial class DisplayEquipment : Component
{
    private static readonly string[] RarityNames = ["Common", "Great", "Rare", "Epic", "Legendary", "Mythic"];
    /// <summary>What a piece of each slot is called.</summary>
    public static readonly string[] PieceNames = ["weapon", "armour", "belt", "gloves", "necklace", "ring", "talisman", "headgear"];

    public static DisplayEquipment Instance { get => field.Alive()!; private set; }

    public PaperPanel panel;
    public ThingSheet sheet;
    public Image mainStatIcon;
    public Sprite attackIconSprite, defendIconSprite;
    public Label mainStatText, speedText, levelText;
    /// <summary>What the next level would make of it.</summary>
    public Label nextStatText;
    public Image levelBar;

    /// <summary>A row for each buff line, with the sign that tells whether it counts.</summary>
    public Label[] textBuff = [];
    public Image[] lockBuffIcons = [];
    public Sprite lockBuff, unlockBuff;

    public Entity equipButton, unequipButton, refundButton, upgradeButton, maxUpgradeButton, prices;
    public RefundPanel refund;
    public Label goldText, materialText;
    public Image materialImage;
    public Cheer cheer;

    /// <summary>What is shown of a piece that the player doesn't own.</summary>
    public Item itemReceivePreview;

    private static InventoryManager Store => InventoryManager.Instance;

    protected override void Created() => Instance = this;
    protected override void Started() => itemReceivePreview = new Item(ITEM_RARITY.Common);

    // ---- how it opens ----

    /// <summary>Shows a piece that the player doesn't own.</summary>
    public void SetInfoItemPreview(int type, int rare, int style)
    {
        AudioManager.Instance?.PlayVFXMusicUI(VFX_Music_UI.ButtonClick);
        itemReceivePreview.CustomizeItem((ITEM_TYPE)type, (ITEM_RARITY)rare, style);
        FillItemPreview();
        OpenRecceiveItemPreview();
    }

    public void FillItemPreview() => FillDisplayPopUp(itemReceivePreview, false);
    public void OpenRecceiveItemPreview() => Open(null);
    public void TurnOffElementUIForUpgradePreview() => Open(null);
    public void OpenEquipmentEquip() => Open(equipButton);
    public void OpenEquipmentUnequip() => Open(unequipButton);

    /// <summary>Opens the slot of a worn piece, which can be raised there.</summary>
    public void OpenEquipmentSlot()
    {
        var offered = maxUpgradeButton.Active;
        Open(unequipButton);
        ShowSlotButtons();
        maxUpgradeButton.Active = offered;
    }

    /// <summary>Stays open while an upgrade is shown.</summary>
    public void CloseDisplayEquipment()
    {
        if (upgradeCouroutine)
            return;
        panel.Close();
        maxUpgradeButton.Active = false;
        InventoryUI.Instance?.isOpenDisplayFromEquipement = false;
    }

    public void PutOn() => InventoryUI.Instance.EquipItem();
    public void TakeOff() => InventoryUI.Instance.UnequipItem();

    /// <summary>Asks whether the slot shall give back what was put into it.</summary>
    public void Refund()
    {
        if (!upgradeCouroutine && Worn is { } piece)
            refund.Open(piece);
    }

    /// <summary>Below the first level there is nothing to get back, after the highest one nothing to pay for.</summary>
    private void ShowSlotButtons()
    {
        var level = Store.itemLevel[Page.currentEquipmentChoose];
        refundButton.Active = level > 0;
        upgradeButton.Active = prices.Active = level + 1 < Store.maxLevelCapItem;
    }

    private void Open(Entity? button)
    {
        equipButton.Active = button == equipButton;
        unequipButton.Active = button == unequipButton;
        refundButton.Active = upgradeButton.Active = maxUpgradeButton.Active = prices.Active = false;
        panel.Open();
    }

    // ---- what it says ----

    /// <param name="isEquiped">The piece is worn, so that the prices of its slot are shown.</param>
    public void FillDisplayPopUp(Item item, bool isEquiped)
    {
        int slot = (int)item.type, level = Store.itemLevel[slot];
        var style = Store.StyleOf(item);
        FillColorRarity(item);
        FillMainItemStat(item);
        levelText.Text = $"Level: {level + 1}/{Store.maxLevelCapItem}";
        levelBar.Fill = (level + 1f) / Store.maxLevelCapItem;
        speedText.Entity.Parent!.Active = item.type == ITEM_TYPE.Weapon;
        speedText.Text = style.attackSpeed.ToString("0.00 s", CultureInfo.InvariantCulture);
        mainStatIcon.Sprite = item.GivesAttack ? attackIconSprite : defendIconSprite;
        FillBuff(item);

        prices.Active = isEquiped;
        nextStatText.Entity.Parent!.Active = isEquiped && level + 1 < Store.maxLevelCapItem;
        nextStatText.Text = Store.GetItemMainStat(item, level + 1).ToString(CultureInfo.InvariantCulture);
        if (!isEquiped)
            return;
        FillPrices(slot, level);
        ShowSlotButtons();
    }

    /// <summary>What players call a rarity.</summary>
    public static string NameOf(ITEM_RARITY rarity) => RarityNames[(int)rarity];

    public void FillMainItemStat(Item item) => mainStatText.Text = Store.GetItemMainStat(item).ToString(CultureInfo.InvariantCulture);

    public void FillColorRarity(Item item)
    {
        var info = Store.StyleOf(item).itemInfo;
        sheet.Show(item.rare, NameOf(item.rare), info.icon, info.name, info.description);
    }

    public void FillBuff(Item item)
    {
        Store.SetBuffLineInfo(item, textBuff);
        for (var i = 0; i < lockBuffIcons.Length; i++)
            lockBuffIcons[i].Sprite = InventoryManager.IsUnlocked(item, i) ? unlockBuff : lockBuff;
    }

    private void FillPrices(int slot, int level)
    {
        int gold = CharacterStats.Instance.playerGold, goldPrice = Store.GetGoldCostUpgrade(level + 1);
        int material = Store.fragmentArray[slot], materialPrice = Store.GetDeisgnCost(level + 1);
        goldText.Text = $"{Coloured(NumberShortener.FormatNumber(gold), gold >= goldPrice)}/{NumberShortener.FormatNumber(goldPrice)}";
        materialText.Text = $"{Coloured($"{material}", material >= materialPrice)}/{materialPrice}";
        materialImage.Sprite = ReceiveItemManager.Instance.materialSprite[slot];

        upgradeButton.Need<PaperButton>().isDull = !Store.isAvailableUpgrade(level, slot);
    }

    private static string Coloured(string number, bool enough) => $"<color={(enough ? "green" : "red")}>{number}</color>";
}
