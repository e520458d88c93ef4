namespace Duskfable.Game;

/// <summary>Notices by the last login that another day or week has begun, and resets the flags of what is there once in each.</summary>
internal static class DayResets
{
    private static readonly string[] DailyFlags =
    [
        CloudSaving.DAILY_REWARD_RESET, CloudSaving.DAILY_QUEST_RESET, CloudSaving.DAILY_SHOP_RESET, CloudSaving.DAILY_SHOP_TREASURE_RESET,
        CloudSaving.DAILY_SHOP_ENERGY_RESET, CloudSaving.DAILY_QUICK_CLAIM_RESET, CloudSaving.DAILY_EQUIPMENT_PACKAGE_RESET,
        CloudSaving.DAILY_ARTIFACT_RESET, CloudSaving.DAILY_PACKAGE_ONE_RESET, CloudSaving.DAILY_PACKAGE_TWO_RESET,
        CloudSaving.DAILY_PACKAGE_THREE_RESET, CloudSaving.DAILY_PACKAGE_FOUR_RESET, CloudSaving.DAILY_PACKAGE_FIVE_RESET,
        CloudSaving.DAILY_DUNGEON_RESET,
    ];

    /// <summary>True when something was reset.</summary>
    public static bool Check()
    {
        var login = CloudSaving.GetString(CloudSaving.LAST_LOG_IN);
        if (login == null)
            return false;

        var readable = GameTime.TryParseSaved(login, out var last);
        var newDay = !readable || last.Date != GameTime.Today;
        if (newDay)
            foreach (var flag in DailyFlags)
                CloudSaving.SetBool(flag, false);

        if (readable && WeekOf(last) == WeekOf(GameTime.Now))
            return newDay;
        CloudSaving.SetBool(CloudSaving.WEEKLY_QUEST_RESET, false);
        return true;
    }

    public static void RememberLogin() => CloudSaving.SetString(CloudSaving.LAST_LOG_IN, GameTime.ToSaveString(GameTime.Now));

    /// <summary>The Monday on or before a date.</summary>
    public static DateTime WeekOf(DateTime date) => date.Date.AddDays(-(((int)date.DayOfWeek + 6) % 7));
}
