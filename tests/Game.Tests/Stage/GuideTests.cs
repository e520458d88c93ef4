namespace Duskfable.Game.Tests.Stage;

/// <summary>What teaches the player, and remembers that it has.</summary>
public sealed class GuideTests : ThingPlay
{
    [Fact]
    public void A_lesson_stops_the_game_for_a_moment_at_least_and_comes_once()
    {
        var lesson = Stand("guides/lesson", 9).Need<GuideTrigger>();
        Put(9, OnFloor);
        Assert.Equal(0, Time.Scale);
        lesson.Resume();
        Assert.Equal(0, Time.Scale);
        Game.Advance(0.6f);
        Game.Click("Resume");
        Game.Step();
        Assert.Equal(1, Time.Scale);

        Put(3, OnFloor);
        Stand("guides/lesson", 14);
        Put(14, OnFloor);
        Assert.Equal(1, Time.Scale);
    }

    [Theory]
    [InlineData(false, false)]
    [InlineData(true, true)]
    public void What_has_been_passed_stays_changed(bool later, bool shownAfterPassing)
    {
        var fence = Visit();
        Put(9, OnFloor);
        Game.Advance(0.6f);
        Assert.Equal(shownAfterPassing, fence.Active);
        Put(3, OnFloor);
        Assert.False(Visit().Active);

        Entity Visit()
        {
            var thing = Scene.Add(new Entity("fence"));
            Stand("guides/passed", 9, 2, zone =>
            {
                var passed = zone.Need<TriggerGuild>();
                (passed.AnOBJ, passed.AnSau) = ([thing], later);
            });
            Game.Step(2);
            return thing;
        }
    }

    [Fact]
    public void A_scroll_stays_until_it_is_put_away()
    {
        var panel = Stand("guides/scroll", 9).Need<Duskfable.Game.Guid>().guid;
        Put(9, OnFloor);
        Game.Advance(20);
        Assert.True(panel.Active);
        Tap(Keys.Enter);
        Assert.True(panel == null);
    }

    /// <summary>Beside both the stage goes on. The scroll has Escape for itself, the lines don't.</summary>
    [Theory]
    [InlineData("guides/scroll", false)]
    [InlineData("guides/lines", true)]
    public void Nobody_is_kept_from_a_rest_by_what_hangs_beside_the_play(string guide, bool byKey)
    {
        var thing = Stand(guide, 9);
        Put(9, OnFloor);
        thing.Get<TutorialTextManager>()?.ReadTextInventory();
        Game.Advance(1);
        Assert.Contains(thing.GetAllDown<Label>(), label => label.Text.Length > 0);
        if (byKey)
            Game.Press(Keys.Escape);
        else
            Game.Click("pause");
        Game.Advance(0.5f);
        Assert.Equal((true, 0), (Stage.PauseCanvas.Active, Time.Scale));
        Game.Release(Keys.Escape);
        Game.Step();
        Game.Press(Keys.Escape);
        Game.Advance(0.5f);
        Assert.Equal((false, 1, true), (Stage.PauseCanvas.Active, Time.Scale, Stage.HasControl));
        Assert.Contains(thing.GetAllDown<Label>(), label => label.Text.Length > 0);
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(2, 2)]
    public void A_guide_that_is_set_to_stay_closed_stays_so_at_later_visits(int set, int saved)
    {
        var stays = Stand("guides/scroll", 9, 0, guide => guide.Need<MapGuide>().isActive = set);
        Game.Step(2);
        Assert.Equal(saved, Preferences.GetInt("guide-panel"));
        Assert.Equal(set == 2, stays.GetDown<HuongDan>() is null);
    }

    [Fact]
    public void A_dungeon_is_explained_until_the_player_has_had_enough()
    {
        Assert.True(Opens());
        Game.Click("CloseInstruction");
        Assert.True(Opens());
        Game.Click("DontShowAgainButton");
        Assert.False(Opens());

        bool Opens()
        {
            Game.Step();
            Scene.First<DungeonInstruction>()?.Entity.Destroy();
            Assert.Equal(1, Time.Scale);
            var guide = Stand("guides/dungeon", 3).Need<DungeonInstruction>();
            Game.Advance(0.6f);
            Assert.Equal(guide.instructionPanel.Active ? 0 : 1, Time.Scale);
            return guide.instructionPanel.Active;
        }
    }

    [Fact]
    public void A_line_waits_until_the_player_has_done_what_it_asks()
    {
        var lines = Stand("guides/lines", 3).Need<TutorialTextManager>();
        lines.inventoryText = ["Jump.", "Run."];
        lines.ReadTextInventory();
        Game.Advance(0.07f);
        Assert.Equal("Jum", lines.textTutorialShow.Text);
        lines.NextTextButton();
        Game.Step(2);
        Assert.Equal("Jump.", lines.textTutorialShow.Text);
        lines.NextTextButton();
        Game.Advance(1);
        Assert.Equal("Jump.", lines.textTutorialShow.Text);
        lines.SetNextTextFinger();
        Game.Advance(1);
        Assert.Equal("Run.", lines.textTutorialShow.Text);
    }

    [Fact]
    public void The_first_level_up_is_explained_once_in_a_life()
    {
        Scene.Add(new Entity("MapStats").With(new MapStats { abilityEXP = [2] }));
        var guide = Stand("guides/first-levels", 3).Need<HuongDanManDau>();
        Game.Step();
        MainEventsLog.Instance.IncreaseEXP(1);
        Game.Step();
        Assert.True(guide.ngonTay.Active);
        MainEventsLog.Instance.IncreaseEXP(1);
        Game.Advance(1.6f);
        Assert.True(guide.levelUpButtonHuongDan.Active && !guide.ngonTay.Active && Time.Scale == 0);
        // Escape is for the hint alone: it doesn't pause the game behind it.
        Game.Press(Keys.Escape);
        Game.Step();
        Assert.False(MainEventsLog.Instance.PauseCanvas.Active);
        Assert.True(Preferences.Has(guide.huongDanManDauIDSave));
        Assert.False(guide.levelUpButtonHuongDan.Active);
        Assert.Equal(1, Time.Scale);
    }
}
