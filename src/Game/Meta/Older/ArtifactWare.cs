namespace Duskfable.Game.Older;

public class ArtifactWare
{
    public string name = "", line = "", picture = "";
    /// <summary>The price in dollars.</summary>
    public float price;
    /// <summary>What the hero wears of it, if it is a mask.</summary>
    public string mask = "";
}
