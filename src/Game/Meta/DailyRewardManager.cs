namespace Duskfable.Game;

/// <summary>The reward of each day's first login.</summary>
[Shell]
public partial class DailyRewardManager : Component
{
    public static DailyRewardManager Instance;

    public int dailyReward;
}
