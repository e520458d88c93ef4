namespace Duskfable.Engine.Sound;

/// <summary>A sound or a piece of music by its name in the sound list; effects may have several takes.</summary>
public sealed class AudioClip
{
    private uint _chance = 2463534242;
    private int _last = -1;

    public string Name { get; init; } = "";
    /// <summary>Who it is heard with; each family has a volume of its own.</summary>
    public string Family { get; init; } = "";
    public float Seconds { get; init; }
    /// <summary>Made to go round without a seam.</summary>
    public bool Endless { get; init; }
    public string[] Files { get; init; } = [];

    /// <summary>A storm goes on while nobody hears it, so whoever steps out into it again doesn't hear the same gust.</summary>
    internal bool GoesOnUnheard => Endless && Family == "storm";

    /// <summary>The sound of this name; an unknown name is silent, with an error line.</summary>
    public static AudioClip Get(string name) => SoundList.Get(name);

    /// <summary>The takes of a sound, each as a sound of its own, for those who choose among them.</summary>
    public static AudioClip[] Takes(string name)
    {
        var clip = Get(name);
        return clip.Files.Length < 2 ? [clip] : [.. clip.Files.Select(clip.Take)];
    }

    /// <summary>The same music with more drums, for fights; most sounds have none.</summary>
    internal string? FightFile => SoundList.Find(Name + "-fight")?.Files[0];

    private AudioClip Take(string file) => new() { Name = Name, Family = Family, Seconds = Seconds, Endless = Endless, Files = [file] };

    /// <summary>A take that is not the last one. It draws its own chance, so that sounds never change what happens in the game.</summary>
    internal string? NextTake()
    {
        if (Files.Length < 2)
            return Files.Length == 0 ? null : Files[0];

        _chance ^= _chance << 13;
        _chance ^= _chance >> 17;
        _chance ^= _chance << 5;
        _last = _last < 0
            ? (int)(_chance % (uint)Files.Length)
            : (_last + 1 + (int)(_chance % (uint)(Files.Length - 1))) % Files.Length;
        return Files[_last];
    }
}
