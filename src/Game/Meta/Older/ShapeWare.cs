namespace Duskfable.Game.Older;

public class ShapeWare
{
    public string name = "";
    public int price;
    /// <summary>Else it costs gold.</summary>
    public bool isForGems;
}
