namespace Duskfable.Game;

/// <summary>
/// The pack of equipment of the day, for a slot that changes daily: first a rare piece of it to choose, another time an epic one. Who has
/// bought all sixteen finds keys.
/// </summary>
public class EquipmentPackageManager : PackManager
{
    /// <summary>The slot that was asked for at the last purchase: an order may be delivered on a later day.</summary>
    [PaidFor] internal const string OrderedSlot = "equipmentPackOrdered";

    /// <summary>True for each slot whose pack was bought.</summary>
    public bool[] isBluePackPurchase = [], isEpicPackPurchase = [];
    /// <summary>The slot of the pack on show, which may be another one than that of the day.</summary>
    public int indexBuyToday;
    public EquipmentPackKind kind;
    public bool isBuyToday;

    /// <summary>What the packs are called, by <see cref="EquipmentPackKind"/>.</summary>
    public Ware[] wares = [];
    public Label title, line, price;
    public Countdown untilTomorrow;

    private static int SlotOfToday => (GameTime.Today.DayOfYear - 1) % CharacterStats.Slots;

    protected override void Started()
    {
        LoadPurchaseEquipmentPackage();
        if (!CloudSaving.GetBool(CloudSaving.DAILY_EQUIPMENT_PACKAGE_RESET))
        {
            CloudSaving.SetBool(CloudSaving.DAILY_EQUIPMENT_PACKAGE_RESET, true);
            CloudSaving.SetBool(CloudSaving.IS_CHECK_BUY_EQUIPMENT_PACK, false);
        }
        isBuyToday = CloudSaving.GetBool(CloudSaving.IS_CHECK_BUY_EQUIPMENT_PACK);
        untilTomorrow.until = GameTime.Today.AddDays(1);
        InitDayEquipment();
    }

    /// <summary>Its button.</summary>
    public void Order()
    {
        CloudSaving.SetInt(OrderedSlot, indexBuyToday);
        switch (kind)
        {
            case EquipmentPackKind.Blue: ShopManager.Instance.BuyBlueEquipmentPack(); break;
            case EquipmentPackKind.Epic: ShopManager.Instance.BuyEpicEquipmentPack(); break;
            default: ShopManager.Instance.BuyExtraEquipmentPack(); break;
        }
    }

    public override void BuyPack() => Grant(kind, indexBuyToday);

    /// <summary>The kind that was paid, with the slot that was on show then.</summary>
    public void BuyPack(EquipmentPackKind paid) => Grant(paid, CloudSaving.GetInt(OrderedSlot));

    // ---- the pack on show ----

    public void InitDayEquipment()
    {
        if (isBuyToday)
            ShowBought((ItemUniversalID)CloudSaving.GetInt(CloudSaving.PackBuy));
        else
            Offer(SlotOfToday);
        if (isBuyToday)
            SetPackageDisable();
        else
            SetResetPackage();
    }

    /// <summary>Offers the pack of the day, or else the first one that the player doesn't have, the rare ones before the epic ones.</summary>
    private void Offer(int slot)
    {
        if (!isBluePackPurchase[slot])
            Show(EquipmentPackKind.Blue, slot);
        else if (!isEpicPackPurchase[slot])
            Show(EquipmentPackKind.Epic, slot);
        else if (Array.IndexOf(isBluePackPurchase, false) is var blue and >= 0)
            Show(EquipmentPackKind.Blue, blue);
        else if (Array.IndexOf(isEpicPackPurchase, false) is var epic and >= 0)
            Show(EquipmentPackKind.Epic, epic);
        else
            Show(EquipmentPackKind.Extra, slot);
    }

    private void Show(EquipmentPackKind shown, int slot)
    {
        kind = shown;
        indexBuyToday = slot;
        packReward = ContentsOf(shown, slot);
        title.Text = string.Format(null, wares[(int)shown].name, DisplayEquipment.PieceNames[slot]);
        line.Text = wares[(int)shown].line;
        price.Text = wares[(int)shown].Price;
        SetPackSprite();
    }

