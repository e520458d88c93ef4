namespace Duskfable.Game;

/// <summary>The older way to buy gems in a stage.</summary>
[Shell]
public partial class IAPManager : Component
{
    public static IAPManager instance;

    public void BuyDiamond_1a() { }
    public void BuyDiamond_2a() { }
    public void BuyDiamond_5a() { }
    public void BuyDiamond_10a() { }
}
