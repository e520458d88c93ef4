namespace Duskfable.Game;

/// <summary>The endless run.</summary>
[Shell]
public partial class InfiniteRunManager : Component
{
    public static InfiniteRunManager Instance;
    public int currentTotalTry;
    public int GetRunnerMaterial() => 0;
    public void OpenHoiSinhPopUp() { }
}
