using Duskfable.Content;

namespace Duskfable.Game.Tests.Quests;

/// <summary>Errands where a player meets them: in their stages, from the first word to the reward.</summary>
public sealed class StageErrandTests : VillagePlay
{
    private const float Step = 15;

    [Theory]
    [InlineData(17, 201)]
    [InlineData(19, 202)]
    [InlineData(20, 206)]
    [InlineData(22, 203)]
    [InlineData(56, 404, 2)]
    [InlineData(57, 405)]
    public void An_errand_can_be_done_on_its_road(int stage, int questId, int answer = 1)
    {
        const string road = "errand";
        SceneLoader.Register(road, (Array.Find(CampaignStage.All, entry => entry.Number == stage)! with { IsTrial = true }).Build);
        Scene.Load(road);
        Arrive();
        Play(questId, answer);
        Assert.Equal(0, Log.ErrorCount);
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
