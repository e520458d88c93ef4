namespace Duskfable.Game;

/// <summary>All missions, as designers wrote them.</summary>
public class MissionPlan
{
    /// <summary>By <see cref="DailyQuestType"/> and by <see cref="WeeklyQuestType"/>.</summary>
    public MissionKind[] daily = [], weekly = [];
    /// <summary>The points from one chest to the next.</summary>
    public int[] dailyGoals = [], weeklyGoals = [];
    public Achivement[] achievements = [];
}
