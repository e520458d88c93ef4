namespace Duskfable.Game.Tests.Core;

public sealed class ReconcileTests : ContentTests
{
    public override void Dispose()
    {
        Host.Current?.Dispose();
        base.Dispose();
    }

    /// <summary>What install "a" finds when it comes back, and whose gold it has then: 100 is its own, 7 the cloud's.</summary>
    public static TheoryData<string, int, string> Returns => new()
    {
        { "nothing happened", 100, "may moi hon hoac bang cloud" },
        { "another install played on", 7, "cloud moi hon (rev cao hon)" },
        { "somebody edited the gold", 100, "save tren may bi sua tay (chu ky sai)" },
        { "somebody removed the signatures", 100, "save tren may bi sua tay (chu ky sai)" },
        { "the signing key is lost", 100, "save tren may bi sua tay (chu ky sai)" },
        { "the signing key is busy", 100, "may moi hon hoac bang cloud" },
        { "the disk was full at the first start", 100, "may moi hon hoac bang cloud" },
        { "the cloud copy is nonsense", 100, "cloud trong" },
        { "the cloud's stages can't be", 100, "cloud trong" },
        { "the mark of the owner is damaged", 100, "may moi hon hoac bang cloud" },
        { "one character of that mark is another", 100, "may moi hon hoac bang cloud" },
        { "the flag of the wallet is lost", 100, "may moi hon hoac bang cloud" },
        { "the account is another one", 0, "cloud trong" },
        { "the account is another one with a save", 7, "save tren may thuoc tai khoan khac" },
    };

    [Theory]
    [MemberData(nameof(Returns))]
    public void The_right_copy_of_the_save_wins(string what, int gold, string reason)
    {
        var inTheWay = Path.Combine(Saves, "a", "signing.key");
        if (what == "the disk was full at the first start")
            Directory.CreateDirectory(inTheWay);
        using (Install("a").Ready())
        {
            if (Directory.Exists(inTheWay))
                Directory.Delete(inTheWay);
            CharacterStats.Instance.IncreaseGold(100);
            CharacterStats.Instance.IncreaseKey(5);
        }

        var player = "player-1";
        FileStream? busy = null;
        switch (what)
        {
            case "another install played on":
                Play("b", "player-1");
                break;
            case "somebody edited the gold":
                Edit(() => Preferences.SetInt("player gold", 1_000_000));
                break;
            case "somebody removed the signatures":
                Edit(() =>
                {
                    Preferences.SetInt("player gold", 1_000_000);
                    Preferences.Delete("_cs_sig_ready_v1");
                });
                break;
            case "the signing key is lost":
                File.Delete(Path.Combine(Saves, "a", "signing.key"));
                break;
            case "the signing key is busy":
                busy = new FileStream(Path.Combine(Saves, "a", "signing.key"), FileMode.Open, FileAccess.ReadWrite, FileShare.None);
                break;
            case "the cloud copy is nonsense":
                File.WriteAllText(Path.Combine(Saves, "server", "player-1", "cloud.json"),
                    """{"saveRevision":999,"isFirstTimePlay":true,"player gold":7,"gameProgress":"[3,3,"}""");
                break;
            case "the cloud's stages can't be":
                File.WriteAllText(Path.Combine(Saves, "server", "player-1", "cloud.json"),
                    $$"""{"saveRevision":999,"isFirstTimePlay":true,"player gold":7,"gameProgress":"[{{string.Join(',', Enumerable.Repeat(-7, 60))}}]"}""");
                break;
            case "the mark of the owner is damaged":
                Edit(() => Preferences.SetString("_cs_owner_v1", "c:x"));
                break;
            case "one character of that mark is another":
                Edit(() => Preferences.SetString("_cs_owner_v1", Preferences.GetString("_cs_owner_v1")[..^1] + "!"));
                break;
            case "the flag of the wallet is lost":
                Edit(() => Preferences.Delete("isFirstTimeCreatedCharacter"));
                break;
            case "the account is another one":
                player = "player-2";
                break;
            case "the account is another one with a save":
                Play("b", player = "player-2");
                break;
        }

        var game = Install("a", player).Ready();
        Assert.True(game.Logged("ly do: " + reason), string.Join('\n', Log.Lines));
        Assert.Equal(gold, CharacterStats.Instance.playerGold);
        Assert.Equal(gold, Online.Cloud.GetInt("player gold"));
        Assert.Equal(player == "player-1" ? 5 : 0, CharacterStats.Instance.totalDailyChestKey);
        Assert.Equal(0, Log.ErrorCount);
        Preferences.WaitForDisk();
        Assert.Equal(player != "player-1", File.Exists(Path.Combine(Saves, "a", "preferences.json.old1")));
        busy?.Dispose();
    }

