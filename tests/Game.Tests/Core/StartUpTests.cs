namespace Duskfable.Game.Tests.Core;

public sealed class StartUpTests : ContentTests
{
    public override void Dispose()
    {
        Host.Current?.Dispose();
        base.Dispose();
    }

    [Fact]
    public void An_empty_disk_leads_to_the_start_button_and_a_new_player()
    {
        var game = new TitleGame(Saves);
        game.Host.Step();
        Assert.True(game.Spinner.Active);
        game.Ready();

        Assert.Equal((true, true, false, false), (game.Start.Active, game.Reset.Active, game.Retry.Active, game.Spinner.Active));
        Assert.Equal((0, 0, 30), (CharacterStats.Instance.playerGold, CharacterStats.Instance.playerDiamond, CharacterStats.Instance.playerEnergy));
        Assert.Equal([-1, -2], CloudSaving.Instance.levelProgress[..2]);
        Assert.Equal("player-1", FirebaseAuthController.Instance.CurrentUserId);
        Assert.True(game.Logged("[UI] So luong thu hien tai: 1"));
        Assert.Equal(0, Log.ErrorCount);
    }

    public static TheoryData<string, string> Failures => new()
    {
        { "no games service", "Game Services khong kha dung" },
        { "sign-in fails", "dang nhap loi" },
        { "no cloud", "cloud khong kha dung" },
        { "no web time", "khong lay duoc gio web" },
        { "synchronisation fails", "dong bo that bai" },
        { "sign-in never answers", "het thoi gian cho dang nhap/dong bo" },
    };

    [Theory]
    [MemberData(nameof(Failures))]
    public void Each_failure_offers_another_try_that_gets_there(string failure, string reason)
    {
        var game = new TitleGame(Saves, prepare: _ => Break(failure));
        game.Host.Advance(26);
        Assert.True(game.Logged($"[CloudSaving] Chua dang nhap/dong bo duoc ({reason}), hien nut dang nhap lai."), string.Join('\n', Log.Lines));
        Assert.Equal((true, false, false), (game.Retry.Active, game.Start.Active, game.Spinner.Active));

        Break("nothing");
        CloudSaving.Instance.LogInButton();
        game.Ready();
        Assert.True(game.Start.Active);
    }

    /// <summary>Mail, account and statistics are no condition for playing.</summary>
    [Theory]
    [InlineData("accounts not ready", "[Firebase] Khoi tao that bai: Disabled")]
    [InlineData("account refused", "[Auth] Dang nhap Firebase that bai: refused")]
    [InlineData("no mail", "[Firebase] Loi lay du lieu mail: offline")]
    [InlineData("no statistics", "Không thể thiết lập Firebase: Disabled")]
    public void What_only_accompanies_the_game_may_fail(string failure, string message)
    {
        var game = new TitleGame(Saves, prepare: _ =>
        {
            ((LocalAccounts)Online.Accounts).Readiness = failure == "accounts not ready" ? "Disabled" : "Available";
            ((LocalAccounts)Online.Accounts).Failure = failure == "account refused" ? "refused" : null;
            ((LocalDatabase)Online.Database).Failure = failure == "no mail" ? "offline" : null;
            ((LocalAnalytics)Online.Analytics).Readiness = failure == "no statistics" ? "Disabled" : "Available";
        }).Ready();

        Assert.True(game.Start.Active);
        Assert.True(SpinWait.SpinUntil(() => game.Logged(message), 5000), string.Join('\n', Log.Lines));
    }

    [Fact]
    public void Broken_records_do_not_lock_the_player_out()
    {
        using (var game = new TitleGame(Saves).Ready())
        {
            CloudSaving.SetInt(CloudSaving.STAGE_PROGRESS, 3);
            CloudSaving.SetString(CloudSaving.GAME_PROGRESS_SAVE, "[1, 2,");
            CloudSaving.SetString(CloudSaving.QUEST_SAVE_CLOUD, "{");
            CloudSaving.SetString(CloudSaving.LAST_LOG_IN, "yesterday");
        }

        for (var start = 0; start < 2; start++)
        {
            using var game = new TitleGame(Saves).Ready();
            Assert.Equal([0, 0, 0, -1, -2], CloudSaving.Instance.levelProgress[..5]);
            Assert.Equal(start == 0, game.Logged("The table of stages cannot be read"));
        }
    }

