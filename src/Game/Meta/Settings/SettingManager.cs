namespace Duskfable.Game;

/// <summary>What the player can set on this device: music, volume, and the numbers over whoever is hit.</summary>
[Order(StartOrder.MenuScreens)]
public class SettingManager : Component
{
    [OfTheDevice] public const string MusicOnOff = "MusicOn";
    [OfTheDevice] public const string VolumeValue = "VolumeValue";
    [OfTheDevice] public const string DMGOnOff = "DMGOnOff";
    /// <summary>Set by the window.</summary>
    [OfTheDevice] public const string FullScreen = "FullScreen";

    public PaperPanel settingPanel;
    public Slider volumeSlider;
    public PaperSwitch musicSwitch, DMGSwitch;
    /// <summary>The page about what is stored of a player; without one there is no button for it.</summary>
    public string policyPage = "";

    protected override void Started()
    {
        musicSwitch.IsOn = SoundSettings.MusicOn;
        volumeSlider.Value = SoundSettings.Volume;
        volumeSlider.Changed.Add(OnMusicSliderChange);
        DMGSwitch.IsOn = ShowsDamage;
    }

    /// <summary>Numbers over whoever is hit. The next stage asks for it when it begins.</summary>
    public static bool ShowsDamage
    {
        get
        {
            if (!Preferences.Has(DMGOnOff))
                ShowsDamage = true;
            return Preferences.GetInt(DMGOnOff) == 1;
        }
        private set
        {
            Preferences.SetInt(DMGOnOff, value ? 1 : 0);
            Preferences.FlushLater();
        }
    }

    public void MusicButton()
    {
        musicSwitch.IsOn = SoundSettings.MusicOn = !musicSwitch.IsOn;
        AudioManager.Instance?.SetMuteMusic(!musicSwitch.IsOn);
    }

    public void DMGButton() => DMGSwitch.IsOn = ShowsDamage = !DMGSwitch.IsOn;

    public void OnMusicSliderChange(float value)
    {
        SoundSettings.Volume = value;
        AudioManager.Instance?.SetVolume(value);
    }

    public void CloseSettingPanel() => settingPanel.Close();

    public void RateUsButton() => RateUs();
    public void PrivacyPolicyButton() => policyClick();

    public static void RateUs()
    {
        if (HasStorePage)
            App.OpenPage($"market://details?id={App.PackageId}");
    }

    public void policyClick() => App.OpenPage(policyPage);

    /// <summary>Only there can players say what they think of it.</summary>
    public static bool HasStorePage => App.Platform == "Android";
}
