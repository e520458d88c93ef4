namespace Duskfable.Content;

/// <summary>What the house gives away, and the chests.</summary>
internal static class ShopChests
{
    private const float Width = 448;
    private const float Height = 600;

    public static Entity Section(ShopManager shop, ArtifactTreasureManager artifacts)
    {
        var chests = shop.shopTreasureManager = new ShopTreasureManager();
        var section = Kit.Box("chests", 1824, Height,
            Gift(chests).At(Spot.TopLeft),
            Panel("silver", "Wooden Chest", "Common or great.", out chests.skeletonGraphicBlueChest).At(Spot.TopLeft, 432).Holding(
                Pay("OpenSilver", "", "key", ShopTreasureManager.SILVER_CHEST_PRICE, Accent.Ember, out chests.silverOne).At(Spot.BottomLeft, 28, 42)
                    .OnClick(chests, nameof(ShopTreasureManager.OpenChestDailySpendBtn)),
                Pay("OpenTenSilver", "×10", "key", ShopTreasureManager.SILVER_CHEST_PRICE_X10, Accent.Quiet, out chests.silverTen).At(Spot.BottomRight, 28, 42)
                    .OnClick(chests, nameof(ShopTreasureManager.OpenChestDailyX10Btn))),
            Panel("golden", "Lacquered Chest", "Great, rare or epic.", out chests.skeletonGraphicEpicChest).At(Spot.TopLeft, 904).Holding(
                Kit.Number("", Palette.Gold, 22).Wide(400).Into(out chests.chestEpicCountUnboxText).At(Spot.Top, 0, 388),
                Kit.Button("FreeGolden", "A gift", Accent.Jade, 170, 80, textSize: 34).Into(out chests.watchWeeklyChestBtn).At(Spot.TopRight, 16, 24)
                    .Holding(Kit.Picture("screens/badge").At(Spot.TopRight, -8, -8)).OnClick(chests, nameof(ShopTreasureManager.OpenWeeklyChestFreeBTN)),
                Pay("OpenGolden", "", "rare-key", ShopTreasureManager.GOLDEN_CHEST_PRICE, Accent.Ember, out chests.goldenOne).At(Spot.BottomLeft, 28, 42)
                    .OnClick(chests, nameof(ShopTreasureManager.OpenChestWeeklySpendBtn)),
                Pay("OpenTenGolden", "×10", "rare-key", ShopTreasureManager.GOLDEN_CHEST_PRICE_X10, Accent.Quiet, out chests.goldenTen).At(Spot.BottomRight, 28, 42)
                    .OnClick(chests, nameof(ShopTreasureManager.OpenChestWeeklyX10Btn))),
            Artifacts(artifacts).At(Spot.TopLeft, 1376));
        chests.skeletonGraphicBlueChest.Opened.Bind(chests, nameof(ShopTreasureManager.OnBlueChestAnimationComplete));
        chests.skeletonGraphicEpicChest.Opened.Bind(chests, nameof(ShopTreasureManager.OnEpicChestAnimationComplete));
        artifacts.skeletonGraphicGoldcChest.Opened.Bind(artifacts, nameof(ArtifactTreasureManager.OnGoldChestAnimationComplete));
        return section;
    }

    /// <summary>While a chest opens, nothing else can be pressed, by hand or by keys.</summary>
    public static Entity Blocker(params ReadOnlySpan<OpeningChest> chests)
    {
        var blocker = Kit.Screen("Blocker", ScreenLayer.Popups).With(new Image { Colour = Color.Transparent, CatchesTouches = true }).WithKeys().Hidden();
        blocker.Need<Canvas>().OverridesOrder = true;
        foreach (var chest in chests)
            chest.blockClickButton = blocker;
        return blocker;
    }

