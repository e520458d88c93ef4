using Duskfable.Content;

namespace Duskfable.Game.Tests.Menus;

/// <summary>What holds for every screen of the menu.</summary>
public sealed class ScreenTests
{
    [Fact]
    public void EveryScreenOpensByItsNumberAndItsTextsStandFree()
    {
        Registry.RegisterAll();
        using var host = new Host(new HostOptions { Scene = MenuScene.Name });
        host.Step(2);
        var menu = MenuUIManager.instance;
        foreach (var page in menu.menuTabContainer.OfType<Entity>())
        {
            var number = Array.IndexOf(menu.menuTabContainer, page);
            host.Press(Keys.D1 + number);
            host.Step();
            host.Release(Keys.D1 + number);
            host.Advance(1);
            Assert.True(page.ActiveInScene, page.Parent!.Name);

            var labels = Scene.All<Label>().Where(label => label.Text.Length > 0 && IsSeen(label)).Select(label => (label.Text, Area: Around(label))).ToList();
            foreach (var (text, area) in labels)
                Assert.True(Vector2.Clamp(area.Min, Vector2.Zero, Canvas.ScreenSize) == area.Min
                    && Vector2.Clamp(area.Max, Vector2.Zero, Canvas.ScreenSize) == area.Max, $"\"{text}\" leaves the screen.");
            for (var i = 0; i < labels.Count; i++)
                for (var j = 0; j < i; j++)
                    Assert.False(Meet(labels[i].Area, labels[j].Area), $"\"{labels[i].Text}\" stands on \"{labels[j].Text}\".");
        }
        Assert.Equal(0, Log.ErrorCount);
    }

    /// <summary>Whichever was built first.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ARoomTakesTheKeysAndGivesThemBack(bool builtFirst)
    {
        Registry.RegisterAll();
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
        Assert.Equal(4, MenuUIManager.instance.currentTab);
        Assert.True(Scene.First<TalentManager>()!.Entity.Find("page/focus")!.Active);
        Press(Keys.Escape);
        Assert.Equal(MenuUIManager.Home, MenuUIManager.instance.currentTab);

        void Press(Keys key)
        {
            host.Press(key);
            host.Step(2);
            host.Release(key);
            host.Step(2);
        }
    }

    /// <summary>A window on a longer page hides the rest of it.</summary>
    private static bool IsSeen(Label label) =>
        label.Entity.GetUp<ScrollView>()?.Viewport is not { } window || Meet(Around(label), new(window.CentreInWorld - window.Size / 2, window.CentreInWorld + window.Size / 2));

    private static Bounds Around(Label label) =>
        new(label.Rect.CentreInWorld - label.TextSize / 2, label.Rect.CentreInWorld + label.TextSize / 2);

    private static bool Meet(Bounds a, Bounds b)
    {
        var room = Vector2.Min(a.Max, b.Max) - Vector2.Max(a.Min, b.Min);
        return room is { X: > 2, Y: > 12 }; // lines have air above and below
    }
}
