namespace Duskfable.Game;

/// <summary>What makes equipment stronger: levels of a slot for gold and material, and three pieces that become one.</summary>
public partial class InventoryManager
{
    /// <summary>Up to which level each level costs how much gold.</summary>
    public static readonly (int UpTo, int Gold)[] GOLD_COST_TIERS =
    [
        (25, 200), (35, 500), (45, 1000), (55, 2000), (65, 3500), (75, 5000), (85, 7000), (95, 10000), (105, 13000), (120, 17000),
    ];

    /// <summary>Up to which level the step to a level costs how much material of the slot.</summary>
    public static readonly (int UpTo, int Material)[] FRAGMENT_COST_TIERS =
    [
        (1, 1), (2, 2), (3, 4), (4, 6), (5, 8), (9, 10), (14, 15), (19, 20), (24, 25), (29, 30), (34, 40), (39, 50), (44, 60), (49, 70),
        (54, 80), (59, 100), (64, 120), (69, 150), (74, 180), (79, 210), (84, 250), (89, 300), (94, 350), (99, 400),
        (105, 500), (110, 700), (115, 1000), (120, 1500),
    ];

    /// <summary>The gold for the step to this level: that of all levels up to it.</summary>
    public int GetGoldCostUpgrade(int level)
    {
        if (level <= 0 || level > GOLD_COST_TIERS[^1].UpTo)
            return 0;
        int sum = 0, from = 0;
        foreach (var (upTo, gold) in GOLD_COST_TIERS)
        {
            sum += gold * (Math.Min(level, upTo) - from);
            if (level <= upTo)
                break;
            from = upTo;
        }
        return sum;
    }

    /// <summary>The slot's material for the step to this level.</summary>
    public int GetDeisgnCost(int level) => level <= 0 ? 0 : Array.Find(FRAGMENT_COST_TIERS, tier => level <= tier.UpTo).Material;

    /// <summary>Can the player pay the slot's next level?</summary>
    public bool isAvailableUpgrade(int level, int slot)
    {
        var next = level + 1;
        return next < maxLevelCapItem
            && CharacterStats.Instance.playerGold >= GetGoldCostUpgrade(next) && fragmentArray[slot] >= GetDeisgnCost(next);
    }

    /// <summary>Does his gold last for two levels more?</summary>
    public bool isAvailableMaxUpgrade(int level, int slot) => level + 2 < maxLevelCapItem
        && CharacterStats.Instance.playerGold >= (long)GetGoldCostUpgrade(level + 1) + GetGoldCostUpgrade(level + 2);

    /// <summary>
    /// Forges every three pieces that are the same, the rarest first. What comes out is not forged again. The list is sorted by
    /// <see cref="SortForgeAll"/>.
    /// </summary>
    public void ForgeAllInventory()
    {
        var groups = new List<List<Item>>();
        for (var i = itemList.Count - 1; i >= 0; i--)
        {
            var item = itemList[i];
            if (!item.isForged)
                continue;
            if (groups.Count == 0 || !groups[^1][0].IsSameAs(item))
                groups.Add([]);
            groups[^1].Add(item);
        }
        foreach (var group in groups)
            for (var first = 0; first + ForgedTogether <= group.Count; first += ForgedTogether)
                Forge(group[first + 2], group[first], group[first + 1]);
    }

    /// <summary>Two pieces go into a third one, which rises by one rarity and is shown. It is worn when one of them was.</summary>
    public void Forge(Item result, Item first, Item second)
    {
        var worn = result.isEquiped || first.isEquiped || second.isEquiped;
        if (worn)
            CharacterStats.Instance.RemoveSwitchItem((int)result.type);
        itemList.Remove(first);
        itemList.Remove(second);
        result.AwakenItem();
        result.isUpgraded = false;
        if (worn)
        {
            CharacterStats.Instance.EquipSwitchItem(result);
            InventoryUI.Instance?.RefreshEquipmentSlot(result);
        }
        ReceiveItemManager.Instance?.AddPopUpWeaponQueue(result);
    }
}
