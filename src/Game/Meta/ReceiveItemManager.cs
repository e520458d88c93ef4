namespace Duskfable.Game;

/// <summary>
/// The one way by which rewards reach the player: each kind goes to its purse, store or list at once. What was granted is also kept for
/// the pop-up that shows it.
/// </summary>
public partial class ReceiveItemManager : Component
{
    private const int SlotMaterials = 8;

    public static ReceiveItemManager Instance { get => field.Alive()!; private set; }

    // ---- what the pop-up shows ----

    public List<ItemReceive> queueItemPopUp = [];
    public int totalGoldReceive, totalEnergyReceive, totalGemReceive, totalKeyReceive, totalKeyRareReceive, totalAdsReceive;
    public int[] randomMaterial = new int[SlotMaterials];
    public bool isReceiveGold, isReceiveEnergy, isReceiveGem, isReceiveMaterial;

    protected override void Created()
    {
        if (Instance != null)
            Entity.Destroy();
        else
            Instance = this;
    }

    public void AddPopUpItemQueue(ItemUniversalID id, int amount) => AddItemReward(id, amount, true);

    public void AddItemReward(ItemUniversalID id, int amount, bool queueForPopup)
    {
        if (amount > 0)
            Give($"{id}", () => Grant(id, amount, queueForPopup));
    }

    /// <summary>How often something was given here. Whoever fails halfway can tell by it whether anything had arrived.</summary>
    public int Gifts { get; private set; }

    /// <summary>Each gift is kept before any screen hears of it, so a screen that fails takes away neither this one nor those that follow.</summary>
    private void Give(string what, Action grant)
    {
        Gifts++;
        ShopManager.RunUI("Reward", what, grant);
    }

    private void Grant(ItemUniversalID id, int amount, bool queueForPopup)
    {
        switch (id)
        {
            case ItemUniversalID.MATERIAL:
                AddPopUpItemMaterialRandomQueue(amount, queueForPopup);
                return;
            case >= ItemUniversalID.ITEM_COMMON and <= ItemUniversalID.ITEM_UNIQUE:
                AddPieces((ITEM_RARITY)(id - ItemUniversalID.ITEM_COMMON), amount, queueForPopup);
                return;
            case >= ItemUniversalID.Select_Weapon_Legendary and <= ItemUniversalID.Select_Headgear_Rare:
                if (queueForPopup)
                    queueItemPopUp.Add(new ItemReceive((int)id, amount, 0));
                AddSelectionReward(id);
                return;
            case >= ItemUniversalID.ARTIFACT_FRAGMENT_EPIC and <= ItemUniversalID.ARTIFACT_FRAGMENT_UNIQUE:
                artifactRollManager.Alive()?.AddRandomFragmentsAndShow((ArtifactRarity)(id - ItemUniversalID.ARTIFACT_FRAGMENT_EPIC), amount);
                return;
        }
        if (queueForPopup)
            Tally(id, amount);
        CharacterStats.Instance?.IncreasePlayerAsset(id, amount);
        if (id == ItemUniversalID.ADS)
            AdsController.Instance?.IncreaseNoAdsDay(amount);
    }

    /// <summary>Does a reward of this kind reach the player here and now?</summary>
    public static bool CanGrant(ItemUniversalID id) => Instance != null && id switch
    {
        ItemUniversalID.GEM or ItemUniversalID.GOLD or ItemUniversalID.ENERGY or ItemUniversalID.KEY or ItemUniversalID.KEY_RARE =>
            CharacterStats.Instance != null,
        ItemUniversalID.ADS => AdsController.Instance != null,
        ItemUniversalID.MATERIAL or >= ItemUniversalID.ITEM_COMMON and <= ItemUniversalID.ITEM_UNIQUE
            or >= ItemUniversalID.Select_Weapon_Legendary and <= ItemUniversalID.Select_Headgear_Rare => InventoryManager.Instance != null,
        _ => false,
    };

