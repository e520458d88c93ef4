namespace Duskfable.Game.Older;

public class ShapeWare
{
    public string name = "";
    public int price;
    /// <summary>The shape costs gems; the others cost gold.</summary>
    public bool isForGems;
}
