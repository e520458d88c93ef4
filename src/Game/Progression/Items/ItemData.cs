namespace Duskfable.Game;

/// <summary>One style of an equipment slot, as designers fill it in.</summary>
public class ItemData
{
    /// <summary>The main stat at upgrade level 1, by rarity.</summary>
    public int[] mainStats = new int[6];
    /// <summary>What each upgrade level adds, by rarity.</summary>
    public int[] upgradeStats = new int[6];
    /// <summary>Seconds between throws with a weapon of this style.</summary>
    public float attackSpeed;
    public ItemInfo itemInfo = new();
}
