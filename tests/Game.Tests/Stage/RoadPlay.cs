namespace Duskfable.Game.Tests.Stage;

/// <summary>A stage as a player finds it, where the hero can be put anywhere.</summary>
public abstract class RoadPlay : ContentTests
{
    private const string Road = "road";
    private const float OpeningSeconds = 4;

    protected Host Game { get; private set; } = null!;
    protected static NinjaMovementScript Hero => NinjaMovementScript.Instance;

    public override void Dispose()
    {
        Game.Dispose();
        base.Dispose();
    }

    protected void Begin(int stage)
    {
        SceneLoader.Register(Road, (Array.Find(CampaignStage.All, entry => entry.Number == stage)! with { IsTrial = true }).Build);
        Game = new Host(new HostOptions { Scene = Road, SaveFolder = Saves });
        Game.Advance(OpeningSeconds);
    }

    /// <summary>Enemies have no say here.</summary>
    protected void Put(Vector3 place)
    {
        Hero.tgbv = Time.Now + 20;
        Hero.Transform.Position = place;
        Game.Step(10);
    }
}
