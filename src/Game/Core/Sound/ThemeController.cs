namespace Duskfable.Game;

/// <summary>The music of a stage: its own track, and what zones and bosses change it to.</summary>
public partial class ThemeController : MusicFader
{
    private const float SecondsUntilNextTheme = 2;

    public static ThemeController Instance { get => field.Alive()!; private set; }

    /// <summary>The fire that crackles in a stage of frost.</summary>
    public AudioSource AudioSource_Music_Lua;
    /// <summary>The snowstorm, heard from outside and from inside.</summary>
    public AssetReference<AudioClip> BaoTuyetOutsiteClip = new(), BaoTuyetInsiteClip = new();

    public bool musicOn;
    /// <summary>The label of the pause menu's music button.</summary>
    public Label? musicOnOffTxt;

    /// <summary>Which track plays.</summary>
    public int theme;
    /// <summary>A zone has changed the music in this stage.</summary>
    public bool chuyennhacroi;
    /// <summary>The stage's own track, to which the music comes back after a boss.</summary>
    public AssetReference<AudioClip>? nhacNen;

    public int MusicCount => Library != null ? Library.MusicCount : 0;

    private static AudioAdressableManager Library => AudioAdressableManager.Instance;

    protected override void Created() => Instance = this;

    protected override void Started()
    {
        Audio.Volume = SoundSettings.Volume;
        BaoTuyet = MainEventsLog.Instance != null && MainEventsLog.Instance.freezzLevel;
        musicOn = SoundSettings.MusicOn;
        ShowMusicOn();
        if (BaoTuyet)
        {
            SetStorm(vol1, vol2);
            StartStorm();
            return;
        }

        Mix();
        theme = Wrap(SoundSettings.Theme);
        PhatNhacThemeDauTien(theme);
        CallLater(nameof(SaveThemeToNext), SecondsUntilNextTheme);
    }

    protected override void Frame()
    {
        if (BaoTuyet)
            FadeStorm();
        else
            Fade();
    }

    /// <summary>The volume of everything is the stage's affair; the menus set their sources.</summary>
    protected override void Destroyed()
    {
        Audio.Volume = 1;
        Audio.Fighting = false;
    }

    /// <summary>Plays the stage's first track.</summary>
    public void PhatNhacThemeDauTien(int index)
    {
        if (Library == null)
        {
            Log.Warn("Không có AudioAdressableManager trong scene, không phát được nhạc theme.");
            return;
        }

        nhacNen = Library.GetMusicReference(index);
        Library.LoadMusic(nhacNen, clip =>
        {
            if (this == null)
                return;

            AudioSource_Music_Main.Clip = clip;
            MainPlaying = true;
            StopFadeIn();
            fadeInCoroutine = Run(FadeInMain());
        });
    }

    /// <summary>The next stage begins with the next track, unless a zone has seen to that.</summary>
    public void SaveThemeToNext()
    {
        if (!chuyennhacroi)
            AdvanceTheme();
    }

    /// <summary>The pause menu's music button.</summary>
    public void MusicOnOff()
    {
        SoundSettings.MusicOn = musicOn = !musicOn;
        ShowMusicOn();
        MainEventsLog.Instance?.Click_Sound_Play();
    }

    /// <summary>Music that is off plays on unheard, so it comes back where it would be. The storm is none, and every other sound stays.</summary>
    private void ShowMusicOn()
    {
        AudioSource_Music_Main.Mute = AudioSource_Music_Phu.Mute = !musicOn && !BaoTuyet;
        if (musicOnOffTxt != null)
            musicOnOffTxt.Text = musicOn ? "<size=32>M</size>USIC : ON" : "<size=32>M</size>USIC : OFF";
    }

    private void StartStorm()
    {
        if (Library == null)
        {
            Log.Warn("Không có AudioAdressableManager trong scene, không phát được âm bão tuyết.");
            return;
        }

        Library.LoadAmbient(BaoTuyetOutsiteClip, clip => PlayStorm(AudioSource_Music_Main, clip, vol1));
        Library.LoadAmbient(BaoTuyetInsiteClip, clip => PlayStorm(AudioSource_Music_Phu, clip, vol2));
    }

    private void PlayStorm(AudioSource source, AudioClip clip, float weight)
    {
        if (this == null)
            return;
        source.Clip = clip;
        if (weight > 0)
            source.Play();
    }

    private void AdvanceTheme()
    {
        theme = Wrap(theme + 1);
        SoundSettings.Theme = theme;
    }

    private int Wrap(int track) => track < MusicCount ? track : 0;
}