    /// <summary>Anybody may bring the preferences to the disk at any time, and the game may die right after it.</summary>
    [Fact]
    public void A_death_right_after_the_cloud_copy_was_taken_costs_nothing_here_or_there()
    {
        using (Install("a").Ready())
            CloudSaving.SetString(CloudSaving.TALENT_LIST_DATA, "wishes");
        using (Install("b").Ready())
            CloudSaving.GetString(CloudSaving.TALENT_LIST_DATA);
        Play("a", "player-1");

        // It takes the cloud copy again, and dies in the middle of its start, when a deleted quest has just flushed the preferences.
        Edit(() => CloudSaving.QueueQuestCloudDelete(7, null), install: "b");
        string install = "", server = "";
        Log.Listener = line =>
        {
            if (!line.Text.Contains("Da xoa quest save", StringComparison.Ordinal))
                return;
            install = TitleGame.CopyAfterDeath(Path.Combine(Saves, "b"));
            server = TitleGame.CopyAfterDeath(Path.Combine(Saves, "server"));
        };
        Install("b").Ready();
        Log.Listener = null;

        using (new TitleGame(install, server).Ready())
            Assert.Equal("wishes", CloudSaving.GetString(CloudSaving.TALENT_LIST_DATA));
        new TitleGame(Path.Combine(Saves, "c"), server).Ready();
        Assert.Equal("wishes", CloudSaving.GetString(CloudSaving.TALENT_LIST_DATA));
    }

    [Fact]
    public void Another_account_never_gets_what_was_bought_right_before_a_death()
    {
        Install("a").Ready().Host.Advance(2);
        CloudSaving.SetBool("isPurchasePremium", true);
        Preferences.Flush();

        Install(Path.GetFileName(TitleGame.CopyAfterDeath(Path.Combine(Saves, "a"))), "player-2").Ready();
        Assert.False(CloudSaving.GetBool("isPurchasePremium"));
    }

    /// <summary>Each entry that outlives a game, by its name in the save.</summary>
    [Fact]
    public void What_was_paid_for_follows_its_account_and_how_the_device_is_set_stays_with_it()
    {
        string[] passes = ["isPurchasePremium", "isPurchaseSuperPremium", "isPurchaseLevelPremium", "isPurchaseLevelSuperPremium", "is first time no ads"];
        string[] texts = ["noAdsCount", "iapGrantedTx"];
        string[] older = ["equipmentPackOrdered", "NoAds", "RemoveAds", "Halo", "bienhinh_bingo", "bienhinh_bingo2", .. Enumerable.Range(1, 8).Select(artifact => $"A{artifact}C")];
        string[] device = ["DMGOnOff", "MusicOn", "VolumeValue", "Theme", "AudioValue", "npa", "Rated", "Rate", "Tanxuat"];
        using (Install("a").Ready())
        {
            Array.ForEach(passes, entry => CloudSaving.SetBool(entry, true));
            Array.ForEach(texts, entry => CloudSaving.SetString(entry, "2030-01-01"));
            // The older house once kept its own on this device alone.
            foreach (var entry in older.Concat(device))
                Preferences.SetInt(entry, 1);
        }

        using (Install("a").Ready())
        {
            CloudSaving.Instance.ResetPlayer();
            Assert.All(passes.Concat(texts).Concat(older).Concat(device), entry => Assert.True(Preferences.Has(entry), entry));
        }
        using (Install("a", "player-2").Ready())
        {
            Assert.All(passes.Concat(texts).Concat(older), entry => Assert.False(Preferences.Has(entry), entry));
            Assert.All(device, entry => Assert.Equal(1, Preferences.GetInt(entry)));
        }
        Install("b").Ready();
        Assert.All(passes, entry => Assert.True(CloudSaving.GetBool(entry), entry));
        Assert.All(texts, entry => Assert.Equal("2030-01-01", CloudSaving.GetString(entry)));
        Assert.All(older, entry => Assert.Equal(1, CloudSaving.GetInt(entry)));
    }

    /// <summary>Quests as this device and the cloud have them, and whose are there after the start.</summary>
    [Theory]
    [InlineData("", "cloud")]
    [InlineData("""{"version":5,"quests":[{"que""", "cloud")]
    [InlineData("""{"version":6,"quests":[]}""", "ours")]
    [InlineData("""{"version":5,"quests":[{"questId":7,"state":2},{"questId":8,"state":2},{"questId":9,"state":2}]}""", "ours")]
    public void A_damaged_quest_save_makes_way_for_the_cloud_copy(string ours, string winner)
    {
        const string quests = "_kx_quest_save_v2";
        const string cloud = """{"version":5,"quests":[{"questId":7,"state":2}]}""";
        using (Install("a").Ready())
        {
            Preferences.SetString(quests, cloud);
            CloudSaving.PushQuestSaveToCloud();
            CloudSaving.SyncNow();
        }
        Edit(() => Preferences.SetString(quests, ours));

        Install("a").Ready();
        Assert.Equal(winner == "cloud" ? cloud : ours, Preferences.GetString(quests));
    }

