namespace Duskfable.Game;

/// <summary>What a boss is called, the line on his card, how his tale ends, and the music to which he fights.</summary>
public record BossInfo
{
    public string name = "", line = "", ending = "", music = "";
}
