namespace Duskfable.Game;

/// <summary>The balancing panel.</summary>
[Shell]
public partial class ToolStats : Component
{
    public static ToolStats Instance;

    public List<Item> itemList = [];

    public int GetItemMainStat(Item item) => 0;
    public float GetItemAttackSpeed(Item item) => 0;
    public ItemData[] GetItemData(int itemType) => [];
}
