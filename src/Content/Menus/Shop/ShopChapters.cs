namespace Duskfable.Content;

/// <summary>A storyteller's box with the pack of each chapter, and beside it the two offers that are made once.</summary>
internal static class ShopChapters
{
    private const float Width = 1200;
    private const float Height = 600;

    private static readonly string[] Things = ["gold", "whetstone", "gem", "rare-key"];

    public static Entity Section(ShopManager shop, ShopGoods goods)
    {
        shop.chapterPackageBuyInfo = goods.chapterPackageBuyInfo;
        shop.backgroundPackage = [.. Enumerable.Range(0, goods.chapterPackageBuyInfo.Length).Select(i => Kit.Sprite($"screens/packs/chapter-{i}"))];
        var cards = shop.chapters = new CardCarousel();
        var slide = Kit.Box("cards", Width, Height, Card(shop, out cards.main), Card(shop, out cards.sub).Hidden()).At(Spot.TopLeft).With(cards);
        var window = Kit.Box("box", Width, Height, slide).At(Spot.TopLeft);
        window.Rect().Clips = true;

        var offers = shop.salePackManager = new SalePackManager
        {
            first = goods.first, second = goods.second, firstPurchase = new SaleOffer(), secondPurchase = new SaleOffer(),
        };
        return Kit.Box("chapters", 1824, Height, window,
            Kit.SignButton("PreviousChapter", "left").At(Spot.Left, 12).OnClick(shop, nameof(ShopManager.PreviousMainPackage)),
            Kit.SignButton("NextChapter", "right").At(Spot.Left, Width - 124).OnClick(shop, nameof(ShopManager.NextMainPackage)),
            OfferCard(offers.firstPurchase, goods.first, "first", out offers.firstPurchaseNotify).At(Spot.TopLeft, 1224).OnLook(offers, nameof(SalePackManager.FirstPurchaseButton)),
            OfferCard(offers.secondPurchase, goods.second, "second", out offers.secondPurchaseNotify).At(Spot.TopLeft, 1224, 306)
                .OnLook(offers, nameof(SalePackManager.SecondPurchaseButton)));
    }

    /// <summary>The sheet of an offer.</summary>
    public static Entity Offer(SaleOffer offer, PackInfo pack, string picture, SalePackManager offers, string close, string buy)
    {
        var sheet = Kit.LitSheet("offer", 800, 740, Accent.Ember).At(Spot.Middle).Holding(
            Kit.Picture("screens/packs/" + picture, 380, 290).At(Spot.Top, 0, 40),
            Kit.NameText(pack.name, Palette.Ink).At(Spot.Top, 0, 336),
            Kit.Words(pack.line, Palette.Dusk).At(Spot.Top, 0, 402),
            ShopPacks.Contents(pack.packReward.Length, out offer.cells, 104).At(Spot.Top, 0, 456),
            Kit.BuyButton("BuyOffer", pack.Price, 420, 112, textSize: 44).At(Spot.Bottom, 0, 40).OnClick(offers, buy));
        var screen = Kit.MenuPopup("Offer " + picture, sheet, first: "Close", closes: (offers, close));
        offer.panel = sheet.Need<PaperPanel>();
        return screen;
    }

    private static Entity Card(ShopManager shop, out ChapterPackageManager card)
    {
        card = new ChapterPackageManager { itemText = new Label[Things.Length] };
        var things = Kit.Grid(2, 100, 12);
        things.Need<Layout>().Cell = new Vector2(210, 64);
        for (var i = 0; i < Things.Length; i++)
            things.Holding(Kit.Box(Things[i], 210, 64,
                Kit.Picture("icons/" + Things[i], 56).At(Spot.Left), Kit.Number("", Palette.Ink, 34).Into(out card.itemText[i]).At(Spot.Left, 70)));
        return Kit.LitSheet("card", Width - 12, Height - 8, Accent.Ember).At(Spot.TopLeft).With(card).Holding(
            Kit.Picture("screens/packs/chapter-0", 540, 432).Into(out card.packageImage).At(Spot.TopLeft, 90, 90),
            Kit.Overline("", Palette.Hex(0xB4502F)).Into(out card.chapterCount).At(Spot.TopLeft, 650, 72),
            Kit.NameText("", Palette.Ink).FontSize(46).Into(out card.title).At(Spot.TopLeft, 648, 108),
            Kit.Words("", Palette.Dusk, 26).Into(out card.line).At(Spot.TopLeft, 650, 172),
            things.At(Spot.TopLeft, 650, 234),
            Kit.BuyButton("BuyChapter", "", 410, 104, textSize: 40, Accent.Ember).Into(out card.buyButton).Into(out card.price).At(Spot.TopLeft, 646, 420)
                .OnClick(shop, nameof(ShopManager.BuyChapterPackage)),
            Kit.Row(16, Kit.Picture("screens/seal-taken", 72), Kit.Heading("Yours", Palette.Ink)).Into(out card.soldOutImage).At(Spot.TopLeft, 650, 430).Hidden());
    }

    private static Entity OfferCard(SaleOffer offer, PackInfo pack, string picture, out Entity notify) => Shop.Card(pack.name, pack.line, picture).With(offer).Holding(
        Kit.Button("Look " + picture, "Look", Accent.Quiet, 220, 92, textSize: 38).Into(out offer.look).At(Spot.BottomRight, 24, 34)
            .Holding(Kit.Dot(out _).At(Spot.TopRight, -8, -8).Into(out notify)),
        Kit.Locked("").Into(out offer.locked).Into(out offer.opens).At(Spot.BottomRight, 24, 44).Hidden(),
        Shop.Gone("Yours").Into(out offer.bought));

    private static Entity OnLook(this Entity card, SalePackManager offers, string operation)
    {
        card.Need<SaleOffer>().look.OnClick(offers, operation);
        return card;
    }
}
