namespace Duskfable.Game.Tests.Menus;

/// <summary>The rules of the shop: what is guaranteed, what comes next, and how often something is free.</summary>
public sealed class ShopTests : ContentTests
{
    private Host _host;

    public ShopTests()
    {
        _host = Start();
    }

    public override void Dispose()
    {
        Clock.Source = null;
        Assert.Equal(0, Log.ErrorCount);
        _host.Dispose();
        base.Dispose();
    }

    private static ShopManager Shop => ShopManager.Instance;
    private static CharacterStats Purse => CharacterStats.Instance;
    private static List<Item> Satchel => InventoryManager.Instance.itemList;

    [Fact]
    public void The_tenth_golden_chest_has_an_epic_piece_at_the_latest()
    {
        const double uncommon = 0.9, slot = 0, style = 0;
        var chests = Shop.shopTreasureManager;
        for (var chest = 1; chest <= 20; chest++)
        {
            Satchel.Clear();
            Rng.Script(uncommon, slot, style);
            chests.OpenChestGolden();
            Assert.Equal(chest % 10 == 0 ? ITEM_RARITY.Epic : ITEM_RARITY.Uncommon, Assert.Single(Satchel).rare);
        }
        Assert.Equal("Open 10 more to guarantee an Epic item", chests.chestEpicCountUnboxText.Text);
    }

    /// <summary>Behind the upper half of the board's button lies the one that opens ten chests, and under the keys the one that has opened the last.</summary>
    [Theory]
    [InlineData(Keys.None, 0.2f)]
    [InlineData(Keys.None, 0.4f)]
    [InlineData(Keys.Enter, 0.2f)]
    [InlineData(Keys.A, 0.5f)]
    public void Whoever_claims_by_two_presses_buys_nothing_more(Keys key, float seconds)
    {
        Purse.IncreaseGem(2000);
        MenuUIManager.Instance.MainMenuButton(MenuUIManager.Shop);
        _host.Advance(1);
        Shop.ShopTabButton(1);
        _host.Advance(1);
        var chest = Scene.All<Button>().First(button => button.Name == "OpenSilver");
        chest.GetUp<MenuKeys>()!.Focus(chest);
        chest.Click();
        _host.Advance(3);
        var claim = Canvas.ToScreen(Scene.All<Button>().First(button => button.Name == "TakeRewards").Rect.CentreInWorld + new Vector2(-120, 40));
        for (var press = 0; press < 2; press++)
        {
            if (key == Keys.None)
                _host.Tap(claim);
            else
                _host.Press(key);
            _host.Step(2);
            _host.Release(key);
            _host.Advance(seconds);
        }
        _host.Advance(2);
        Assert.Equal((2000 - ShopTreasureManager.SILVER_CHEST_PRICE, false), (Purse.playerDiamond, ReceiveItemManager.Instance.IsReceivePopupOpen));
    }

    [Fact]
    public void Ten_chests_cost_ten_keys_or_gems_and_never_both()
    {
        Purse.IncreaseKey(9);
        Purse.IncreaseGem(800);
        Shop.shopTreasureManager.OpenChestDailyX10Btn();
        Assert.Equal((9, 0, 10), (Purse.totalDailyChestKey, Purse.playerDiamond, Satchel.Count));
        Purse.IncreaseKey(1);
        Shop.shopTreasureManager.OpenChestDailyX10Btn();
        Shop.shopTreasureManager.OpenChestDailySpendBtn(); // with neither
        Assert.Equal((0, 0, 20), (Purse.totalDailyChestKey, Purse.playerDiamond, Satchel.Count));
    }

    [Fact]
    public void Whoever_has_hundreds_of_keys_sees_them_on_the_buttons_of_the_chests()
    {
        Purse.IncreaseKey(999);
        Purse.IncreaseRareKey(999);
        MenuUIManager.Instance.MainMenuButton(MenuUIManager.Shop);
        _host.Advance(1);
        Assert.All(Scene.All<ChestPrice>(), price => Assert.InRange(price.keys.Parent!.Need<RectTransform>().Size.X, 1, price.Need<RectTransform>().Size.X));
    }

