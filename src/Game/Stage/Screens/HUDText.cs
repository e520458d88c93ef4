namespace Duskfable.Game;

/// <summary>Floating amounts of coins and gems.</summary>
[Shell]
public partial class HUDText : Component
{
    public void ShowCoinHudOut(int amount, Transform target) { }
    public void ShowDMHudOut(int amount, Transform target) { }
}
