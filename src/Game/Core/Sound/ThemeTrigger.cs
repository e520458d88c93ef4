namespace Duskfable.Game;

/// <summary>A zone that changes the music once, when the hero enters it.</summary>
public partial class ThemeTrigger : HeroTrigger
{
    public ThemeStyle themeStyle;
    /// <summary>One of these plays with the style <see cref="ThemeStyle.Clip"/>.</summary>
    public AssetReference<AudioClip>[] AudioClipR = [];

    protected override void Entered()
    {
        SwitchOff();
        switch (themeStyle)
        {
            case ThemeStyle.Clip when AudioClipR.Length == 0:
                Log.Warn($"ThemeTrigger '{Name}' kiểu Clip nhưng AudioClipR đang trống.", this);
                Entity.Destroy();
                break;
            case ThemeStyle.Clip: ThemeChangeClipRieng(); break;
            case ThemeStyle.DoanDauJapan: ThemeChange(); break;
            case ThemeStyle.Boss: ThemeChangeBoss(); break;
            case ThemeStyle.SuperBoss: ThemeChangeSuperBoss(); break;
        }
    }

    public void ThemeChange()
    {
        ThemeController.Instance.ThemeChange();
        Entity.Destroy();
    }

    public void ThemeChangeClipRieng()
    {
        ThemeController.Instance.ThemeChangeClipRieng(Picker.Any(AudioClipR));
        Entity.Destroy();
    }

    public void ThemeChangeBoss()
    {
        ThemeController.Instance.ThemeChangeBoss();
        Entity.Destroy();
    }

    public void ThemeChangeSuperBoss()
    {
        ThemeController.Instance.ThemeChangeSuperBoss();
        Entity.Destroy();
    }

    public void KetThucBoss()
    {
        ThemeController.Instance.KetThucBoss();
        Entity.Destroy();
    }
}
