
namespace Duskfable.Game.Tests.Screens;

/// <summary>The pieces that screens are built of, at work without a window.</summary>
public sealed class KitTests : IDisposable
{
    private readonly Host _host;

    public KitTests()
    {
        SceneLoader.Register(WidgetsScene.Name, WidgetsScene.Build);
        _host = new Host(new HostOptions());
    }

    public void Dispose()
    {
        Assert.Equal(0, Log.ErrorCount);
        _host.Dispose();
    }

    [Fact]
    public void A_panel_opens_and_closes_while_the_game_stands_still()
    {
        var panel = Kit.Panel("panel", 600, 400).At(Spot.Middle).Holding(Kit.Button("Yes", "Yes").At(Spot.Bottom, 0, 40));
        var screen = Kit.Popup("Question", ScreenLayer.Pages, panel, escape: "Yes").Hidden();
        panel.Child(0).OnClick(panel.Need<PaperPanel>(), nameof(PaperPanel.Close));
        var closed = 0;
        panel.Need<PaperPanel>().Closed.Add(() => closed++);
        Scene.Add(screen);
        Time.Scale = 0;

        screen.Active = true;
        _host.Step();
        Assert.InRange(panel.Transform.Scale.Y, 0, 0.5f);
        _host.Advance(0.3f);
        Assert.Equal(1, panel.Transform.Scale.Y);

        _host.Click("Yes");
        _host.Step(2);
        Assert.True(screen.Active); // it folds up first
        _host.Advance(0.2f);
        Assert.False(screen.Active);

        panel.Need<PaperPanel>().Open();
        _host.Advance(0.3f);
        _host.Press(Keys.Escape);
        _host.Advance(0.2f);
        Assert.False(screen.Active);
        Assert.Equal(2, closed);
    }

    [Theory]
    [InlineData("", "Yes")]
    [InlineData("No", "No")]
    public void Who_plays_with_the_keys_answers_at_once(string first, string expected)
    {
        var answers = new List<string>();
        var screen = Kit.Screen("Question", ScreenLayer.Pages, Answer("Yes").At(Spot.Left), Answer("No").At(Spot.Right)).WithKeys(first: first);
        Scene.Add(screen);
        _host.Step(2);
        Tap(Keys.Enter);
        Assert.Equal([expected], answers);

        // Who uses the mouse sees no focus, and his first key answers all the same.
        _host.Tap(new Vector2(5, 5));
        _host.Step(2);
        Assert.False(screen.Need<MenuKeys>().brackets.Entity.Active);
        Tap(Keys.Enter);
        Assert.Equal([expected, expected], answers);

        Entity Answer(string name)
        {
            var button = Kit.Button(name, name);
            button.Need<Button>().Clicked.Add(() => answers.Add(name));
            return button;
        }
    }

    [Fact]
    public void The_cap_of_a_key_stands_clear_of_the_words_on_its_button()
    {
        Scene.Add(Kit.Popup("Question", ScreenLayer.Pages, Kit.Panel("panel", 900, 400).At(Spot.Middle).Holding(
            Kit.Button("Again", "Again", price: Kit.Price("energy", "5")).At(Spot.Middle))));
        _host.Advance(0.5f);
        var (cap, word) = (Find("A").Entity.Parent!.Rect(), Find("Again").Rect);
        Assert.InRange(word.CentreInWorld.X - word.Size.X / 2 - cap.CentreInWorld.X - cap.Size.X / 2, 16, 60);

        static Label Find(string text) => Scene.All<Label>().Single(label => label.Text == text);
    }

    /// <summary>What was open at the end of the last one would take its keys.</summary>
    [Fact]
    public void A_new_game_begins_with_no_menu_open()
    {
        Scene.Add(Kit.Screen("Question", ScreenLayer.Pages, Kit.Button("Yes", "Yes")).WithKeys());
        _host.Step(5);
        Assert.True(MenuKeys.AnyOpen);
        _host.Dispose();
        using var host = new Host(new HostOptions());
        host.Step(5);
        Assert.False(MenuKeys.AnyOpen);
    }

    /// <summary>A touch on the dark around a sheet closes it, but no arrow leads there.</summary>
    [Theory]
    [InlineData("")]
    [InlineData("Yes")]
    public void Arrows_stay_on_a_sheet(string first)
    {
        var sheet = Kit.Panel("panel", 600, 400).At(Spot.Middle, 200).Holding(Kit.Button("Yes", "Yes").At(Spot.Middle));
        var screen = Kit.MenuPopup("Question", sheet, first);
        Scene.Add(screen);
        sheet.Need<PaperPanel>().Open();
        _host.Advance(0.3f);
        Tap(Keys.Left);
        var brackets = screen.GetDown<MenuKeys>()!.brackets;
        Assert.True(brackets.Entity.Active && brackets.Size.X < 600);
    }

    [Fact]
    public void A_short_message_hangs_where_its_screen_says_and_goes_though_the_game_stands_still()
    {
        var text = Kit.Number("");
        var messages = new NotifyMaterialManager
        {
            toast = Kit.Box("toast", 560, 84).At(Spot.Top, 0, 210).With(new NotifyPopup { notifyText = text.Need<Label>() }).Holding(text),
        };
        var screen = Kit.Screen("Messages", ScreenLayer.Pages).With(messages);
        messages.Canvas = screen.Transform;
        Scene.Add(screen);
        _host.Step();

        messages.SpawnNotification(NotifyMissingType.Gem);
        var toast = screen.Find("toast")!.Rect();
        Assert.Equal(new Vector2(Canvas.ScreenSize.X / 2, Canvas.ScreenSize.Y - 210 - 42), toast.CentreInWorld);

        StageTime.Hold(this);
        _host.Advance(2);
        Assert.Empty(Scene.All<NotifyPopup>());
        messages.SpawnNotification(NotifyMissingType.Gem);
        Assert.Single(Scene.All<NotifyPopup>());
    }

    [Fact]
    public void What_a_bar_loses_stays_for_a_moment()
    {
        var bar = Kit.Bar("health", "health", 400);
        Scene.Add(Kit.Screen("hud", ScreenLayer.Pages, bar));
        var (filled, lost) = (bar.Need<PaperBar>().filled, bar.Need<PaperBar>().lost);
        _host.Step();
        bar.Need<PaperBar>().Value = 0.4f;
        _host.Advance(0.3f);
        Assert.Equal((0.4f, 1), (filled.Fill, lost.Fill));
        _host.Advance(0.5f);
        Assert.Equal((0.4f, 0), (filled.Fill, lost.Fill));

        // The game may also write the picture's fill itself.
        filled.Fill = 0.1f;
        _host.Advance(0.1f);
        Assert.Equal((0.1f, 0.4f), (filled.Fill, lost.Fill));
    }

    [Fact]
    public void Every_piece_of_the_widget_scene_works()
    {
        Scene.Load(WidgetsScene.Name);
        _host.Step(2);
        foreach (var tab in new[] { "Cards", "Play", "Things" })
        {
            _host.Click(tab);
            _host.Advance(1);
        }
        var gold = Scene.All<RollingNumber>().Single(number => number.Name == "gold");
        var before = gold.Value;
        _host.Click("Upgrade");
        _host.Step();
        Assert.Equal(before - 1200, gold.Value);
    }

    private void Tap(Keys key)
    {
        _host.Press(key);
        _host.Step();
        _host.Release(key);
        _host.Step();
    }
}
