using Duskfable.Game.Tests.Core;

namespace Duskfable.Game.Tests.Menus;

/// <summary>What a new day brings to the menu: never twice, and nothing is lost by staying away.</summary>
public sealed class DaysTests : ContentTests
{
    private TitleGame? _game;

    public override void Dispose()
    {
        Assert.Equal(0, Log.ErrorCount);
        Clock.Source = null;
        _game?.Host.Dispose();
        base.Dispose();
    }

    [Fact]
    public void Each_evenings_gift_is_given_once_and_waits_for_whoever_stays_away()
    {
        Open(7);
        Assert.Equal("Tonight", Evening(0)); // and he doesn't take it
        Open(7);
        Assert.True(DailyRewardManager.Instance.isNewLogin, "as long as he is being shown round it waits");
        CloudSaving.SetBool(TutorialManager.AllDone, true);
        Open(7);
        Assert.True(DailyRewardManager.Instance.dailyPanelPopUp.IsOpen);
        Open(7);
        Assert.False(DailyRewardManager.Instance.isNewLogin, "it is offered once a day");
        Open(8);
        Assert.Equal("Tonight", Evening(0));
        var gold = CharacterStats.Instance.playerGold;
        DailyRewardManager.Instance.CloseDailyRewardButton();
        DailyRewardManager.Instance.CloseDailyRewardButton();
        DailyRewardManager.Instance.PressEvening(0);
        Assert.Equal(gold + 2000, CharacterStats.Instance.playerGold);

        Open(8);
        Assert.False(DailyRewardManager.Instance.isNewLogin);
        Assert.Equal(gold + 2000, CharacterStats.Instance.playerGold);
        for (var evening = 1; evening < 8; evening++)
        {
            Open(9 + evening * 2);
            Assert.Equal("Tonight", Evening(evening % 7));
            // Its paper is lit: nothing on it may be written in cream.
            Assert.DoesNotContain(DailyRewardManager.Instance.dailyRewardSlot[evening % 7].Entity.GetAllDown<Label>(), label => label.Colour == Palette.Cream);
            DailyRewardManager.Instance.PressEvening(evening % 7);
        }
        Assert.Single(DailyRewardManager.Instance.dailyRewardSlot, slot => slot.doneDaily.Active);
    }

    /// <summary>The gift opens by itself, then what it gives, then an offer. His hands are still on the keys of play.</summary>
    [Theory]
    [InlineData(Keys.A, 0.5f)]
    [InlineData(Keys.A, 0.7f)]
    [InlineData(Keys.A, 0.9f)]
    [InlineData(Keys.Enter, 0.5f)]
    public void Whoever_keeps_pressing_takes_his_gift_and_pays_for_no_stage(Keys key, float pause)
    {
        Open(7);
        CloudSaving.SetBool(TutorialManager.AllDone, true);
        Open(7);
        var energy = CharacterStats.Instance.playerEnergy;
        var home = MenuUIManager.Instance.menuTabContainer[MenuUIManager.Home]!;
        var secondsAtHome = 0f;
        for (var seconds = 0f; seconds < 15 && secondsAtHome < 2; seconds += pause)
        {
            _game!.Host.Press(key);
            _game.Host.Step(2);
            _game.Host.Release(key);
            _game.Host.Advance(pause - 0.04f);
            if (MenuKeys.Listens(home))
                secondsAtHome += pause;
        }
        Assert.Equal((SelectScene.Name, energy), (Scene.Name, CharacterStats.Instance.playerEnergy));
        Assert.True(secondsAtHome > 0, "nothing lies over the menu any more");

        // Whoever leads the marks somewhere means it, and need not wait.
        foreach (var next in (ReadOnlySpan<Keys>)[Keys.Left, key])
        {
            _game!.Host.Press(next);
            _game.Host.Step(2);
            _game.Host.Release(next);
            _game.Host.Step(2);
        }
        Assert.False(MenuKeys.Listens(home));
        Assert.False(DailyRewardManager.Instance.isNewLogin);
    }

