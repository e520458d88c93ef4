namespace Duskfable.Game;

/// <summary>Q and E turn the pages above a list while its screen has the keys.</summary>
public class PageKeys : Component
{
    private MenuKeys _menu;

    protected override void Started() => _menu = GetUp<MenuKeys>() ?? throw new InvalidOperationException($"{Name} stands on no screen with keys.");

    protected override void Frame()
    {
        if (!MenuKeys.Listens(_menu.Entity))
            return;
        var pages = Need<TabStrip>();
        if (Input.Pressed(Keys.Q))
            pages.Select(pages.Selected - 1);
        else if (Input.Pressed(Keys.E))
            pages.Select(pages.Selected + 1);
    }
}
