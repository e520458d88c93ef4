using Duskfable.Game.Tests.Core;

namespace Duskfable.Game.Tests.Menus;

/// <summary>A new player is shown round once, and may leave at any time. What he doesn't need yet is sealed.</summary>
public sealed class TutorialTests : ContentTests
{
    private readonly TitleGame _game;

    public TutorialTests()
    {
        // At midnight the menu begins anew, and so would the tour.
        Clock.Source = () => new DateTimeOffset(2026, 12, 22, 12, 0, 0, TimeZoneInfo.Local.GetUtcOffset(new DateTime(2026, 12, 22)));
        _game = new TitleGame(Saves).Ready();
    }

    public override void Dispose()
    {
        Clock.Source = null;
        Assert.Equal(0, Log.ErrorCount);
        _game.Host.Dispose();
        base.Dispose();
    }

    private static bool IsShown => Scene.First<TutorialManager>()!.page.Active;

    [Theory]
    [InlineData(0, 8, MenuUIManager.Campaign)]
    [InlineData(1, 8, MenuUIManager.Campaign)]
    [InlineData(2, 4, MenuUIManager.Home)]
    [InlineData(3, 1, MenuUIManager.Dungeons)]
    [InlineData(5, 0, MenuUIManager.Home)]
    public void By_keys_alone_through_all_presses_and_never_again(int stages, int presses, int tab)
    {
        Open(stages);
        for (var press = 0; press < presses; press++)
        {
            Assert.True(IsShown, $"press {press}");
            Press(Keys.Enter);
        }
        Assert.Equal((false, tab), (IsShown, MenuUIManager.Instance.currentTab));
        if (stages < 2)
            Assert.Equal((ITEM_TYPE.Weapon, 1), (CharacterStats.Instance.playerItems[0]!.type, InventoryManager.Instance.itemLevel[0]));
        // The first gift opens by itself with the menu, as soon as there is nothing left to show; until then it waits.
        Assert.Equal(stages == 5, DailyRewardManager.Instance.dailyPanelPopUp.IsOpen);
        Open(stages);
        Assert.False(IsShown);
        Assert.Equal((stages == 3, stages != 5), (DailyRewardManager.Instance.dailyPanelPopUp.IsOpen, DailyRewardManager.Instance.isNewLogin));
    }

    /// <summary>He comes from a stage, with his hands on them.</summary>
    [Fact]
    public void The_keys_of_play_lead_through_it_and_take_the_first_gift()
    {
        Open(1);
        for (var press = 0; press < 8; press++)
            Press(press % 2 == 0 ? Keys.A : Keys.S);
        Assert.Equal((false, MenuUIManager.Campaign), (IsShown, MenuUIManager.Instance.currentTab));
        Open(5);
        Assert.True(DailyRewardManager.Instance.dailyPanelPopUp.IsOpen);
        Press(Keys.A);
        Assert.False(DailyRewardManager.Instance.isNewLogin);
    }

    /// <summary>He presses on from the title. The menu's first button begins a stage, and he hasn't read the first sentence at once.</summary>
    [Theory]
    [InlineData(Keys.Enter, 0)]
    [InlineData(Keys.Enter, 0.02f)]
    [InlineData(Keys.Enter, 0.04f)]
    [InlineData(Keys.Enter, 0.06f)]
    [InlineData(Keys.Enter, 0.5f)]
    [InlineData(Keys.A, 0.4f)]
    [InlineData(Keys.A, 0.8f)]
    [InlineData(Keys.A, 1)]
    public void Whoever_presses_his_way_here_is_shown_round_all_the_same(Keys key, float seconds)
    {
        Scene.Load(SelectScene.Name);
        _game.Host.Advance(seconds);
        _game.Host.Press(key);
        _game.Host.Step(2);
        _game.Host.Release(key);
        _game.Host.Advance(2);
        Assert.Equal((SelectScene.Name, true, seconds < 0.7f), (Scene.Name, IsShown, MenuUIManager.Instance.currentTab == MenuUIManager.Home));
    }

    /// <summary>Between two steps the menu lies open, and behind the last one waits a button that costs something.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void Whoever_presses_faster_than_he_is_shown_round_sees_it_all_the_same(int stages)
    {
        Open(stages);
        for (int presses = 0, after = 0; presses < 60 && after < 7; presses++)
        {
            _game.Host.Press(Keys.Enter);
            _game.Host.Step(2);
            _game.Host.Release(Keys.Enter);
            _game.Host.Advance(0.26f);
            after = Scene.First<TutorialManager>() is { page.Active: false, pause.Active: false } ? after + 1 : 0;
        }
        Assert.Equal(SelectScene.Name, Scene.Name);
        Assert.False(IsShown);
        if (stages == 1)
            Assert.Equal(1, InventoryManager.Instance.itemLevel[0]);
    }

