namespace Duskfable.Game.Tests.Meta;

/// <summary>What was paid reaches the player once, whatever happens between the payment and the delivery.</summary>
public sealed class PurchaseTests : ContentTests
{
    private const string Menu = "menu with a store", Elsewhere = "far from the shop";

    private Host _host;

    public PurchaseTests()
    {
        SceneLoader.Register(Elsewhere, KeptManagers.Place);
        SceneLoader.Register(Menu, () =>
        {
            Scene.Add(new Entity("Save").With(new CloudSaving()));
            CloudSaving.SetBool(TutorialManager.finishInventoryTutorial, true);
            SelectScene.Build();
        });
        _host = Start(Menu);
    }

    public override void Dispose()
    {
        _host.Dispose();
        base.Dispose();
    }

    private static IAPController Store => IAPController.Instance;
    private static string? Closed { set => ((LocalStore)Online.Store).Failure = value; }
    private static int Gems => CharacterStats.Instance.playerDiamond;

    [Fact]
    public void Twice_delivered_is_once_granted()
    {
        var order = new StoreOrder([IAPController.PRODUCT_GEM_1000], "order 1");
        Store.OnPurchasePendingHandler(order);
        Store.OnPurchasePendingHandler(order);
        Take();
        Assert.Equal(1000, Gems);

        Restart(Menu);
        Store.OnPurchasePendingHandler(order);
        Take();
        Assert.Equal(1000, Gems);
    }

    [Fact]
    public void What_was_paid_away_from_the_shop_waits_for_it()
    {
        Restart(Elsewhere);
        Store.BuyGemProduct(1);
        Store.BuyGemProduct(5); // there is none
        _host.Advance(0.5f);
        Restart(Elsewhere); // the store delivers it again
        Scene.Load(Menu);
        _host.Advance(0.5f);
        Take();
        Assert.Equal(1000, Gems);
        Restart(Menu);
        Assert.Equal(1000, Gems);
    }

    /// <summary>What this one has on the device is deleted at the next start.</summary>
    [Fact]
    public void What_somebody_else_buys_in_the_midst_of_a_game_is_not_handed_over_to_this_one()
    {
        var signIn = (LocalSignIn)Online.SignIn;
        signIn.Player = "player-2";
        signIn.SignIn(interactive: true);
        _host.Advance(0.5f);
        Buy("BuyGems1");
        Assert.Equal(0, Gems);
    }

    /// <summary>The game dies after the disk has taken the goods, and before the store has heard of it.</summary>
    [Fact]
    public void A_game_that_dies_before_the_store_hears_of_it_delivers_nothing_twice()
    {
        Buy("BuyGems1");
        Assert.Equal(1000, Gems);
        var orders = Path.Combine(Saves, "online", "orders.json");
        _host.Dispose();
        File.WriteAllText(orders, File.ReadAllText(orders).Replace("true", "false", StringComparison.Ordinal));
        _host = Start(Menu);
        Take();
        Assert.Equal(1000, Gems);
        Assert.Contains("true", File.ReadAllText(orders), StringComparison.Ordinal);
    }

    /// <summary>As long as the goods are only in memory, the store keeps the order, however often it delivers it.</summary>
    [Fact]
    public void A_full_disk_leaves_the_order_with_the_store()
    {
        var orders = Path.Combine(Saves, "online", "orders.json");
        Preferences.WaitForDisk();
        var obstacle = Directory.CreateDirectory(Path.Combine(Saves, "preferences.json.new"));
        Buy("BuyGems1");
        Online.Store.FetchPurchases();
        Take();
        Assert.Equal(1000, Gems);
        Assert.DoesNotContain("true", File.ReadAllText(orders), StringComparison.Ordinal);

        obstacle.Delete();
        Online.Store.FetchPurchases();
        Take();
        Assert.Equal(1000, Gems);
        Assert.Contains("true", File.ReadAllText(orders), StringComparison.Ordinal);
    }

    [Theory]
    [InlineData("Pass", "GetGolden", "isPurchaseSuperPremium")]
    [InlineData("Profile", "ForWarriors", "isPurchaseLevelPremium")]
    [InlineData("Profile", "ForLords", "isPurchaseLevelSuperPremium")]
    public void A_further_row_of_rewards_is_bought_once(string room, string button, string entry)
    {
        _host.Click(room);
        _host.Advance(0.5f);
        Pay(button);
        Assert.True(CloudSaving.GetBool(entry));
        Assert.DoesNotContain(Scene.All<Button>(), one => one.Name == button);
    }

    [Fact]
    public void A_grant_that_fails_halfway_is_not_begun_again()
    {
        var shop = ShopManager.Instance;
        shop.chapters.main.price = null!; // the card can't be drawn
        var order = new StoreOrder([IAPController.PRODUCT_CHAPTER_ONE_PACKAGE], "order 2");
        Store.OnPurchasePendingHandler(order);
        Take();
        Store.OnPurchasePendingHandler(order);
        Take();
        Assert.Equal((500, true), (Gems, shop.isChapterBuyList[0]));
        Assert.Equal(1, Log.ErrorCount);
    }

