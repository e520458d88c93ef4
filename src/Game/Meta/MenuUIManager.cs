namespace Duskfable.Game;

/// <summary>The main menu.</summary>
[Shell]
public partial class MenuUIManager : Component
{
    public static MenuUIManager instance;

    public void RefreshGoldMenu() { }
    public void RefreshDiamondMenu() { }
    public void RefreshEnergyMenu() { }
}
