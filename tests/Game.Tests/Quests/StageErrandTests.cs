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
    public void An_errand_can_be_done_on_its_road(int stage, int questId)
    {
        const string road = "errand";
        SceneLoader.Register(road, (Array.Find(CampaignStage.All, entry => entry.Number == stage)! with { IsTrial = true }).Build);
        Scene.Load(road);
        Arrive();
        Play(questId, 1);
        Assert.Equal(0, Log.ErrorCount);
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
