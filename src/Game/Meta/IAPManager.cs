namespace Duskfable.Game;

/// <summary>The older way to buy gems in a stage.</summary>
[Shell]
public partial class IAPManager : Component
{
    public static IAPManager Instance;
    public void BuyDiamond(int pack) { }
}
