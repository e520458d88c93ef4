namespace Duskfable.Engine.Sound;

/// <summary>A sound or a piece of music by its name in the sound list; effects may have several takes.</summary>
[Shell]
public sealed class AudioClip
{
    public string Name { get; init; } = "";
    public float Seconds { get; init; }
}
