namespace Duskfable.Game;

/// <summary>The inventory screen.</summary>
[Shell]
public partial class InventoryUI : Component
{
    public static InventoryUI instance;

    /// <summary>The shine around an equipped piece, by slot.</summary>
    public Entity[] shineIconEquip = [];

    /// <summary>Lights the upgrade hint of every slot whose next level the player can pay.</summary>
    public void CheckUpgradeItemAvailableAll() { }

    /// <summary>The list has changed: sorts, marks and saves it.</summary>
    public void RefreshInventory() { }
}
