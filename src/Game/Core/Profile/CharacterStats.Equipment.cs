namespace Duskfable.Game;

/// <summary>
/// Putting equipment on and taking it off. What its lines give is counted anew each time; its main stat is added and taken away, so whoever
/// changes a worn item takes it off first and puts it on again afterwards.
/// </summary>
public partial class CharacterStats
{
    private const float BareHandAttackSpeed = 0.3f;

    /// <summary>What is worn, by slot.</summary>
    public Item?[] playerItems = new Item[Slots];
    public bool[] playerItemEquipStatus = new bool[Slots];
    /// <summary>What the talent added for each slot's item, so that exactly this is taken off again.</summary>
    public int[] talentEquipmentExtra = new int[Slots];
    public WEAPON_TYPE weaponType = WEAPON_TYPE.Shuriken;
    /// <summary>Worn items by rarity.</summary>
    public int[] fullSetCount = new int[Rarities];
    /// <summary>Percent points of accuracy for eight items of one rarity.</summary>
    public float[] fullSetAccuracyBonus = [0, 2, 4, 6, 8, 10];

    public void EquipSwitchItem(Item item)
    {
        RemoveSwitchItem((int)item.type);
        EquipItem(item);
        Wear(item);
        CountBuffs(InventoryManager.Instance.GetItemData);
    }

    public void RemoveSwitchItem(int itemType)
    {
        RemoveItem(playerItems[itemType]);
        playerItems[itemType] = null;
        playerItemEquipStatus[itemType] = false;
        CountBuffs(InventoryManager.Instance.GetItemData);
    }

    /// <summary>Something has changed what every piece gives.</summary>
    public void WearAgain()
    {
        foreach (var item in playerItems)
            if (item is not null)
                EquipSwitchItem(item);
    }

    public void EquipItem(Item item)
    {
        var inventory = InventoryManager.Instance;
        var main = inventory.GetItemMainStat(item);
        var extra = (int)MathF.Floor(talentIncreaseEquipment / 100 * main);
        talentEquipmentExtra[(int)item.type] = extra;
        AddMainStat(item, main + extra);
        if (item.type == ITEM_TYPE.Weapon)
            attackSpeed = inventory.GetItemAttackSpeed(item);

        item.isEquiped = true;
        inventory.IncreaseItemEquip();
        fullSetCount[(int)item.rare]++;
        ShowShine(item);
    }

    public void RemoveItem(Item? item)
    {
        if (item == null)
            return;

        var inventory = InventoryManager.Instance;
        AddMainStat(item, -(inventory.GetItemMainStat(item) + talentEquipmentExtra[(int)item.type]));
        if (item.type == ITEM_TYPE.Weapon)
            attackSpeed = BareHandAttackSpeed;

        item.isEquiped = false;
        inventory.DecreaseItemEquip();
        fullSetCount[(int)item.rare]--;
    }

    /// <summary>The piece worn in a slot.</summary>
    public Item? GetItemIndex(int index) => playerItems[index];

    public int GetPlayerEquipCount() => playerItemEquipStatus.Count(worn => worn);

    /// <summary>The attack that the menus show.</summary>
    public int GetPlayerDMGFullStats()
    {
        var artifacts = ArtifactManagerStats.Instance;
        var attack = playerDMG + talentATK + artifacts.artifactAttackCurrent;
        return attack + (int)MathF.Floor((extraAttackRate + artifacts.artifactAttackRateCurrent) * attack);
    }

    /// <summary>The hit points that the menus show.</summary>
    public int GetHPFullStats()
    {
        var artifacts = ArtifactManagerStats.Instance;
        var hp = playerHP + talentHP + artifacts.artifactHPCurrent;
        return hp + (int)MathF.Floor((extraHPRate + artifacts.artifactHPRate) * hp);
    }

    /// <summary>What enemies lose in evasion when all eight slots hold items of one rarity.</summary>
    public float GetAccuracySet()
    {
        for (var rarity = (int)ITEM_RARITY.Uncommon; rarity < Rarities; rarity++)
            if (fullSetCount[rarity] == Slots)
                return fullSetAccuracyBonus[rarity];
        return 0;
    }

    private void AddMainStat(Item item, int amount)
    {
        if (item.GivesAttack)
            playerDMG += amount;
        else
            playerHP += amount;
    }

    private void Wear(Item item)
    {
        playerItems[(int)item.type] = item;
        playerItemEquipStatus[(int)item.type] = true;
        if (item.type == ITEM_TYPE.Weapon)
            weaponType = (WEAPON_TYPE)item.itemStyle;
    }

    private static void ShowShine(Item item)
    {
        if (InventoryUI.Instance != null)
            InventoryUI.Instance.shineIconEquip[(int)item.type].Active = item.rare >= ITEM_RARITY.Legendary;
    }

    private void CountBuffs(Func<int, ItemData[]> stylesOf) => BuffTable.Count(this, playerItems.OfType<Item>()
        .SelectMany(item => stylesOf((int)item.type)[item.itemStyle].itemInfo.itemBuff.Where((_, line) => InventoryManager.IsUnlocked(item, line))));
}
