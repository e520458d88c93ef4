namespace Duskfable.Game.Older;

/// <summary>The older title: it prepares the preferences and leads to the story, or to the menu for who knows it.</summary>
public class FirstScene : Component
{
    private const string Story = "CotTruyen";
    private const string Menu = "Select";
    private const string KnowsStory = "z1";
    [OfTheDevice] private const string Volume = "AudioValue";
    private const float PatienceSeconds = 15;

    public AudioSource theme;

    private bool _ready;

    protected override void Started()
    {
        FirstEntries.Write();
        Audio.Volume = Preferences.GetFloat(Volume, 1);
        if (SoundSettings.MusicOn)
            theme.Play();
        CallLater(nameof(Play), PatienceSeconds);
    }

    /// <summary>The title has come in.</summary>
    public void Ready() => _ready = true;

    public void Play()
    {
        if (!_ready)
            return;
        Clicks.Play(VFX_Music_UI.ButtonClick);
        Scene.Load(Preferences.GetInt(KnowsStory) == 0 ? Story : Menu);
    }
}
