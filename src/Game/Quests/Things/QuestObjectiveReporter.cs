namespace Duskfable.Game;

/// <summary>Tells the quests what has been done here. The events of a stage are bound to its operations.</summary>
public class QuestObjectiveReporter : Component, IWaitsForHero
{
    /// <summary>0 tells every quest.</summary>
    public int questId;
    public QuestObjectiveType objectiveType = QuestObjectiveType.Interact;
    public string targetId = "";
    public int amount = 1;
    /// <summary>Reports nothing more once a quest has taken it.</summary>
    public bool reportOnce = true;
    /// <summary>Seconds of game time before a kill is told.</summary>
    public float killReportDelay;
    public bool reportOnPlayerEnter;
    public string playerTag = GameTags.Player;
    /// <summary>Raised when a quest has taken it.</summary>
    public EventList onReported = new();

    private bool _reported;
    private Routine? _killReportRoutine;

    protected override void TriggerEnter(Collider other)
    {
        if (other.Tag == playerTag)
            HeroCame();
    }

    public void HeroCame()
    {
        if (reportOnPlayerEnter)
            Report();
    }

    protected override void Disabled()
    {
        Stop(_killReportRoutine);
        _killReportRoutine = null;
    }

    public bool Report() => _killReportRoutine is null && ReportObjective(questId, objectiveType, targetId, amount);

    public void ReportInteract() => ReportAs(QuestObjectiveType.Interact);
    public void ReportCollect() => ReportAs(QuestObjectiveType.Collect);
    public void ReportReach() => ReportAs(QuestObjectiveType.Reach);
    public void ReportCustom() => ReportAs(QuestObjectiveType.Custom);

    private void ReportAs(QuestObjectiveType type)
    {
        objectiveType = type;
        Report();
    }

    public void ReportKill()
    {
        if (_killReportRoutine is not null || _reported && reportOnce)
            return;
        objectiveType = QuestObjectiveType.Kill;
        if (killReportDelay <= 0)
            Report();
        else if (Running && Entity.ActiveInScene)
            _killReportRoutine = Run(ReportKillLater(questId, targetId, amount));
        else
            Log.Warn("[QuestObjectiveReporter] Delayed ReportKill requires an active reporter.", this);
    }

    public bool ReportObjective(int reportQuestId, QuestObjectiveType reportType, string reportTargetId, int reportAmount)
    {
        if (_reported && reportOnce)
            return false;
        if (QuestController.Instance is not { } quests)
        {
            Log.Warn("[QuestObjectiveReporter] Không có QuestController trong scene.", this);
            return false;
        }
        var isTaken = reportQuestId > 0
            ? quests.ReportForQuest(reportQuestId, reportType, reportTargetId, reportAmount)
            : quests.Report(reportType, reportTargetId, reportAmount) > 0;
        if (!isTaken)
            return false;
        _reported = reportOnce;
        onReported.Raise();
        return true;
    }

    private IEnumerator<Wait> ReportKillLater(int killQuestId, string killTargetId, int killAmount)
    {
        yield return Wait.Seconds(killReportDelay);
        ReportObjective(killQuestId, QuestObjectiveType.Kill, killTargetId, killAmount);
        _killReportRoutine = null;
    }
}
