namespace Duskfable.Benchmarks;

internal sealed class IdleEntities : Benchmark
{
    private const int Count = 600, Frames = 10_000;

    public override string What => "frames with 600 entities of three components that override nothing, over an empty scene";
    public override double Limit => 1.1;

    public override double Measure()
    {
        using var host = new Host(new HostOptions());
        var all = Scene.Add(new Entity());
        for (var i = 0; i < Count; i++)
            all.Holding(new Entity().With(new Idle(), new Idle(), new Idle()));
        return Compare.Times(() => Run(host, all, active: true), () => Run(host, all, active: false), rounds: 60);
    }

    /// <summary>So many frames that switching the entities doesn't count.</summary>
    private static void Run(Host host, Entity all, bool active)
    {
        all.Active = active;
        host.Step(Frames);
    }

    private sealed class Idle : Component;
}
