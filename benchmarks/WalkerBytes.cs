namespace Duskfable.Benchmarks;

/// <summary>The same walkers as in <see cref="Walkers"/>: what the engine itself leaves for the garbage collector.</summary>
internal sealed class WalkerBytes : Benchmark
{
    private const int Steps = 3000;

    public override string What => "bytes allocated in a steady frame with 300 walkers, the physics library's own taken off";
    public override double Limit => 0;

    public override double Measure()
    {
        using var host = Walkers.StartGame();
        return Math.Max(0, BytesOfStep(() => host.Step()) - BytesOfStep(new Walkers.BareWorld().Step));
    }

    private static long BytesOfStep(Action step)
    {
        for (var i = 0; i < Steps; i++)
            step();
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < Steps; i++)
            step();
        return (GC.GetAllocatedBytesForCurrentThread() - before) / Steps;
    }
}
