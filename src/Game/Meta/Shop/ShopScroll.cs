namespace Duskfable.Game;

/// <summary>The long page of the shop. Where the keys go, the whole section is shown.</summary>
public class ShopScroll : ScrollView
{
    public ShopManager shop;

    public override void ToChild(RectTransform child) => shop.ShowSectionOf(child);
}
