using Duskfable.Content;

namespace Duskfable.Benchmarks;

internal sealed class Fight : Benchmark
{
    private const int Frames = 100, Opening = 150;

    public override string What => "frames with 100 enemies in a fight and 200 shots in the air, over the same with all standing still";
    public override double Limit => 2.5;

    public override double Measure()
    {
        Registry.RegisterAll();
        using var host = new Host(new HostOptions { Scene = BattleScene.Name });
        host.Step(Opening);
        var battle = Scene.First<Battle>()!;
        return Compare.Times(() => Run(host, battle, rages: true), () => Run(host, battle, rages: false), rounds: 40);
    }

    private static void Run(Host host, Battle battle, bool rages)
    {
        battle.Rages = rages;
        host.Step(Frames);
    }
}