    /// <summary>Gold comes first in the offer; gems, keys and a sword follow.</summary>
    [Fact]
    public void A_number_that_cant_be_shown_costs_nothing_of_a_pack()
    {
        MenuUIManager.Instance.gold_Text = null!;
        var order = new StoreOrder([IAPController.PRODUCT_FIRST_PURCHASE], "order 4");
        Store.OnPurchasePendingHandler(order);
        Take();
        Store.OnPurchasePendingHandler(order);
        Take();
        var hero = CharacterStats.Instance;
        Assert.Equal((25_000, 1000, 10, 1), (hero.playerGold, Gems, hero.totalWeeklyChestKey, InventoryManager.Instance.itemList.Count));
        Assert.NotEqual(0, Log.ErrorCount);
        Restart(Menu);
        Assert.Equal((25_000, 1), (CharacterStats.Instance.playerGold, InventoryManager.Instance.itemList.Count));
    }

    [Fact]
    public void What_gave_nothing_stays_with_the_store()
    {
        var shop = ShopManager.Instance;
        var wares = shop.chapterPackageBuyInfo;
        shop.chapterPackageBuyInfo = [];
        var order = new StoreOrder([IAPController.PRODUCT_CHAPTER_ONE_PACKAGE], "order 3");
        Store.OnPurchasePendingHandler(order);
        Take();
        Assert.Equal((0, 1), (Gems, Log.ErrorCount));
        shop.chapterPackageBuyInfo = wares;
        Store.OnPurchasePendingHandler(order);
        Take();
        Assert.Equal(500, Gems);
    }

    [Fact]
    public void A_store_that_does_not_answer_is_called_again()
    {
        Restart(Elsewhere);
        Store.BuyGemProduct(1);
        _host.Advance(0.5f);
        SceneLoader.Register("closed store", () =>
        {
            Closed = "closed";
            KeptManagers.Place();
        });
        Restart("closed store");
        Closed = null;
        _host.Advance(25);
        Scene.Load(Menu);
        _host.Advance(0.5f);
        Take();
        Assert.Equal(1000, Gems);
    }

    [Fact]
    public void The_receipts_keep_the_last_three_hundred()
    {
        for (var i = 0; i <= IAPReceiptGuard.MAX_GRANTED_TX; i++)
            IAPReceiptGuard.MarkGranted($"order {i}");
        IAPReceiptGuard.ResetCache();
        Assert.Equal((false, true, true), (IAPReceiptGuard.IsAlreadyGranted("order 0"), IAPReceiptGuard.IsAlreadyGranted("order 1"), IAPReceiptGuard.IsAlreadyGranted("order 300")));
    }

    [Fact]
    public void An_artifact_that_was_bought_is_there_in_a_new_game()
    {
        ((LocalStore)Online.Store).Asks = null;
        Store.BuyArtifact("atf003");
        _host.Advance(0.5f);
        Assert.True(IsUnlocked());
        CloudSaving.Instance.ResetPlayer();
        Assert.False(IsUnlocked());
        Scene.Load(Menu);
        _host.Advance(0.5f);
        Assert.True(IsUnlocked());

        static bool IsUnlocked() => ArtifactProgress.TryGetArtifactData("atf003", out var artifact) && ArtifactProgress.IsUnlocked(artifact);
    }

    [Fact]
    public void A_new_game_does_not_lengthen_a_pass()
    {
        var begun = GameTime.Now.Date.AddDays(-10);
        CloudSaving.SetBool("isPurchasePremium", true);
        BattlePass.Instance.SetSeasonStart(begun);
        CloudSaving.Instance.ResetPlayer();
        Scene.Load(Menu);
        _host.Advance(0.5f);
        Assert.Equal((true, begun), (BattlePass.Instance.premium.isOwned, BattlePass.Instance.GetSeasonStart()));
    }

    [Fact]
    public void Who_leaves_the_purchase_gets_nothing()
    {
        _host.Click("BuyGems0");
        _host.Advance(0.5f);
        _host.Click("Decline");
        _host.Advance(0.5f);
        Assert.Equal(0, Gems);
    }

    private void Buy(string button)
    {
        MenuUIManager.Instance.MainMenuButton(MenuUIManager.Shop);
        _host.Advance(0.2f);
        Pay(button);
    }

    private void Pay(string button)
    {
        _host.Click(button);
        _host.Advance(0.5f);
        _host.Click("Accept");
        _host.Advance(0.5f);
    }

    /// <summary>Looks at every reward, one after the other.</summary>
    private void Take()
    {
        for (var i = 0; i < 3; i++)
        {
            _host.Advance(0.5f);
            if (ReceiveItemManager.Instance.IsReceivePopupOpen)
                ReceiveItemManager.Instance.CloseItemReceivePopUp();
        }
        _host.Advance(0.5f);
    }

    private void Restart(string scene)
    {
        _host.Dispose();
        _host = Start(scene);
    }

    private Host Start(string scene)
    {
        var host = new Host(new HostOptions { Scene = scene, SaveFolder = Saves });
        host.Advance(0.5f);
        return host;
    }
}
