using Duskfable.Game.Older;

namespace Duskfable.Game.Tests.Menus;

/// <summary>The older title, hub and shops, which share only preferences with the rest of the game.</summary>
public sealed class OlderMenuTests : ContentTests
{
    private readonly Host _host;

    public OlderMenuTests()
    {
        SceneLoader.Register("nothing", () => { });
        _host = new Host(new HostOptions { Scene = "nothing" });
    }

    public override void Dispose()
    {
        Assert.Equal(0, Log.ErrorCount);
        Clock.Source = null;
        _host.Dispose();
        base.Dispose();
    }

    private static MainCanvas Hub => MainCanvas.Instance!;

    // ---- title ----

    [Theory]
    [InlineData(0, "CotTruyen")]
    [InlineData(1, "Select")]
    public void The_title_prepares_what_is_missing_and_leads_on(int knowsStory, string scene)
    {
        Preferences.SetInt("z1", knowsStory);
        Preferences.SetInt("MusicOn", 0);
        Preferences.SetInt("_Gold", 70);
        Open(OlderTitle.Name, 0.2f);
        Click("Begin"); // the name still comes down
        Assert.Equal(OlderTitle.Name, Scene.Name);
        Assert.Equal((8, 0, 0, 70, 0), (Int("_LvKhang"), Int("_LvAtt"), Int("_DM"), Int("_Gold"), Int("MusicOn")));

        _host.Advance(1);
        Click("Begin");
        Assert.Equal(scene, Scene.Name);
    }

    /// <summary>Whoever has a star in stage 5 is asked when he leaves for the third time.</summary>
    [Theory]
    [InlineData(0, 0, true, false)]
    [InlineData(1, 0, true, true)]
    [InlineData(1, 1, true, false)]
    [InlineData(1, 0, false, false)]
    public void The_question_for_a_rating_comes_once_in_a_while(int stars, int rated, bool hasStore, bool asks)
    {
        Preferences.SetInt("5", stars);
        Preferences.SetInt("Rated", rated);
        Open(OlderTitle.Name, 1.2f);
        var leave = Scene.First<Quit>()!;
        leave.hasStore = hasStore;
        leave.Leave();
        leave.Leave();
        Assert.False(leave.ratePanel.IsOpen);
        leave.Leave();
        Assert.Equal(asks, leave.ratePanel.IsOpen);
    }

    /// <summary>The first store sold shapes that nobody has drawn.</summary>
    [Fact]
    public void An_unknown_shape_does_not_make_the_hero_vanish()
    {
        Preferences.SetString("TransInUse", "bienhinh_bingo2");
        Open("b1");
        Assert.Single(NinjaMovementScript.Instance.TransObj, look => look.Active);
    }

    // ---- hub ----

    [Fact]
    public void Stars_are_counted_and_the_map_opens_what_was_reached()
    {
        foreach (var (stage, state) in new[] { (1, 5), (2, 0), (3, -1), (16, 2) })
            Preferences.SetInt($"{stage}", state);
        Open(OlderSelect.Name);
        Assert.Equal("5/180", Hub.totals.stars.Text);
        Assert.True(Scene.First<StoryCanvas>()!.maps[1].Active);
        Click("Bamboo");
        Assert.True(Scene.First<StoryCanvas>()!.maps[0].Active);

        Click("stage 3");
        Click("stage 3");
        Assert.Null(Scene.First<EnterBtn>());
        Click("stage 2");
        Click("Enter");
        Assert.Equal("b2", Scene.Name);
    }

    [Fact]
    public void A_bought_mask_is_seen_on_the_hero_until_it_is_taken_off()
    {
        Open(OlderSelect.Name);
        Click("Masks");
        Click("The Demon");
        Click("BuyArtifact", 0.5f);
        Click("Accept", 0.5f);
        Assert.Equal("1/8", Hub.totals.artifacts.Text);
        Click("Wear");
        Open("b1");
        Assert.Equal("masks/demon", Worn()?.Name);

        Open(OlderSelect.Name);
        Click("Masks");
        Click("The Demon");
        Click("Wear");
        Open("b1");
        Assert.Null(Worn());

        static Sprite? Worn() => Scene.First<HeroFace>()!.GetDown<SpriteRenderer>()?.Sprite;
    }

    [Fact]
    public void A_shape_is_paid_in_its_currency_and_put_on_at_once()
    {
        Give("_Gold", 2500, "_DM", 500);
        Open(OlderSelect.Name);
        Click("Transform");
        foreach (var shape in new[] { "Bamboo", "Plum", "Lantern" }) // the last one is too dear
        {
            Click(shape);
            Click("ShapeAction");
        }
        Assert.Equal((500, 0, "T4"), (Int("_Gold"), Int("_DM"), Preferences.GetString("TransInUse")));
        Click("Bamboo");
        Click("ShapeAction");
        Assert.Equal((500, "T1", 0), (Int("_Gold"), Preferences.GetString("TransInUse"), Int("T2C")));
    }

    [Fact]
    public void A_skill_costs_what_the_next_level_costs_and_ends_at_ten()
    {
        Give("_Gold", 9499, "_LvDash", 8);
        Open(OlderSelect.Name);
        Click("Skills");
        Click("Dash");
        var tree = Scene.First<SkillTree>()!;
        Click("Learn", 1);
        Assert.Equal((9, 4999), (tree.levelSkill, Int("_Gold")));
        Click("Learn"); // a coin short
        Assert.Equal((9, 4999), (tree.levelSkill, Int("_Gold")));
        Hub.Add(1, 0);
        Click("level 10");
        Click("Learn");
        Assert.Equal((10, 0, false), (tree.levelSkill, Int("_Gold"), tree.upgrade.Entity.Active));
    }

