namespace Duskfable.Game;

/// <summary>The icons of the run's abilities, and the offer of a sword.</summary>
[Shell]
public partial class GameplayUI : Component
{
    public static GameplayUI instance;
    public void ShowUIClaimSword() { }
}
