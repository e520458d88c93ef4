namespace Duskfable.Content;

/// <summary>All packs of the shop, each with all that is in it, one after the other. They are bought where they lie in the shop, and a button leads there.</summary>
internal static class ShopOffers
{
    private const float Width = 1180;
    private const float Height = 520;
    private const int Things = 4;

    public static Entity Build(ShopGoods goods, out PackOfferManager offers)
    {
        offers = new PackOfferManager { cards = new CardCarousel() };
        List(offers, goods);
        var slide = Kit.Box("cards", Width, Height, Card(offers, out offers.cards.main), Card(offers, out offers.cards.sub).Hidden()).At(Spot.TopLeft).With(offers.cards);
        var window = Kit.Box("window", Width, Height, slide).At(Spot.Top, 0, 130);
        window.Rect().Clips = true;
        var sheet = Kit.LitSheet("offers", 1420, 740, Accent.Gold).At(Spot.Middle).Holding(
            Kit.NameText("All offers", Palette.Ink).At(Spot.Top, 0, 48),
            window,
            Kit.SignButton("PreviousOffer", "left").At(Spot.Left, 20).OnClick(offers, nameof(PackOfferManager.PreviousPackOffer)),
            Kit.SignButton("NextOffer", "right").At(Spot.Right, 20).OnClick(offers, nameof(PackOfferManager.NextPackOffer)));
        var screen = Kit.MenuPopup("Offers", sheet, first: "NextOffer");
        offers.packOfferPopUp = screen.Find("page")!;
        return screen.With(offers);
    }

    private static void List(PackOfferManager offers, ShopGoods goods)
    {
        var pictures = new List<Sprite>();
        Add("first", goods.first, ShopManager.Chapters, -1, goods.first.packReward);
        Add("second", goods.second, ShopManager.Chapters, -1, goods.second.packReward);
        for (var i = 0; i < goods.daily.Length; i++)
            Add($"daily-{i}", goods.daily[i], ShopManager.Packs, -1, goods.daily[i].packReward);
        for (var i = 0; i < goods.chapterPackageBuyInfo.Length; i++)
        {
            var pack = goods.chapterPackageBuyInfo[i];
            Add($"chapter-{i}", pack, ShopManager.Chapters, i, new(ItemUniversalID.GOLD, pack.gold), new(ItemUniversalID.MATERIAL, pack.mat),
                new(ItemUniversalID.GEM, pack.gem), new(ItemUniversalID.KEY_RARE, pack.key));
        }
        offers.packBackground = [.. pictures];

        void Add(string picture, Ware ware, int section, int chapter, params RewardSalePack[] rewards)
        {
            offers.packOfferList.Add(new PackOfferInfo
            {
                ware = ware, backGround = pictures.Count, section = section, chapter = chapter,
                packRewardArray = [.. rewards.Select(reward => new PackRewardInfo { itemID = reward.itemID, amount = reward.amount })],
            });
            pictures.Add(Kit.Sprite("screens/packs/" + picture));
        }
    }

    private static Entity Card(PackOfferManager offers, out ChapterPackageManager card)
    {
        card = new ChapterPackageManager { itemText = new Label[Things], itemIcon = new Image[Things] };
        var things = Kit.Grid(2, 100, 14);
        things.Need<Layout>().Cell = new Vector2(270, 92);
        for (var i = 0; i < Things; i++)
            things.Holding(Kit.Box("thing", 270, 92,
                Kit.Box("icon", 80, 80).With(new Image { KeepAspect = true }).Into(out card.itemIcon[i]).At(Spot.Left),
                Kit.Number("", Palette.Ink, 36).Into(out card.itemText[i]).At(Spot.Left, 94)));
        var window = Kit.Box("window", 500, Height,
            Kit.Picture("screens/rays", 900, 900).Tinted(new Color(Palette.Gold, 0.3f)).At(Spot.Middle),
            Kit.Box("picture", 440, 420).With(new Image { KeepAspect = true }).Into(out card.packageImage).At(Spot.Middle)).At(Spot.TopLeft, 50);
        window.With(new Image { Sprite = Kit.Sprite("screens/row") }).Rect().Clips = true;
        return Kit.Box("card", Width, Height,
            window,
            Kit.NameText("", Palette.Ink).FontSize(56).Into(out card.title).At(Spot.TopLeft, 600, 26),
            Kit.Words("", Palette.Dusk, 26).Into(out card.line).At(Spot.TopLeft, 602, 104),
            things.At(Spot.TopLeft, 600, 176),
            Kit.Row(14, Kit.Picture("glyphs/ink/shop", 52), Kit.Number("", Palette.Ink, 54).Into(out card.price)).At(Spot.TopLeft, 600, 420),
            Kit.Button("ToOffer", "Go there", Accent.Gold, 270, 88, textSize: 34).At(Spot.TopLeft, 890, 408).OnClick(offers, nameof(PackOfferManager.GoToPackOffer))).At(Spot.TopLeft).With(card);
    }
}
