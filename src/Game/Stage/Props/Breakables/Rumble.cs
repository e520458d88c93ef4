namespace Duskfable.Game;

/// <summary>What shaking things share.</summary>
internal static class Rumble
{
    /// <summary>A rumble from 1 to 5; anything else is silent.</summary>
    public static void Sound(int style)
    {
        if (style is >= 1 and <= 5)
            AudioPlus.Instance.AudioDatRung(style - 1);
    }

    /// <summary>A source for a thing's own sound, if it has one.</summary>
    public static AudioSource? SourceFor(Entity thing, AudioClip? clip, float volume) =>
        clip is null ? null : thing.Add(new AudioSource { Clip = clip, Volume = volume });
}
