namespace Duskfable.Game.Tests.Menus;

/// <summary>The menu by keys alone.</summary>
public sealed class KeysTests : MenuPlay
{
    private static readonly Keys[] Arrows = [Keys.Left, Keys.Right, Keys.Up, Keys.Down];

    [Theory]
    [InlineData(MenuUIManager.Shop)]
    [InlineData(MenuUIManager.Inventory)]
    [InlineData(MenuUIManager.Home)]
    [InlineData(MenuUIManager.Campaign)]
    public void Arrows_lead_to_every_button_of_a_tab_and_round_it(int tab)
    {
        Press(Keys.D1 + tab);
        var page = MenuUIManager.Instance.menuTabContainer[tab]!;
        var keys = page.Need<MenuKeys>();
        var reached = new List<Button> { Marked()! };
        for (var i = 0; i < reached.Count; i++)
            foreach (var arrow in Arrows)
            {
                keys.Focus(reached[i]);
                Press(arrow);
                if (Marked() is { } next && !reached.Contains(next))
                    reached.Add(next);
            }
        var buttons = page.GetAllDown<Button>().Concat(keys.around.SelectMany(part => part.GetAllDown<Button>())).Where(button => button.Answers);
        Assert.Empty(buttons.Except(reached).Select(button => button.Name));

        Button? Marked() => Array.Find(Scene.All<Button>(), keys.IsOn);
    }

    [Fact]
    public void Along_the_tabs_an_arrow_goes_to_the_next_one()
    {
        var keys = MenuUIManager.Instance.menuTabContainer[MenuUIManager.Home]!.Need<MenuKeys>();
        var tabs = MenuUIManager.Instance.tabs.tabs;
        keys.Focus(tabs[MenuUIManager.Inventory].Need<Button>());
        Press(Keys.Left);
        Assert.True(keys.IsOn(tabs[MenuUIManager.Shop].Need<Button>()));

        // Below them there is nothing, and the long page of the shop stays where it is.
        Press(Keys.D1);
        for (var press = 0; press < 6; press++)
            Press(Keys.Down);
        Game.Advance(1);
        Assert.Equal(ShopManager.Packs, ShopManager.Instance.currentTabShopIndex);
    }

    /// <summary>On the season's string that is the level that he has reached.</summary>
    [Fact]
    public void After_a_click_the_first_arrow_marks_where_the_keys_begin()
    {
        MenuUIManager.Instance.OpenBattlePass();
        Game.Advance(1);
        var keys = Array.Find(Scene.All<MenuKeys>(), menu => MenuKeys.Listens(menu.Entity))!;
        var begin = Array.Find(Scene.All<Button>(), keys.IsOn);
        Game.Tap(new Vector2(3, 3));
        Game.Step(2);
        Assert.True(keys.IsOn(null));
        Press(Keys.Right);
        Assert.True(begin is not null && keys.IsOn(begin));
    }

    /// <summary>The first press leaves the page, and behind it lies the button that begins a stage.</summary>
    [Theory]
    [InlineData(0.1f)]
    [InlineData(0.4f)]
    public void A_double_press_on_a_cross_begins_no_stage(float seconds)
    {
        Game.Advance(1);
        Press(Keys.D2);
        Game.Advance(1);
        var cross = InventoryUI.Instance.closeButton.Need<Button>();
        cross.GetUp<MenuKeys>()!.Focus(cross);
        Game.Advance(1);
        Press(Keys.Enter);
        Game.Advance(seconds);
        Press(Keys.Enter);
        Game.Advance(1);
        Assert.Equal(MenuUIManager.Home, MenuUIManager.Instance.currentTab);
    }

    [Fact]
    public void One_key_lays_three_of_a_kind_on_the_anvil_and_strikes()
    {
        InventoryManager.Instance.itemList.AddRange(Enumerable.Range(0, 4).Select(_ => new Item(ITEM_TYPE.Ring, ITEM_RARITY.Common, 0)));
        InventoryUI.Instance.RefreshInventory();
        Press(Keys.D2);
        Click("Forge");
        for (var press = 0; press < 4; press++)
        {
            Press(Keys.Enter);
            Game.Advance(0.2f);
        }
        Game.Advance(3);
        Assert.Equal([ITEM_RARITY.Common, ITEM_RARITY.Uncommon], InventoryManager.Instance.itemList.Select(piece => piece.rare).Order());
    }

    [Fact]
    public void One_key_takes_everything_that_waits()
    {
        for (var stage = 0; stage < 4; stage++)
            LevelRewardManager.StageWon();
        Reopen();
        Click("Profile");
        Take(2);
        Assert.Equal([true, true, false], LevelRewardManager.Instance.free.received.Take(3));

        // The missions first, then the chest that they open.
        var missions = MissionManager.Instance;
        missions.IncreaseDailyEXPData(DailyQuestType.KillEnemies, 40);
        Press(Keys.Escape);
        Click("Missions");
        Take(3);
        Assert.Equal((25, true), (missions.day.total, missions.day.received[0]));

        void Take(int things)
        {
            for (; things > 0; things--)
            {
                Press(Keys.Enter);
                Game.Advance(1);
                if (Funnel.IsReceivePopupOpen)
                    Press(Keys.Enter);
                Game.Advance(1);
            }
        }
    }
}