    [Fact]
    public void Gold_is_free_three_times_a_day_and_rice_is_counted_in_one_place()
    {
        for (var claim = 0; claim < 3; claim++)
            Shop.RewardFreeGoldAds();
        Shop.RewardFreeEnergy();
        Restart();
        Assert.Equal((0, 2), (Shop.freeGoldOpenCount, EnergyPurchaseManager.Instance.currentEnergyFreeCount));
        Assert.False(Shop.buttonFreeGoldDailyButton.Need<Button>().Usable);

        CloudSaving.SetBool(CloudSaving.DAILY_SHOP_RESET, false); // a new day
        Restart();
        Assert.Equal(3, Shop.freeGoldOpenCount);
    }

    /// <summary>Of the packs of this slot and of all others, what has he bought, and what is on sale then?</summary>
    [Theory]
    [InlineData(false, false, false, false, EquipmentPackKind.Blue, true)]
    [InlineData(true, false, false, false, EquipmentPackKind.Epic, true)]
    [InlineData(true, true, false, false, EquipmentPackKind.Blue, false)]
    [InlineData(true, true, true, false, EquipmentPackKind.Epic, false)]
    [InlineData(true, true, true, true, EquipmentPackKind.Extra, true)]
    public void The_pack_of_the_day_is_one_that_he_does_not_have(bool rare, bool epic, bool allRare, bool allEpic, EquipmentPackKind kind, bool ofTheDay)
    {
        var today = (GameTime.Today.DayOfYear - 1) % 8;
        var pack = Shop.equipmentPackageManager;
        Array.Fill(pack.isBluePackPurchase, allRare);
        Array.Fill(pack.isEpicPackPurchase, allEpic);
        (pack.isBluePackPurchase[today], pack.isEpicPackPurchase[today]) = (rare, epic);
        pack.InitDayEquipment();
        Assert.Equal((kind, ofTheDay), (pack.kind, pack.indexBuyToday == today));
    }

    [Fact]
    public void A_pack_that_was_ordered_yesterday_leaves_todays_for_sale()
    {
        var pack = Shop.equipmentPackageManager;
        var yesterdays = (pack.indexBuyToday + 7) % 8;
        CloudSaving.SetInt("equipmentPackOrdered", yesterdays);
        pack.BuyPack(EquipmentPackKind.Blue);
        Assert.Equal((true, false), (pack.isBluePackPurchase[yesterdays], pack.isBuyToday));
        Assert.Equal(ITEM_TYPE.Select_Weapon_Rare + yesterdays, Assert.Single(Satchel).type);

        pack.BuyPack();
        Restart();
        Assert.True(Shop.equipmentPackageManager.isBuyToday);
        Assert.True(Shop.equipmentPackageManager.soldOutImage.Active);
    }

    [Fact]
    public void After_the_last_chapter_its_pack_is_still_there()
    {
        CloudSaving.SetInt(CloudSaving.CHAPTER_PROGRESS, 4);
        Shop.CallBackBuyChapterPackage(3);
        Restart();
        Assert.Equal(2, Shop.indexPackage);
        Shop.NextMainPackage();
        Shop.NextMainPackage(); // it still slides
        _host.Advance(1);
        Shop.NextMainPackage();
        Assert.Equal((3, "CHAPTER 4"), (Shop.indexPackage, Shop.chapters.Shown.chapterCount.Text));
    }

