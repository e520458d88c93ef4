namespace Duskfable.Game;

/// <summary>The gold dungeon.</summary>
[Shell]
public partial class GoldDungeonManager : Component
{
    public static GoldDungeonManager Instance;
    public int currentTotalTry, totalGoldReceived;
    public bool isPauseAbility;
    public void OpenHoiSinhPopUp() { }
}
