namespace Duskfable.Game;

public record ChapterInfo
{
    public string name = "", line = "";
    /// <summary>What opens it.</summary>
    public string locked = "";
    /// <summary>What the board of its last stage tells.</summary>
    public string end = "";
}
