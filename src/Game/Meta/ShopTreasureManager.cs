namespace Duskfable.Game;

/// <summary>The chests of the shop.</summary>
[Shell]
public partial class ShopTreasureManager : Component
{
    public void UpdateChestKeyUI() { }
}
