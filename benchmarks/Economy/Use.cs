namespace Duskfable.Benchmarks;

/// <summary>How somebody has used a thing of the menu: when for the first and the last time, and how often.</summary>
internal sealed record Use(string First, string Last, int Times)
{
    public override string ToString() => $"from {First} to {Last}, {Times} times";
}
