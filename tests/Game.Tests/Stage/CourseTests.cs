namespace Duskfable.Game.Tests.Stage;

/// <summary>What a stage gives and takes on the way: levels, loot, lives, and the record of its end.</summary>
public sealed class CourseTests : ThingPlay
{
    [Fact]
    public void Each_level_strengthens_the_enemies_and_gives_a_pick_and_the_last_one_a_single_scroll()
    {
        GrowAt(10, 20, 30);
        // Nothing is gathered yet, and nothing cools down.
        Assert.Equal(0, Stage.sliderExp.Fill + Stage.colF + Stage.colD + Stage.colT);

        Stage.IncreaseEXP(0);
        Assert.Equal((1, 0f), (Stage.currentTotalSkill, Stage.sliderExp.Fill));
        Stage.IncreaseEXP(1);
        Assert.Equal((1, 0.5f), (Stage.currentTotalSkill, Stage.sliderExp.Fill));
        Game.Advance(1.6f);

        // Two thresholds at once are one step for the enemies. The pick that was there already is lost, the one of the same kill isn't.
        Stage.IncreaseEXP(4);
        Assert.Equal((1, 2), (Stage.currentTotalSkill, Stage.currentCheckPoint));
        Assert.Equal(1 + 2f / 3, Stage.currentTimeCheck, 3);
        for (var tap = 0; tap < 2; tap++)
        {
            Assert.Equal((true, 0), (Stage.SkillSelectButton.Active, Stage.newScroll));
            Tap(Keys.Enter);
            Game.Advance(2);
            Assert.Equal(0, Stage.currentTotalSkill);
        }
        Assert.False(Stage.SkillSelectButton.Active);
        Assert.Equal(1, Stage.newScroll);
    }

    [Theory]
    [InlineData(1.6f, 0)]
    [InlineData(1, 1)]
    public void The_last_level_drops_only_picks_that_could_be_taken(float seconds, int left)
    {
        GrowAt(10, 10);
        Stage.IncreaseEXP(1);
        Game.Advance(seconds);
        Stage.IncreaseEXP(1);
        Assert.Equal(left, Stage.currentTotalSkill);
        Assert.Equal(left == 0, Stage.skillSelectImage.Sprite == Stage.skillSelectSprite);
    }

    private void GrowAt(params float[] thresholds)
    {
        Scene.Add(new Entity("MapStats").With(new MapStats { abilityEXP = thresholds, expPerMonster = 10 }));
        Game.Step();
        Stage.InitBaseStats();
    }

    /// <summary>Also by the numbers that have flown before.</summary>
    [Fact]
    public void Each_coin_shows_what_it_was_worth()
    {
        var numbers = Stage.HUDOut.coinHUD;
        for (var coin = 0; coin < 3 * numbers.Length; coin++)
        {
            Stage.HUDOut.ShowCoinHudOut(coin, Hero.Transform);
            Game.Step(5);
            var number = numbers[coin % numbers.Length];
            Assert.Equal((true, coin == 0 ? "0" : $"+{coin}"), (number.Active, number.Need<HUDTextChild>().t.Text));
        }
        Game.Advance(1);
        Assert.DoesNotContain(numbers, number => number.Active);
    }

    [Fact]
    public void Loot_is_spread_over_the_jars_until_the_money_is_spent()
    {
        var jars = Enumerable.Range(0, 60).Select(i => Stand("jar", 5 + i * 0.1f).Need<CaiLo>()).ToArray();
        Game.Step();
        Stage.XuLiBinh();

        Assert.InRange(jars.Count(jar => jar.CoAb), 1, 3);
        Assert.InRange(jars.Count(jar => jar.loai == 1), 4, 10);
        Assert.InRange(jars.Count(jar => jar.CoMau), 1, 4);
        Assert.InRange(jars.Sum(jar => jar.gold), Stage.maxGold + 1, Stage.maxGold + 169);
        Assert.All(jars, jar => Assert.True((jar.CoAb ? 1 : 0) + jar.loai + (jar.CoMau ? 1 : 0) + (jar.CoTien ? 1 : 0) <= 1));
    }

    [Fact]
    public void Two_revives_are_sold_and_the_second_is_dearer()
    {
        CharacterStats.Instance.isNhanThemMotMang = true;
        Stage.coin = 7500;
        foreach (var left in (int[])[4500, 500])
        {
            Fall();
            Assert.True(Stage.HoiSinhCanvas.Active && Preferences.Has("PendingMatchResult"));
            Game.Click("liveGold");
            Game.Advance(4);
            Assert.Equal((left, 2, false), (Stage.coin, Stage.Life, Preferences.Has("PendingMatchResult")));
        }
        Fall();
        Assert.True(Stage.GameOverCanvas.Active && !Stage.HoiSinhCanvas.Active);

        void Fall()
        {
            Stage.Life = 1;
            Hero.iDie("");
            Game.Advance(2);
        }
    }

