namespace Duskfable.Game;

/// <summary>The chosen stage is played the hard way: hits count, not HP, and no abilities are dealt.</summary>
public static class HardMode
{
    /// <summary>The preference that remembers it.</summary>
    public const string Entry = "isHardMode";

    public static bool IsOn => Preferences.GetInt(Entry) == 1;
}
