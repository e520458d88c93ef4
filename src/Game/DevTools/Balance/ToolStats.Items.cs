namespace Duskfable.Game;

/// <summary>What he wears: one piece of any kind, or a whole set by chance.</summary>
public partial class ToolStats
{
    private const int Gifts = 4;

    /// <summary>Where the preview has other words than the equipment page; {e} is the second value as it stands.</summary>
    private static readonly Dictionary<int, string> PreviewTexts = new()
    {
        [13] = "When below {T}% HP, increase attack {V}%.",
        [14] = "When below {T}% HP, increase attack speed {V}%.",
        [15] = "When below {T}% HP, increase crit {V}%.",
        [16] = "When below {T}% HP, increase crit damage {V}%.",
        [17] = "When below {T}% HP, increase evasion {V}%.",
        [19] = "When over {T}% HP, increase attack {V}%.",
        [20] = "When over {T}% HP, increase attack speed {V}%.",
        [21] = "When over {T}% HP, increase crit rate {V}%.",
        [22] = "When over {T}% HP, Increase crit damage {V}%.",
        [23] = "When over {T}% HP, increase evasion {V}%.",
        [31] = "When attacking same target , increase damage by {V}%.(Max 5 stacks)",
        [32] = "When attacking same target , increase crit damage {E}%. Increase crit rate +{V}%",
        [67] = "Increase attack speed when receive ability",
        [83] = "When over {T}% HP, increase crit rate by {V}%, crit damage by {e}%",
        [84] = "When under {T}% HP, increase crit rate by{V}%, crit DMG by {e}%",
        [99] = "When you receive ability, increase evasion",
    };

    /// <summary>One for each slot, and one for the piece that is chosen.</summary>
    public ItemToolObject[] itemToolObjects = [];
    public ItemToolObject itemSelect;
    public Color[] rarityColorText = [];
    /// <summary>The styles of each slot, as the inventory has them.</summary>
    public ItemData[] weaponData = [], armorData = [], beltData = [], gloveData = [], necklaceData = [], ringData = [], talismanData = [], headgearData = [];
    public Chooser slotItemDropDown, pickItemDropDown, pickRareDropDown;
    /// <summary>The level of a whole set.</summary>
    public TextField inputFieldLevel;
    public int[] itemLevel = new int[CharacterStats.Slots];

    private ITEM_TYPE _currentOptionSlot;
    private int _currentItemOption;
    private ITEM_RARITY _currentItemRarity;

    public ItemData[] GetItemData(int itemType) => (ITEM_TYPE)itemType switch
    {
        ITEM_TYPE.Armor => armorData,
        ITEM_TYPE.Belt => beltData,
        ITEM_TYPE.Glove => gloveData,
        ITEM_TYPE.Necklace => necklaceData,
        ITEM_TYPE.Ring => ringData,
        ITEM_TYPE.Talisman => talismanData,
        ITEM_TYPE.Headgear => headgearData,
        _ => weaponData,
    };

    public int GetItemMainStat(Item item)
    {
        var style = StyleOf(item);
        return style.mainStats[(int)item.rare] + style.upgradeStats[(int)item.rare] * (itemLevel[(int)item.type] - 1);
    }

    public float GetItemAttackSpeed(Item item) => StyleOf(item).attackSpeed;

    private ItemData StyleOf(Item item) => GetItemData((int)item.type)[item.itemStyle];

    // ---- choosing ----

    private void SetUpChoosers()
    {
        slotItemDropDown.Offer([.. Enumerable.Range(0, CharacterStats.Slots).Select(slot => ((ITEM_TYPE)slot).ToString())]);
        pickRareDropDown.Offer(Enum.GetNames<ITEM_RARITY>());
        slotItemDropDown.Changed.Add(SlotItemDropDownChange);
        pickItemDropDown.Changed.Add(PickItemDropDownChange);
        pickRareDropDown.Changed.Add(PickRarityDropDownChange);
        SlotItemDropDownChange(0);
    }

