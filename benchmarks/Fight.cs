using Duskfable.Content;

namespace Duskfable.Benchmarks;

internal sealed class Fight : Benchmark
{
    private const int Frames = 10, Opening = 150;
    /// <summary>So long it takes until the fight is in full swing again, or the last number has faded.</summary>
    private const int Settling = 40;

    public override string What => "frames with 100 enemies in a fight and 200 shots in the air, over the same with all standing still";
    public override double Limit => 2.5;

    public override double Measure()
    {
        Registry.RegisterAll();
        using var host = new Host(new HostOptions { Scene = BattleScene.Name });
        host.Step(Opening);
        var battle = Scene.First<Battle>()!;
        return Compare.Times(Run, Run, rounds: 150, () => Turn(rages: true), () => Turn(rages: false));

        void Run() => host.Step(Frames);
        void Turn(bool rages)
        {
            battle.Rages = rages;
            host.Step(Settling);
        }
    }
}
