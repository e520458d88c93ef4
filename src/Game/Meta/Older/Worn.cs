namespace Duskfable.Game.Older;

/// <summary>What the hero has put on, by name, as the stages read it.</summary>
public static class Worn
{
    /// <summary>The entries: his body while he is transformed, and his mask.</summary>
    public const string Shape = "TransInUse", Mask = "MaskInUse";
    public const string NoMask = "M0";

    public static bool Is(string entry, string name) => Preferences.GetString(entry) == name;

    public static void PutOn(string entry, string name)
    {
        Preferences.SetString(entry, name);
        Preferences.FlushLater();
    }
}
