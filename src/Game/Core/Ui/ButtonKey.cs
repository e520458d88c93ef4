namespace Duskfable.Game;

/// <summary>A key that presses a button of the play screen. While a menu is open the keys are for that.</summary>
public class ButtonKey : Component
{
    public Keys key = Keys.Enter;
    /// <summary>The button belongs to a menu, so its key works there, too.</summary>
    public bool inMenus;

    protected override void Frame()
    {
        if (Input.Pressed(key) && (inMenus || !MenuKeys.AnyOpen))
            Need<Button>().Click();
    }
}