    public void SlotItemDropDownChange(int options)
    {
        _currentOptionSlot = (ITEM_TYPE)options;
        _currentItemOption = 0;
        pickItemDropDown.Offer([.. GetItemData(options).Select(style => style.itemInfo.name)]);
        SetBuffLineItemSelect();
    }

    public void PickItemDropDownChange(int options)
    {
        _currentItemOption = options;
        SetBuffLineItemSelect();
    }

    public void PickRarityDropDownChange(int options)
    {
        _currentItemRarity = (ITEM_RARITY)options;
        SetBuffLineItemSelect();
    }

    private void SetBuffLineItemSelect()
    {
        var item = Piece(_currentOptionSlot, _currentItemOption);
        itemSelect.SetHead(StyleOf(item).itemInfo.name, "1");
        Describe(itemSelect, item, static line => PreviewTexts.TryGetValue((int)line.buffType, out var text)
            ? BuffTexts.Fill(text.Replace("{e}", Short(line.extraBuff)), line)
            : BuffTexts.Of(line));
    }

    // ---- changing ----

    public void SwapWeapon()
    {
        CharacterStats.Instance.EquipSwitchItemTool(Piece(_currentOptionSlot, _currentItemOption));
        ShowSwap();
    }

    public void SwapAllWeapon()
    {
        if (!int.TryParse(inputFieldLevel.Text, out var level))
            return;
        // What he wears gave him as much as its old level does.
        for (var slot = 0; slot < CharacterStats.Slots; slot++)
            CharacterStats.Instance.RemoveSwitchItemTool(slot);
        Array.Fill(itemLevel, level);
        for (var slot = 0; slot < CharacterStats.Slots; slot++)
            CharacterStats.Instance.EquipSwitchItemTool(Piece((ITEM_TYPE)slot, Rng.Int(0, GetItemData(slot).Length)));
        ShowSwap();
    }

    private Item Piece(ITEM_TYPE slot, int style) => new(_currentItemRarity) { type = slot, itemStyle = style };

    private void ShowSwap()
    {
        FillItemStats();
        FillMainStats();
        CheckAbilityItem();
    }

    public void FillItemStats()
    {
        if (CharacterStats.Instance is not { } profile)
            return;
        for (var slot = 0; slot < itemToolObjects.Length; slot++)
        {
            var row = itemToolObjects[slot];
            row.Entity.Active = profile.playerItems[slot] is not null;
            if (profile.playerItems[slot] is not { } item)
                continue;
            row.SetHead(StyleOf(item).itemInfo.name, $"Lv: {itemLevel[slot]}");
            row.SetHeadColor(rarityColorText[(int)item.rare]);
            Describe(row, item, BuffTexts.Of);
        }
    }

    private void Describe(ItemToolObject row, Item item, Func<ItemBuff, string?> textOf)
    {
        row.SetBaseStat(GetItemMainStat(item), item.type);
        var gifts = StyleOf(item).itemInfo.itemBuff;
        for (var i = 0; i < Math.Min(Gifts, gifts.Length); i++)
            if (textOf(gifts[i]) is { } text)
                row.SetItemText(i, text);
        row.ShowTexts((int)item.rare - 1);
    }

    /// <summary>What a piece gives as cards do works at once.</summary>
    public void CheckAbilityItem()
    {
        var profile = CharacterStats.Instance;
        var cards = AbilityManager.Instance;
        cards.isBulletFreeze |= profile.isNhanDuocDanBang;
        cards.isBulletDark |= profile.isNhanDuocDanDark;
        cards.isBulletPoison |= profile.isNhanDuocDanDoc;
        cards.isBulletFire |= profile.isNhanDuocDanLua;
        cards.isBulletBolt |= profile.isNhanDuocDanSet;
        if (profile.isNhanDuocDanXuyen)
            cards.maxXuyen++;
        if (profile.isNhanThemMotMang)
            NinjaMovementScript.Instance.AnMau(NinjaMovementScript.Instance.Transform.Position);
    }
}
