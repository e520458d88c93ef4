namespace Duskfable.Game;

/// <summary>Daily and weekly missions.</summary>
[Shell]
public partial class MissionManager : Component
{
    public static MissionManager Instance;

    public void IncreaseDailyEXPData(DailyQuestType type, int amount) { }
    public void IncreaseWeeklyEXPData(WeeklyQuestType type, int amount) { }
}
