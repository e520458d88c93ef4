namespace Duskfable.Game.Tests.Quests;

/// <summary>Whom the player knows, and what is new about them.</summary>
public sealed class AlbumTests : ContentTests
{
    private readonly Host _game;

    public AlbumTests()
    {
        _game = new Host(new HostOptions { Scene = MenuScene.Name });
        _game.Step(2);
    }

    public override void Dispose()
    {
        _game.Dispose();
        base.Dispose();
    }

    /// <summary>How the quest stands, and what the album tells with and without the word that a first talk is enough.</summary>
    [Theory]
    [InlineData(QuestState.NotStarted, "", "-", "-")]
    [InlineData(QuestState.Active, "", "known", "-")]
    [InlineData(QuestState.Failed, "", "known", "-")]
    [InlineData(QuestState.Completed, "rung", "Loud", "Loud")]
    [InlineData(QuestState.Completed, "other", "known", "known")]
    public void A_quest_unlocks_its_person(QuestState state, string outcome, string afterTalk, string afterEnd)
    {
        Store(7, state, outcome);
        foreach (var (first, expected) in new[] { (true, afterTalk), (false, afterEnd) })
        {
            var suzu = new NPCProfileData
            {
                profileId = "suzu", sourceQuestId = 7, unlockOnFirstTalk = first, endings = [new() { outcomeId = "Rung", title = "Loud" }],
            };
            var told = NPCProfileProgress.IsUnlocked(suzu) ? NPCProfileProgress.GetUnlockedEnding(suzu)?.title ?? "known" : "-";
            Assert.Equal(expected, told);
        }
    }

    [Fact]
    public void What_is_new_is_marked_until_it_was_looked_at()
    {
        var album = Scene.First<NPCProfileCollectionUI>()!;
        Assert.False(album.newBadgeObject.Active);
        Store(104, QuestState.Active, "");
        _game.Click("Faces");
        _game.Step(10);
        Assert.Equal(("Suzu", $"1/{Assets.All<NPCProfileDatabase>().Sum(all => all.profiles.Count)}"), (album.nameText.Text, album.progressText.Text));
        Assert.False(album.newBadgeObject.Active || album.endingRoot.Active);

        album.Close();
        Store(104, QuestState.Completed, "Quiet");
        Assert.True(album.newBadgeObject.Active);
        album.Open();
        Assert.True(album.endingRoot.Active && !album.newBadgeObject.Active);

        album.database = null;
        album.Open();
        Assert.True(album.emptyStateObject.Active && !album.unlockedDetailObject.Active);
        Assert.Equal(0, Log.ErrorCount);
    }

    [Fact]
    public void Only_errands_count_as_done_not_talks()
    {
        var quests = Assets.All<QuestDatabase>().SelectMany(all => all.quests).ToArray();
        Store(quests.Where(quest => quest.contentMode != QuestContentMode.Quest).Select(Done));
        Assert.Equal(0, NPCProfileProgress.CountErrands());

        Store(quests.Select(Done));
        var (told, errands) = (MissionManager.Instance.plan.achievements.Single(all => all.type == AchivementType.Errands).most, NPCProfileProgress.CountErrands());
        Assert.True(told == errands, $"data/missions.json says that there are {told} Errands, and there are {errands}.");

        static QuestSaveEntry Done(QuestDefinition quest) => new() { questId = quest.questId, state = (int)QuestState.Completed };
    }

    private static void Store(int questId, QuestState state, string outcome) =>
        Store([new() { questId = questId, state = (int)state, outcomeId = outcome }]);

    private static void Store(IEnumerable<QuestSaveEntry> quests)
    {
        var save = new QuestSaveData { quests = [.. quests] };
        Preferences.SetString(QuestSaveData.SaveKey, Json.Write(save));
        NPCProfileProgress.RefreshFromQuestSave(true);
    }
}
