namespace Duskfable.Game;

/// <summary>The chosen stage is played the hard way: hits count, not health, and no charms are dealt.</summary>
public static class HardMode
{
    /// <summary>The preference that remembers it.</summary>
    public const string Entry = "isHardMode";

    public static bool IsOn => Preferences.GetInt(Entry) == 1;
}
