using Duskfable.Game;

namespace Duskfable.Benchmarks;

internal sealed class BossFrame() : SceneFrame("boss-bell-abbot")
{
    public override string What => "a frame of a fight with a boss, over a step of 300 bodies in the physics library alone";
    public override double Limit => 0.25;

    /// <summary>The gate falls shut behind the hero, and the boss comes in.</summary>
    protected override void Prepare(Host host)
    {
        const int mostFrames = 500;
        host.Press(Keys.Right);
        for (var i = 0; i < mostFrames && Scene.First<ArenaBoss>() == null; i++)
            host.Step();
        host.Release(Keys.Right);
        if (Scene.First<ArenaBoss>() == null)
            throw new InvalidOperationException("The boss has not come.");
    }
}