    [Fact]
    public void Each_of_the_last_evenings_gifts_says_what_it_is()
    {
        Open(7);
        MenuUIManager.Instance.OpenDailyReward();
        _game!.Host.Advance(0.5f);
        foreach (var (gift, told) in new[] { ("evening 7", "Rare key"), ("more gems", "Gems"), ("more gold", "Gold") })
        {
            _game.Host.Click(gift);
            _game.Host.Step(2);
            Assert.Equal(told, ItemDescriberManager.Instance.boardTextUI.Text);
        }
    }

    [Fact]
    public void A_dungeon_opens_twice_a_day()
    {
        Open(7);
        Assert.Equal("Times Remaining: 2", Doors.gold.entries.Text);
        Enter();
        Assert.Equal((true, "Time Remaining: 1"), (Doors.gold.enterAds.Active, Doors.gold.entries.Text));
        Enter();
        Assert.Equal((true, false), (Doors.gold.shut.Active, Doors.gold.notify.Active));
        Doors.GoldDungeonButton();
        _game!.Host.Advance(0.2f);
        Assert.Equal(SelectScene.Name, Scene.Name);
        Open(8);
        Assert.Equal((2, 2, "Remaining: 0H 29M "), (Doors.totalGoldDungeon, Doors.totalRunDungeon, Doors.gold.untilTomorrow.Text));
    }

