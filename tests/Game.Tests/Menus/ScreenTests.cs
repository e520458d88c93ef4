using System.Text.RegularExpressions;

namespace Duskfable.Game.Tests.Menus;

/// <summary>What holds for every screen of the menu.</summary>
public sealed partial class ScreenTests : ContentTests
{
    /// <summary>Each of these has another name on the screens: HP, Stamina, ability, ad, artifact, enemy, level.</summary>
    [GeneratedRegex(@"\b(health|energy|charms?|skills?|short plays?|quiet days?|props?|relics?|foes?|diamonds?|dodges?|critical|uncommon|stage \d+)\b", RegexOptions.IgnoreCase)]
    private static partial Regex Misnomers { get; }

    private readonly List<string> _faults = [];

    [Fact]
    public void Every_screen_opens_by_its_number_and_its_texts_stand_free()
    {
        using var host = Open();
        var menu = MenuUIManager.Instance;
        foreach (var page in menu.menuTabContainer.OfType<Entity>())
        {
            var number = Array.IndexOf(menu.menuTabContainer, page);
            host.Press(Keys.D1 + number);
            host.Step();
            host.Release(Keys.D1 + number);
            host.Advance(1);
            Assert.True(page.ActiveInScene, page.Parent!.Name);
            Look(menu.menuTabContainer[number]!.Parent!.Name, Scene.All<Label>());
            Press(host, page.Parent!.Name, page);
            Begin(page.Parent!.Name);
        }
        // The road is open now; its first stage has a story, which is switched off.
        var road = Scene.First<CampaignManager>()!;
        road.LevelButton(0);
        road.StoryTriggerButton();
        host.Advance(1);
        Look("the sheet of a stage", Scene.All<Label>());
        Press(host, "the sheet of a stage", road.Entity);
        Assert.True(_faults.Count == 0, string.Join("\n", _faults));
        Assert.Equal(0, Log.ErrorCount);
    }

    /// <summary>All rooms with all their pages, and every sheet that can lie over something.</summary>
    [Fact]
    public void The_texts_of_every_room_and_sheet_stand_free()
    {
        using var host = Open();
        // Somebody is beyond the last level of the season.
        BattlePass.Instance.extraRewardTreasure.Active = true;
        foreach (var room in Scene.All<Room>(withInactive: true))
        {
            room.Open();
            var pages = room.Entity.GetDown<TabStrip>(withInactive: true);
            for (var page = 0; page < Math.Max(1, pages?.tabs.Length ?? 0); page++)
            {
                pages?.Select(page);
                host.Advance(1);
                Look(room.Name, room.page.GetAllDown<Label>());
                Begin(room.Name);
                Press(host, room.Name, room.page);
            }
            room.Close();
            host.Advance(0.5f);
        }
        foreach (var sheet in Scene.All<PaperPanel>(withInactive: true))
        {
            sheet.Open();
            host.Advance(1);
            Look(sheet.Name, sheet.Entity.GetAllDown<Label>());
            Begin(sheet.Name);
            Press(host, sheet.Name, sheet.Entity);
            sheet.Close();
            host.Advance(0.5f);
        }
        Assert.True(_faults.Count == 0, string.Join("\n", _faults));
        Assert.Equal(0, Log.ErrorCount);
    }

    [Fact]
    public void Pages_and_rooms_answer_while_the_way_to_them_is_still_seen()
    {
        using var host = Open();
        const int home = MenuUIManager.Home;
        (string, int)[] ways = [("Shop", MenuUIManager.Shop), ("ClosePage", home), ("Missions", home), ("Close", home)];
        foreach (var (button, tab) in ways)
        {
            host.Click(button);
            host.Step();
            Assert.Equal((tab, button == "Missions"), (MenuUIManager.Instance.currentTab, Scene.All<Room>().Any(room => room.page.Active)));
            Assert.Contains(Scene.All<Glimpse>(), way => way.Of is not null);
        }
        host.Advance(0.2f);
        Assert.DoesNotContain(Scene.All<Glimpse>(), way => way.Of is not null);
        Assert.Equal(0, Log.ErrorCount);
    }

    [Fact]
    public void A_page_that_goes_lies_over_the_next_one_from_the_first_frame()
    {
        using var host = Open();
        foreach (var key in new[] { Keys.D1, Keys.D6 })
        {
            host.Press(key);
            host.Step();
            host.Release(key);
            Assert.InRange(MenuUIManager.Instance.tabs.leaving!.Away.X, -Canvas.ScreenSize.X / 2, Canvas.ScreenSize.X / 2);
            host.Advance(0.5f);
        }
        Assert.Equal(MenuUIManager.Campaign, MenuUIManager.Instance.currentTab);
    }

    [Fact]
    public void What_has_changed_meanwhile_is_seen_when_a_sheet_opens()
    {
        using var host = Open();
        PiggyBankManager.Feed(7);
        host.Click("Savings");
        host.Advance(0.5f);
        Assert.Equal("7/120", Scene.First<PiggyBankManager>()!.progressText.Text);
    }