    [Fact]
    public void The_chest_with_an_eye_goes_on_waking_while_the_game_is_closed()
    {
        var now = new DateTimeOffset(2031, 5, 1, 12, 0, 0, TimeSpan.Zero);
        Clock.Source = () => now;
        var chest = ArtifactTreasureManager.Instance;
        chest.OnChestButtonClicked();
        chest.OnChestButtonClicked(); // it wakes already
        Assert.Equal((ArtifactTreasureManager.State.Unlocking, 2, true), (chest.state, chest.totalUnlock, chest.freeChestButton.Active));
        now = now.AddHours(2);
        Restart();
        chest = ArtifactTreasureManager.Instance;
        Assert.Equal(ArtifactTreasureManager.State.Open, chest.state);
        chest.OnChestButtonClicked();
        _host.Advance(2);
        Assert.True(ReceiveItemManager.Instance.IsReceivePopupOpen);
        Assert.Equal(ArtifactTreasureManager.State.Unlock, chest.state);

        chest.OnChestButtonClicked();
        now = now.AddYears(-10); // the clock is set right
        for (var look = 0; look < 2; look++)
        {
            Restart();
            chest = ArtifactTreasureManager.Instance;
            Assert.Equal(now.UtcDateTime.AddHours(2), chest.unlockEndTime, TimeSpan.FromMinutes(1));
        }

        CloudSaving.SetString(CloudSaving.ARTIFACT_CHEST_TIME_UNLOCK, "soon");
        chest.Initialize();
        Assert.Equal(ArtifactTreasureManager.State.Unlock, chest.state);
    }

    /// <summary>Whoever doesn't like what he sees and ends the game at once has it all the same, and nothing is left to draw again.</summary>
    [Fact]
    public void What_a_chest_has_shown_was_drawn_for_good()
    {
        var install = Path.Combine(Saves, "a");
        var chest = Begin(install);
        CloudSaving.SetString(CloudSaving.ARTIFACT_CHEST_TIME_UNLOCK, GameTime.UtcNow.AddHours(-1).ToString("O"));
        chest.Initialize();
        _host.Advance(2);
        chest.OnChestButtonClicked();
        while (!ReceiveItemManager.Instance.IsReceivePopupOpen)
            _host.Step();
        _host.Step();
        Assert.NotEqual((0, 0, 0), Riches());
        // What a short play doubles there is his at once, too.
        ReceiveItemManager.Instance.AddPopUpItemQueue(ItemUniversalID.GOLD, 5);
        ReceiveItemManager.Instance.DoubleOnlyGoldReward();
        _host.Step();
        var found = Riches();

        chest = Begin(Core.TitleGame.CopyAfterDeath(install));
        Assert.Equal((ArtifactTreasureManager.State.Unlock, found), (chest.state, Riches()));

        ArtifactTreasureManager Begin(string folder)
        {
            _host = new Host(new HostOptions { Scene = TitleScene.Name, SaveFolder = folder });
            _host.Advance(1);
            Scene.Load(SelectScene.Name);
            _host.Advance(0.2f);
            return ArtifactTreasureManager.Instance;
        }

        static (int Gold, int Material, int Shards) Riches() =>
            (Purse.playerGold, InventoryManager.Instance.fragmentArray.Sum(), Assets.All<ArtifactData>().Sum(ArtifactProgress.GetFragments));
    }

    /// <summary>After tonight's gift and the board with what was in it.</summary>
    [Fact]
    public void The_open_offer_shows_itself_each_time_the_menu_is_built()
    {
        Assert.True(Shop.salePackManager.firstPurchaseNotify.Active);
        CloudSaving.SetBool(CloudSaving.FINISH_TUTORIAL, true);
        CloudSaving.SetBool(CloudSaving.DAILY_REWARD_RESET, false);
        Restart();
        _host.Advance(0.5f);
        _host.Click("TakeTonight");
        _host.Advance(1);
        Assert.False(Shop.salePackManager.firstPurchase.panel.IsOpen);
        _host.Click("TakeRewards");
        _host.Advance(1);
        Assert.Equal((true, false), (Shop.salePackManager.firstPurchase.panel.IsOpen, Shop.salePackManager.firstPurchaseNotify.Active));
        _host.Click("Close");
        _host.Advance(0.5f);
        Assert.False(Shop.salePackManager.firstPurchase.panel.IsOpen);

        Restart();
        _host.Advance(0.5f);
        Assert.True(Shop.salePackManager.firstPurchase.panel.IsOpen);
        CloudSaving.SetBool(CloudSaving.IS_FIRST_PURCHASE, true);
        foreach (var won in (int[])[15, 16])
        {
            CloudSaving.SetInt(CloudSaving.STAGE_PROGRESS, won);
            Restart();
            _host.Advance(0.5f);
            Assert.Equal(won == 16, Shop.salePackManager.secondPurchase.panel.IsOpen);
        }
    }