    /// <summary>Nobody leaves gold to an unpractised hand; somebody of twenty does to who has learnt all.</summary>
    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(10, 2, 25)]
    public void The_blades_skill_makes_the_fallen_leave_their_purses(int levels, int least, int most)
    {
        Give("_Gold", 27500, "_LvAtt", 0);
        Open(OlderSelect.Name);
        Click("Skills");
        for (var i = 0; i < levels; i++)
            Click("Learn", 1);
        Assert.Equal(levels, Int("_LvAtt"));

        Open("arena-straw-man");
        var hero = NinjaMovementScript.Instance;
        var purses = new HashSet<Entity>();
        for (var i = 0; i < 60; i++)
        {
            var soldier = Pool.Spawn(Prefabs.Get("enemies/soldier"), hero.Transform.Position + new Vector3(6, 0, 0)).Need<EnemyBase>();
            _host.Step();
            soldier.TakeDamage(soldier.currentHealth);
            _host.Advance(0.5f);
            purses.UnionWith(Scene.AllTagged(GameTags.Money).Where(coin => coin.Get<Body>() is not null));
        }
        Assert.InRange(purses.Count, least, most);
    }

    // ---- the first shops ----

    [Fact]
    public void The_first_skills_take_coins_and_gems_together()
    {
        Give("Coin", 9000, "DM", 4, "HPLevel", 1);
        Open(FirstChooser.Name);
        Click("Skills");
        Click("Learn Life", 1);
        Assert.Equal((2, 8600, 4), (Int("HPLevel"), Int("Coin"), Int("DM")));
        Click("Learn Life"); // a gem short
        Assert.Equal((2, 8600, 4), (Int("HPLevel"), Int("Coin"), Int("DM")));
        Click("Life 1"); // learned long ago
        Click("Learn Life");
        Assert.Equal((2, 8600, 4), (Int("HPLevel"), Int("Coin"), Int("DM")));
    }

    /// <summary>The next level stands there at once, at another price.</summary>
    [Theory]
    [InlineData(OlderSelect.Name, "Learn", "_LvAtt", 0.15f)]
    [InlineData(OlderSelect.Name, "Learn", "_LvAtt", 0.35f)]
    [InlineData(FirstChooser.Name, "Learn Life", "HPLevel", 0.3f)]
    public void Two_quick_presses_learn_one_level(string house, string learn, string level, float between)
    {
        Give("_Gold", 9000, "Coin", 9000, "DM", 90);
        Open(house);
        Click("Skills");
        Click(learn, between);
        Click(learn, 1);
        Assert.Equal(1, Int(level));
        Click(learn);
        Assert.Equal(2, Int(level));
    }

    // ---- the store and short plays ----

    /// <summary>Each order is handed over where it belongs, once; until then, and for the newer store's goods, it stays open.</summary>
    [Theory]
    [InlineData("d2", OlderSelect.Name, 2500, true)]
    [InlineData("d2", "b1", 0, false)]
    [InlineData("d5a", "b1", 7500, true)]
    [InlineData("d5a", OlderSelect.Name, 0, false)]
    [InlineData(IAPController.PRODUCT_GEM_1000, OlderSelect.Name, 0, false)]
    [InlineData("", OlderSelect.Name, 0, false)]
    public void An_order_is_complete_when_it_was_handed_over(string product, string scene, int gems, bool complete)
    {
        Open(scene);
        var store = IAPManager.Instance;
        var order = new StoreOrder(product.Length == 0 ? [] : [product], "order 1");
        Assert.Equal((complete, complete), (store.ProcessPurchase(order), store.ProcessPurchase(order)));
        Assert.Equal(gems, Int("_DM"));
    }

    /// <summary>The game may die as soon as the disk has the gems, and then the store delivers them again.</summary>
    [Fact]
    public void Gems_reach_the_disk_together_with_their_receipt()
    {
        Open("b1");
        var saved = "";
        Log.Listener = line =>
        {
            if (line.Text.StartsWith("mua diamond", StringComparison.Ordinal))
                saved = File.ReadAllText(Path.Combine(App.SaveFolder, "preferences.json"));
        };
        IAPManager.Instance.ProcessPurchase(new StoreOrder(["d5a"], "order 1"));
        Log.Listener = null;
        Assert.Contains("\"_DM\": 7500", saved);
        Assert.Contains($"\"{IAPReceiptGuard.GRANTED_TX_KEY}\": ", saved);
    }

    [Theory]
    [InlineData(null, false)]
    [InlineData(0, false)]
    [InlineData(1, true)]
    public void A_short_play_pays_gems_and_is_chosen_by_consent_only(int? answer, bool consent)
    {
        if (answer is { } given)
            Preferences.SetInt("npa", given);
        var plays = (LocalAdvertisements)Online.Advertisements;
        Open(OlderSelect.Name, 3);
        Assert.Equal(consent, plays.Consent);
        Click("Gift", 4);
        Assert.Equal(100, Int("_DM"));
    }

    private static int Int(string entry) => Preferences.GetInt(entry);

    private static void Give(string one, int first, string two, int second, string three = "unused", int third = 0)
    {
        Preferences.SetInt(one, first);
        Preferences.SetInt(two, second);
        Preferences.SetInt(three, third);
    }

    private void Open(string scene, float seconds = 0.5f)
    {
        Scene.Load(scene);
        _host.Advance(seconds);
    }

    private void Click(string button, float seconds = 0.1f)
    {
        _host.Click(button);
        _host.Advance(seconds);
    }
}
