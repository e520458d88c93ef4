namespace Duskfable.Game;

/// <summary>A key that presses a button of the play screen. While a menu is open the keys are for that.</summary>
public class ButtonKey : Component
{
    public Keys key = Keys.Enter;
    /// <summary>The button belongs to a menu, so its key works there, too.</summary>
    public bool inMenus;
    /// <summary>So many seconds after the button has appeared, the hand on a key of play still means the fight.</summary>
    public float secondsToRest;

    private float _restedAt;

    protected override void Enabled() => _restedAt = Time.RealNow + secondsToRest;

    protected override void Frame()
    {
        if (Input.Pressed(key) && Time.RealNow >= _restedAt && (inMenus || !MenuKeys.AnyOpen))
            Need<Button>().Click();
    }
}
