namespace Duskfable.Game;

/// <summary>What wishes cost: each adds the price of its tier to that of the one before.</summary>
public static class TalentPrices
{
    private static readonly int[] Steps = [10, 10, 10, 10, 20, 20, 20, 20, 20, 20, 20, 20];
    private static readonly int[] Costs = [100, 200, 500, 1_000, 2_000, 3_000, 5_000, 7_000, 10_000, 15_000, 20_000, 30_000];

    /// <summary>How many wishes there are.</summary>
    public static readonly int Wishes = Steps.Sum();

    /// <summary>The gold for the next wish after so many; 0 when there is none left.</summary>
    public static int After(int wishes)
    {
        if (wishes >= Wishes)
            return 0;
        var sum = 0;
        var tier = 0;
        for (; wishes >= Steps[tier]; tier++)
        {
            sum += Steps[tier] * Costs[tier];
            wishes -= Steps[tier];
        }
        return sum + Costs[tier] * (wishes + 1);
    }
}