    [Fact]
    public void At_the_end_of_a_chapter_nobody_is_revived()
    {
        Stage.lvBoss = true;
        Stage.Life = 1;
        Hero.iDie("");
        Game.Advance(2);
        Assert.True(Stage.GameOverCanvas.Active && !Stage.HoiSinhCanvas.Active);
    }

    /// <summary>What somebody else has shown on a gauge stays until the next cool-down.</summary>
    [Fact]
    public void A_gauge_shows_what_is_left_of_a_cool_down_and_then_nothing()
    {
        Stage.DashCoolDownFill(2);
        Game.Advance(0.5f);
        Assert.InRange(Stage.DashCoolDown.Fill, 0.7f, 0.8f);
        Game.Advance(2);
        Assert.Equal(0, Stage.DashCoolDown.Fill);
        Stage.UpdateValue1(0.4f);
        Game.Advance(0.5f);
        Assert.Equal(0.4f, Stage.DashCoolDown.Fill);
    }

    [Fact]
    public void Cold_kills_whoever_does_not_warm_himself_in_time()
    {
        Stage.freezzLevel = Stage.freezzing = true;
        Stage.freezzTimeTo = Stage.freezzControl = 2;
        Game.Advance(1);
        Assert.Equal(1, Stage.freezzControl, 1);
        // Whoever thinks over an offer can't go to a fire.
        Stage.RemoveControl();
        Game.Advance(2);
        Stage.PlayCanvas!.Active = true;
        Assert.Equal(1, Stage.freezzControl, 1);
        Stage.SuoiAmIn();
        Game.Advance(0.5f);
        Assert.Equal(2, Stage.freezzControl);
        Stage.SuoiAmOut();
        Game.Advance(1.9f);
        Assert.False(Hero.isDieing);
        Game.Advance(0.2f);
        Assert.True(Hero.isDieing);
    }

    [Fact]
    public void He_walks_on_through_the_gate_when_its_player_lets_go()
    {
        Assert.True(RunsTo(8));
        Game.Press(Keys.Right);
        Game.Step(5);
        Hero.CongFinish(null);
        Game.Release(Keys.Right);
        Game.Advance(1);
        Assert.True(Place.X > 11, $"he stands at {Place.X}");
    }

    [Theory]
    [InlineData(12, -1, 2, 2, -1, 0)]
    [InlineData(12, 3, 1, 3, -1, 0)]
    [InlineData(15, -1, 0, 0, -1, 1)]
    [InlineData(60, -1, 3, 3, null, 0)]
    public void A_won_stage_keeps_its_best_and_opens_the_next(int stage, int before, int scrolls, int best, int? next, int chapter)
    {
        var progress = Enumerable.Repeat(-2, 60).ToArray();
        progress[stage - 1] = before;
        Scene.Add(new Entity("Save").With(new CloudSaving { levelProgress = progress }));
        (Stage.currentLevel, Stage.newScroll) = ($"{stage}", scrolls);

        Stage.EndEvent();
        Assert.Equal(best, progress[stage - 1]);
        Assert.Equal(next, stage < progress.Length ? progress[stage] : null);
        Assert.Equal(chapter, CloudSaving.GetInt(CloudSaving.CHAPTER_PROGRESS));
    }

    /// <summary>The map would have no place for it, and could not be opened any more.</summary>
    [Fact]
    public void The_last_level_brings_no_fourth_scroll_after_a_boss()
    {
        Scene.Add(new Entity("Save").With(new CloudSaving { levelProgress = [.. Enumerable.Repeat(-2, 60)] }));
        Stage.currentLevel = "5";
        Stage.An3Scroll();
        Stage.AnScroll();
        Stage.EndEvent();
        Assert.Equal(3, CloudSaving.Instance.levelProgress[4]);

        CloudSaving.SaveLevel(4, 4);
        CloudSaving.Instance.LoadGameProgress();
        Assert.Equal(3, CloudSaving.Instance.levelProgress[4]);
    }

    [Fact]
    public void The_gate_keeps_the_win()
    {
        Scene.Add(new Entity("Save").With(new CloudSaving { levelProgress = [.. Enumerable.Repeat(-2, 60)] }));
        (Stage.currentLevel, Stage.nextLevel, Stage.newScroll) = ("43", "44", 3);
        Stand("gate", 8);
        RunsTo(8);
        Game.Advance(9);
        Assert.True(Stage.FinishCavas.Active);
        Assert.Equal((3, -1, 43), (CloudSaving.Instance.levelProgress[42], CloudSaving.Instance.levelProgress[43], CloudSaving.GetInt(CloudSaving.STAGE_PROGRESS)));
    }
}
