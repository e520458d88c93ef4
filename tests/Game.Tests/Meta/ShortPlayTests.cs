using Duskfable.Game.Tests.Menus;

namespace Duskfable.Game.Tests.Meta;

/// <summary>The plays for two puppets that stand before a gift.</summary>
public sealed class ShortPlayTests : MenuPlay
{
    [Fact]
    public void A_play_pays_at_its_end_and_not_to_whoever_leaves()
    {
        Click("Patrol");
        Click("QuickClaim");
        Click("HurryByPlay", seconds: 4);
        Assert.False(Funnel.IsReceivePopupOpen);
        Press(Keys.Escape);
        Game.Advance(11);
        Assert.False(Funnel.IsReceivePopupOpen);
        Assert.True(PatrolManager.Instance.claimPatrolButton.Entity.ActiveInScene, "the game has heard the key, too");

        Click("HurryByPlay", seconds: 11);
        Assert.True(Funnel.IsReceivePopupOpen);
        Assert.Equal(1, PatrolManager.Instance.currentQuickClaimAds);
    }

    [Fact]
    public void One_can_leave_in_the_middle_of_a_word()
    {
        Click("Patrol");
        Click("QuickClaim");
        Click("HurryByPlay");
        var stage = Scene.All<SmallStage>().Single();
        // Somebody says something in each frame.
        var lines = Enumerable.Range(0, 400).Select(frame => new Beat { at = frame * 0.02f, who = "left", says = "Halt!" });
        stage.play = new Sketch { seconds = 8, beats = [.. lines] };
        Game.Advance(1);
        Press(Keys.Escape);
        Assert.Empty(Scene.All<SmallStage>());
    }

    [Fact]
    public void Every_play_can_be_given()
    {
        var plays = DataFiles.Read<SketchBook>("plays").sketches;
        foreach (var play in plays)
        {
            Assert.True(play.seconds is >= 8 and <= 10, $"{play.name} takes {play.seconds} s");
            Assert.True(play.beats[0].does == "come" && play.beats[^1].does == "bow" && play.beats[^1].at <= play.seconds - 1, $"{play.name} has no beginning or no end");
            for (var i = 0; i < play.beats.Length; i++)
            {
                var beat = play.beats[i];
                Assert.True(i == 0 || beat.at >= play.beats[i - 1].at, $"{play.name}: {beat.at} comes too late");
                Assert.True(beat.who is "left" or "right" or "both", $"{play.name}: nobody is called \"{beat.who}\"");
                Assert.True(beat.says.Length > 0 || Marionette.Movements.ContainsKey(beat.does), $"{play.name}: nobody can \"{beat.does}\"");
            }
        }
        // All of them in a row. A figure that can't be read would be an error line.
        Scene.Load("plays");
        Game.Advance(plays.Sum(play => play.seconds));
    }
}
