namespace Duskfable.Engine.Sound;

/// <summary>Plays sounds. Without a clip or a device it is silent, without an error.</summary>
[Shell]
public class AudioSource : Component
{
    public AudioClip? Clip { get; set; }
    public float Volume { get; set; } = 1;
    public float Pitch { get; set; } = 1;
    public bool Loop { get; set; }
    public bool Mute { get; set; }
    public bool PlayOnStart { get; set; }
    public bool Playing => throw new NotImplementedException();

    public void Play() => throw new NotImplementedException();
    public void PlayOnce(AudioClip? clip, float volume = 1) => throw new NotImplementedException();
    public void PlayLater(float seconds) => throw new NotImplementedException();
    public void Stop() => throw new NotImplementedException();
}