    [Fact]
    public void The_start_button_follows_the_story()
    {
        var game = new TitleGame(Saves).Ready();
        foreach (var scene in new[] { "b1", "Select" })
            if (!SceneLoader.Has(scene))
                SceneLoader.Register(scene, () => { });

        Assert.Equal("Cot1", Press());
        Assert.Equal("Cot1", Press());
        Preferences.SetInt("storyWatch0", 1);
        Assert.Equal("b1", Press());
        Preferences.SetInt("checkFinishb0", 1);
        Assert.Equal("Select", Press());
        Preferences.SetInt("_Gold", 5000);
        CloudSaving.Instance.ResetPlayer();
        Assert.Equal("Cot1", Press());
        Assert.Equal(0, Preferences.GetInt("_Gold"));
        CloudSaving.SaveLevel(0, 1);
        Preferences.Delete("isFirstTimeLogin"); // as on another device
        Assert.Equal("Select", Press());

        string Press()
        {
            CloudSaving.Instance.TapToPlayButton();
            game.Host.Step(2);
            return Scene.Name;
        }
    }

    /// <summary>The disk takes nothing, as when it is full or the folder belongs to somebody else.</summary>
    [Fact]
    public void Who_cannot_save_plays_all_the_same_and_is_told()
    {
        string[] files = ["preferences.json", "cloud-copy.json", "online/player-1/cloud.json"];
        var obstacles = files.Select(file => Directory.CreateDirectory(Path.Combine(Saves, file + ".new"))).ToList();
        using (var host = new Host(new HostOptions { Scene = "title", SaveFolder = Saves }))
        {
            host.Advance(3);
            Preferences.WaitForDisk();
            host.Step();
            Assert.True(CloudSaving.Instance.taptoplay!.Active);
            Assert.True(SaveWarning.Instance.words.Active);
            CharacterStats.Instance.IncreaseGold(5);
            Scene.Load("b1");
            host.Advance(1);
            Assert.True(SaveWarning.Instance.words.Active);

            obstacles.ForEach(obstacle => obstacle.Delete());
            host.Advance(6);
            Preferences.WaitForDisk();
            host.Step();
            Assert.False(SaveWarning.Instance.words.Active);
            Assert.Contains("\"player gold\": 5", File.ReadAllText(Path.Combine(Saves, "preferences.json")));
        }
    }

    [Fact]
    public void A_new_game_begins_with_nothing_but_what_was_paid_for()
    {
        using (new TitleGame(Saves).Ready())
        {
            CloudSaving.SetInt(ArtifactProgress.FragmentSavePrefix + "drum", 3);
            CloudSaving.SetBool("isPurchasePremium", true);
            CloudSaving.SetBool(CloudSaving.IS_FIRST_TIME_NO_ADS, true);
            CloudSaving.SetString(CloudSaving.NO_ADS_COUNT, GameTime.ToSaveString(GameTime.Now.AddDays(30)));
            CloudSaving.SaveLevel(0, 3);
            CloudSaving.SetBool(CloudSaving.TOTAL_FREE_GOLDEN_CHEST, true);
            PiggyBankManager.Feed(5);
            Preferences.SetString("_kx_quest_save_v2", """{"version":5,"quests":[{"questId":7,"state":2}]}""");
            CloudSaving.PushQuestSaveToCloud();
            Preferences.SetInt(OrochiBoss.HasSpoken, 1);
            CloudSaving.Instance.ResetPlayer();
        }

        new TitleGame(Saves).Ready();
        Assert.Equal((0, -1), (CloudSaving.GetInt(ArtifactProgress.FragmentSavePrefix + "drum"), CloudSaving.Instance.levelProgress[0]));
        Assert.Equal("", Preferences.GetString("_kx_quest_save_v2"));
        Assert.False(Preferences.Has(OrochiBoss.HasSpoken));
        Assert.Equal((false, 0), (CloudSaving.GetBool(CloudSaving.TOTAL_FREE_GOLDEN_CHEST), new PiggyBankManager().piggyBankProgress));
        Assert.True(CloudSaving.GetBool("isPurchasePremium") && AdsController.IsNoAdsActive());
    }

    [Fact]
    public void The_question_before_a_new_game_names_what_there_is_to_lose()
    {
        var host = new Host(new HostOptions { Scene = TitleScene.Name, SaveFolder = Saves });
        host.Advance(1);
        CloudSaving.SaveLevel(0, 1);
        CharacterStats.Instance.IncreaseGold(5);
        CharacterStats.Instance.IncreaseGem(5);
        CharacterStats.Instance.IncreaseRareKey(1);
        CloudSaving.SetString(CloudSaving.TALENT_LIST_DATA, """[{"currentLevel":0},{"currentLevel":1}]""");
        CloudSaving.SetString(CloudSaving.PLAYER_FRAGMENT, "[0,3]");
        CloudSaving.SetBool("isPurchasePremium", true);
        host.Click("ResetPlayer");
        host.Advance(0.5f);
        Assert.Equal(
            "You'll lose your stages, wishes, gold, gems, keys and material, here and in the cloud. Passes stay.",
            Scene.All<NewGameSheet>().Single().words.Text);

        host.Click("BeginAnew");
        host.Advance(0.5f);
        Assert.Equal(TitleScene.Name, Scene.Name);
        host.Click("ResetPlayer"); // with nothing to lose there is nothing to ask
        host.Step(2);
        Assert.Equal("Cot1", Scene.Name);
    }

