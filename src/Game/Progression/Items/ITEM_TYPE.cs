namespace Duskfable.Game;

/// <summary>The eight equipment slots, then the tickets that let the player choose a piece of a slot.</summary>
public enum ITEM_TYPE
{
    Weapon, Armor, Belt, Glove, Necklace, Ring, Talisman, Headgear,
    Select_Weapon_Rare, Select_Armor_Rare, Select_Belt_Rare, Select_Glove_Rare,
    Select_Necklace_Rare, Select_Ring_Rare, Select_Talisman_Rare, Select_Headgear_Rare,
    Select_Weapon_Epic, Select_Armor_Epic, Select_Belt_Epic, Select_Glove_Epic,
    Select_Necklace_Epic, Select_Ring_Epic, Select_Talisman_Epic, Select_Headgear_Epic,
    Select_Weapon_Legendary, Select_Armor_Legendary, Select_Belt_Legendary, Select_Glove_Legendary,
    Select_Necklace_Legendary, Select_Ring_Legendary, Select_Talisman_Legendary, Select_Headgear_Legendary,
}
