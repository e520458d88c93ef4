namespace Duskfable.Game;

/// <summary>Shows, hides and writes what content has placed. What it has left out is skipped.</summary>
internal static class Optional
{
    public static void Show(params ReadOnlySpan<Entity?> things) => SetAll(things, true);
    public static void Hide(params ReadOnlySpan<Entity?> things) => SetAll(things, false);

    public static void Set(Entity? thing, bool shown)
    {
        if (thing != null)
            thing.Active = shown;
    }

    public static void Write(Label? label, string text)
    {
        if (label != null)
            label.Text = text;
    }

    /// <summary>Fills a gauge, from 0 to 1.</summary>
    public static void Fill(Image? gauge, float part)
    {
        if (gauge != null)
            gauge.Fill = part;
    }

    private static void SetAll(ReadOnlySpan<Entity?> things, bool shown)
    {
        foreach (var thing in things)
            Set(thing, shown);
    }
}
