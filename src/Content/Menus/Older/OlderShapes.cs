using Duskfable.Game.Older;

namespace Duskfable.Content;

/// <summary>The older house's twelve shapes, for copper or silver.</summary>
internal static class OlderShapes
{
    public static Entity Build(MainCanvas hub, OlderGoods goods)
    {
        var shop = new DisguiseManager { maincv = hub };
        shop.items = new ItemBtn[goods.shapes.Length];
        var shelf = Kit.Grid(6, 270, 10, [.. goods.shapes.Select((ware, i) => Shape(shop, ware, i))]).At(Spot.Top, 0, 150);
        return Kit.Box("shapes").Filling().With(shop).Holding(
            Kit.Wall(), Kit.Picture("screens/scenes/village").Tinted(OlderScenes.Evening), shelf, OlderScenes.AboutMoney().At(Spot.Bottom, 0, 272),
            OlderScenes.Action("ShapeAction", out shop.Btn, 400).At(Spot.Bottom, 0, 150).OnClick(shop, nameof(DisguiseManager.BtnClick)));
    }

    private static Entity Shape(DisguiseManager shop, ShapeWare ware, int number)
    {
        var item = shop.items[number] = new ItemBtn { itemName = $"T{number}", KieuTien = ware.isForGems ? 1 : 0, price = ware.price, disguiseManager = shop };
        var price = Kit.Price(ware.isForGems ? "silver" : "copper", ware.price, () => Wallet.Hub.Holds(item.Gold, item.Gems));
        return Card(ware.name, item, HeroDress.Portrait(number), price).OnClick(item, nameof(ItemBtn.Click));
    }

    /// <summary>The face of a shape, its name, and whether he has it.</summary>
    public static Entity Card(string name, ShapeItem item, string face, Entity price) => Kit.Box(name, 260, 300,
        Kit.Box("light").Filling().With(new Image { Sprite = Kit.Sprite("screens/row-lit") }).Into(out item.highlight).Hidden(),
        Kit.Picture(face, 190, 168).At(Spot.Top, 0, 14),
        Kit.Strip(Kit.Number(name, size: 26)).At(Spot.Top, 0, 184),
        price.Into(out item.priceMark).At(Spot.Bottom, 0, 4),
        Kit.Strip(Kit.Words("Yours", Palette.Mist, 26)).Into(out item.ownedMark).At(Spot.Bottom, 0, 4),
        Kit.Strip(Kit.Number("Worn", Palette.Gold, 26)).Into(out item.inUseMark).At(Spot.Bottom, 0, 4))
        .With(new Image { Sprite = Kit.Sprite("screens/row") }, new Button(), item);
}