    /// <summary>Whichever was built first.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_room_takes_the_keys_and_gives_them_back(bool builtFirst)
    {
        SceneLoader.Register("room", () =>
        {
            if (builtFirst)
                Scene.Add(Kit.Room("Cellar", first: "Read", [], Kit.Button("Read", "Read").At(Spot.Middle)));
            MenuScene.Build();
            if (!builtFirst)
                Scene.Add(Kit.Room("Cellar", first: "Read", [], Kit.Button("Read", "Read").At(Spot.Middle)));
        });
        using var host = new Host(new HostOptions { Scene = "room" });
        host.Step(2);
        Press(Keys.D5);
        Press(Keys.Left);
        var room = Scene.First<Room>()!;
        room.Open();
        Press(Keys.D3);
        Press(Keys.Escape);
        Assert.False(room.page.Active);
        Assert.Equal(4, MenuUIManager.Instance.currentTab);
        Assert.True(Scene.First<TalentManager>()!.Entity.Find("page/focus")!.Active);
        Press(Keys.Escape);
        Assert.Equal(MenuUIManager.Home, MenuUIManager.Instance.currentTab);

        void Press(Keys key)
        {
            host.Press(key);
            host.Step(2);
            host.Release(key);
            host.Step(2);
        }
    }

    private static Host Open()
    {
        var host = new Host(new HostOptions { Scene = MenuScene.Name });
        host.Step(2);
        return host;
    }

    /// <summary>Writes down where the keyboard has nothing to begin with, or would pay with gems or money at the first press.</summary>
    private void Begin(string screen)
    {
        var keys = Array.Find(Scene.All<MenuKeys>(), keys => MenuKeys.Listens(keys.Entity))!;
        if (Array.Find(Scene.All<Button>(), keys.IsOn) is not { } first)
            _faults.Add($"{screen}: no button has the focus.");
        else if (Array.Exists(first.Entity.GetAllDown<Image>(), image => image.Sprite?.Name is "icons/gem" or "glyphs/shop")
            || Array.Exists(first.Entity.GetAllDown<Label>(), label => label.Text.StartsWith('$')))
            _faults.Add($"{screen}: the first press of \"{first.Name}\" costs gems or money.");
    }

    /// <summary>Writes down each button whose middle lies under something else, so that a press on it does another thing.</summary>
    private void Press(Host host, string screen, Entity page)
    {
        foreach (var button in page.GetAllDown<Button>())
        {
            var middle = button.Rect.CentreInWorld;
            if (!button.Answers || button.Get<Backdrop>() is not null || button.GetUp<ScrollView>()?.Viewport is { } window && !Area(window).Contains(middle))
                continue;
            host.PointerMove(0, Canvas.ToScreen(middle));
            host.Step();
            if (!button.Hovered)
                _faults.Add($"{screen}: the middle of \"{button.Name}\" lies under something else.");
        }
    }

    private static Bounds Area(RectTransform rect) => new(rect.CentreInWorld - rect.Size / 2, rect.CentreInWorld + rect.Size / 2);

    /// <summary>Writes down what can't be read.</summary>
    private void Look(string screen, IEnumerable<Label> all)
    {
        var labels = all.Where(label => label.Text.Length > 0 && IsSeen(label)).Select(label => (label.Text, Area: Around(label))).ToList();
        foreach (var (text, area) in labels)
            if (Vector2.Clamp(area.Min, Vector2.Zero, Canvas.ScreenSize) != area.Min || Vector2.Clamp(area.Max, Vector2.Zero, Canvas.ScreenSize) != area.Max)
                _faults.Add($"{screen}: \"{text}\" leaves the screen.");
        foreach (var (text, _) in labels)
            if (Misnomers.Match(Wording.Of(text)) is { Success: true } word)
                _faults.Add($"{screen}: \"{Wording.Of(text)}\" says \"{word}\".");
        for (var i = 0; i < labels.Count; i++)
            for (var j = 0; j < i; j++)
                if (Meet(labels[i].Area, labels[j].Area))
                    _faults.Add($"{screen}: \"{labels[i].Text}\" stands on \"{labels[j].Text}\".");
    }

    /// <summary>A window on a longer page hides the rest of it.</summary>
    private static bool IsSeen(Label label) =>
        label.Entity.GetUp<ScrollView>()?.Viewport is not { } window || Meet(Around(label), Area(window));

    /// <summary>Without the air above and below its letters.</summary>
    private static Bounds Around(Label label)
    {
        var half = (label.TextSize - new Vector2(0, 0.45f * label.FontSize)) / 2;
        return new(label.Rect.CentreInWorld - half, label.Rect.CentreInWorld + half);
    }

    private static bool Meet(Bounds a, Bounds b)
    {
        var room = Vector2.Min(a.Max, b.Max) - Vector2.Max(a.Min, b.Min);
        return room is { X: > 2, Y: > 2 };
    }
}
