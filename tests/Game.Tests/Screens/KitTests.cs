using Duskfable.Content.Screens;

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
    public void APanelOpensAndClosesWhileTheGameStandsStill()
    {
        var panel = Kit.Panel("panel", 600, 400).At(Spot.Middle).Holding(Kit.Button("Yes", "Yes").At(Spot.Bottom, 0, 40));
        var screen = Kit.Popup("Question", 10, panel, escape: "Yes").Hidden();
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

    [Fact]
    public void WhatABarLosesStaysForAMoment()
    {
        var bar = Kit.Bar("health", "health", 400);
        Scene.Add(Kit.Screen("hud", 0, bar));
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
    public void EveryPieceOfTheWidgetSceneWorks()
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
}
