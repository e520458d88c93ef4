namespace Duskfable.Game.Tests.Quests;

/// <summary>The quests of the first chapter, from the first word to the reward.</summary>
public sealed class VillageTests : VillagePlay
{
    /// <summary>The answer to Suzu, and what comes of it.</summary>
    [Theory]
    [InlineData(1, "Rung", "b14-upper-bridge", "b14-upper-bridge b14-watchers b14-weavers-awake")]
    [InlineData(2, "Quiet", "b14-watchers-asleep", "b14-watchers-asleep")]
    public void The_quiet_bell_ends_as_the_player_decides(int answer, string outcome, string shown, string atTheBridge)
    {
        Assert.Equal(QuestMarkerState.Available, Quests.GetQuestMarkerState(104, "Suzu"));
        Assert.False(IsShown(shown));
        var gold = CharacterStats.Instance.playerGold;
        Play(104, 1, answer);
        Assert.Equal(outcome, Quests.GetOutcome(104));
        Assert.True(IsShown(shown) && IsShown("light-suzu"));
        Assert.True(CharacterStats.Instance.playerGold > gold);

        var suzu = Quests.GetQuestDefinition(104)!.profile!;
        NPCProfileProgress.RefreshFromQuestSave(false);
        Assert.Equal(outcome, NPCProfileProgress.GetEndingId(suzu));
        Assert.False(NPCProfileProgress.IsSeen(suzu));
        CloseAndBegin();
        Assert.True(IsShown(shown));

        Scene.Load("b14");
        Game.Step(5);
        var there = Scene.All<QuestWorldObject>(withInactive: true).Where(thing => thing.target.Active).Select(thing => thing.objectId).Distinct();
        Assert.Equal(atTheBridge.Split(' '), there.Order());
        Assert.Equal(0, Log.ErrorCount);
    }

    [Theory]
    [InlineData(101)]
    [InlineData(102)]
    [InlineData(103)]
    [InlineData(105)]
    [InlineData(204)]
    public void Every_errand_of_the_first_chapter_can_be_done(int questId)
    {
        Play(questId, 1);
        Assert.Equal(0, Log.ErrorCount);
    }

    /// <summary>Ten of the pinwheel are promised, which may be whole by then, as may all that are as rare.</summary>
    [Theory, InlineData(false, 10, 0), InlineData(true, 0, 300)]
    public void Promised_shards_that_their_artifact_no_longer_needs_are_not_lost(bool areAllWhole, int others, int gems)
    {
        var rare = Assets.All<ArtifactData>().Where(artifact => artifact.artifactInfo!.rarity == ArtifactRarity.Red).ToArray();
        foreach (var artifact in rare)
            if (areAllWhole || artifact.SaveId == "atf022")
                ArtifactProgress.UnlockArtifact(artifact);
        var (shards, wealth) = (rare.Sum(ArtifactProgress.GetFragments), CharacterStats.Instance.playerDiamond);
        Play(105, 1);
        Assert.Equal((others, gems), (rare.Sum(ArtifactProgress.GetFragments) - shards, CharacterStats.Instance.playerDiamond - wealth));
    }

    /// <summary>It is decided for good, and two answers want to be read.</summary>
    [Theory]
    [InlineData(Keys.Enter, 0.1f)]
    [InlineData(Keys.Enter, 0.3f)]
    [InlineData(Keys.A, 0.35f)]
    public void Whoever_hurries_through_the_lines_decides_nothing(Keys key, float between)
    {
        GoTo("Suzu");
        Until(() => Talk.IsActive);
        for (var presses = 0; !Talk.choicePanel.Active; presses++)
        {
            Assert.True(presses < 60, Tell());
            Press();
        }
        for (var end = Time.RealNow + 1.7f; Time.RealNow < end;)
            Press();
        Assert.True(Talk.choicePanel.Active);

        void Press()
        {
            Tap(key);
            Game.Advance(between - 0.08f);
        }
    }

    [Fact]
    public void The_mouse_will_do()
    {
        ByMouse = true;
        Play(104, 1);
        Assert.Equal("Rung", Quests.GetOutcome(104));
        Assert.Equal(0, Log.ErrorCount);
    }

