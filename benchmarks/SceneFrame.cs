using Duskfable.Content;
using Duskfable.Game;

namespace Duskfable.Benchmarks;

/// <summary>A scene of the game as it stands after a while, against a bare world of 300 walking bodies.</summary>
internal abstract class SceneFrame(string scene) : Benchmark
{
    /// <summary>Everybody has come in, and the compiler knows what is called often.</summary>
    private const int Opening = 1500;

    public override double Measure()
    {
        Registry.RegisterAll();
        using var host = new Host(new HostOptions { Scene = scene });
        host.Step();
        // He only stands there, and nothing may end it.
        if (NinjaMovementScript.Instance is { } hero)
            hero.tgbv = float.MaxValue;
        Prepare(host);
        host.Step(Opening);
        return Compare.Times(() => host.Step(), new Walkers.BareWorld().Step, rounds: 1000);
    }

    /// <summary>Brings about what is measured.</summary>
    protected virtual void Prepare(Host host) { }
}
