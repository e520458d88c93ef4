/*
 * One flat list of kinds, numbered by position from GEM at 0, so a name put in the middle shifts
 * the number of each later one.
 */
namespace Duskfable.Game;

/// <summary>The kind of every reward and stock item.</summary>
public enum ItemUniversalID
{
    GEM, GOLD, ENERGY, EXP, MATERIAL, KEY, KEY_RARE,
    ITEM_COMMON, ITEM_UNCOMMON, ITEM_RARE, ITEM_EPIC, ITEM_LEGENDARY, ITEM_UNIQUE,
    /// <summary>
    /// Slots keep the order of ITEM_TYPE, 13 higher: ITEM_TYPE.Belt is 2, BELT is 15.
    /// </summary>
    WEAPON, ARMOR, BELT, GLOVE, NECKLACE, RING, TALISMAN, HEADGEAR,
    MATERIAL_Weapon, MATERIAL_Armor, MATERIAL_Belt, MATERIAL_Glove,
    MATERIAL_Necklace, MATERIAL_Ring, MATERIAL_Talisman, MATERIAL_Headgear,
    /// <summary>
    /// Rarities run from Legendary down to Rare here but upwards in ITEM_TYPE, so one offset can't
    /// convert all tickets.
    /// </summary>
    Select_Weapon_Legendary, Select_Armor_Legendary, Select_Belt_Legendary, Select_Glove_Legendary,
    Select_Necklace_Legendary, Select_Ring_Legendary, Select_Talisman_Legendary, Select_Headgear_Legendary,
    Select_Weapon_Epic, Select_Armor_Epic, Select_Belt_Epic, Select_Glove_Epic,
    Select_Necklace_Epic, Select_Ring_Epic, Select_Talisman_Epic, Select_Headgear_Epic,
    Select_Weapon_Rare, Select_Armor_Rare, Select_Belt_Rare, Select_Glove_Rare,
    Select_Necklace_Rare, Select_Ring_Rare, Select_Talisman_Rare, Select_Headgear_Rare,
    ADS,
    ARTIFACT_FRAGMENT, ARTIFACT_FRAGMENT_EPIC, ARTIFACT_FRAGMENT_LEGEND, ARTIFACT_FRAGMENT_UNIQUE,
}
