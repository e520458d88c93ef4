namespace Duskfable.Game.Tests.Menus;

/// <summary>From the menu into a stage: what is open, what it costs, and the story before it.</summary>
public sealed class CampaignMapTests : ContentTests
{
    private readonly Host _host;
    private readonly CloudSaving _save = new();

    public CampaignMapTests()
    {
        SceneLoader.Register("menu with a road", () =>
        {
            Scene.Add(new Entity("Save").With(_save));
            CloudSaving.SetBool(TutorialManager.finishInventoryTutorial, true);
            SelectScene.Build();
        });
        _host = new Host(new HostOptions { Scene = "menu with a road" });
        _host.Advance(0.2f);
        _save.levelProgress = [2, -1, .. Enumerable.Repeat(-2, 58)];
        Profile.playerEnergy = 5;
    }

    public override void Dispose()
    {
        Assert.Equal(0, Log.ErrorCount);
        _host.Dispose();
        base.Dispose();
    }

    private static CharacterStats Profile => CharacterStats.Instance;
    private static CampaignManager Map => Scene.First<CampaignManager>()!;

    [Fact]
    public void Home_leads_into_the_next_stage_for_five_energy()
    {
        Profile.playerEnergy = 4;
        Press(Keys.Enter);
        _host.Advance(0.5f);
        Assert.Equal(("menu with a road", 4), (Scene.Name, Profile.playerEnergy));

        Profile.playerEnergy = 9;
        Press(Keys.Enter);
        Press(Keys.Enter); // an impatient player pays once
        _host.Advance(0.5f);
        Assert.Equal(("b2", 4), (Scene.Name, Profile.playerEnergy));
    }

    [Fact]
    public void Whoever_has_won_a_stage_may_play_it_the_hard_way()
    {
        Press(Keys.D6);
        Assert.False(Map.hardModeTriggerButton.Active);
        Map.LevelButton(0);
        _host.Click("Hard");
        _host.Step(3);
        Assert.NotEqual(Color.White, Map.backdrop.land.Colour);
        Map.LevelButton(7); // which is locked
        Assert.Equal(Color.White, Map.backdrop.land.Colour);
        Map.LevelButton(0);
        _host.Click("Hard");
        Map.storySwitch.IsOn = false;
        _host.Click("PlayStage");
        _host.Advance(1);
        Assert.Equal(("b1", 1, true), (Scene.Name, NinjaMovementScript.Instance.currentHp, MainEventsLog.Instance.isHardMode));

        MainEventsLog.Instance.NextLevel();
        _host.Advance(0.5f);
        Assert.Equal(("b2", false), (Scene.Name, MainEventsLog.Instance.isHardMode));
        Scene.Load("Select");
        _host.Advance(0.5f);
        Assert.Equal(0, Preferences.GetInt(HardMode.Entry));
    }

    [Fact]
    public void The_older_house_stands_on_the_square_after_stage_five_and_has_a_door_back()
    {
        CloudSaving.SetBool(CloudSaving.DAILY_REWARD_RESET, true); // tonight's gift is taken
        CloudSaving.SetBool(CloudSaving.IS_FIRST_PURCHASE, true); // and nothing is offered
        foreach (var won in (ReadOnlySpan<int>)[4, 5])
        {
            CloudSaving.SetInt(CloudSaving.STAGE_PROGRESS, won);
            Scene.Load("Select");
            _host.Advance(0.5f);
            Assert.Equal(won == 5, Scene.All<PaperLantern>().Any(lantern => lantern.Entity.Name == "Older house"));
        }
        _host.Click("Older house");
        _host.Advance(0.5f);
        Assert.Equal("older-select", Scene.Name);

        // Its road costs as much as the newer one.
        Profile.playerEnergy = 4;
        _host.Click("stage 1");
        _host.Click("Enter");
        _host.Advance(0.5f);
        Assert.Equal("older-select", Scene.Name);
        Press(Keys.Escape);
        _host.Advance(0.5f);
        Assert.Equal("Select", Scene.Name);
    }

    [Fact]
    public void A_locked_stage_or_another_chapter_leaves_nothing_to_play()
    {
        Press(Keys.D6);
        Assert.Equal((-1, false, "2 / 180"), (Map.currentIndexSelect, Map.playButton.Active, Map.starCount.Text));
        Press(Keys.Enter); // the keys begin at the newest stage
        Assert.Equal((1, true), (Map.currentStage, Map.playButton.Active));
        Map.LevelButton(7);
        Assert.Equal((-1, false), (Map.currentIndexSelect, Map.playButton.Active));

        Map.LevelButton(0);
        Press(Keys.E);
        Assert.Equal((1, -1, "Win level 15 and the road opens."), (Map.currentChapter, Map.currentIndexSelect, Map.nothingText.Text));
        Press(Keys.D3);
        Press(Keys.D6); // the map is back where the player is
        Assert.Equal((0, -1), (Map.currentChapter, Map.currentIndexSelect));
        Press(Keys.Enter);
        Press(Keys.Enter); // too fast to have seen what it costs
        _host.Advance(0.7f);
        Assert.Equal(1, Map.currentStage);
        Press(Keys.Enter);
        _host.Advance(0.5f);
        Assert.Equal("b2", Scene.Name);
    }

