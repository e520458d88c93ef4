namespace Duskfable.Game.Older;

/// <summary>A sound that something else calls for.</summary>
public class PlayAudioSource : Component
{
    public AudioSource? sound;

    public void PlayAudio() => sound.Alive()?.Play();
}
