namespace Duskfable.Game;

/// <summary>An equipment piece, or a ticket that lets the player choose one.</summary>
public partial class Item
{
    /// <summary>Of each slot's styles the first so many come by chance; the others only a ticket brings.</summary>
    public const int WeaponsByChance = 5, OthersByChance = 4;

    public ITEM_RARITY rare;
    public ITEM_TYPE type;
    /// <summary>The place in the slot's list of styles; of a weapon also its <see cref="WEAPON_TYPE"/>.</summary>
    public int itemStyle;
    public bool isEquiped;
    /// <summary>Three or more pieces are the same as this one, so it can be forged.</summary>
    public bool isForged;
    /// <summary>It is picked on the forge page.</summary>
    public bool isUpgraded;
    /// <summary>A piece of lower rarity is worn in its slot.</summary>
    public bool isWearable;
    /// <summary>Nothing is worn in its slot.</summary>
    public bool isMustWear;

    /// <summary>A random piece of this rarity.</summary>
    public Item(ITEM_RARITY rarity)
    {
        rare = rarity;
        type = (ITEM_TYPE)Rng.Int(0, CharacterStats.Slots);
        itemStyle = Rng.Int(0, type == ITEM_TYPE.Weapon ? WeaponsByChance : OthersByChance);
    }

    /// <summary>A certain piece.</summary>
    public Item(ITEM_TYPE slot, ITEM_RARITY rarity, int style) => CustomizeItem(slot, rarity, style);

    public bool IsTicket => type >= ITEM_TYPE.Select_Weapon_Rare;

    /// <summary>Weapon, necklace, ring and talisman give attack, all other slots hit points.</summary>
    public bool GivesAttack => type is ITEM_TYPE.Weapon or ITEM_TYPE.Necklace or ITEM_TYPE.Ring or ITEM_TYPE.Talisman;

    /// <summary>Pieces that are the same can be forged together.</summary>
    public bool IsSameAs(Item other) => rare == other.rare && type == other.type && itemStyle == other.itemStyle;

    public void CustomizeItem(ITEM_TYPE slot, ITEM_RARITY rarity, int style)
    {
        type = slot;
        rare = rarity;
        itemStyle = style;
    }

    /// <summary>It comes out of the forge one rarity higher.</summary>
    public void AwakenItem()
    {
        rare++;
        isForged = false;
        MissionManager.Instance?.IncreaseWeeklyEXPData(WeeklyQuestType.ForgeEquipment, 1);
    }
}