    private static Entity Artifacts(ArtifactTreasureManager chest) =>
        Panel("artifact", "Chest with an Eye", "Shards, or gold and a key.", out chest.skeletonGraphicGoldcChest).Holding(
            Kit.Number("", Palette.Gold, 22).Into(out chest.countChestText).At(Spot.Top, 0, 396),
            Kit.ShortPlayButton("OpenNow", "Now", 1, out _, 240, 84).Into(out chest.freeChestButton).At(Spot.TopRight, 16, 24)
                .OnClick(chest, nameof(ArtifactTreasureManager.OpenArtifactFree)).Hidden(),
            Kit.Button("Wake", "", Accent.Ember, 392, 104).Into(out chest.chestButton).Into(out chest.buttonText).At(Spot.Bottom, 0, 42)
                .OnClick(chest, nameof(ArtifactTreasureManager.OnChestButtonClicked)),
            Kit.Words("It sleeps until tomorrow.", Palette.Mist, 24).Into(out chest.sleeps).At(Spot.Bottom, 0, 80).Hidden());

    private static Entity Gift(ShopTreasureManager chests) => Kit.LitSheet("gift", 408, Height, Accent.Ember).Holding(
        Kit.Picture("screens/packs/daily-0", 300, 229).At(Spot.Top, 0, 56),
        Kit.Heading("On the House", Palette.Ink).At(Spot.Top, 0, 300),
        Kit.Words("1000 gold, 50 gems, a key", Palette.Dusk, 24).At(Spot.Top, 0, 356),
        Kit.Button("TakePackage", "Claim", Accent.Ember, 348, 104).Into(out chests.freeDailyChestBtn).At(Spot.Bottom, 0, 42)
            .Holding(Kit.Picture("screens/badge").At(Spot.TopRight, -8, -8)).OnClick(chests, nameof(ShopTreasureManager.OpenDailyChestFreeBTN)),
        Kit.ShortPlayButton("WatchPackage", "Get", 3, out chests.watchAdDailyChestBtn, 348, 104).At(Spot.Bottom, 0, 42)
            .OnClick(chests, nameof(ShopTreasureManager.WatchAdsRareKeyPackage)));

    private static Entity Panel(string kind, string name, string line, out OpeningChest chest)
    {
        chest = new OpeningChest { closed = Kit.Sprite("screens/chests/" + kind), open = Kit.Sprite($"screens/chests/{kind}-open") };
        var picture = Kit.Box("chest", 260, 236,
            Kit.Box("rays", 460, 460).At(Spot.Middle).With(new Image { Sprite = Kit.Sprite("effects/glow"), Colour = Palette.Gold })
                .Into(out chest.rays).Hidden(),
            Kit.Box("face").Filling().With(new Image { Sprite = chest.closed }).Into(out chest.face)).At(Spot.Top, 0, 44);
        picture.Rect().AnchoredPosition -= new Vector2(0, 236);
        picture.Rect().Pivot = new Vector2(0.5f, 0);
        chest.picture = picture.Transform;
        return Kit.Panel(kind, Width, Height).Holding(
            Kit.Box("warmth", 440, 440).At(Spot.Top, 0, -50).With(new Image { Sprite = Kit.Sprite("effects/glow"), Colour = new Color(Palette.Gold, 0.25f) }),
            picture,
            Kit.Heading(name).At(Spot.Top, 0, 296),
            Kit.Words(line, Palette.Mist, 24).At(Spot.Top, 0, 352));
    }

    /// <summary>A button with nothing but a price: keys, or gems for those who have too few.</summary>
    private static Entity Pay(string name, string count, string key, int gems, Accent colour, out ChestPrice price)
    {
        price = new ChestPrice();
        var row = Kit.Row(6,
            Kit.Number(count, size: 24).Shown(count.Length > 0),
            Kit.Price(key, "").Into(out price.keyText).Into(out price.keys),
            Kit.GemPrice(gems).Into(out price.gems));
        price.keyText.FontSize = price.gems.GetDown<Label>(withInactive: true)!.FontSize = 24;
        var button = Kit.Button(name, "", colour, count.Length > 0 ? 214 : 170, 104).With(price);
        button.Find("contents")!.Holding(row.At(Spot.Middle, 0, 4));
        return button.TakingThought();
    }
}
