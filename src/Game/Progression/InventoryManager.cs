namespace Duskfable.Game;

/// <summary>The player's equipment, for the whole run of the game.</summary>
[Shell]
public partial class InventoryManager : Component
{
    public static InventoryManager Instance;

    public ItemData[] weaponData = [], armorData = [], beltData = [], gloveData = [];
    public ItemData[] necklaceData = [], ringData = [], talismanData = [], headgearData = [];
    public List<Item> itemList = [];
    /// <summary>Upgrade material by slot.</summary>
    public int[] fragmentArray = new int[8];
    /// <summary>Upgrade level by slot, from 0.</summary>
    public int[] itemLevel = new int[8];
    public int totalEquipedItem;

    protected override void Created() => this.StaysAsOnly(ref Instance);

    protected override void Started()
    {
        if (CloudSaving.Instance == null)
            return;
        CloudSaving.LoadLeveLInventory();
        CloudSaving.LoadInventory();
        if (CloudSaving.GetBool(CloudSaving.FIRST_TIME_FRAGMENT_CHECK))
        {
            LoadFragment();
            return;
        }
        SaveFragment();
        CloudSaving.SetBool(CloudSaving.FIRST_TIME_FRAGMENT_CHECK, true);
    }

    // ---- upgrade material ----

    public void LoadFragment()
    {
        if (CloudSaving.TryRead<int[]>(CloudSaving.PLAYER_FRAGMENT) is { Length: CharacterStats.Slots } saved)
            fragmentArray = saved;
    }

    public void SaveFragment() => CloudSaving.SetString(CloudSaving.PLAYER_FRAGMENT, Json.Write(fragmentArray, indented: true));

    public void IncreaseFragmentArray(int type, int amount)
    {
        fragmentArray[type] += amount;
        InventoryUI.instance.Alive()?.CheckUpgradeItemAvailableAll();
        SaveFragment();
    }

    public void DeceraseFragmentArray(int type, int amount) => IncreaseFragmentArray(type, -amount);

    // ---- pieces ----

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

    public int GetItemMainStat(Item item)
    {
        var data = GetItemData((int)item.type)[item.itemStyle];
        return data.mainStats[(int)item.rare] + data.upgradeStats[(int)item.rare] * itemLevel[(int)item.type];
    }

    public float GetItemAttackSpeed(Item item) => GetItemData((int)item.type)[item.itemStyle].attackSpeed;

    public void IncreaseItemEquip() => totalEquipedItem++;
    public void DecreaseItemEquip() => totalEquipedItem--;

    /// <summary>The list as it is saved: one string of digits an item.</summary>
    public string GetSaveInventoryJson() =>
        Json.Write(itemList.ConvertAll(item => new ItemSave(item)), indented: true);

    public void InitItemList() { }
}