    [Fact]
    public void After_the_last_chapter_there_is_more_to_come()
    {
        Press(Keys.D6);
        for (var turn = 0; turn < 5; turn++)
            Press(Keys.E);
        Assert.Equal(3, Map.currentChapter);
        Assert.Contains(Scene.All<Label>(), label => label.Text == "Coming soon!");
    }

    /// <summary>A story comes by itself once; later it is offered.</summary>
    [Theory]
    [InlineData(null, false, "Cot1")]
    [InlineData(0, true, "b1")]
    [InlineData(1, false, "b1")]
    [InlineData(1, true, "Cot1")]
    public void The_story_comes_first_until_it_was_watched(int? watched, bool isSwitched, string scene)
    {
        if (watched is { } answer)
            Preferences.SetInt("storyWatch0", answer);
        Press(Keys.D6);
        Assert.False(Map.settingStoryButton.Active);
        Map.LevelButton(0);
        if (isSwitched)
            _host.Click("Story first");
        _host.Click("PlayStage");
        _host.Advance(0.5f);
        Assert.Equal((scene, 0), (Scene.Name, Profile.playerEnergy));
    }

    [Fact]
    public void The_road_into_the_next_chapter_leads_through_its_story()
    {
        foreach (var scene in (string[])["Cot16", "b16"])
        {
            Scene.Load("b15");
            _host.Step(3);
            MainEventsLog.Instance.NextLevel();
            _host.Step(3);
            Assert.Equal(scene, Scene.Name);
            Preferences.SetInt("storyWatch15", 1);
        }
    }

    /// <summary>Pictures are named by words, which nobody else checks.</summary>
    [Theory]
    [InlineData("Cot1", 5), InlineData("Cot16", 5), InlineData("Cot31", 5), InlineData("Cot46", 5), InlineData("cotend", 18)]
    public void Every_page_of_a_story_has_its_picture(string scene, int pages)
    {
        Scene.Load(scene);
        _host.Step(3);
        Assert.Equal(pages, Scene.First<StoryPages>()!.pages.Length);
        Assert.All(Scene.All<SpriteRenderer>(withInactive: true), picture => Assert.True(picture.Sprite is not null, picture.Name));
    }

    [Fact]
    public void A_story_can_be_left_by_whoever_has_watched_it()
    {
        for (var turn = 1; turn <= 5; turn++)
        {
            if (turn == 1)
                Scene.Load("Cot1");
            _host.Advance(2);
            Assert.Equal("Cot1", Scene.Name);
            Press(Keys.Enter);
        }
        _host.Advance(2);
        Assert.Equal("b1", Scene.Name);

        Scene.Load("Cot1");
        _host.Advance(5.5f);
        Press(Keys.Enter);
        _host.Advance(1);
        Assert.Equal("b1", Scene.Name);
    }

    /// <summary>He has been there once, when the game was started.</summary>
    [Fact]
    public void The_end_leads_to_the_title_and_from_there_every_stage_is_open()
    {
        _save.levelProgress = [.. Enumerable.Repeat(3, 60)];
        Scene.Load("cotend");
        _host.Advance(1);
        while (Scene.Name == "cotend")
        {
            Press(Keys.Space);
            _host.Advance(1.5f);
        }
        Assert.Equal(TitleScene.Name, Scene.Name);
        _host.Click("TapToPlay");
        _host.Advance(0.5f);
        Press(Keys.D6);
        Assert.DoesNotContain("next", Map.nothingText.Text);
        for (var stage = 0; stage < 60; stage++)
        {
            while (Map.currentChapter < stage / 15)
                Map.NextChapter();
            Map.LevelButton(stage % 15);
            Assert.Equal((stage, true), (Map.currentStage, Map.playButton.Active));
        }
    }

    [Fact]
    public void A_new_game_after_the_end_knows_nothing_of_the_old_one()
    {
        var ring = new Item(ITEM_RARITY.Rare) { type = ITEM_TYPE.Ring, itemStyle = 0 };
        InventoryManager.Instance.itemList.Add(ring);
        Profile.EquipSwitchItem(ring);
        Profile.SetTalent(Talent.TangATK, 50);
        ArtifactManagerStats.Instance.isThemMang = true;
        MissionManager.Instance.day.total = 60;
        Preferences.SetInt("_LvHP", 10);
        Preferences.SetInt(HardMode.Entry, 1);
        Scene.Load(TitleScene.Name);
        _host.Advance(0.3f);
        _host.Click("ResetPlayer");
        _host.Advance(0.5f);
        _host.Click("BeginAnew");
        _host.Step(2);

        Scene.Load("b1");
        _host.Step(3);
        Assert.Equal((new CharacterStats().playerDMG, 0, 3), (Profile.playerDMG, Profile.talentATK, MainEventsLog.Instance.Life));
        Assert.Equal((0, 8), (InventoryManager.Instance.itemList.Count, MainEventsLog.Instance.timeBV));
        Scene.Load(SelectScene.Name);
        _host.Step(3);
        Assert.Equal((0, 30), (MissionManager.Instance.day.total, Profile.playerEnergy));
    }

    private void Press(Keys key)
    {
        _host.Press(key);
        _host.Step(2);
        _host.Release(key);
        _host.Step(2);
    }
}
