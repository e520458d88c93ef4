using Microsoft.Xna.Framework.Audio;

namespace Duskfable.Engine.Sound;

/// <summary>The game's sound as a whole. Nothing is heard until the window opens the device; all else goes on as if it were.</summary>
public static class Audio
{
    /// <summary>How loud music stays while a sting speaks, and how fast it steps back.</summary>
    private const float MusicBehind = 0.15f, SecondsToStepBack = 0.5f;

    /// <summary>What is left of each sound, so that the loudest blows of a fight have room above the drums.</summary>
    private const float Headroom = 0.6f;

    private const float FadeSeconds = 0.15f;

    /// <summary>Beginnings so close together are one sound to the ear.</summary>
    private const float OneSoundSeconds = 0.04f;

    private static readonly List<Voice> Voices = [];
    /// <summary>What was stopped in its middle, and the time that is left to it.</summary>
    private static readonly List<(ISounding Sound, float Volume, float Pitch, float Left)> Fading = [];
    /// <summary>When each sound last began, and how loud.</summary>
    private static readonly Dictionary<string, (float At, float Volume)> Begun = [];
    private static float _music = 1;

    /// <summary>The volume of everything, 0 to 1.</summary>
    public static float Volume { get; set; } = 1;

    /// <summary>Silences the device without touching the player's volume.</summary>
    public static bool Muted { get; set; }

    /// <summary>Fades music that has a fight version over to it, and back, without losing the beat.</summary>
    public static bool Fighting { get; set; }

    /// <summary>True when there is a device to be heard on.</summary>
    public static bool Heard { get; private set; }

    /// <summary>Opens the sound device; without one the game plays on in silence.</summary>
    public static void Open()
    {
        try
        {
            SoundEffect.Initialize();
            SoundEffect.MasterVolume = Headroom;
            Heard = true;
        }
        catch (Exception problem) when (problem is NoAudioHardwareException or DllNotFoundException or TypeInitializationException)
        {
            Log.Info("No sound device: the game plays in silence.");
        }
    }

    internal static float Loudness(AudioClip clip) =>
        Muted ? 0 : Volume * (clip.Family == "music" ? _music : 1);

    /// <summary>Whether one hears that it begins. Ten jars that break at once are no louder than the loudest.</summary>
    internal static bool Stands(AudioClip clip, float volume)
    {
        var now = Time.RealNow;
        if (!clip.Endless && Begun.TryGetValue(clip.Name, out var last) && now - last.At < OneSoundSeconds && volume <= last.Volume)
            return false;
        Begun[clip.Name] = (now, volume);
        return true;
    }

    /// <summary>Whether the same endless sound is heard from elsewhere: four rods hum like the loudest of them, and among equals like the first.</summary>
    internal static bool IsCovered(Voice voice)
    {
        var isFirst = true;
        foreach (var other in Voices)
        {
            if (other == voice)
                isFirst = false;
            else if (other.Covers(voice, isFirst))
                return true;
        }
        return false;
    }

    internal static void Add(Voice voice) => Voices.Add(voice);

    internal static void FadeOut(ISounding sound, float volume, float pitch) => Fading.Add((sound, volume, pitch, FadeSeconds));

    /// <summary>Once a frame: volumes follow their sources, music is fed, and what has ended makes room.</summary>
    internal static void Frame()
    {
        var kept = 0;
        var speaks = false;
        for (var i = 0; i < Voices.Count; i++)
        {
            var voice = Voices[i];
            voice.Frame();
            speaks |= voice is { Over: false, Family: "sting" };
            if (!voice.Over)
                Voices[kept++] = voice;
        }
        Voices.RemoveRange(kept, Voices.Count - kept);

        var step = Time.RealDelta / SecondsToStepBack;
        _music = speaks ? Math.Max(MusicBehind, _music - step) : Math.Min(1, _music + step);
        Fade(Time.RealDelta);
    }

    /// <summary>The game is suspended. What goes round would else sound on, since no frame comes to follow it.</summary>
    internal static void Hush()
    {
        foreach (var voice in Voices)
            voice.Hush();
        foreach (var (sound, _, pitch, _) in Fading)
            sound.Follow(0, pitch);
    }

    private static void Fade(float seconds)
    {
        for (var i = Fading.Count - 1; i >= 0; i--)
        {
            var (sound, volume, pitch, left) = Fading[i];
            left -= seconds;
            if (left > 0)
            {
                sound.Follow(volume * left / FadeSeconds, pitch);
                Fading[i] = (sound, volume, pitch, left);
                continue;
            }
            sound.Stop();
            Fading.RemoveAt(i);
        }
    }

    /// <summary>For the next game in this process.</summary>
    internal static void Reset()
    {
        foreach (var voice in Voices)
            voice.End();
        Voices.Clear();
        foreach (var (sound, _, _, _) in Fading)
            sound.Stop();
        Fading.Clear();
        Begun.Clear();
        Volume = _music = 1;
        Muted = Fighting = false;
    }
}
