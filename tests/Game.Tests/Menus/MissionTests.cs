namespace Duskfable.Game.Tests.Menus;

/// <summary>Missions of the day and the week, their chests, and the level of the battle pass that they raise.</summary>
public sealed class MissionTests : MenuPlay
{
    private static MissionManager Missions => MissionManager.Instance;

    [Fact]
    public void A_mission_counts_is_claimed_once_and_stays_claimed()
    {
        Assert.True(Dot(NotifyPlace.Quest)); // that he has come
        for (var enemy = 0; enemy < 45; enemy++)
            Missions.IncreaseDailyEXPData(DailyQuestType.KillEnemies, 1);
        Missions.IncreaseDailyEXPData(DailyQuestType.OpenChest, 10);
        Missions.IncreaseDailyEXPData(DailyQuestType.OpenChest, 10);
        Assert.Equal((40, 10), (Missions.day.progress[(int)DailyQuestType.KillEnemies], Missions.day.progress[(int)DailyQuestType.OpenChest]));

        Click("Missions");
        for (var i = 0; i < 3; i++)
            Press(Keys.Enter);
        Assert.Equal((35, 35, 1), (Missions.day.total, Missions.battlePassExp, Missions.day.Reached));
        var chests = Scene.All<MissionSlot>().First(slot => slot.strip.title.Text == "Open chests");
        Assert.Equal(("10/1", "+10"), (chests.strip.amount.Text, chests.missionExpRewardText.Text));
        Assert.True(Dot(NotifyPlace.Quest)); // the first chest
        Click("chest 1");
        Assert.Equal(1000, Hero.playerGold);
        Click("TakeRewards");
        Assert.False(Dot(NotifyPlace.Quest));
        Click("chest 1");
        Click("chest 4");
        Assert.Equal((1000, 0), (Hero.playerGold, Hero.playerDiamond));

        var saved = Json.Write(Missions.day.missions);
        Reopen();
        Assert.Equal((saved, 35, 35), (Json.Write(Missions.day.missions), Missions.day.total, Missions.battlePassExp));
        Assert.False(Dot(NotifyPlace.Quest));
    }

    [Fact]
    public void What_a_chest_holds_is_told_on_its_own_page()
    {
        Click("Missions");
        Click("chest 5");
        Assert.True(MissionManagerUI.Instance.itemPreview.Entity.ActiveInScene);
        Press(Keys.E);
        Assert.False(MissionManagerUI.Instance.itemPreview.Entity.ActiveInScene);
    }

    [Fact]
    public void A_period_begins_with_the_order_and_the_progress_that_were_written_for_it()
    {
        MissionKind[] kinds = [new() { requirement = 5, progress = 2, place = 1 }, new() { requirement = 5 }, new() { requirement = 5, place = 1 }];
        var period = new MissionPeriod(new("total", "received", "progress", "list", "begun"), kinds, [20]);
        for (var time = 0; time < 2; time++)
        {
            period.Load(isFirstTime: true);
            Assert.Equal([1, 0, 2], period.missions.Select(mission => mission.questType));
            Assert.Equal([2, 0, 0], period.progress);
            Assert.True(period.Count(0, 3));
        }
    }

    [Fact]
    public void Who_clicks_twice_on_a_claim_stays_with_the_missions()
    {
        Click("Missions");
        var claim = Scene.All<MissionSlot>().First(slot => slot.claimButton.Active).claimButton.Need<Button>().Rect.CentreInWorld;
        for (var click = 0; click < 2; click++)
        {
            Game.Tap(new Vector2(claim.X, Canvas.ScreenSize.Y - claim.Y) * Display.Size.Y / Canvas.ScreenSize.Y);
            Game.Step(8);
        }
        Assert.Equal(1, Missions.day.missions.Count(mission => mission.done));
        Assert.True(MissionManagerUI.Instance.missionScroll.Entity.ActiveInScene);
    }

    /// <summary>From Tuesday to Wednesday, and over the next Monday.</summary>
    [Theory]
    [InlineData(1, 7)]
    [InlineData(6, 0)]
    public void A_new_day_begins_its_missions_anew_and_a_new_week_also_the_others(int days, int forged)
    {
        Missions.IncreaseWeeklyEXPData(WeeklyQuestType.UpgradeEquiment, 7);
        Missions.IncreaseDailyEXPData(DailyQuestType.UpgradeEquiment, 7);
        Missions.day.total = 60;
        Reopen(TimeSpan.FromDays(days));
        Assert.Equal((1, 0, 0), (Missions.day.progress[(int)DailyQuestType.Login], Missions.day.progress[(int)DailyQuestType.UpgradeEquiment], Missions.day.total));
        Assert.Equal(forged, Missions.week.progress[(int)WeeklyQuestType.UpgradeEquiment]);
    }

    /// <summary>Stages with 3, 0 and 2 scrolls, an open one and locked ones.</summary>
    [Fact]
    public void What_counts_for_ever_goes_on_in_steps()
    {
        CloudSaving.Instance.levelProgress = [3, 0, 2, -1, .. Enumerable.Repeat(-2, 56)];
        Click("Missions");
        Press(Keys.E);
        Press(Keys.E);
        var seen = Scene.All<PaperStrip>().Select(strip => $"{strip.title.Text} {strip.amount.Text}").ToArray();
        Assert.Contains("Stages to win: 5 3/5", seen);
        Assert.Contains("Scrolls to find: 10 5/10", seen);
    }

    [Fact]
    public void All_chests_of_a_week_are_emptied_at_once()
    {
        Missions.IncreaseWeeklyQuestExp(100);
        Click("Missions");
        Press(Keys.E);
        Click("chest 2");
        Assert.Equal((1500, 0), (Hero.playerDiamond, Missions.battlePassExp));
    }

    /// <summary>A broken or older save costs what can't be read, and nothing else.</summary>
    [Fact]
    public void What_the_save_lacks_begins_anew()
    {
        CloudSaving.SetString("dailyMissionEXP", "[1, 2");
        CloudSaving.SetString("dailyMissionReceivedReward", "[true]");
        CloudSaving.SetString("dailyListMissionData", """[{"questType": 4, "done": true}, {"questType": 99}]""");
        Reopen();
        ExpectedErrors = Log.Lines.Count(line => line.Text.Contains("dailyMissionEXP", StringComparison.Ordinal));
        Assert.Equal((8, 8, 5), (Missions.day.missions.Count, Missions.day.progress.Length, Missions.day.received.Length));
        Assert.Single(Missions.day.missions, mission => mission.done);
    }

    [Theory]
    [InlineData(1, 40, 30, 2, 20, 0)]
    [InlineData(1, 0, 120, 2, 70, 0)]
    [InlineData(31, 0, 10, 31, 10, 1)]
    [InlineData(34, 40, 10, 35, 0, 1)]
    [InlineData(35, 0, 50, 35, 0, 0)]
    public void Experience_raises_the_pass(int level, int before, int earned, int then, int left, int extra)
    {
        (Missions.battlePassLevel, Missions.battlePassExp) = (level, before);
        Missions.IncreaseBattlePassEXP(earned);
        Assert.Equal((then, left, extra), (Missions.battlePassLevel, Missions.battlePassExp, Missions.currentTotalExtraReward));
    }
}
