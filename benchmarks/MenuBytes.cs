namespace Duskfable.Benchmarks;

internal sealed class MenuBytes : Benchmark
{
    private const int Rounds = 3, Frames = 100;

    public override string What => "bytes allocated in a steady frame while the worst screen of the menu stands open";
    public override double Limit => 0;

    public override double Measure() => MenuScreens.Worst(Limit, (host, open, _) =>
    {
        // Whoever shows seconds writes a new text with each of them; how many pass here depends on the machine.
        var now = Clock.Now;
        Clock.Source = () => now;
        open();
        host.Step(Frames);
        return Enumerable.Range(0, Rounds).Min(_ =>
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            host.Step(Frames);
            return (double)(GC.GetAllocatedBytesForCurrentThread() - before) / Frames;
        });
    });
}
