namespace Duskfable.Content;

/// <summary>Has the scenery of the stage that comes next painted while the player is busy, so that nobody waits at its door.</summary>
internal sealed class SceneryAhead : Component
{
    /// <summary>What is seen here comes first.</summary>
    private const float Delay = 3;

    /// <summary>The number of the stage; without one it is the newest that is open on the map.</summary>
    public int? Stage { get; init; }

    protected override void Started() => CallLater(nameof(Paint), Delay);

    private void Paint()
    {
        var number = Stage ?? Scene.First<CampaignManager>()?.Newest + 1;
        Array.Find(CampaignStage.All, stage => stage.Number == number)?.Theme.PaintAhead();
    }
}