    [Fact]
    public void Midnight_brings_its_gifts_to_an_open_menu_when_nothing_lies_over_it()
    {
        Open(7, second: 29 * 60 + 55);
        Doors.gold.Store(0);
        MenuUIManager.Instance.Open("Settings");
        _game!.Host.Advance(10);
        Assert.Equal(0, Doors.totalGoldDungeon);
        Scene.First<SettingManager>()!.CloseSettingPanel();
        _game.Host.Advance(1);
        Assert.Equal(2, Doors.totalGoldDungeon);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_short_play_that_runs_over_midnight_is_seen_to_its_end(bool isMinimised)
    {
        Open(7, second: 29 * 60 + 55);
        var gold = CharacterStats.Instance.playerGold;
        ShopManager.Instance.WatchAdsFreeGold();
        _game!.Host.Advance(1);
        if (isMinimised)
        {
            _game.Host.Pause(true);
            SetClock(7, second: 31 * 60);
            _game.Host.Pause(false);
        }
        _game.Host.Advance(60);
        Assert.Equal(gold + ShopManager.FreeGold, CharacterStats.Instance.playerGold);
    }

    [Fact]
    public void An_entry_that_he_earns_over_midnight_is_his()
    {
        Open(7, second: 29 * 60 + 55);
        Doors.gold.Store(1);
        Doors.EventGoldButtonWatchAds();
        for (var i = 0; i < 70 * 60; i++)
            _game!.Host.Frame(1 / 60.0);
        Assert.Equal("gold-dungeon", Scene.Name);
    }

    [Fact]
    public void Whoever_sets_out_right_before_midnight_is_on_his_way()
    {
        Open(7, second: 30 * 60 - 2);
        _game!.Host.Advance((float)(GameTime.Today.AddDays(1) - GameTime.Now).TotalSeconds - 0.03f);
        Scene.First<CampaignManager>()!.PlayNewest();
        _game.Host.Advance(1);
        Assert.NotEqual(SelectScene.Name, Scene.Name);
    }

    [Fact]
    public void What_is_done_in_a_stage_after_midnight_counts_for_the_new_day()
    {
        Open(7, second: 29 * 60 + 55);
        Doors.gold.Store(0);
        Scene.Load("b2");
        _game!.Host.Advance(10);
        MissionManager.Instance.CountKill();
        Menu();
        Assert.Equal((1, 2), (MissionManager.Instance.day.progress[(int)DailyQuestType.KillEnemies], Doors.totalGoldDungeon));
    }

    [Fact]
    public void Whoever_is_hungry_in_a_stage_after_midnight_finds_the_new_days_rice()
    {
        Open(7, second: 29 * 60 + 55);
        for (var meal = 0; meal < 3; meal++)
            EnergyPurchaseManager.Instance.RewardFreeEnergy();
        Scene.Load("b2");
        _game!.Host.Advance(10);
        EnergyPurchaseManager.Instance.OpenPopUpEnergy();
        Assert.Equal(3, EnergyPurchaseManager.Instance.buttonWatchAdsEnergy.Left);
    }

    [Fact]
    public void A_season_that_ends_in_an_open_menu_sells_nothing_more_and_makes_way_for_the_next()
    {
        Open(1);
        Open(31, second: -5);
        CharacterStats.Instance.IncreaseGem(1000);
        var gems = CharacterStats.Instance.playerDiamond;
        MenuUIManager.Instance.Open("Pass");
        _game!.Host.Advance(10);
        BattlePass.Instance.BuyLevelBattlePass();
        Assert.Equal(gems, CharacterStats.Instance.playerDiamond);

        BattlePass.Instance.CloseBattlePass();
        _game.Host.Advance(1);
        Assert.Equal(30, (BattlePass.Instance.GetSeasonEnd() - GameTime.Now).TotalDays, 0.01);
        BattlePass.Instance.BuyLevelBattlePass();
        Assert.Equal((gems - BattlePass.BATTLEPASS_LEVEL_PRICE_DIAMOND, 2), (CharacterStats.Instance.playerDiamond, MissionManager.Instance.battlePassLevel));
    }

    [Fact]
    public void A_pass_that_was_paid_for_as_the_season_ended_is_one_for_the_next()
    {
        Open(1);
        Open(31, second: -5);
        Action<bool> pay = null!;
        ((LocalStore)Online.Store).Asks = (_, answer) => pay = answer;
        MenuUIManager.Instance.Open("Pass");
        BattlePass.Instance.BuyPremium();
        _game!.Host.Advance(10);
        pay(true);
        _game.Host.Advance(1);

        BattlePass.Instance.CloseBattlePass();
        _game.Host.Advance(1);
        Assert.True(BattlePass.Instance.premium.isOwned);
        Assert.Equal(30, (BattlePass.Instance.GetSeasonEnd() - GameTime.Now).TotalDays, 0.01);
    }

    [Fact]
    public void Quiet_days_end_at_the_stored_time()
    {
        Open(7);
        AdsController.Instance.IncreaseNoAdsDay(5);
        Open(10);
        Assert.Equal(3, AdsController.Instance.noAdsTotalDay); // the third has just begun
        Open(13);
        Assert.Equal(0, AdsController.Instance.noAdsTotalDay);
    }

    private static DungeonManager Doors => DungeonManager.Instance;
    private static string Evening(int evening) => DailyRewardManager.Instance.dailyRewardSlot[evening].day.Text;

    private void Enter()
    {
        Doors.GoldDungeonButton();
        _game!.Host.Advance(0.2f);
        Assert.NotEqual(SelectScene.Name, Scene.Name);
        Menu();
    }

    /// <summary>The game is started late on this day of December, so many seconds after half past eleven.</summary>
    private void Open(int day, int second = 0)
    {
        _game?.Host.Dispose();
        SetClock(day, second);
        _game = new TitleGame(Saves).Ready();
        Menu();
    }

    private static void SetClock(int day, int second)
    {
        var now = new DateTime(2026, 12, day, 23, 30, 0, DateTimeKind.Local).AddSeconds(second);
        Clock.Source = () => now;
    }

    private void Menu()
    {
        CloudSaving.SetBool(TutorialManager.finishInventoryTutorial, true);
        Scene.Load(SelectScene.Name);
        _game!.Host.Advance(0.2f);
    }
}
