namespace Duskfable.Game;

/// <summary>Shows floating numbers and words.</summary>
[Shell]
public partial class HudManager : Component
{
    public static HudManager instance;
    public void ShowHud(RectTransform rectParent, HudStyle style, int damage) { }
}
