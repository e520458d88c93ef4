namespace Duskfable.Game.Older;

/// <summary>What the hero has put on, by name, as the stages read it.</summary>
public static class Worn
{
    /// <summary>The entry of his body while he is transformed.</summary>
    public const string Shape = "TransInUse";
    /// <summary>The entry of his mask.</summary>
    public const string Mask = "MaskInUse";
    public const string NoMask = "M0";

    public static bool Is(string entry, string name) => Preferences.GetString(entry) == name;

    public static void PutOn(string entry, string name)
    {
        Preferences.SetString(entry, name);
        Preferences.FlushLater();
    }
}
