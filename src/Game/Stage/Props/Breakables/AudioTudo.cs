namespace Duskfable.Game;

/// <summary>Plays whatever sound it is given.</summary>
public class AudioTudo : Component
{
    internal AudioSource audSource;

    protected override void Created() => audSource = Need<AudioSource>();

    public void PlayAudioTuDo(AudioClip clip, float volume)
    {
        audSource.Clip = clip;
        audSource.Volume = volume;
        audSource.Play();
    }
}
