namespace Duskfable.Game.Tests.Quests;

/// <summary>A race that belongs to an errand.</summary>
public sealed class QuestRaceTests : VillagePlay
{
    private const int Wedding = 303;

    [Theory]
    [InlineData(40, "CatchUp", QuestState.Failed)]
    [InlineData(40, "AskBehind", QuestState.Active)]
    [InlineData(-40, "CatchUp", QuestState.Active)]
    public void Whoever_comes_second_has_failed_and_may_ask_again(float finish, string stage, QuestState expected)
    {
        Quests.StartQuest(Wedding);
        Quests.ReportTalk(Wedding, "Bride");
        if (stage == "CatchUp")
            Quests.ReportTalk(Wedding, "WeddingGuest");
        Assert.Equal(stage, Quests.GetCurrentStageId(Wedding));
        var start = NinjaMovementScript.Instance.Transform.Position;
        var rival = new Entity("rival") { Transform = { Position = start } };
        var lives = Prefabs.Build("guides/lives")!;
        Scene.Add(rival);
        Scene.Add(lives);
        Scene.Add(new Entity("finish") { Transform = { Position = start + new Vector3(finish, 0, 0) } }
            .With(new QuestRace { questId = Wedding, stageId = "CatchUp", rival = rival, lives = lives }));
        Game.Step(2);
        rival.Transform.Position = start + new Vector3(30, 0, 0);
        Game.Step(5);
        Assert.Equal(finish > 0, lives.Active);
        rival.Transform.Position = start + new Vector3(50, 0, 0);
        Game.Step(5);
        Assert.False(lives.Active);
        Assert.Equal(expected, Quests.GetState(Wedding));

        Scene.Add(new Entity("second try").With(new QuestSecondTry { questId = Wedding }));
        Game.Step(5);
        Assert.Equal(expected == QuestState.Failed ? QuestState.NotStarted : expected, Quests.GetState(Wedding));
        Assert.Equal(0, Log.ErrorCount);
    }
}
