namespace Duskfable.Game.Tests.Menus;

/// <summary>The battle pass with its seasons, and the rewards of the player's own level.</summary>
public sealed class PassTests : MenuPlay
{
    private static BattlePass Pass => BattlePass.Instance;
    private static MissionManager Missions => MissionManager.Instance;

    [Fact]
    public void One_press_takes_everything_up_to_here_on_both_tracks()
    {
        Assert.Equal(1, Missions.battlePassLevel);
        Assert.True(Dot(NotifyPlace.BattlePass));
        Missions.battlePassLevel = 5;
        Pass.RewardBuyBattlePassPremium();
        Assert.Equal(30, Funnel.totalAdsReceive);
        Funnel.CloseItemReceivePopUp();
        Game.Advance(1);

        Pass.NormalBattlePassButton(7);
        Assert.Empty(InventoryManager.Instance.itemList);
        Pass.NormalBattlePassButton(1);
        Assert.Equal((3, 150, 3), (InventoryManager.Instance.itemList.Count, Hero.playerDiamond, Hero.totalWeeklyChestKey));
        Assert.False(Dot(NotifyPlace.BattlePass));
        Pass.PremiumBattlePassButton(1);
        Reopen();
        Pass.NormalBattlePassButton(0);
        Assert.Equal((3, 150, true), (InventoryManager.Instance.itemList.Count, Hero.playerDiamond, Pass.premium.isOwned));
    }

    /// <summary>Only the gold of the purse is shortened.</summary>
    [Fact]
    public void What_a_level_gives_and_what_the_player_owns_is_told_to_the_last_gem()
    {
        (Hero.playerGold, Hero.playerDiamond) = (1_234_567, 1_234_567);
        Game.Advance(1);
        var menu = MenuUIManager.Instance;
        Assert.Equal(("1235K", "1234567"), (menu.gold_Text.label.Text, menu.diamond_Text.label.Text));
        Assert.Equal($"{Pass.SumOf(ItemUniversalID.GOLD)}", Pass.itemReward[Array.IndexOf(BattlePass.Summary, ItemUniversalID.GOLD)].amountText.Text);
        Assert.All(Pass.battlePassSlots, slot => Assert.Equal($"{Pass.premium.rewards[slot.currentIndex].amount}", slot.rewards[1].slot.amountText.Text));
    }

    [Fact]
    public void Keys_take_at_once_what_the_dots_of_pass_and_shop_mean()
    {
        Press(Keys.Tab); // the hands are on the keys
        MenuUIManager.Instance.Open("Pass");
        Game.Advance(1);
        Press(Keys.Enter);
        Assert.False(Dot(NotifyPlace.BattlePass));
        Funnel.CloseItemReceivePopUp();
        Pass.CloseBattlePass();
        Game.Advance(1);

        var gold = Hero.playerGold;
        Press(Keys.D1);
        Game.Advance(1);
        Press(Keys.Right); // to the tab with the dot
        Press(Keys.Enter);
        Game.Advance(1);
        Press(Keys.Enter);
        Assert.Equal(gold + 1000, Hero.playerGold);
        Funnel.CloseItemReceivePopUp();
        Game.Advance(1);
        Press(Keys.Enter); // the golden chest
        Assert.True(ShopManager.Instance.shopTreasureManager.isChestWeeklyOpen);
    }

    /// <summary>A clock that goes wrong for a day must not take away what was paid for, nor give more than the season.</summary>
    [Theory]
    [InlineData("30", false)]
    [InlineData("30 31", true)]
    [InlineData("30 2 3", false)]
    [InlineData("-400 0", false)]
    public void A_season_that_was_paid_for_ends_when_a_second_day_says_so(string daysLater, bool isOver)
    {
        Pass.premium.Buy();
        Missions.battlePassLevel = 5;
        Missions.SaveBattlePassData();
        var today = 0;
        foreach (var day in daysLater.Split(' ').Select(int.Parse))
        {
            Look(TimeSpan.FromDays(day - today));
            today = day;
        }
        Assert.Equal((isOver ? 1 : 5, !isOver), (Missions.battlePassLevel, Pass.premium.isOwned));
    }

