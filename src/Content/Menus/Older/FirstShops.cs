using Duskfable.Game.Older;

namespace Duskfable.Content;

/// <summary>What the first purse buys: shapes, and skills of seven stars.</summary>
internal static class FirstShops
{
    private const int Levels = 7;

    /// <summary>Their names at that time, and what unlocks those that coins can't buy.</summary>
    private static readonly (string Shape, string Name, string Face, int Price, string Special)[] Wares =
    [
        ("T1", "Bamboo", HeroDress.Portrait(1), 500, ""), ("T3", "Dusk", HeroDress.Portrait(3), 1500, ""), ("T5", "Poppy", HeroDress.Portrait(5), 3000, ""),
        ("T9", "Kumquat", HeroDress.Portrait(9), 6000, ""), ("bienhinh_bingo2", "Pumpkin", "things/pumpkin", 0, "Halo"),
    ];

    public static Entity Shapes(mainlv sounds, Label[] gold, Label[] gems)
    {
        var shop = new ShopCanvas { goldTexts = gold, gemTexts = gems, beginvalue = 1920, choice = new ChoiseBtn { sounds = sounds } };
        shop.choice.shop = shop;
        shop.choice.items = new ItemScript[Wares.Length];
        var cards = Wares.Select((ware, i) =>
        {
            var item = shop.choice.items[i] = new ItemScript { itemName = ware.Shape, price = ware.Price, specChar = ware.Special, choice = shop.choice };
            var price = ware.Special.Length > 0 ? Kit.Strip(Kit.Words("Not for copper", Palette.Mist, 24))
                : Kit.Price("copper", ware.Price, () => Wallet.First.Holds(ware.Price, 0));
            return OlderShapes.Card(ware.Name, item, ware.Face, price).At(Spot.TopLeft, 190 + i * 310, 20).OnClick(item, nameof(ItemScript.Sellect));
        }).ToArray();
        return Kit.Box("shapes").Filling().With(shop).Holding(Kit.Wall(),
            OlderScenes.Long(1920, 360, out shop.content, cards).At(Spot.TopLeft, 0, 260),
            Kit.Button("Choice", "", Accent.Quiet, 400, 112, textSize: 48).At(Spot.Bottom, 0, 170).Into(out shop.choice.word)
                .With(shop.choice).OnClick(shop.choice, nameof(ChoiseBtn.ClickOk)));
    }

    public static Entity Skills(OlderGoods goods, mainlv sounds, Label[] gold, Label[] gems)
    {
        var dash = new StarTreeDash();
        var shield = Kit.Picture("icons/shield", 70).At(Spot.TopRight, 30, 24).Into(out dash.shield);
        (string Name, StarTree Tree)[] trees = [("Attack", new StarTreeFi()), ("Dash", dash), ("Life", new StarTreeHP()), ("Transform", new StarTreeTrans())];
        var page = Kit.Box("skills").Filling().Holding(Kit.Wall());
        for (var i = 0; i < trees.Length; i++)
        {
            var (name, tree) = trees[i];
            tree.goldTexts = gold;
            tree.gemTexts = gems;
            tree.coinPrice = goods.coinPrice;
            tree.dmPrice = goods.dmPrice;
            tree.sounds = sounds;
            page.Holding(Tree(name, tree).At(Spot.TopLeft, 90 + i % 2 * 890, 140 + i / 2 * 400));
        }
        page.Find("Dash")!.Holding(shield);
        return page;
    }

    private static Entity Tree(string name, StarTree tree)
    {
        tree.marks = new Entity[Levels];
        tree.bars = new Entity[Levels];
        var stars = Kit.Row(38);
        for (var i = 0; i < Levels; i++)
            stars.Holding(Kit.Box($"{name} {i + 1}", 72, 72,
                Kit.Picture("screens/stop-closed", 72).At(Spot.Top),
                Kit.Picture("screens/stop-open", 72).At(Spot.Top).Into(out tree.bars[i]),
                OlderScenes.Chosen(out tree.marks[i]))
                .With(new Button()).OnClick(tree, nameof(StarTree.Select), i + 1));
        return Kit.LitSheet(name, 850, 370, Accent.Gold).With(tree).Holding(
            Kit.NameText(name, Palette.Ink).At(Spot.TopLeft, 44, 30),
            stars.At(Spot.Top, 0, 110),
            Kit.Words("", Palette.Dusk, 26).Wide(330).Aligned(TextAlign.Left).Into(out tree.info).At(Spot.BottomLeft, 44, 56),
            Kit.Row(8, Kit.Picture("icons/copper", 36), Kit.Number("", Palette.Ink, 28).Into(out tree.coinPriceText),
                Kit.Picture("icons/silver", 36), Kit.Number("", Palette.Ink, 28).Into(out tree.dmPriceText)).At(Spot.BottomRight, 50, 138),
            Kit.Button($"Learn {name}", "Learn", Accent.Gold, 260, 88, textSize: 40).At(Spot.BottomRight, 44, 40).OnClick(tree, nameof(StarTree.Upgrade)));
    }

    /// <summary>The counter where money was taken once. Nobody stands there any more.</summary>
    public static Entity Counter()
    {
        var counter = new InappCanvas();
        var sheet = Kit.LitSheet("counter", 820, 460, Accent.Gold).At(Spot.Middle).Holding(
            Kit.NameText("The counter is closed", Palette.Ink).At(Spot.Top, 0, 56),
            Kit.Words("What was bought here still counts.", Palette.Dusk, 30).At(Spot.Top, 0, 140),
            Kit.Row(24,
                Kit.Words("Ads: yes", Palette.Dusk).Into(out counter.adsOffered), Kit.Words("Ads: none", Palette.Gain).Into(out counter.adsRemoved),
                Kit.Words("Pumpkin: yours", Palette.Gain).Into(out counter.haloOwned)).At(Spot.Top, 0, 210),
            Kit.Button("CloseCounter", "Back", Accent.Gold, 340).At(Spot.Bottom, 0, 50).OnClick(counter, nameof(InappCanvas.Close)));
        return Kit.Screen("Counter", ScreenLayer.Popups, Kit.Box("page").Filling().Into(out counter.page).Hidden().Holding(
            Kit.Box("dark").Filling().With(new Image { Colour = new Color(Palette.Backdrop, 0.8f), CatchesTouches = true }), sheet)
            .WithKeys(escape: "CloseCounter", first: "CloseCounter")).With(counter);
    }
}
