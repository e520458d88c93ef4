namespace Duskfable.Game;

/// <summary>What wishes cost: each adds the price of its tier to that of the one before.</summary>
public partial class TalentManager
{
    /// <summary>How many wishes each tier has.</summary>
    public int[] steps = [10, 10, 10, 10, 20, 20, 20, 20, 20, 20, 20, 20];
    /// <summary>The gold that a wish of each tier adds.</summary>
    public int[] costs = [100, 200, 500, 1_000, 2_000, 3_000, 5_000, 7_000, 10_000, 15_000, 20_000, 30_000];

    /// <summary>The gold for the next wish; 0 when there is none left.</summary>
    public int GetGoldCostTalent()
    {
        var (wishes, sum) = (totalUpgradeCount, 0);
        for (var tier = 0; tier < steps.Length; tier++)
        {
            if (wishes < steps[tier])
                return sum + costs[tier] * (wishes + 1);
            sum += steps[tier] * costs[tier];
            wishes -= steps[tier];
        }
        return 0;
    }
}
