namespace Duskfable.Game;

public record StageInfo
{
    public string name = "", line = "";
    /// <summary>What stands in place of the line once the stage was won; empty where it stays true.</summary>
    public string afterwards = "";
}
