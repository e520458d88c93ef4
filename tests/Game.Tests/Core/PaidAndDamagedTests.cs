namespace Duskfable.Game.Tests.Core;

/// <summary>What was paid for outlives devices, accounts and deaths; damage costs only what it hit.</summary>
public sealed class PaidAndDamagedTests : ContentTests
{
    private const string Pass = "isPurchasePremium", QuietDays = CloudSaving.NO_ADS_COUNT;

    public override void Dispose()
    {
        Host.Current?.Dispose();
        base.Dispose();
    }

    /// <summary>Two devices of one player. He buys on one while the cloud can't be reached, and plays longer on either.</summary>
    [Theory, InlineData("a", 1, 9), InlineData("a", 9, 1), InlineData("b", 1, 9), InlineData("b", 9, 1)]
    public void What_was_paid_for_on_one_device_is_there_on_both(string buyer, int playsA, int playsB)
    {
        foreach (var device in new[] { "a", "b" })
            using (Install(device).Ready())
            {
                // As the first look into the menu writes them.
                CloudSaving.SetBool(Pass, false);
                CloudSaving.SetString(QuietDays, GameTime.ToSaveString(DateTime.MinValue));
                CloudSaving.SetInt(EquipmentPackageManager.OrderedSlot, 3);
            }
        foreach (var (device, plays) in new[] { ("a", playsA), ("b", playsB) })
        {
            using var game = Install(device).Ready();
            // As the menu does.
            Assert.False(CloudSaving.GetBool(Pass) || AdsController.IsNoAdsActive());
            if (device == "a")
                TitleGame.Cloud.Failure = "offline";
            if (device == buyer)
            {
                CloudSaving.SetBool(Pass, true);
                CloudSaving.SetString(QuietDays, GameTime.ToSaveString(GameTime.Now.AddDays(30)));
                CloudSaving.SetInt(EquipmentPackageManager.OrderedSlot, 0); // a weapon, which comes to this device later
                CloudSaving.SyncNow();
            }
            for (var i = 0; i < plays; i++)
            {
                CharacterStats.Instance.IncreaseGold(1);
                game.Host.Advance(1.5f);
            }
        }
        foreach (var device in new[] { "a", "b" })
            using (Install(device).Ready())
            {
                Assert.Equal((true, true), (CloudSaving.GetBool(Pass), AdsController.IsNoAdsActive()));
                if (device == buyer)
                    Assert.Equal(0, CloudSaving.GetInt(EquipmentPackageManager.OrderedSlot));
            }
    }

    /// <summary>A new season has begun on the first device, and its pass was bought. The second one still has the old season with both passes.</summary>
    [Theory, InlineData(1, 9), InlineData(9, 1)]
    public void A_renewed_pass_begins_anew_on_both_devices(int playsA, int playsB)
    {
        foreach (var device in new[] { "a", "b" })
            using (Install(device).Ready())
                SetSeason(daysAgo: 40, level: 30, hasGolden: true);
        foreach (var (device, plays) in new[] { ("a", playsA), ("b", playsB) })
        {
            using var game = Install(device).Ready();
            if (device == "a")
            {
                TitleGame.Cloud.Failure = "offline";
                SetSeason(daysAgo: 0, level: 1, hasGolden: false);
            }
            for (var i = 0; i < plays; i++)
            {
                CharacterStats.Instance.IncreaseGold(1);
                game.Host.Advance(1.5f);
            }
        }
        foreach (var device in new[] { "a", "b" })
        {
            using var game = Install(device).Ready();
            Scene.Load("Select");
            game.Host.Advance(1);
            var pass = BattlePass.Instance;
            Assert.Equal((true, false, 1), (pass.premium.isOwned, pass.superPremium.isOwned, MissionManager.Instance.battlePassLevel));
            Assert.Equal((0, 1), (pass.free.received.Count(taken => taken), pass.premium.received.Count(taken => taken)));
        }

        static void SetSeason(int daysAgo, int level, bool hasGolden)
        {
            CloudSaving.SetBool(CloudSaving.IS_CHECK_FIRST_TIME_BATTLEPASS, true);
            CloudSaving.SetString(CloudSaving.BATTLEPASS_SEASON_START, GameTime.ToSaveString(GameTime.Now.AddDays(-daysAgo)));
            CloudSaving.SetInt(MissionManager.BATTLE_PASS_LEVEL, level);
            CloudSaving.SetBool(Pass, true);
            CloudSaving.SetBool("isPurchaseSuperPremium", hasGolden);
            foreach (var track in new[] { "freeReceiveData", "premiumReceiveData", "superPremiumReceiveData" })
                CloudSaving.SetString(track, Json.Write(Enumerable.Repeat(level == 30, RewardTrack.Levels).ToArray()));
            CloudSaving.SyncNow();
        }
    }

