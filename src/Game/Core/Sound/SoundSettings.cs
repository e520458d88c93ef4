namespace Duskfable.Game;

/// <summary>What the player has set for music and volume, on this device.</summary>
public static class SoundSettings
{
    private const string MusicKey = SettingManager.MusicOnOff;
    private const string VolumeKey = SettingManager.VolumeValue;
    [OfTheDevice] private const string ThemeKey = "Theme";

    public static bool MusicOn
    {
        get
        {
            if (!Preferences.Has(MusicKey))
                MusicOn = true;
            return Preferences.GetInt(MusicKey) == 1;
        }
        set
        {
            Preferences.SetInt(MusicKey, value ? 1 : 0);
            Preferences.FlushLater();
        }
    }

    /// <summary>0 to 1.</summary>
    public static float Volume
    {
        get
        {
            if (!Preferences.Has(VolumeKey))
                Preferences.SetFloat(VolumeKey, 1);
            return Preferences.GetFloat(VolumeKey, 1);
        }
        set
        {
            Preferences.SetFloat(VolumeKey, value);
            Preferences.FlushLater();
        }
    }

    /// <summary>The track that the next stage begins with.</summary>
    public static int Theme
    {
        get => Preferences.GetInt(ThemeKey);
        set
        {
            Preferences.SetInt(ThemeKey, value);
            Preferences.FlushLater();
        }
    }
}
