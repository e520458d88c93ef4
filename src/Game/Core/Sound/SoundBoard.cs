namespace Duskfable.Game;

/// <summary>What plays the sounds of a stage, on sources that stand ready.</summary>
public abstract class SoundBoard : Component
{
    /// <summary>Puts a clip on a source and plays it.</summary>
    protected static void Play(AudioSource source, AudioClip? clip)
    {
        if (source == null || clip == null)
            return;
        source.Clip = clip;
        source.Play();
    }

    protected static void PlayAny(AudioSource source, AudioClip[] clips)
    {
        if (clips.Length > 0)
            Play(source, Picker.Any(clips));
    }

    protected static void PlayOwn(AudioSource source)
    {
        if (source != null)
            source.Play();
    }

    protected static void StopOwn(AudioSource source)
    {
        if (source != null)
            source.Stop();
    }

    /// <summary>Plays a clip that is not the last one of its set.</summary>
    protected static void PlayOther(AudioSource source, AudioClip[] clips, ref int last)
    {
        if (clips.Length > 0)
            Play(source, clips[Picker.AvoidLast(clips.Length, ref last)]);
    }

    /// <summary>Plays a clip that is none of the last two of its set.</summary>
    protected static void PlayOther(AudioSource source, AudioClip[] clips, ref int last, ref int older)
    {
        if (clips.Length > 0)
            Play(source, clips[Picker.AvoidLastTwo(clips.Length, ref last, ref older)]);
    }

    /// <summary>A chance in percent.</summary>
    protected static bool Chance(int percent) => Rng.Int(0, 100) < percent;

    /// <summary>A random memory, so that even the first pick avoids something.</summary>
    protected static int AnyOf<T>(T[] set) => Rng.Int(0, set.Length);
}