    [Fact]
    public void Two_installs_take_over_from_each_other()
    {
        using (Install("a").Ready())
        {
            CharacterStats.Instance.IncreaseGem(3);
            // The older house's first artifact, with the relic in whose stage it lies.
            CloudSaving.SetString("A1", AtfSpawnProgress.GetAssignedLevel("atf001"));
            CloudSaving.SetInt(ArtifactProgress.GetFragmentSaveKey("atf001"), int.MaxValue);
        }
        using (Install("b").Ready())
        {
            Assert.Equal((3, true), (CharacterStats.Instance.playerDiamond, Older.Stages.IsFound(1)));
            CharacterStats.Instance.IncreaseGem(4);
            CloudSaving.SaveLevel(0, 2);
            CloudSaving.SaveLevel(60, -1); // whoever wins the last stage opens none
        }
        using (Install("a").Ready())
        {
            Assert.Equal(7, CharacterStats.Instance.playerDiamond);
            Assert.Equal(2, CloudSaving.Instance.levelProgress[0]);
        }
    }

    [Fact]
    public void A_burst_of_writes_is_one_flush_and_one_revision()
    {
        var game = Install("a").Ready();
        game.Host.Advance(2);
        var revision = Preferences.GetInt("saveRevision");
        for (var i = 0; i < 10; i++)
        {
            CloudSaving.SetInt("player gold", i);
            game.Host.Advance(0.05f);
        }
        game.Host.Advance(2);
        Assert.Equal(revision + 1, Preferences.GetInt("saveRevision"));
        Preferences.Flush(); // waits for the disk
        Assert.Contains("\"player gold\": 9", File.ReadAllText(Path.Combine(Saves, "a", "preferences.json")));
    }

    /// <summary>Also when the game dies before the cloud has heard of the new one.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_new_game_on_one_install_is_one_on_all(bool dies)
    {
        const string quests = "_kx_quest_save_v2";
        const string shards = ArtifactProgress.FragmentSavePrefix + "drum";
        using (Install("a").Ready())
        {
            CloudSaving.SetInt(shards, 3);
            Preferences.SetInt("_Gold", 50);
            Preferences.SetString(quests, """{"version":5,"quests":[{"questId":7,"state":2}]}""");
            CloudSaving.PushQuestSaveToCloud();
            CloudSaving.SyncNow();
        }

        var (b, server) = ("b", Path.Combine(Saves, "server"));
        using (Install(b).Ready())
        {
            CloudSaving.Instance.ResetPlayer();
            if (dies)
                (b, server) = (Path.GetFileName(TitleGame.CopyAfterDeath(Path.Combine(Saves, b))), TitleGame.CopyAfterDeath(server));
        }
        using (new TitleGame(Path.Combine(Saves, b), server).Ready())
            Assert.Equal(("", 0), (Preferences.GetString(quests), CloudSaving.GetInt(shards)));

        using (var game = new TitleGame(Path.Combine(Saves, "a"), server).Ready())
        {
            Assert.Equal(("", 0, 0), (Preferences.GetString(quests), CloudSaving.GetInt(shards), Preferences.GetInt("_Gold")));
            CloudSaving.SetInt(shards, 4);
            game.Host.Advance(2);
        }
        new TitleGame(Path.Combine(Saves, b), server).Ready();
        Assert.Equal(4, CloudSaving.GetInt(shards));
    }

    private TitleGame Install(string name, string player = "player-1") =>
        new(Path.Combine(Saves, name), Path.Combine(Saves, "server"), _ => TitleGame.SignIn.Player = player);

    /// <summary>Seven gold, and more flushes than the other install has had.</summary>
    private void Play(string install, string player)
    {
        using var game = Install(install, player).Ready();
        for (var i = 0; i < 5; i++)
        {
            CharacterStats.Instance.IncreaseGold(7 - CharacterStats.Instance.playerGold);
            game.Host.Advance(1.5f);
        }
    }

    /// <summary>Changes the preferences as somebody would from outside.</summary>
    private void Edit(Action change, string install = "a")
    {
        using var host = new Host(new HostOptions { SaveFolder = Path.Combine(Saves, install) });
        change();
    }
}
