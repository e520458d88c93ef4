namespace Duskfable.Game;

/// <summary>The player's equipment, for the whole run of the game: the pieces, the levels of the slots and what these cost.</summary>
[Order(StartOrder.Inventory)]
public partial class InventoryManager : Component
{
    public static InventoryManager Instance { get => field.Alive()!; private set; }

    /// <summary>The highest level of a slot, as the player sees it.</summary>
    public int maxLevelCapItem = 120;

    public ItemData[] weaponData = [], armorData = [], beltData = [], gloveData = [];
    public ItemData[] necklaceData = [], ringData = [], talismanData = [], headgearData = [];
    public List<Item> itemList = [];
    /// <summary>Upgrade material by slot.</summary>
    public int[] fragmentArray = new int[CharacterStats.Slots];
    /// <summary>Upgrade level by slot, from 0.</summary>
    public int[] itemLevel = new int[CharacterStats.Slots];
    public int totalEquipedItem;

    /// <summary>The colours of a buff line that counts, and of one that a higher rarity opens.</summary>
    public Color buffUnlockedColor = Color.White, buffLockedColor = new(0.5f, 0.5f, 0.5f);

    protected override void Created() => Instance = this.StaysUnless(Instance);

    protected override void Started()
    {
        CloudSaving.LoadLeveLInventory();
        CloudSaving.LoadInventory();
        if (!CloudSaving.IsNew(CloudSaving.FIRST_TIME_FRAGMENT_CHECK, CloudSaving.PLAYER_FRAGMENT))
        {
            LoadFragment();
            return;
        }
        SaveFragment();
        CloudSaving.SetBool(CloudSaving.FIRST_TIME_FRAGMENT_CHECK, true);
    }

    // ---- upgrade material and wallet ----

    public void LoadFragment() => fragmentArray = CloudSaving.ReadCounts(CloudSaving.PLAYER_FRAGMENT, CharacterStats.Slots);

    public void SaveFragment() => CloudSaving.SetString(CloudSaving.PLAYER_FRAGMENT, Json.Write(fragmentArray, indented: true));

    public void IncreaseFragmentArray(int type, int amount)
    {
        fragmentArray[type] += amount;
        SaveFragment();
        InventoryUI.Instance?.CheckUpgradeItemAvailableAll();
    }

    public void DeceraseFragmentArray(int type, int amount) => IncreaseFragmentArray(type, -amount);

    // Straight into the purse: nothing is saved or shown.
    public void IncreaseGold(int amount) => CharacterStats.Instance.playerGold += amount;
    public void IncreaseDiamond(int amount) => CharacterStats.Instance.playerDiamond += amount;

    // ---- styles ----

    public ItemData[] GetItemData(int type) => type switch
    {
        1 => armorData,
        2 => beltData,
        3 => gloveData,
        4 => necklaceData,
        5 => ringData,
        6 => talismanData,
        7 => headgearData,
        _ => weaponData,
    };

    public ItemData StyleOf(Item item) => GetItemData((int)item.type)[item.itemStyle];
    public Sprite? GetItemIcon(int type, int style) => GetItemData(type)[style].itemInfo.icon;

    public int GetItemMainStat(Item item) => GetItemMainStat(item, itemLevel[(int)item.type]);

    /// <summary>What it would be at another level of its slot.</summary>
    public int GetItemMainStat(Item item, int level)
    {
        var style = StyleOf(item);
        return style.mainStats[(int)item.rare] + style.upgradeStats[(int)item.rare] * level;
    }

    /// <summary>At the first level.</summary>
    public int GetDefaultMainStat(int type, int rarity, int style) => GetItemData(type)[style].mainStats[rarity];

    public int GetMaxLevelCap() => maxLevelCapItem;

    public float GetItemAttackSpeed(Item item) => StyleOf(item).attackSpeed;

    /// <summary>A rare piece gives the first buff line of its style, and each higher rarity one more.</summary>
    public static bool IsUnlocked(Item item, int line) => line < (int)item.rare - 1;

    /// <summary>Writes the buff lines into rows. A line that says nothing leaves its row as it was.</summary>
    public void SetBuffLineInfo(Item item, Label[] rows)
    {
        var lines = StyleOf(item).itemInfo.itemBuff;
        for (var i = 0; i < rows.Length; i++)
        {
            rows[i].Text = BuffTexts.Of(lines[i]) ?? rows[i].Text;
            rows[i].Colour = IsUnlocked(item, i) ? buffUnlockedColor : buffLockedColor;
        }
    }

    // ---- pieces ----

    public void IncreaseItemEquip() => totalEquipedItem++;
    public void DecreaseItemEquip() => totalEquipedItem--;

    /// <summary>The list as it is saved: one string of digits an item.</summary>
    public string GetSaveInventoryJson() =>
        Json.Write(itemList.ConvertAll(item => new ItemSave(item)), indented: true);
}