    private void Tally(ItemUniversalID id, int amount)
    {
        switch (id)
        {
            case ItemUniversalID.GOLD: Add(ref totalGoldReceive); isReceiveGold = true; break;
            case ItemUniversalID.GEM: Add(ref totalGemReceive); isReceiveGem = true; break;
            case ItemUniversalID.ENERGY: Add(ref totalEnergyReceive); isReceiveEnergy = true; break;
            case ItemUniversalID.KEY: Add(ref totalKeyReceive); break;
            case ItemUniversalID.KEY_RARE: Add(ref totalKeyRareReceive); break;
            case ItemUniversalID.ADS: Add(ref totalAdsReceive); break;
        }

        void Add(ref int total) => total = CharacterStats.Sum(total, amount);
    }

    // ---- equipment ----

    private void AddPieces(ITEM_RARITY rarity, int amount, bool queued) =>
        AddPieces(Enumerable.Range(0, amount).Select(_ => new Item(rarity)), queued);

    public void AddPieces(IEnumerable<Item> pieces, bool queueForPopup)
    {
        foreach (var piece in pieces)
        {
            InventoryManager.Instance?.itemList.Add(piece);
            if (queueForPopup)
                AddPopUpWeaponQueue(piece);
        }
        KeepInventory();
    }

    /// <summary>Shows a piece that lies in the inventory already.</summary>
    public void AddPopUpWeaponQueue(Item piece) =>
        queueItemPopUp.Add(new ItemReceive((int)ItemUniversalID.WEAPON + (int)piece.type, piece.itemStyle, (int)piece.rare));

    /// <summary>A ticket for which the player chooses a piece of its slot and rarity.</summary>
    public void AddSelectionReward(ItemUniversalID id)
    {
        if (InventoryManager.Instance is not { } inventory || id is < ItemUniversalID.Select_Weapon_Legendary or > ItemUniversalID.Select_Headgear_Rare)
            return;
        // Tickets are numbered from the rarest down, the kinds of items from the least rare up.
        var (rank, slot) = Math.DivRem(id - ItemUniversalID.Select_Weapon_Legendary, CharacterStats.Slots);
        var first = rank switch { 0 => ITEM_TYPE.Select_Weapon_Legendary, 1 => ITEM_TYPE.Select_Weapon_Epic, _ => ITEM_TYPE.Select_Weapon_Rare };
        inventory.itemList.Add(new Item(ITEM_RARITY.Unique) { type = first + slot, itemStyle = 0 });
        KeepInventory();
    }

    private static void KeepInventory()
    {
        if (InventoryManager.Instance == null)
            return;
        CloudSaving.SaveInventory();
        if (InventoryUI.Instance is { } screen)
            ShopManager.RunUI("RefreshInventory", screen.RefreshInventory);
    }

    // ---- upgrade material ----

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

    public void AddPopItemMaterial(int amount, int slotType) => AddMaterialReward(amount, slotType, true);

    /// <summary>Straight into the store of materials.</summary>
    public void AddPopUpItemMaterialQueue(int amount, int slotType)
    {
        if (InventoryManager.Instance is { } inventory)
            Give("MATERIAL", () => inventory.IncreaseFragmentArray(slotType, amount));
    }

    // ---- after an advertisement: what the pop-up shows, once more, but no more than that ----

    public bool IsDoubled { get; private set; }

    public void DoubleOnlyGoldReward()
    {
        if (IsDoubled || totalGoldReceive == 0)
            return;
        IsDoubled = true;
        AddItemReward(ItemUniversalID.GOLD, totalGoldReceive, true);
        ShowAgain();
    }

    public void DoubleOnlyMaterialReward()
    {
        if (IsDoubled || !isReceiveMaterial)
            return;
        IsDoubled = true;
        for (var slot = SlotMaterials - 1; slot >= 0; slot--)
            AddMaterialReward(randomMaterial[slot], slot, true);
        ShowAgain();
    }
}
