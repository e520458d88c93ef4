namespace Duskfable.Game.Tests.Quests;

/// <summary>The progress of all quests: what is read, mended, scored, taken over from older versions, and forgotten.</summary>
public sealed class QuestSaveTests : IDisposable
{
    private readonly Host _game = new(new HostOptions());

    public void Dispose() => _game.Dispose();

    /// <summary>A stored text, its score before it is loaded, and what it is afterwards.</summary>
    [Theory]
    [InlineData("", -1, "")]
    [InlineData("{\"quests\":[", -1, "")]
    [InlineData("{\"version\":9,\"quests\":[{\"questId\":5,\"state\":1}]}", -1, "5 Active")]
    [InlineData("{\"quests\":null}", -1, "")]
    [InlineData("{\"quests\":[{\"questId\":5,\"state\":1},null,{\"questId\":5,\"state\":2,\"rewardClaimed\":true}]}", 1110, "5 Completed")]
    [InlineData("{\"quests\":[{\"questId\":5,\"state\":7,\"stageId\":null,\"objectives\":null}]}", 0, "5 NotStarted")]
    [InlineData(
        "{\"quests\":[{\"questId\":5,\"state\":1,\"objectives\":[{\"stageId\":\"A\",\"objectiveId\":\"x\",\"progress\":2},"
        + "{\"stageId\":\"a\",\"objectiveId\":\"X\",\"progress\":1},{\"stageId\":\"A\",\"objectiveId\":\" \",\"progress\":4},"
        + "{\"stageId\":\"A\",\"objectiveId\":\"y\",\"progress\":-3}],\"branchChoices\":[{\"stageId\":\"A\",\"branchTag\":\"left\"}]}]}",
        108, "5 Active a/X=1 A:left")]
    public void A_stored_text_is_mended_when_it_is_read(string text, int score, string expected)
    {
        Assert.Equal(score, QuestController.GetQuestSaveProgressScore(text));
        Preferences.SetString(QuestController.SaveKey, text);
        var quests = Begin();
        Assert.Equal(expected, Tell(quests.ExportQuestSaveJson(false)));
        quests.SaveQuestData(true);
        Assert.Equal(expected, Tell(Preferences.GetString(QuestController.SaveKey)));
    }

    [Fact]
    public void What_cannot_be_read_is_kept_aside()
    {
        Preferences.SetString(QuestController.SaveKey, "{broken");
        Begin().SaveQuestData(true);
        Assert.Equal("{broken", Preferences.GetString(QuestController.SaveKey + "_unreadable"));
    }

    /// <summary>Quest 7 was played before; quest 8 too, but the new save knows it already.</summary>
    [Fact]
    public void Older_keys_are_taken_over_once()
    {
        Preferences.SetString(QuestController.SaveKey, "{\"quests\":[{\"questId\":8,\"state\":2}]}");
        Preferences.SetInt(QuestController.LegacyStateKey(7), 1);
        Preferences.SetInt(QuestController.LegacyObjectiveKey(7, "Find", "Herb"), 2);
        Preferences.SetInt(QuestController.LegacyStateKey(8), 1);
        var quests = Begin(Errand(7), Errand(8));
        Assert.Equal("8 Completed|7 Active Find/Herb=2", Tell(quests.ExportQuestSaveJson(false)));
        Assert.False(Preferences.Has(QuestController.LegacyStateKey(7)) || Preferences.Has(QuestController.LegacyStateKey(8)));

        quests.Entity.Destroy();
        _game.Step();
        Preferences.SetInt(QuestController.LegacyStateKey(9), 2);
        Assert.Equal(QuestState.NotStarted, Begin(Errand(9)).GetState(9));
    }

    /// <summary>In a stage, and in the menu, where no quests run.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void One_quest_can_be_forgotten(bool inStage)
    {
        Preferences.SetString(QuestController.SaveKey, "{\"quests\":[{\"questId\":7,\"state\":2,\"objectives\":[null]},{\"questId\":8,\"state\":1}]}");
        var mai = new NPCProfileData { profileId = "mai", sourceQuestId = 7 };
        Assert.True(NPCProfileProgress.MarkSeen(mai));
        if (inStage)
            Begin(Errand(7), Errand(8));
        Assert.True(QuestController.DeleteQuestSave(7, new QuestDefinition { questId = 7, profile = mai }));
        Assert.Equal("8 Active", Tell(Preferences.GetString(QuestController.SaveKey)));
        Assert.False(NPCProfileProgress.IsUnlocked(mai));
        Assert.DoesNotContain("mai", NPCProfileProgress.ExportReadStateJson(false));
        Assert.Contains("mai", Assert.Single(CloudSaving.LoadPendingQuestCloudDeletes().entries).profileIds);
    }

    /// <summary>Somebody has deleted the file of the second.</summary>
    [Fact]
    public void A_new_quest_takes_the_place_of_its_last_older_copy()
    {
        QuestDefinition first = Errand(5), other = Errand(6), last = Errand(7), mended = Errand(5);
        var database = new QuestDatabase { quests = [first, null!, other, Errand(5), last] };
        Assert.Equal(first, database.GetQuest(5));
        database.quests.Insert(0, null!);
        database.AddOrReplace(null);
        database.AddOrReplace(mended);
        Assert.Equal([other, mended, last], database.quests);
        Assert.Equal(mended, database.GetQuest(5));
    }

    private QuestController Begin(params QuestDefinition[] quests)
    {
        var controller = new QuestController { questDatabase = new QuestDatabase { quests = [.. quests] } };
        Scene.Add(new Entity("Quests").With(controller));
        _game.Step();
        return controller;
    }

    private static QuestDefinition Errand(int questId) => new()
    {
        questId = questId,
        stages = [new() { id = "Find", objectives = [new() { id = "Herb", type = QuestObjectiveType.Collect, targetId = "Herb", requiredAmount = 3 }] }],
    };

    private static string Tell(string save) => string.Join('|', Json.Read<QuestSaveData>(save)!.quests.Select(quest => string.Join(' ',
    [
        $"{quest.questId} {quest.State}",
        .. quest.objectives.Select(objective => $"{objective.stageId}/{objective.objectiveId}={objective.progress}"),
        .. quest.branchChoices.Select(choice => $"{choice.stageId}:{choice.branchTag}"),
    ])));
}