    /// <summary>The game ends while it deletes what the first account has left here. Then that one comes back.</summary>
    [Fact]
    public void A_death_while_another_account_takes_over_costs_the_first_one_nothing()
    {
        using (Install("a").Ready())
            CharacterStats.Instance.IncreaseGold(100);
        var dead = "";
        using (Install("a", "player-2", () => NPCProfileProgress.Changed += Die).Ready())
            NPCProfileProgress.Changed -= Die;
        Install(Path.GetFileName(dead)).Ready();
        Assert.Equal(100, CharacterStats.Instance.playerGold);
        Assert.Equal(100, Online.Cloud.GetInt("player gold"));

        void Die() => dead = dead.Length > 0 ? dead : TitleGame.CopyAfterDeath(Path.Combine(Saves, "a"));
    }

    /// <summary>One bit of the file is another one. It can still be read, and the cloud beside it is whole, though the first start may not reach it.</summary>
    [Theory]
    [InlineData("\"player gem\"", "\"player gam\"", true)]
    [InlineData("\"player gem\"", "\"player gam\"", false)]
    [InlineData("\"isFirstTimeTalent\": 1", "\"isFirstTimeTalent\": 3", true)]
    [InlineData("\"isPurchasePremium\": 1", "\"isPurchasePremium\": 5", true)]
    [InlineData("[true,true]", "[true,tsue]", false)]
    public void A_flipped_bit_costs_nothing_that_the_cloud_knows(string was, string becomes, bool isReached)
    {
        using (Install("a").Ready())
        {
            CharacterStats.Instance.IncreaseGem(100);
            CloudSaving.SetBool(CloudSaving.IS_CHECK_FIRST_TIME_TALENT, true);
            CloudSaving.SetBool(Pass, true);
            CloudSaving.SetString("freeReceiveData", "[true,true]");
        }
        var file = Path.Combine(Saves, "a", "preferences.json");
        Assert.Contains(was, File.ReadAllText(file));
        File.WriteAllText(file, File.ReadAllText(file).Replace(was, becomes, StringComparison.Ordinal));
        if (!isReached)
            using (var game = Install("a", prepare: () => TitleGame.Cloud.Failure = "offline"))
                game.Host.Advance(1);
        Install("a").Ready();
        Assert.Equal((100, true, true, "[true,true]"),
            (CharacterStats.Instance.playerDiamond, CloudSaving.GetBool(CloudSaving.IS_CHECK_FIRST_TIME_TALENT), CloudSaving.GetBool(Pass), CloudSaving.GetString("freeReceiveData")));
    }

    /// <summary>The older house keeps its things on this device alone, and so do the settings.</summary>
    [Theory]
    [InlineData("\"1\": 7", "\"1: 7")]
    [InlineData("\"ints\"", "\"hnts\"")]
    public void Damage_in_one_line_costs_only_that_line(string was, string becomes)
    {
        using (Install("a").Ready())
        {
            foreach (var entry in new[] { "1", "_Gold", "_DM", "_LvHP", "T3C" })
                Preferences.SetInt(entry, 7);
            Preferences.SetFloat("volume", 0);
        }
        var file = Path.Combine(Saves, "a", "preferences.json");
        File.WriteAllText(file, File.ReadAllText(file).Replace(was, becomes, StringComparison.Ordinal));
        Install("a").Ready();
        Assert.Equal((7, 7, 7, 7, 0), (Preferences.GetInt("_Gold"), Preferences.GetInt("_DM"), Preferences.GetInt("_LvHP"), Preferences.GetInt("T3C"),
            Preferences.GetFloat("volume", 1)));
    }

    /// <summary>Paid, and not handed over yet.</summary>
    [Fact]
    public void The_store_of_this_device_tells_each_account_only_of_its_own_orders()
    {
        using (Install("a").Ready())
        {
            Online.Store.FetchProducts([new StoreProduct("mask", Consumable: false)]);
            Online.Store.Buy("mask");
            Host.Current!.Step(3);
        }
        Assert.Equal((0, 1), (OrdersOf("player-2"), OrdersOf("player-1")));

        int OrdersOf(string player)
        {
            using var game = Install("a", player).Ready();
            var orders = 0;
            Online.Store.PurchasesFetched += (pending, _) => orders = pending.Count;
            Online.Store.FetchPurchases();
            game.Host.Step(3);
            return orders;
        }
    }

    private TitleGame Install(string name, string player = "player-1", Action? prepare = null) => new(Path.Combine(Saves, name), Path.Combine(Saves, "server"), _ =>
    {
        TitleGame.SignIn.Player = player;
        prepare?.Invoke();
    });
}
