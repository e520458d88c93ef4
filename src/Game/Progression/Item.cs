namespace Duskfable.Game;

/// <summary>An equipment piece, or a ticket that lets the player choose one.</summary>
public partial class Item
{
    private const int WeaponStyles = 5;
    private const int OtherStyles = 4;

    public ITEM_RARITY rare;
    public ITEM_TYPE type;
    /// <summary>The place in the slot's list of styles; of a weapon also its <see cref="WEAPON_TYPE"/>.</summary>
    public int itemStyle;
    public bool isEquiped;
    public bool isForged;
    public bool isUpgraded;
    public bool isWearable;
    public bool isMustWear;

    /// <summary>A random piece of this rarity.</summary>
    public Item(ITEM_RARITY rarity)
    {
        rare = rarity;
        type = (ITEM_TYPE)Rng.Int(0, 8);
        itemStyle = Rng.Int(0, type == ITEM_TYPE.Weapon ? WeaponStyles : OtherStyles);
    }
}
