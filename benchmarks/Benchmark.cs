namespace Duskfable.Benchmarks;

/// <summary>One thing that must stay quick. A new one is a class of its own here; the program finds it.</summary>
internal abstract class Benchmark
{
    public string Name => GetType().Name;

    /// <summary>What is compared, for the reader of the result.</summary>
    public abstract string What { get; }

    /// <summary>The largest result that is still good.</summary>
    public abstract double Limit { get; }

    /// <summary>Measures in a process of its own; mostly the ratio to a bare baseline of the same run.</summary>
    public abstract double Measure();
}
