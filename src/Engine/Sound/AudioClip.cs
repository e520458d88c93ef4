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

    /// <summary>The sound of this name; an unknown name is silent, with an error line.</summary>
    public static AudioClip Get(string name) => SoundList.Get(name);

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
