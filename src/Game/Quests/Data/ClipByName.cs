using System.Text.Json;

namespace Duskfable.Game;

/// <summary>Lets data name a sound of the list sound/sounds.json.</summary>
public sealed class ClipByName() : ByName<AudioClip>(
    name => SoundList.Names.Contains(name) ? AudioClip.Get(name) : throw new JsonException($"There is no sound \"{name}\"."), clip => clip.Name);
