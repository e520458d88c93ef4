namespace Duskfable.Benchmarks;

/// <summary>What somebody does each day.</summary>
/// <param name="Runs">Stages, won or lost.</param>
/// <param name="QuickPatrols">Paid with rice.</param>
internal sealed record Habits(string Name, int Runs, int QuickPatrols);
