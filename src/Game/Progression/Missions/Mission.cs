namespace Duskfable.Game;

/// <summary>One mission of the day or the week, as it is saved.</summary>
public class Mission
{
    /// <summary>What it counts: a <see cref="DailyQuestType"/>, or a <see cref="WeeklyQuestType"/>.</summary>
    public int questType;
    /// <summary>Its points were taken; until its period ends it counts nothing more.</summary>
    public bool done;
    /// <summary>Its points wait to be taken.</summary>
    public bool claim;
}