    /// <summary>Entry by entry, after a look into the menus of both days.</summary>
    [Fact]
    public void A_new_game_after_an_old_one_is_as_new_as_the_first()
    {
        Clock.Source = () => new DateTimeOffset(2026, 12, 22, 12, 0, 0, TimeSpan.Zero);
        var first = Begin("first", old: false);
        var again = Begin("again", old: true);
        Clock.Source = null;
        Assert.Equal(first, again);

        string[] Begin(string folder, bool old)
        {
            using var game = new TitleGame(Path.Combine(Saves, folder)).Ready();
            if (old)
            {
                LookRound(game);
                foreach (var key in Preferences.Keys.Where(IsOfTheGame).ToArray())
                    if (Preferences.GetString(key).Length == 0)
                        Preferences.SetInt(key, 7);
                foreach (var shape in new[] { "T3C", "_LvHP", "DashLevel", "guide-panel" })
                    Preferences.SetInt(shape, 1);
                Preferences.SetString("TransInUse", "T3");
                CloudSaving.SetInt(CloudSaving.CURRENT_EPIC_COUNT_UNBOX_DATA, 9);
                CloudSaving.SetString(CloudSaving.ARTIFACT_CHEST_TIME_UNLOCK, GameTime.ToSaveString(GameTime.Now.AddDays(1)));
                CloudSaving.Instance.ResetPlayer();
            }
            LookRound(game);
            return [.. Preferences.Keys.Where(IsOfTheGame).Order(StringComparer.Ordinal).Select(key => $"{key}: {Preferences.GetInt(key)}")];
        }

        static void LookRound(TitleGame game)
        {
            foreach (var scene in new[] { SelectScene.Name, OlderSelect.Name, "b1" })
            {
                Scene.Load(scene);
                game.Host.Advance(1);
            }
        }

        // Neither how he likes his device, nor what he paid for, nor the marks of the save.
        static bool IsOfTheGame(string key) => !key.StartsWith("_cs_", StringComparison.Ordinal) && !key.StartsWith("isPurchase", StringComparison.Ordinal)
            && key is not (CloudSaving.SAVE_REVISION or "DMGOnOff" or "MusicOn" or "VolumeValue" or "Theme" or "NoAds" or CloudSaving.IS_FIRST_TIME_NO_ADS or CloudSaving.NO_ADS_COUNT);
    }

    [Fact]
    public void A_stage_that_is_tried_out_knows_purse_satchel_and_shelf_of_its_save()
    {
        using (new TitleGame(Saves).Ready())
        {
            CharacterStats.Instance.IncreaseGold(400);
            CloudSaving.SetBool(CloudSaving.FIRST_TIME_INVENTORY_CHECK, true);
            CloudSaving.SetString(CloudSaving.INVENTORY, """[{"i":"1302"}]""");
            ArtifactProgress.UnlockArtifact("atf001", 20);
        }
        using (var stage = new Host(new HostOptions { Scene = "b1", SaveFolder = Saves }))
        {
            stage.Step();
            CharacterStats.Instance.IncreaseGold(7);
            Assert.Equal(ITEM_RARITY.Epic, CharacterStats.Instance.playerItems[0]?.rare);
            Assert.Equal((40, 115), (CharacterStatsInGame.Instance.GetPlayerDamage(), NinjaMovementScript.Instance.currentHp));
            CloudSaving.SaveInventory();
        }
        new TitleGame(Saves).Ready();
        Assert.Equal(407, CharacterStats.Instance.playerGold);
        Assert.Contains("1302", CloudSaving.GetString(CloudSaving.INVENTORY));
    }

    private static void Break(string failure)
    {
        TitleGame.SignIn.Available = failure != "no games service";
        TitleGame.SignIn.Failure = failure == "sign-in fails" ? "refused" : null;
        TitleGame.SignIn.Delay = failure == "sign-in never answers" ? 1000 : 0;
        TitleGame.Cloud.Available = failure != "no cloud";
        TitleGame.Cloud.Failure = failure == "synchronisation fails" ? "offline" : null;
        TitleGame.Web.Failure = failure == "no web time" ? "offline" : null;
    }
}