    private static RewardSalePack[] ContentsOf(EquipmentPackKind kind, int slot)
    {
        var (gold, material, gems, main) = kind switch
        {
            EquipmentPackKind.Blue => (30000, 100, 500, new RewardSalePack(ItemUniversalID.Select_Weapon_Rare + slot, 1)),
            EquipmentPackKind.Epic => (50000, 200, 1000, new RewardSalePack(ItemUniversalID.Select_Weapon_Epic + slot, 1)),
            _ => (30000, 500, 1000, new RewardSalePack(ItemUniversalID.KEY_RARE, 3)),
        };
        return [new(ItemUniversalID.GOLD, gold), new(ItemUniversalID.MATERIAL_Weapon + slot, material), new(ItemUniversalID.GEM, gems), main];
    }

    /// <summary>What was in it besides gold, material and gems tells which one it was.</summary>
    private void ShowBought(ItemUniversalID main)
    {
        if (main is >= ItemUniversalID.Select_Weapon_Rare and <= ItemUniversalID.Select_Headgear_Rare)
            Show(EquipmentPackKind.Blue, main - ItemUniversalID.Select_Weapon_Rare);
        else if (main is >= ItemUniversalID.Select_Weapon_Epic and <= ItemUniversalID.Select_Headgear_Epic)
            Show(EquipmentPackKind.Epic, main - ItemUniversalID.Select_Weapon_Epic);
        else
            Show(EquipmentPackKind.Extra, SlotOfToday);
    }

    // ---- after the purchase ----

    private void Grant(EquipmentPackKind paid, int slot)
    {
        var pack = ContentsOf(paid, slot);
        Give(pack);
        if (paid == EquipmentPackKind.Blue)
            isBluePackPurchase[slot] = true;
        else if (paid == EquipmentPackKind.Epic)
            isEpicPackPurchase[slot] = true;
        SavePurchaseEquipmentPackage();

        // One from another day leaves today's pack for sale.
        if (!isBuyToday && paid == kind && slot == indexBuyToday)
        {
            isBuyToday = true;
            CloudSaving.SetBool(CloudSaving.IS_CHECK_BUY_EQUIPMENT_PACK, true);
            CloudSaving.SetInt(CloudSaving.PackBuy, pack[^1].itemID);
            SetPackageDisable();
        }
    }

    public void SavePurchaseEquipmentPackage()
    {
        SaveBluePack();
        SaveEpicPack();
    }

    public void SaveBluePack() => CloudSaving.SetString(CloudSaving.IS_CHECK_BLUE_EQUIPMENT_PACK, Json.Write(isBluePackPurchase, indented: true));
    public void SaveEpicPack() => CloudSaving.SetString(CloudSaving.IS_CHECK_EPIC_EQUIPMENT_PACK, Json.Write(isEpicPackPurchase, indented: true));

    public void LoadPurchaseEquipmentPackage()
    {
        var isKnown = CloudSaving.GetBool(CloudSaving.IS_CHECK_FIRST_TIME_EQUIPMENT_PACKAGE);
        isBluePackPurchase = Read(isKnown, CloudSaving.IS_CHECK_BLUE_EQUIPMENT_PACK);
        isEpicPackPurchase = Read(isKnown, CloudSaving.IS_CHECK_EPIC_EQUIPMENT_PACK);
        if (isKnown)
            return;
        SavePurchaseEquipmentPackage();
        CloudSaving.SetBool(CloudSaving.IS_CHECK_FIRST_TIME_EQUIPMENT_PACKAGE, true);
    }

    private static bool[] Read(bool isKnown, string entry) =>
        isKnown && CloudSaving.TryRead<bool[]>(entry) is { Length: CharacterStats.Slots } bought ? bought : new bool[CharacterStats.Slots];
}
