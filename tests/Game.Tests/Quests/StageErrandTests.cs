namespace Duskfable.Game.Tests.Quests;

/// <summary>Errands where a player meets them: in their stages, from the first word to the reward, and to what a later stage makes of them.</summary>
public sealed class StageErrandTests : VillagePlay
{
    private const float Step = 15;

    [Theory]
    [InlineData(3, 101)]
    [InlineData(4, 102)]
    [InlineData(8, 104)]
    [InlineData(10, 105, 1, 31, "b31-mai-kite")]
    [InlineData(11, 204)]
    [InlineData(17, 201, 1, 25, "b25-tam-points")]
    [InlineData(19, 202)]
    [InlineData(20, 206)]
    [InlineData(22, 203, 1, 54, "b54-lanh-boat")]
    [InlineData(27, 205, 1, 28, "b28-bows")]
    [InlineData(31, 303, 1, 44, "b44-wedding")]
    [InlineData(32, 301, 1, 44, "b44-post-kite")]
    [InlineData(35, 302, 1, 36, "b36-clerks-bow")]
    [InlineData(35, 302, 2, 36, "b36-uncle-dry")]
    [InlineData(38, 305)]
    [InlineData(44, 304, 1, 45, "b45-string")]
    [InlineData(47, 401)]
    [InlineData(47, 401, 2, 48, "b48-moon-hole")]
    [InlineData(56, 404, 2, 60, "b60-vinh")]
    [InlineData(57, 405)]
    [InlineData(59, 406)]
    public void An_errand_can_be_done_on_its_road(int stage, int questId, int answer = 1, int later = 0, string change = "")
    {
        Visit(stage);
        AssertNobodyKeepsHimWaiting(questId);
        Play(questId, answer);
        if (later > 0)
        {
            Visit(later);
            Find<QuestWorldObject>(thing => thing.objectId == change && thing.target.Active);
        }
        Assert.Equal(0, Log.ErrorCount);
    }

    /// <summary>Who has just spoken is silent for a while. Whoever turns round for something near him must be heard all the same.</summary>
    private static void AssertNobodyKeepsHimWaiting(int questId)
    {
        const float near = 60;
        const float soon = 3;
        var people = Array.FindAll(Scene.All<QuestNPC>(withInactive: true), npc => npc.QId == questId);
        var steps = Quests.GetQuestDefinition(questId)!.stages;
        for (var i = 1; i < steps.Count; i++)
        {
            foreach (var npc in people.Where(npc => npc.triggerCooldown > soon && steps[i].FindMatchingObjective(QuestObjectiveType.Talk, npc.actorId) is not null))
            {
                var wanted = steps[i - 1].objectives.SelectMany(objective => PlacesOf(objective.targetId)).Where(place => place != npc.Transform);
                Assert.DoesNotContain(wanted, place => MathF.Abs(place.Position.X - npc.Transform.Position.X) < near);
            }
        }

        IEnumerable<Transform> PlacesOf(string target) =>
            people.Where(npc => npc.actorId == target).Select(npc => npc.Transform)
                .Concat(Scene.All<QuestObjectiveReporter>(withInactive: true).Where(thing => thing.targetId == target).Select(thing => thing.Transform))
                .Concat(Scene.All<QuestSoldierPersistence>(withInactive: true).Where(soldier => soldier.targetId == target).Select(soldier => soldier.Transform));
    }

    [Theory]
    [InlineData(21, "Gensai")]
    [InlineData(23, "PilgrimWhoCounts", "PilgrimWhoWaits")]
    [InlineData(24, "TamAtTheDoor")]
    [InlineData(25, "TamWhispering", "Doorkeeper")]
    [InlineData(26, "Tenant")]
    [InlineData(30, "UmbrellaGuest")]
    [InlineData(34, "UmbrellaFarmer", "GensaiAbove")]
    [InlineData(35, "QueueFirst", "QueueLast")]
    [InlineData(37, "BreakfastDrummer")]
    [InlineData(42, "PhucUnderTable")]
    [InlineData(44, "BinhOnHoliday")]
    [InlineData(46, "Gensai")]
    [InlineData(50, "Rin")]
    [InlineData(53, "BinhTheWitness")]
    [InlineData(54, "InkDrawer")]
    [InlineData(57, "StageHand")]
    public void Somebody_by_the_road_has_a_word_in_passing(int stage, params string[] people)
    {
        Visit(stage);
        foreach (var actor in people)
        {
            GoTo(actor);
            Until(() => Quests.bubbleController.IsActive);
            Quests.bubbleController.EndDialogue();
        }
        Assert.Equal(0, Log.ErrorCount);
    }

