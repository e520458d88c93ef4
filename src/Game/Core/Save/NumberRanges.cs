namespace Duskfable.Game;

/// <summary>
/// Between what the numbers of the save lie. They count something, and some lead into a list: whoever reads one gets a number that can be,
/// whatever a damaged file says.
/// </summary>
internal static class NumberRanges
{
    private const int LastGift = 6;
    /// <summary>Far more than anybody reaches.</summary>
    private const int HighestPlayerLevel = 10_000;

    private static readonly Dictionary<string, (int Least, int Most)> Narrow = new()
    {
        [CloudSaving.STAGE_PROGRESS] = (0, CampaignSize.Stages - 1),
        [CloudSaving.CHAPTER_PROGRESS] = (0, CampaignSize.Chapters),
        [CloudSaving.CURRENT_DAY_OF_WEEK_LOG_IN] = (-1, LastGift), // one below the first until it was taken
        [LevelRewardManager.PLAYER_LEVEL_REWARD_LEVEL] = (0, HighestPlayerLevel),
        [MissionManager.BATTLE_PASS_LEVEL] = (0, BattlePass.HighestLevel),
    };

    public static int Bring(string key, int value)
    {
        var (least, most) = Narrow.GetValueOrDefault(key, (0, int.MaxValue));
        return Math.Clamp(value, least, most);
    }
}