    [Fact]
    public void An_offer_leads_to_the_place_where_it_is_sold()
    {
        MenuUIManager.Instance.MainMenuButton(MenuUIManager.Shop);
        foreach (var button in (string[])["AllOffers", "ToOffer"])
        {
            _host.Advance(0.5f);
            _host.Click(button);
        }
        _host.Advance(0.5f);
        Assert.Equal(ShopManager.Chapters, Shop.currentTabShopIndex);
    }

    [Fact]
    public void A_sword_in_an_offer_is_explained_as_one_each_time()
    {
        for (var time = 0; time < 2; time++)
        {
            Shop.salePackManager.FirstPurchaseButton();
            _host.Advance(0.5f);
            Shop.salePackManager.firstPurchase.cells[^1].OpenItemPreview();
            _host.Advance(0.5f);
            Assert.True(DisplayEquipment.Instance.panel.IsOpen);
            DisplayEquipment.Instance.CloseDisplayEquipment();
            Shop.salePackManager.CloseFirstPurchaseButton();
            _host.Advance(0.5f);
        }
    }

    [Fact]
    public void Offers_are_leafed_through_from_the_first_to_the_last()
    {
        var slide = new CardCarousel { main = Card(), sub = Card() };
        var offers = new PackOfferManager { cards = slide, packBackground = [Shop.backgroundPackage[0]] };
        for (var amount = 1; amount <= 2; amount++)
            offers.packOfferList.Add(new PackOfferInfo { packRewardArray = [new PackRewardInfo { amount = amount }] });
        Scene.Add(Kit.Box("offers", 500, 300, slide.main.Entity, slide.sub.Entity).With(slide, offers));

        offers.PreviousPackOffer();
        offers.NextPackOffer();
        offers.PreviousPackOffer(); // they still slide
        _host.Advance(1);
        offers.NextPackOffer();
        Assert.Equal((1, "x2"), (offers.indexPackage, slide.Shown.itemText[0].Text));

        static ChapterPackageManager Card()
        {
            var card = new ChapterPackageManager { packageImage = new Image(), itemText = [new Label()], itemIcon = [new Image()] };
            (card.title, card.line, card.price) = (new Label(), new Label(), new Label());
            Kit.Box("card", 500, 300).With(card, card.packageImage).Holding(
                Kit.Box("amount").With(card.itemText[0]), Kit.Box("icon").With(card.itemIcon[0]),
                Kit.Box("title").With(card.title), Kit.Box("line").With(card.line), Kit.Box("price").With(card.price));
            return card;
        }
    }

    [Fact]
    public void Every_section_has_its_tab_and_the_currency_buttons_lead_to_theirs()
    {
        Shop.GemCurrencyButton();
        _host.Advance(0.5f);
        Assert.Equal((3, 3), (Shop.currentTabShopIndex, Shop.shopTabs.Selected));
        Shop.shopScroll.Velocity = new Vector2(480, 0); // one notch of the wheel
        _host.Advance(2);
        Assert.Equal((2, 2), (Shop.currentTabShopIndex, Shop.shopTabs.Selected));
        Assert.Equal(-2 * Shop.shopTabTransform[0].Size.X, Shop.scrollContent.AnchoredPosition.X, 1f);
    }

    [Fact]
    public void Quiet_days_are_counted_from_the_start()
    {
        AdsController.Instance.IncreaseNoAdsDay(3);
        Restart();
        Assert.Equal("Remaining: 3 Days", Shop.textCountAds.Text);
    }

    private void Restart()
    {
        _host.Dispose();
        _host = Start();
    }

    private Host Start()
    {
        var host = new Host(new HostOptions { Scene = SelectScene.Name, SaveFolder = Saves });
        host.Advance(0.2f);
        return host;
    }
}
