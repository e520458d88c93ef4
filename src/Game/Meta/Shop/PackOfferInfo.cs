namespace Duskfable.Game;

/// <summary>An offer of the offer carousel.</summary>
public class PackOfferInfo
{
    public string date = "";
    public Ware ware = new();
    public PackRewardInfo[] packRewardArray = new PackRewardInfo[4];
    /// <summary>The place of its picture among the carousel's.</summary>
    public int backGround;
    /// <summary>The section of the shop where it is sold, and the chapter whose pack it is; -1 for none.</summary>
    public int section, chapter = -1;
}
