namespace Duskfable.Game.Older;

/// <summary>Shows some things and hides others.</summary>
public class ShowAndHide : Component
{
    public Entity?[] Show = [], Hide = [];

    public void ShowAndHideNow()
    {
        Switch(Show, true);
        Switch(Hide, false);
    }

    public void HideAndShowNow()
    {
        Switch(Hide, false);
        Switch(Show, true);
    }

    internal static void Switch(ReadOnlySpan<Entity?> things, bool shown)
    {
        foreach (var thing in things)
            if (thing != null)
                thing.Active = shown;
    }
}
