namespace Duskfable.Engine.Sound;

/// <summary>Plays sounds. Without a clip or a device it is silent, without an error.</summary>
public class AudioSource : Component
{
    private readonly List<Voice> _once = [];
    private Voice? _main;

    public AudioClip? Clip { get; set; }
    public float Volume { get; set; } = 1;
    public float Pitch { get; set; } = 1;
    public bool Loop { get; set; }
    public bool Mute { get; set; }
    public bool PlayOnStart { get; set; }
    /// <summary>What plays once goes on to its end when the source is gone: the click that changed the scene.</summary>
    public bool RingsOut { get; set; }
    public bool Playing => _main is { Over: false };

    /// <summary>Plays the clip from its beginning.</summary>
    public void Play() => PlayLater(0);

    public void PlayLater(float seconds)
    {
        _main?.Stop();
        _main = Clip == null || !CanPlay ? null : new Voice(this, Clip, 1, Loop, seconds);
    }

    /// <summary>Plays a clip beside whatever this source plays.</summary>
    public void PlayOnce(AudioClip? clip, float volume = 1)
    {
        if (clip == null || !CanPlay)
            return;

        _once.RemoveAll(IsOver);
        _once.Add(new Voice(this, clip, volume, false, 0));
    }

    public void Stop()
    {
        StopMain();
        foreach (var voice in _once)
            voice.Stop();
        _once.Clear();
    }

    protected internal override void Enabled()
    {
        if (PlayOnStart)
            Play();
    }

    protected internal override void Disabled()
    {
        if (RingsOut)
            StopMain();
        else
            Stop();
    }

    private void StopMain() => _main?.Stop();

    private bool CanPlay => Running && Entity.ActiveInScene;

    private static bool IsOver(Voice voice) => voice.Over;
}
