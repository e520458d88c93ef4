namespace Duskfable.Game;

/// <summary>What the player can set on this device: music, volume, and the numbers over whoever is hit.</summary>
[Order(StartOrder.MenuScreens)]
public class SettingManager : Component
{
    public const string MusicOnOff = "MusicOn";
    public const string VolumeValue = "VolumeValue";
    public const string DMGOnOff = "DMGOnOff";

    public PaperPanel settingPanel;
    public Slider volumeSlider;
    public PaperSwitch musicSwitch, DMGSwitch;
    /// <summary>The page about what is stored of a player; without one there is no button for it.</summary>
    public string policyPage = "";

    protected override void Started()
    {
        musicSwitch.IsOn = IsOn(MusicOnOff);
        DMGSwitch.IsOn = IsOn(DMGOnOff);
        if (!Preferences.Has(VolumeValue))
            Preferences.SetFloat(VolumeValue, 1);
        volumeSlider.Value = Preferences.GetFloat(VolumeValue, 1);
        volumeSlider.Changed.Add(OnMusicSliderChange);
    }

    public void MusicButton()
    {
        Flip(MusicOnOff, musicSwitch);
        AudioManager.Instance.Alive()?.SetMuteMusic(!musicSwitch.IsOn);
    }

    /// <summary>The next stage asks for it when it begins.</summary>
    public void DMGButton() => Flip(DMGOnOff, DMGSwitch);

    public void OnMusicSliderChange(float value)
    {
        Preferences.SetFloat(VolumeValue, value);
        Preferences.FlushLater();
        AudioManager.Instance.Alive()?.SetVolume(value);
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

    private static bool IsOn(string setting)
    {
        if (!Preferences.Has(setting))
            Preferences.SetInt(setting, 1);
        return Preferences.GetInt(setting) == 1;
    }

    private static void Flip(string setting, PaperSwitch shown)
    {
        var on = !IsOn(setting);
        Preferences.SetInt(setting, on ? 1 : 0);
        Preferences.FlushLater();
        shown.IsOn = on;
    }
}
