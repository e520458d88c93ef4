namespace Duskfable.Game;

/// <summary>What the board can explain. The colours of artifact fragments: purple ("tím"), gold ("vàng") and red ("đỏ").</summary>
public enum BoardItemType
{
    Gold, Diamond, Stamina, Material, Key, Equipment, Key_Rare,
    Material_Weapon, Material_Armor, Material_Belt, Material_Glove, Material_Necklace, Material_Ring, Material_Talisman, Material_Headgear,
    Random_Epic_Equipment, Random_Rare_Equipment, Ads,
    Random_Artifact_Fragment_Tim, Random_Artifact_Fragment_Vang, Random_Artifact_Fragment_Do,
}
