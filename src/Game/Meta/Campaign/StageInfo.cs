namespace Duskfable.Game;

public record StageInfo
{
    public string name = "", line = "";
}