    [Fact]
    public void A_season_that_a_wrong_clock_began_lasts_no_longer_than_others()
    {
        Look(TimeSpan.FromDays(-400));
        Assert.Equal(30, (Pass.GetSeasonEnd() - GameTime.Now).TotalDays, 0.1);
    }

    /// <summary>A new game keeps the pass; its first reward, the quiet days, was given when it was bought.</summary>
    [Fact]
    public void A_new_game_gives_the_quiet_days_of_a_bought_pass_no_second_time()
    {
        Pass.premium.Buy();
        CloudSaving.SetBool(CloudSaving.IS_CHECK_FIRST_TIME_BATTLEPASS, false);
        Reopen();
        Reopen();
        Assert.Equal((true, true, false), (Pass.premium.isOwned, Pass.premium.received[0], Pass.premium.received[1]));
    }

    /// <summary>Opens the menu so much later, with the time that the device tells.</summary>
    private void Look(TimeSpan later)
    {
        Reopen(later);
        CloudSaving.Instance.Run(GameTime.Fetch());
        Game.Advance(0.2f);
        Pass.InitBattlePass();
    }

    [Fact]
    public void Levels_are_bought_one_by_one_and_beyond_the_last_one_there_are_gems()
    {
        Missions.battlePassLevel = 30;
        Hero.playerDiamond = 159;
        Click("Pass");
        Click("NextLevel");
        Click("BuyLevel");
        Assert.Equal((31, 79), (Missions.battlePassLevel, Hero.playerDiamond));
        Click("NextLevel");
        Assert.False(Pass.buyLevelBattlePassButton.Usable);
        Pass.BuyLevelBattlePass();
        Assert.Equal((31, 79), (Missions.battlePassLevel, Hero.playerDiamond));
        Pass.OpenTreasureExtra();
        Assert.Equal((179, false), (Hero.playerDiamond, Pass.extraRewardTreasure.Active));
    }

    [Theory]
    [InlineData(30, true)]
    [InlineData(31, true)]
    [InlineData(35, false)]
    public void The_season_opens_at_its_newest_rewards_and_its_missions_stay_within_reach(int level, bool leadsOn)
    {
        Missions.battlePassLevel = level;
        Missions.SaveBattlePassData();
        Reopen();
        Click("Pass");
        var window = Pass.battlePassScroll.Viewport!;
        Assert.InRange(Pass.battlePassSlots[^1].Need<RectTransform>().PointIn(window, Vector2.Zero).X, 0, window.Size.X / 2);
        Assert.Equal(("0/50", "0/50"), (MenuUIManager.Instance.battlePassHoldExpText.Text, Pass.battlePassExpProgressText.Text));
        Assert.Equal((leadsOn, leadsOn), (Pass.levelHint.Text.Contains("missions", StringComparison.Ordinal), Pass.buttonOpenLevelPurchase.Active));
        Assert.True(Pass.questDot.Entity.ActiveInScene);
    }

    [Fact]
    public void Two_stages_raise_the_player_and_each_level_pays_once()
    {
        for (var stage = 0; stage < 2; stage++)
            LevelRewardManager.StageWon();
        Reopen();
        var levels = LevelRewardManager.Instance;
        Assert.Equal((1, 0, "2"), (levels.playerLevel, levels.playerEXP, levels.playerLevelText.Text));
        Click("Profile");
        Press(Keys.Enter);
        Game.Advance(1);
        Assert.Equal(1500, Hero.playerGold);
        levels.Claim(0, 0);
        levels.Claim(0, 1);
        levels.Claim(1, 0);
        Reopen();
        LevelRewardManager.Instance.Claim(0, 0);
        Assert.Equal((1500, 0), (Hero.playerGold, Hero.playerDiamond));

        LevelRewardManager.Instance.IncreasePlayerEXP(250);
        Assert.Equal((2, 150), (LevelRewardManager.Instance.playerLevel, LevelRewardManager.Instance.playerEXP));

        // The last reward is promised, and none after it.
        foreach (var level in (ReadOnlySpan<int>)[29, 30])
        {
            CloudSaving.SetInt(LevelRewardManager.PLAYER_LEVEL_REWARD_LEVEL, level);
            Reopen();
            Assert.Equal(level == 29, LevelRewardManager.Instance.levelHint.Text.Contains("pays", StringComparison.Ordinal));
        }
    }
}