    /// <summary>Nothing is decided by the press that was meant for the last line: it only marks an answer.</summary>
    [Theory]
    [InlineData(Keys.A)]
    [InlineData(Keys.Enter)]
    public void Every_talk_can_be_read_to_its_end_with_one_key(Keys key)
    {
        Read();
        GoTo(Find<QuestObjectiveReporter>(report => report.targetId == "BellTongue"));
        Game.Advance(3.2f); // until she may speak again
        Read();
        Assert.Equal("Rung", Quests.GetOutcome(104));

        void Read()
        {
            GoTo("Suzu");
            Until(() => Talk.IsActive);
            for (var presses = 0; presses < 10 && Talk.IsActive; presses++)
            {
                Game.Advance(0.8f);
                Tap(key);
            }
        }
    }

    [Fact]
    public void A_reward_says_what_it_is_until_the_next_press()
    {
        ReceiveItemManager.Instance.AddPopUpItemQueue(ItemUniversalID.GOLD, 100);
        ReceiveItemManager.Instance.OpenItemReceivePopUp();
        Game.Advance(1);
        Game.Click(Scene.First<ReceiveItemSlot>()!.Entity.Name);
        Game.Step(2);
        var told = ItemDescriberManager.Instance;
        Assert.Equal(("Gold", true), (told.boardTextUI.Text, told.boardObject.Entity.ActiveInScene));
        Tap(Keys.Enter);
        Assert.False(told.boardObject.Entity.ActiveInScene);
    }

    [Fact]
    public void The_journal_tells_what_is_to_be_done()
    {
        var journal = QuestJournalUI.Instance;
        Tap(Keys.J);
        Assert.False(journal.journalPanel.Active); // nobody has asked for anything
        GoTo("Gensai");
        while (Talk.IsActive)
            Tap(Talk.choicePanel.Active ? Keys.D1 : Keys.A);
        Quests.ReportCollect("Skullcap", 1);
        Tap(Keys.J);
        Assert.True(journal.journalPanel.Active && !HasControl);
        var text = Scene.All<QuestJournalEntryUI>().Single();
        Assert.Equal("Seven Flowers", text.titleText.Text);
        Assert.Equal("Accepted in Level 8", text.acceptedLevelText.Text);
        Assert.EndsWith(" 1/7", text.objectiveText.Text);
        Tap(Keys.Escape);
        Assert.True(HasControl && !journal.journalPanel.Active && !MainEventsLog.Instance.PauseCanvas.Active, Tell());

        // A presses its cross, too, and then he doesn't jump.
        var hero = Scene.FirstTagged("Player")!.Transform;
        var ground = hero.Position.Y;
        Tap(Keys.J);
        Game.Advance(MenuKeys.SecondsToRest + 0.1f);
        Tap(Keys.A);
        Assert.True(HasControl && !journal.journalPanel.Active, Tell());
        Assert.Equal(ground, hero.Position.Y, 0.05f);
    }

    /// <summary>A boss may just be making his entrance; and no list of errands warms anybody.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_journal_gives_back_only_what_it_took(bool inControl)
    {
        GoTo("Gensai");
        while (Talk.IsActive)
            Tap(Talk.choicePanel.Active ? Keys.D1 : Keys.A);
        var stage = MainEventsLog.Instance;
        (stage.freezzLevel, stage.freezzing, stage.freezzTimeTo, stage.freezzControl) = (true, true, 30, 5);
        if (!inControl)
            stage.RemoveControl();
        Assert.Equal(inControl, QuestJournalUI.Instance.openButton.ActiveInScene);
        QuestJournalUI.Instance.Open();
        Game.Step(5);
        Assert.Equal((true, false, 0), (QuestJournalUI.Instance.journalPanel.Active, stage.HasControl, Time.Scale));
        Tap(Keys.J);
        Assert.Equal((false, inControl, 1), (QuestJournalUI.Instance.journalPanel.Active, stage.HasControl, Time.Scale));
        Assert.Equal(5, stage.freezzControl, 0.1f);
    }

    private static bool IsShown(string objectId) =>
        Scene.All<QuestWorldObject>(withInactive: true).First(thing => thing.objectId == objectId).target.ActiveInScene;
}
