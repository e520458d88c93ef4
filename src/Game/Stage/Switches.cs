namespace Duskfable.Game;

/// <summary>Shows and hides things that content has listed; empty places are skipped.</summary>
internal static class Switches
{
    public static void Show(params ReadOnlySpan<Entity?> things) => Set(things, true);
    public static void Hide(params ReadOnlySpan<Entity?> things) => Set(things, false);

    private static void Set(ReadOnlySpan<Entity?> things, bool active)
    {
        foreach (var thing in things)
            if (thing != null)
                thing.Active = active;
    }
}