    /// <summary>The second click is meant for the same thing, not for what the first one has opened.</summary>
    [Fact]
    public void Double_clicks_lead_through_it()
    {
        Open(1);
        for (var press = 0; press < 8; press++)
        {
            _game.Host.Click("PressThis");
            _game.Host.Advance(0.15f);
            _game.Host.Tap(Input.Pointer());
            _game.Host.Advance(4);
        }
        Assert.Equal((1, MenuUIManager.Campaign), (InventoryManager.Instance.itemLevel[0], MenuUIManager.Instance.currentTab));
    }

    /// <summary>Below it lies the button that begins the next stage.</summary>
    [Fact]
    public void A_double_click_that_leaves_it_begins_no_stage()
    {
        Open(2);
        var place = Canvas.ToScreen(Scene.All<Button>().First(button => button.Name == "LeaveGuide").Rect.CentreInWorld);
        for (var click = 0; click < 2; click++)
        {
            _game.Host.Tap(place);
            _game.Host.Advance(0.2f);
        }
        _game.Host.Advance(2);
        Assert.Equal((SelectScene.Name, false), (Scene.Name, IsShown));
    }

    /// <summary>Also when there is nothing left to show.</summary>
    [Fact]
    public void A_second_press_on_the_way_here_begins_no_stage()
    {
        Open(4); // and is offered the day's gift
        Scene.Load(SelectScene.Name);
        _game.Host.Advance(0.04f);
        Press(Keys.Enter);
        Assert.Equal(SelectScene.Name, Scene.Name);
    }

    /// <summary>And takes along what he would have been given on the way.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    public void Who_knows_his_way_leaves(int presses)
    {
        Open(1);
        for (var press = 0; press < presses; press++)
            Press(Keys.Enter);
        Press(Keys.Escape);
        Assert.False(IsShown);
        Assert.Equal(ITEM_TYPE.Weapon, Assert.Single(InventoryManager.Instance.itemList).type);
        Assert.Equal((200, 1), (CloudSaving.GetInt(CloudSaving.PLAYER_GOLD), InventoryManager.Instance.fragmentArray[0]));
        Press(Keys.D2);
        Assert.Equal(MenuUIManager.Inventory, MenuUIManager.Instance.currentTab);
    }

    /// <summary>Before he has put the sword on, the tour begins anew with it; after that there is no second one.</summary>
    [Theory]
    [InlineData(2, 8)]
    [InlineData(3, 0)]
    public void Who_ends_the_game_meanwhile_has_one_sword(int presses, int left)
    {
        Open(1);
        for (var press = 0; press < presses; press++)
            Press(Keys.Enter);
        Open(1);
        for (var press = 0; press < left; press++)
            Press(Keys.Enter);
        Assert.False(IsShown);
        Assert.NotNull(CharacterStats.Instance.playerItems[0]);
        Assert.Single(InventoryManager.Instance.itemList);
    }

    [Theory]
    [InlineData(1, false, false)]
    [InlineData(2, true, false)]
    [InlineData(3, true, true)]
    public void Talents_and_dungeons_open_when_there_is_a_use_for_them(int stages, bool talents, bool dungeons)
    {
        Open(stages);
        Press(Keys.Escape);
        var menu = MenuUIManager.Instance;
        Press(Keys.D5);
        Assert.Equal(talents, menu.currentTab == MenuUIManager.Talents);
        menu.MainMenuButton(MenuUIManager.Dungeons); // as a mission leads there
        Assert.Equal(dungeons, menu.currentTab == MenuUIManager.Dungeons);
        _game.Host.Step();
        Assert.Equal(!dungeons, Scene.All<Label>().Any(label => label.Text == "Win level 3 and it opens"));
    }

    private void Open(int stages)
    {
        CloudSaving.SetInt(CloudSaving.STAGE_PROGRESS, stages);
        Scene.Load(SelectScene.Name);
        _game.Host.Advance(1.3f);
    }

    private void Press(Keys key)
    {
        _game.Host.Press(key);
        _game.Host.Step(2);
        _game.Host.Release(key);
        _game.Host.Advance(4);
    }
}
