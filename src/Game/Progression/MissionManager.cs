namespace Duskfable.Game;

/// <summary>Daily and weekly missions.</summary>
[Shell]
public partial class MissionManager : Component
{
    public static MissionManager Instance;

    public void IncreaseDailyEXPData(DailyQuestType type, int amount) { }
    /// <summary>Begins the missions of a new day or week.</summary>
    public void RefreshIfNewDay() { }
    public void IncreaseWeeklyEXPData(WeeklyQuestType type, int amount) { }
}
