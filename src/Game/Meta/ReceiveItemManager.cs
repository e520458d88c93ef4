namespace Duskfable.Game;

/// <summary>
/// The one way by which rewards reach the player: each kind goes to its purse, store or list. What was granted is also kept for the
/// pop-up that shows it.
/// </summary>
public partial class ReceiveItemManager : Component
{
    private const int SlotMaterials = 8;

    public static ReceiveItemManager Instance;

    public int totalGoldReceive, totalEnergyReceive, totalGemReceive, totalKeyReceive, totalKeyRareReceive, totalAdsReceive;
    public int[] randomMaterial = new int[SlotMaterials];
    public bool isReceiveGold, isReceiveEnergy, isReceiveGem, isReceiveMaterial;

    protected override void Created() => Instance = this;

    public void AddPopUpItemQueue(ItemUniversalID id, int amount) => AddItemReward(id, amount, true);

    public void AddItemReward(ItemUniversalID id, int amount, bool queueForPopup)
    {
        if (amount <= 0)
            return;
        if (id == ItemUniversalID.MATERIAL)
        {
            AddPopUpItemMaterialRandomQueue(amount, queueForPopup);
            return;
        }
        CharacterStats.Instance.Alive()?.IncreasePlayerAsset(id, amount);
        if (queueForPopup)
            Tally(id, amount);
    }

    private void Tally(ItemUniversalID id, int amount)
    {
        switch (id)
        {
            case ItemUniversalID.GOLD: totalGoldReceive += amount; isReceiveGold = true; break;
            case ItemUniversalID.GEM: totalGemReceive += amount; isReceiveGem = true; break;
            case ItemUniversalID.ENERGY: totalEnergyReceive += amount; isReceiveEnergy = true; break;
            case ItemUniversalID.KEY: totalKeyReceive += amount; break;
            case ItemUniversalID.KEY_RARE: totalKeyRareReceive += amount; break;
            case ItemUniversalID.ADS: totalAdsReceive += amount; break;
        }
    }

    /// <summary>Materials of slots that are drawn one by one.</summary>
    public void AddPopUpItemMaterialRandomQueue(int amount, bool queued)
    {
        Span<int> drawn = stackalloc int[SlotMaterials];
        for (; amount > 0; amount--)
            drawn[Rng.Int(0, SlotMaterials)]++;
        for (var slot = 0; slot < SlotMaterials; slot++)
            AddMaterialReward(drawn[slot], slot, queued);
    }

    public void AddMaterialReward(int amount, int slotType, bool queueForPopup)
    {
        if (amount <= 0 || slotType is < 0 or >= SlotMaterials)
            return;
        if (queueForPopup)
        {
            isReceiveMaterial = true;
            randomMaterial[slotType] += amount;
        }
        AddPopUpItemMaterialQueue(amount, slotType);
    }

    /// <summary>Straight into the store of materials.</summary>
    public void AddPopUpItemMaterialQueue(int amount, int slotType)
    {
        if (InventoryManager.Instance.Alive() is { } inventory)
            inventory.fragmentArray[slotType] += amount;
    }

    /// <summary>After an advertisement: what the pop-up shows, once more.</summary>
    public void DoubleOnlyGoldReward() => AddItemReward(ItemUniversalID.GOLD, totalGoldReceive, true);

    public void DoubleOnlyMaterialReward()
    {
        for (var slot = SlotMaterials - 1; slot >= 0; slot--)
            AddMaterialReward(randomMaterial[slot], slot, true);
    }

    public void OpenItemReceivePopUp() { }
}