    /// <summary>Whoever was told the truth has left his seat with a key on it; whoever wasn't pays his baths.</summary>
    [Theory]
    [InlineData(1, 29, "b29-row-four")]
    [InlineData(2, 27, "b27-bath-paid")]
    [InlineData(2, 22, "b22-bath-paid")]
    public void What_the_last_guest_has_left_can_be_taken(int answer, int stage, string objectId)
    {
        Assert.False(Takes());
        Visit(19);
        Play(202, answer);
        Assert.True(Takes());

        bool Takes()
        {
            Visit(stage);
            var left = Find<QuestWorldObject>(thing => thing.objectId == objectId).Need<QuestWorldObject>().target;
            var gold = CharacterStats.Instance.playerGold;
            GoTo(left.Transform);
            return left == null || CharacterStats.Instance.playerGold > gold;
        }
    }

    /// <summary>What is said in passing counts at its end. By then somebody who runs on must not be past Hoa, or even through the gate.</summary>
    [Fact]
    public void Whoever_runs_on_from_the_last_guest_still_meets_his_hostess()
    {
        const float running = 7.6f;
        Visit(19);
        var words = Quests.GetQuestDefinition(202)!.GetStage("CountGuests")!.GetDialogue("TeaGuest")!;
        Assert.True(Last("Hoa") - Last("TeaGuest") > running * words.defaultBubbleHoldSeconds);

        static float Last(string actor) => Scene.All<QuestNPC>(withInactive: true).Where(npc => npc.actorId == actor).Max(npc => npc.Transform.Position.X);
    }

    private void Visit(int stage)
    {
        var road = $"errand {stage}";
        SceneLoader.Register(road, (Array.Find(CampaignStage.All, entry => entry.Number == stage)! with { IsTrial = true }).Build);
        Scene.Load(road);
        Arrive();
    }

    /// <summary>Once as somebody by the road, and once on the hill behind it.</summary>
    [Fact]
    public void Everybody_who_can_be_helped_has_a_light_on_the_last_road()
    {
        Array.Find(CampaignStage.All, entry => entry.Number == 59)!.Build();
        string[] Lights(IEnumerable<string> things) => [.. things.Where(thing => thing.StartsWith("light-", StringComparison.Ordinal)).Distinct().Order()];
        var helped = Lights(QuestController.Instance.questDatabase!.quests
            .SelectMany(quest => quest.defaultWorldChanges.Concat(quest.outcomes.SelectMany(end => end.worldChanges))).Select(change => change.objectId));
        var hill = Scene.First<LampHill>()!.Entity;
        Assert.NotEmpty(helped);
        Assert.Equal(helped, Lights(hill.GetAllDown<QuestWorldObject>(withInactive: true).Select(thing => thing.objectId)));
        Assert.Equal(helped, Lights(Scene.All<QuestWorldObject>(withInactive: true).Where(thing => thing.Entity.Parent?.Parent != hill).Select(thing => thing.objectId)));
    }

    /// <summary>The chess players came together, and share one errand.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(4, 102, 104, 303, 404)]
    [InlineData(16, 102, 103, 104, 105, 201, 202, 203, 204, 205, 301, 302, 303, 401, 404, 405)]
    public void Whoever_was_helped_stands_on_the_last_road_with_a_light(int people, params int[] done)
    {
        Quests.ImportQuestSaveJson(Json.Write(new QuestSaveData
        {
            quests = [.. done.Select(quest => new QuestSaveEntry { questId = quest, state = (int)QuestState.Completed, rewardClaimed = true })],
        }), persistLocally: true);
        Scene.Load("b59");
        Game.Step(3);
        Assert.Equal(people, Scene.All<QuestWorldObject>(withInactive: true).Count(thing =>
            thing.objectId.StartsWith("light-", StringComparison.Ordinal) && thing.target.Active && thing.Entity.Parent?.Parent?.Get<LampHill>() is null));
    }

    /// <summary>Neither enemies nor the cold have a say here.</summary>
    protected override void Moment()
    {
        NinjaMovementScript.Instance.tgbv = Time.Now + 5;
        MainEventsLog.Instance.freezzControl = 30;
    }

    protected override Transform Find<T>(Func<T, bool> fits)
    {
        var hero = NinjaMovementScript.Instance;
        var road = hero.camRig.Limits!.Value;
        for (var x = road.Min.X + Step; x < road.Max.X; x += Step)
        {
            if (Array.Find(Scene.All<T>(), thing => fits(thing)) is { } found)
                return found.Transform;
            hero.Transform.Position = new Vector3(x, road.Max.Y - 2, 0);
            Moment();
            Game.Step(5);
        }
        throw new InvalidOperationException($"There is no such {typeof(T).Name} on the road");
    }
}
