namespace Duskfable.Game;

/// <summary>The sounds of menus and elements. It takes over the player's sound settings when it starts.</summary>
public partial class AudioManager : Component
{
    private const int Music = 0;
    private const int Interface = 1;
    private const float MusicDelay = 0.2f;

    public static AudioManager Instance { get => field.Alive()!; private set; }

    public AudioClip[] themeMusicClips = [];
    /// <summary>By <see cref="VFX_Music_UI"/>.</summary>
    public AudioClip[] vfxClips = [];
    /// <summary>The sources of this entity: music first, then the interface.</summary>
    public AudioSource[] audioSource = [];
    public AudioSource audioSourceInGame, audioSourceVFX, audiSourceVFXToHon, audioSourceBossChet;
    /// <summary>By <see cref="Elemental_VFX"/>.</summary>
    public AudioClip[] elementVFX = [];
    public AudioClip cucPowerClip, chillingBlastClip, normalBlastClip;

    protected override void Created()
    {
        Instance = this;
        audioSource = Entity.GetAll<AudioSource>();
    }

    protected override void Started()
    {
        if (!SoundSettings.MusicOn)
            SetMuteMusic(true);
        // In a stage the volume counts for everything already.
        if (ThemeController.Instance != null)
            return;
        foreach (var source in audioSource)
            source.Volume = SoundSettings.Volume;
    }

    // ---- menus ----

    public void PlayVFXMusicUI(VFX_Music_UI vfx) => audioSource[Interface].PlayOnce(vfxClips[(int)vfx]);

    public void PlayVFXUIDelay(VFX_Music_UI vfx, float delay)
    {
        audioSource[Interface].Clip = vfxClips[(int)vfx];
        audioSource[Interface].PlayLater(delay);
    }

    public void PlayTalesButtonSound() => PlayVFXMusicUI(VFX_Music_UI.ButtonClick);
    public void PlayCloseButtonSound() => PlayVFXMusicUI(VFX_Music_UI.ButtonClick);

    public void PlayThemeMusic(int theme)
    {
        audioSource[Music].Clip = themeMusicClips[theme];
        audioSource[Music].PlayLater(MusicDelay);
    }

    /// <summary>How loud the player wants what other sources of the menus play. In a stage the volume counts for everything already.</summary>
    public float InterfaceVolume => audioSource[Interface].Volume;

    public void SetMuteMusic(bool muted) => audioSource[Music].Mute = muted;

    public void SetVolume(float value)
    {
        audioSource[Music].Volume = value;
        audioSource[Interface].Volume = value;
    }

    // ---- stages ----

    public void PlayVFXInGame(AudioClip clip) => audioSourceInGame.PlayOnce(clip);
    public void PlayElementalVFX(Elemental_VFX vfx) => audioSourceVFX.PlayOnce(elementVFX[(int)vfx]);
    public void PlayElementalVFXToHon(Elemental_VFX vfx) => audiSourceVFXToHon.PlayOnce(elementVFX[(int)vfx]);
    public void PlayCucPowerAudio() => audioSourceInGame.PlayOnce(cucPowerClip);
    public void PlayNormalBlastAudio() => audiSourceVFXToHon.PlayOnce(normalBlastClip);
    public void PlayChillingBlastAudio() => audiSourceVFXToHon.PlayOnce(chillingBlastClip);

    public void PlayBossChet(AudioClip clip, float pitch, float volume)
    {
        audioSourceBossChet.Clip = clip;
        audioSourceBossChet.Pitch = pitch;
        audioSourceBossChet.Volume = volume;
        audioSourceBossChet.Play();
    }
}
