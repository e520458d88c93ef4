using Microsoft.Xna.Framework.Audio;

namespace Duskfable.Engine.Sound;

/// <summary>Puts files on the device: effects from memory, music as a stream.</summary>
internal static class Soundings
{
    private static readonly Dictionary<string, Effect> Effects = [];

    /// <summary>Null when the file cannot be played, which is logged once, or when too much sounds already.</summary>
    /// <param name="since">How long a stream has been going on already, in seconds.</param>
    public static ISounding? Start(string file, string? fightFile, bool loop, float since, float volume, float pitch)
    {
        try
        {
            if (file.EndsWith(".ogg", StringComparison.Ordinal))
                return new MusicStream(file, fightFile, loop, since);

            if (!Effects.TryGetValue(file, out var effect))
                Effects[file] = effect = new Effect(SoundEffect.FromFile(Path.Combine(SoundList.Folder, file)));
            return effect.Start(loop, volume, pitch);
        }
        catch (InstancePlayLimitException)
        {
            return null;
        }
        catch (Exception problem) when (problem is IOException or ArgumentException or InvalidDataException)
        {
            if (Effects.TryAdd(file, new Effect(null)))
                Log.Error($"The sound {file} cannot be played: {problem.Message}");
            return null;
        }
    }

    /// <summary>The device counts pitch in octaves.</summary>
    public static float Octaves(float pitch) => Math.Clamp(MathF.Log2(Math.Max(pitch, 0.01f)), -1, 1);

    /// <summary>A loaded effect with the instances that have sounded and can sound again.</summary>
    private sealed class Effect(SoundEffect? sound)
    {
        private readonly Stack<Sounding> _free = [];

        public ISounding? Start(bool loop, float volume, float pitch)
        {
            if (sound == null)
                return null;

            if (!_free.TryPop(out var sounding))
                sounding = new Sounding(this, sound.CreateInstance());
            sounding.Start(loop, volume, pitch);
            return sounding;
        }

        private sealed class Sounding(Effect effect, SoundEffectInstance instance) : ISounding
        {
            public void Start(bool loop, float volume, float pitch)
            {
                if (instance.IsLooped != loop)
                    instance.IsLooped = loop;
                Follow(volume, pitch);
                instance.Play();
            }

            public void Follow(float volume, float pitch)
            {
                instance.Volume = volume;
                instance.Pitch = Octaves(pitch);
            }

            public void Stop()
            {
                instance.Stop();
                effect._free.Push(this);
            }
        }
    }
}
