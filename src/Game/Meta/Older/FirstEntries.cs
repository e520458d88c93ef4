namespace Duskfable.Game.Older;

/// <summary>What a new player begins with, in the preferences that these menus share with the stages.</summary>
public static class FirstEntries
{
    private static readonly (string Entry, int Value)[] Numbers =
    [
        ("MusicOn", 1), ("Theme", 0),
        ("_Gold", 0), ("_DM", 0), ("_SkillPoint", 0), ("_Chet", 0),
        ("_LvAtt", 0), ("_LvDash", 0), ("_LvHP", 0), ("_LvTrans", 0), ("_LvKhang", 8),
        ("T0C", 1), ("M0C", 1),
    ];

    /// <summary>Writes what is missing, and touches nothing else.</summary>
    public static void Write()
    {
        foreach (var (entry, value) in Numbers)
            if (!Preferences.Has(entry))
                Preferences.SetInt(entry, value);
        // It may have been bought on another device.
        if (CloudSaving.GetInt(IAPManager.NoAds) == 0)
            CloudSaving.SetInt(IAPManager.NoAds, 0);
        if (!Preferences.Has(Worn.Shape))
            Preferences.SetString(Worn.Shape, "T0");
        if (!Preferences.Has(Worn.Mask))
            Preferences.SetString(Worn.Mask, Worn.NoMask);
        Preferences.FlushLater();
    }
}
