namespace Duskfable.Game.Older;

/// <summary>The hub's shelf of things for money.</summary>
public class ShopPanel : Component
{
    private static IAPManager? Store => IAPManager.Instance;

    public void BuyRemoveAd() => Store?.BuyRemoveAds();
    public void BuyDiamond_1() => Store?.BuyDiamond_1();
    public void BuyDiamond_2() => Store?.BuyDiamond_2();
    public void BuyDiamond_5() => Store?.BuyDiamond_5();
    public void BuyDiamond_10() => Store?.BuyDiamond_10();
}
