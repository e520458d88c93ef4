namespace Duskfable.Game.Older;

public class ShapeWare
{
    public string name = "";
    public int price;
    /// <summary>The shape costs silver; the others cost copper.</summary>
    public bool isForGems;
}
