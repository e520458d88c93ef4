namespace Duskfable.Benchmarks;

/// <param name="Hits">That the hero took.</param>
/// <param name="Seconds">Until the enemy was dead, or time was up.</param>
/// <param name="Lost">The share of his health that it cost the hero.</param>
internal readonly record struct DuelOutcome(double Hits, double Seconds, double Lost)
{
    private const double WorthOfSecond = 0.015;

    /// <summary>What a player would give for it: health above all, but he doesn't like to wait.</summary>
    public double Cost => Lost + Seconds * WorthOfSecond;
}
