namespace Duskfable.Game;

/// <summary>Tells the quests what has been done here.</summary>
public class QuestObjectiveReporter : Component
{
    /// <summary>0 tells every quest.</summary>
    public int questId;
    public QuestObjectiveType objectiveType = QuestObjectiveType.Interact;
    public string targetId = "";
    public int amount = 1;
    /// <summary>Once a quest has taken it, nothing more is told.</summary>
    public bool reportOnce = true;
    public bool reportOnPlayerEnter;
    public string playerTag = GameTags.Player;
    public bool reported;
    /// <summary>Raised when a quest has taken it.</summary>
    public EventList taken = new();

    protected override void TriggerEnter(Collider other)
    {
        if (reportOnPlayerEnter && other.Tag == playerTag)
            Report();
    }

    public bool Report()
    {
        if (reported && reportOnce || QuestController.Instance.Alive() is not { } quests)
            return false;
        var told = questId > 0
            ? quests.ReportForQuest(questId, objectiveType, targetId, amount)
            : quests.Report(objectiveType, targetId, amount) > 0;
        if (!told)
            return false;
        reported = reportOnce;
        taken.Raise();
        return true;
    }
}
